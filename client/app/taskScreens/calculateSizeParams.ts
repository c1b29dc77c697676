/*
 * Works out the heights and margins of the step on screen and stores them in `gState.sizeParams`,
 * from where the views and the other calculations read them. The order matters: the header comes
 * first, because the available height depends on it, then the sizes of the task or info screen,
 * and at last the sign is cut down to leave room for the words. It runs again when the dimensions
 * change, and through the registry when sizes are wanted before there are any.
 */
import { cw, getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { prodWrap } from '@/core/prodWrap';
import { registry } from '@/core/registry';
import type { LessonInfoScreen } from '@/course/LessonInfoScreen';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import { traced } from '@/engine/traced';
import { onDimensionsChange } from '@/platform/screen';
import { getTaskTypeDescriptor } from '@/tasks/getTaskTypeDescriptor';
import type { Task } from '@/tasks/Task';
import { getDefaultFontSize } from '@/texts/getDefaultFontSize';
import type { TextValue } from '@/texts/TextValue';
import { getAvailableLearnContentHeight } from './getAvailableLearnContentHeight';
import { getHeaderContent, getSubHeaderContent } from './getHeaderContent';
import { getHeightOfWords } from './getHeightOfWords';
import { getSubHeaderFontSize } from './getSubHeaderFontSize';
import { getTextHeightEstimate } from './getTextHeightEstimate';
import { SizeParams } from './SizeParams';
import { taskTypeScreens } from './taskTypeScreens';

declare module '@/core/registry' {
  interface Registry {
    calculateSizeParams: typeof calculateSizeParams;
  }
}

/** Shares the screen's height out among the parts of the step that it shows now. */
export const calculateSizeParams = (): void =>
  void prodWrap(traced('calculateSizeParams', fillSizeParams), 'calculateSizeParams');
// `getSizeParams` calls it from the registry, because an import would be circular: this module
// reaches `getSizeParams` through `getAvailableLearnContentHeight`.
registry.calculateSizeParams = calculateSizeParams;

// A phone was turned, or a window made larger.
onDimensionsChange(() => {
  if (gState.sizeParams) calculateSizeParams();
});

const LINE = 1.35;
const OUTLINES = 2;
/** Lower than that, nobody can read a sign. */
const LEAST_SIGN = 75;

function fillSizeParams(): void {
  const sizes = new SizeParams();
  // Stored while it is empty: the available height reads the header's from there.
  gState.sizeParams = sizes;
  const { activeTask: task, activeLessonInfoScreen: infoScreen } = gState;
  const descriptor = task && getTaskTypeDescriptor(task);
  // Without a descriptor `getHeaderContent` would throw, so the stored sizes stay empty.
  if (task && !descriptor) return;

  // Two header lines and one subheader line give 2 × default size × 1.35 plus 1 × subheader size ×
  // 1.35. A missing text adds nothing.
  sizes.learnContentHeader =
    countLines(getHeaderContent()) * getDefaultFontSize() * LINE +
    countLines(getSubHeaderContent()) * getSubHeaderFontSize() * LINE;
  sizes.incrementLearnContentHeaderPaddingTop(cw(20));
  sizes.incrementLearnContentHeaderPaddingBottom(cw(10));
  if (gState.activeFullConvoVidUrl) return;

  const available = getAvailableLearnContentHeight();
  if (task) {
    const taskType = task.getTaskType() as TaskTypeName;
    // Overwrites just the fields that the screen returns.
    Object.assign(sizes, taskTypeScreens[taskType].getSizes(task as never, available));
    const fillsScreen = bothQuestionAndAnswerScreenIsOptionRowsOnly(taskType);
    if (descriptor?.getIfPlentyOfVerticalSpace() && !fillsScreen) sizes.incrementLearnContentHeaderPaddingTop(cw(15));
    makeRoomForWords(task, sizes);
  } else if (infoScreen) sizes.heightMainSign = getHeightOfInfoScreenSign(infoScreen, available);
}

export const bothQuestionAndAnswerScreenIsOptionRowsOnly = (taskType: string): boolean =>
  !!taskTypeScreens[taskType as TaskTypeName]?.hasOptionRowsOnly;

/** On small screens and where words are long the sign gives way, so that nothing has to scroll while it can be read. */
function makeRoomForWords(task: Task, sizes: SizeParams): void {
  if (!sizes.heightMainSign) return;
  // Asked for again, since the header's padding may have grown after `available` was read.
  const room = getAvailableLearnContentHeight() - getHeightOfWords(task, sizes) - OUTLINES;
  // A sign of 300 with room for 220 becomes 220, with room for 40 it gets 75, and with room for
  // 500 it stays at 300.
  sizes.heightMainSign = Math.max(LEAST_SIGN, Math.min(sizes.heightMainSign, room));
}

/** Longer headers shrink instead. */
function countLines(text: TextValue | undefined): number {
  if (!text) return 0;
  const isInLines = Array.isArray(text) && text.every((line) => Array.isArray(line));
  // Three lines count as two. A string or a flat array is one line.
  return isInLines ? Math.min(2, text.length) : 1;
}

function getHeightOfInfoScreenSign(screen: LessonInfoScreen, available: number): number {
  const { length: count } = screen.getSignsToShow();
  if (count > 2) throw new Error('7e488740eb');
  const textHeight = getTextHeightEstimate({
    strArr: screen.getTextParagraphs() ?? [],
    distanceBetweenSections: fs(6),
    lineHeight: fs(18),
    maxWidth: getStandardWidth(),
    fontSize: fs(14),
    fontFamily: 'normal',
  });
  const room = (available - textHeight) * (screen.getSignHlSf() || 0.96) - cw(30);
  // Picked by the number of signs, hence the limit of two above. With 498 of room and 600
  // available, one sign gets 450 and two get 249 each.
  return [0, Math.min(room, 0.75 * available), room / 2][count]!;
}
