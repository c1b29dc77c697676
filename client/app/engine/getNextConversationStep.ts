import type { ConversationStep } from '@/course/ConversationStep';
import type { Lesson } from '@/course/Lesson';
import type { LessonHistory } from '@/records/LessonHistory';

/** The line after one. Lines that answer something which wasn't said are left out. */
export const getNextConversationStep = (lesson: Lesson, history: LessonHistory, step: ConversationStep) =>
  lesson
    .getConversationFlow()
    .slice(step.getIndexInFlow() + 1)
    .find((later) => {
      const luId = later.getIdOfLuThatMustBeShownFirst();
      return !luId || history.whetherLuHasBeenSaidInConversation(luId);
    });
