/*
 * Chooses the next flashcard or task, depending on which mode flag is set in gState, and then
 * starts loading for it. Content goes into the active slot if that is empty, else into
 * nextThingToShow. enterRepetition therefore resets the lesson state and sets the flags before it
 * calls this; with neither flag set, the call throws.
 */
import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { loadForNextThing } from '@/engine/loadForNextThing';
import { traced } from '@/engine/traced';
import { chooseTaskType } from '@/tasks/chooseTaskType';
import { generateTask } from '@/tasks/generateTask';
import type { Task } from '@/tasks/Task';
import { getNext3LUsToRepeat } from './getNext3LUsToRepeat';

declare module '@/core/registry' {
  interface Registry {
    chooseRepetitionContent: typeof chooseRepetitionContent;
  }
}

const LOADING_DELAY_MS = 250;

/** The next card or task: on screen when there is none, else it waits for the learner while its media are fetched. */
export const chooseRepetitionContent = traced('chooseRepetitionContent', (): void => {
  // A truthy result ends the call before any state has changed.
  if (doEval('chooseRepetitionContent #1')) return;
  if (gState.isDoingFlashcardRepetition) {
    // Chosen before either slot is written, so a failed choice leaves both as they were.
    const card = getLanguageUnitOtherThan(gState.activeFlashcard);
    if (gState.activeFlashcard) gState.nextThingToShow = card;
    else gState.activeFlashcard = card;
  } else if (gState.isDoingTaskRepetition) {
    const task = getTaskToShow();
    if (gState.activeTask) gState.nextThingToShow = task;
    else gState.activeTask = task;
  } else throw new Error('fff5c6711a');
  loadForNextThing(LOADING_DELAY_MS);
  registry.calculateSizeParams?.();
  doEval('chooseRepetitionContent #2');
});
registry.chooseRepetitionContent = chooseRepetitionContent;

/** No sign comes twice in a row. */
function getLanguageUnitOtherThan(shown: LanguageUnit | null | undefined): LanguageUnit {
  // Compares objects, not ids. If 'I' is on screen and the choice is I, No, Please, the result is
  // No. With nothing on screen the first sign is taken.
  const unit = getNext3LUsToRepeat().find((candidate) => candidate !== shown);
  if (!unit) throw new Error('b61408fcd3');
  return unit;
}

function getTaskToShow(): Task {
  const { activeTask } = gState;
  // For the first task there is no active one, so no sign is excluded and chooseTaskType gets
  // undefined as the previous type.
  const languageUnit = getLanguageUnitOtherThan(activeTask?.getMainLu());
  const taskType = chooseTaskType(languageUnit, activeTask?.getTaskType());
  const task = generateTask({ languageUnit, taskType });
  if (!task) throw new Error('320c345266');
  return task;
}
