/*
 * Builds the two-option guess that introduces a unit, and stores it on the entry instead of
 * returning it. A teacher's wrong text goes first; without one, getInstructionAlternative chooses,
 * and reads the lesson's entries for that.
 */
import { shuffleInPlace } from '@/core/shuffleInPlace';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { GUESS_TRANSLATION } from '@/tasks/ownHeaders';
import { Task_Options } from '@/tasks/Task_Options';
import { getInstructionAlternative } from './getInstructionAlternative';
import type { EntryObj, LessonVarObj } from './LessonVarObj';

interface Params {
  learnLu: LanguageUnit;
  entryObj: EntryObj;
  varObj: LessonVarObj;
  /** A teacher's wrong text. */
  customOption?: string;
}

/** Introduces a sign by a guess: two texts, of which one is easily ruled out. */
export function generateInstructionTask({ learnLu, entryObj, varObj, customOption }: Params): void {
  const translation = learnLu.getTranslation();
  // An empty custom text counts as none. The fallback also notes its choice on entryObj and counts
  // it, so that later guesses vary.
  const wrongText = customOption || getInstructionAlternative({ varObj, entryObj, learnLu });
  if (!translation || !wrongText) throw new Error(`5ce07a92f4, ${learnLu.id}`);
  entryObj.task = new Task_Options({
    taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
    customHeader: GUESS_TRANSLATION,
    mainLu: learnLu,
    optionRows: shuffleInPlace([[translation], [wrongText]]),
    customQuestionAnswer: translation,
    showMainLuCaptionsOnSubmit: true,
    extraParams: { isInstructionTask: true },
  });
}
