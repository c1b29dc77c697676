/*
 * Writes each entry of `settings.ab` into an event's parameters as `AB_` plus its name, changing
 * the passed object in place. Values become texts: 1 and true both give T, 0 and false both give
 * F.
 */
import { reportLocal } from '@/core/reportLocal';
import { settings } from '@/core/settings';
import type { EventParams } from './addParamsForEvent';

/** The experiment variants, as short texts. */
export function addAbParams(params: EventParams): void {
  if (!params) reportLocal('21b95e2eb6', '52a0a61f58');
  else if (!settings.ab) reportLocal('21b95e2eb6', '87a0061f73');
  else for (const [name, value] of Object.entries(settings.ab)) params[`AB_${name}`] = shorten(value);
}

function shorten(value: unknown): string {
  if (value === undefined) return '(undefined)';
  if (value === 1 || value === true) return 'T';
  if (value === 0 || value === false) return 'F';
  return typeof value === 'string' ? value : JSON.stringify(value);
}
