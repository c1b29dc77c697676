import { gState } from '@/core/gState';
import { getLesson } from '@/course/getLesson';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Lesson } from '@/course/Lesson';

/** The lesson that a unit belongs to: the running one if it can be, else the first. */
export function getLessonOfLu(unit: LanguageUnit): Lesson | undefined {
  const { activeLesson } = gState;
  if (activeLesson && getLearnLusOfLesson(activeLesson).includes(unit)) return activeLesson;
  const lessonIds = unit.getLessonIds();
  if (!lessonIds?.[0]) return undefined;
  return activeLesson && lessonIds.includes(activeLesson.getId()) ? activeLesson : getLesson(lessonIds[0]);
}

/** The units that a lesson teaches. Chats and fixed lessons have no list of them. */
export const getLearnLusOfLesson = (lesson: Lesson): LanguageUnit[] =>
  lesson.isNormalLesson() || lesson.isConversationLesson() ? lesson.getLearnLUs() : [];
