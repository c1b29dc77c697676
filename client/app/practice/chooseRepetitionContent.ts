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

/** The next card or task: on screen when there is none, else it waits there for the learner and fetches its media. */
export const chooseRepetitionContent = traced('chooseRepetitionContent', (): void => {
  if (doEval('chooseRepetitionContent #1')) return;
  if (gState.isDoingFlashcardRepetition) {
    const card = getLanguageUnitOtherThan(gState.activeFlashcard);
    if (gState.activeFlashcard) queue(card);
    else gState.activeFlashcard = card;
  } else if (gState.isDoingTaskRepetition) {
    const task = getTaskToShow();
    if (gState.activeTask) queue(task);
    else gState.activeTask = task;
  } else throw new Error('fff5c6711a');
  registry.calculateSizeParams?.();
  doEval('chooseRepetitionContent #2');
});
registry.chooseRepetitionContent = chooseRepetitionContent;

function queue(next: LanguageUnit | Task): void {
  gState.nextThingToShow = next;
  loadForNextThing(LOADING_DELAY_MS);
}

/** No sign comes twice in a row. */
function getLanguageUnitOtherThan(shown: LanguageUnit | null | undefined): LanguageUnit {
  const unit = getNext3LUsToRepeat().find((candidate) => candidate !== shown);
  if (!unit) throw new Error('b61408fcd3');
  return unit;
}

function getTaskToShow(): Task {
  const { activeTask } = gState;
  const languageUnit = getLanguageUnitOtherThan(activeTask?.getMainLu());
  const taskType = chooseTaskType(languageUnit, activeTask?.getTaskType());
  const task = generateTask({ languageUnit, taskType });
  if (!task) throw new Error('320c345266');
  return task;
}
