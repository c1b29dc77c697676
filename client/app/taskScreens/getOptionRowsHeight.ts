/*
 * Multiplies the rows of the active task's option buttons by button height plus gap, so the last
 * row counts its gap too. Throws without option rows.
 */
import { gState } from '@/core/gState';
import { layOutOptionRows } from './layOutOptionRows';
import { optionRowGap, optionRowHeight } from './optionRowHeight';

/** Of the task on screen. */
export function getOptionRowsHeight(): number {
  const task = gState.activeTask;
  if (!task) throw new Error('35ee8a2b75');
  const optionRows = 'getOptionRows' in task && task.getOptionRows();
  if (!optionRows) throw new Error('8a5f8fba60');
  return layOutOptionRows(optionRows).rows.length * (optionRowHeight() + optionRowGap());
}
