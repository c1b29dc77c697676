import { gState } from '@/core/gState';
import { shuffleInPlace } from '@/core/shuffleInPlace';
import { Task_Options } from '@/tasks/Task_Options';
import { showElement } from './showElement';
import { traced } from './traced';

/** Before the learner's line is signed, they put its signs in order. */
export const chooseTaskForConversationStep = traced('chooseTaskForConversationStep', (): void => {
  const mainLu = gState.activeConversationStep!.getLU();
  const signs = mainLu.getGlossButtonTexts();
  // Without words for the signs there is nothing to ask, and the line comes at once.
  gState.leftRecentlyAnsweredTaskInConversation = !signs;
  if (!signs) return;
  const taskType = 'SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE';
  showElement(new Task_Options({ mainLu, taskType, optionRows: [shuffleInPlace([...signs])] }));
});
