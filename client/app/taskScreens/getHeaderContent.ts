/*
 * Finds the header and subheader of whatever is active and splits plain strings into lines for
 * their font size. `calculateSizeParams` counts these lines to size the header, so text and height
 * come from the same source. Where nothing applies the result is undefined, which counts as no
 * lines.
 */
import { gState } from '@/core/gState';
import { getTaskTypeDescriptor } from '@/tasks/getTaskTypeDescriptor';
import { getShownHeader } from '@/tasks/ownHeaders';
import { getDefaultFontSize } from '@/texts/getDefaultFontSize';
import { splitIntoLineArr } from '@/texts/splitIntoLineArr';
import type { TextValue } from '@/texts/TextValue';
import { trans } from '@/texts/trans';
import { getSubHeaderFontSize } from './getSubHeaderFontSize';

/** What stands above the step on screen, in lines. */
export const getHeaderContent = () => inLines(getHeader(), getDefaultFontSize());

/** The smaller text under it. */
export const getSubHeaderContent = () => inLines(getSubHeader(), getSubHeaderFontSize());

/** Translations that come with a look of their own have their lines already. */
const inLines = (text: TextValue | undefined, fontSize: number): TextValue | undefined =>
  text && typeof text === 'string' ? splitIntoLineArr({ str1: text, fontSize }) : text || undefined;

function getHeader(): TextValue | undefined {
  const { activeInstruction, activeTask, activeLessonInfoScreen, activeLessonHistory } = gState;
  if (activeInstruction) return trans('This is how you sign [luText]', activeInstruction.getCapitalizedTranslation());
  if (activeTask) {
    const descriptor = getTaskTypeDescriptor(activeTask);
    // `fillSizeParams` stops before it gets here for such a task.
    if (!descriptor) throw new Error('15aa529143');
    const customHeader = activeTask.getCustomHeader();
    // A header of the task's own goes before the one of its type.
    const header = customHeader ? getShownHeader(customHeader) : descriptor.getHeader(activeTask.getMainLu());
    if (!header) throw new Error('8cdacc6272');
    return header;
  }
  if (activeLessonInfoScreen) return activeLessonInfoScreen.getHeadlineText();
  // The conversation video comes last, so its header shows only when no instruction, task or info
  // screen is active.
  return activeLessonHistory?.getIfToShowFullConvoVid() ? 'Can you follow this conversation?' : undefined;
}

function getSubHeader(): TextValue | undefined {
  const { activeInstruction, activeTask, activeLessonInfoScreen, activeLessonHistory } = gState;
  // These two have a header alone, even if a task is active as well.
  if (activeInstruction || activeLessonInfoScreen) return undefined;
  if (activeTask) return getTaskTypeDescriptor(activeTask)?.getSubHeader(activeTask.getMainLu());
  return activeLessonHistory?.getIfToShowFullConvoVid() ? 'Watch the video and then start the lesson' : undefined;
}
