/*
 * Turns one completed step into points and adds the same amount to the statistics and, where they
 * exist, to the active lesson history and repetition session. Looking at something earns a fixed
 * amount, while an answer earns points only when correct.
 */
import { gState } from '@/core/gState';
import type { ChatStep } from '@/course/ChatStep';
import type { ConversationStep } from '@/course/ConversationStep';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { LessonInfoScreen } from '@/course/LessonInfoScreen';
import type { TaskResponse } from '@/tasks/TaskResponse';

/** One of them. */
interface StepDone {
  conversationStep?: ConversationStep;
  chatStep?: ChatStep;
  lessonInfoScreen?: LessonInfoScreen;
  instruction?: LanguageUnit;
  flashcard?: LanguageUnit;
  taskResponse?: TaskResponse;
}

const POINTS_FOR_LOOKING = 5;
const POINTS_FOR_RIGHT_ANSWER = 10;

export function addPointsForLearnStep(step: StepDone): void {
  const points = getPoints(step);
  if (!points) return;
  gState.statsObject!.addPoints(points);
  gState.activeLessonHistory?.addPoints(points);
  gState.activeRepSession?.addPoints(points);
}

function getPoints({ taskResponse, ...looking }: StepDone): number {
  // Any field besides taskResponse counts as looking, including one added to StepDone later, and
  // takes precedence over a response.
  if (Object.values(looking).some(Boolean)) return POINTS_FOR_LOOKING;
  if (!taskResponse) throw new Error('f3e0c6d815');
  return taskResponse.getIfAnswerWasCorrect() ? POINTS_FOR_RIGHT_ANSWER : 0;
}
