/*
 * Enters a lesson of the course, then tries out one example task in a pretended lesson and answers
 * it six times. After each answer the same task must be active and unanswered again. At the end
 * nothing may have been written to the device store, and the real lesson must stand where it
 * stood.
 */
import { expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { getCourseLessons } from '@/course/getCourseLessons';
import { holdContent } from '@/course/testing/sampleContent';
import { contentData } from '@/curriculum/contentData';
import { enterLesson } from '@/engine/enterLesson';
import { leaveActiveTask } from '@/engine/leaveActiveTask';
import { respondToTask } from '@/engine/respondToTask';
import { moveToElement } from '@/engine/showElement';
import { holdPages } from '@/engine/testing/holdPages';
import { deviceStore } from '@/platform/deviceStore';
import { Stats } from '@/records/Stats';
import { answerRight, answerWrong } from '@/tasks/testing/answerTask';
import { pretendToBeInLesson } from './pretendToBeInLesson';
import { makeTaskExamples } from './taskExamples';

const store = vi.spyOn(deviceStore, 'set').mockResolvedValue();

test('a task that is tried out begins anew after each answer, and no lesson hears of it', async () => {
  vi.useFakeTimers();
  holdContent(contentData);
  holdPages();
  gState.statsObject = new Stats();
  const lesson = getCourseLessons()[0]!;
  enterLesson(lesson);
  const place = lesson.getFlowState()!.getCurrentIndex();

  const [task] = makeTaskExamples();
  pretendToBeInLesson(task!);
  await vi.runOnlyPendingTimersAsync();
  // What entering the lesson wrote has run out by now, so the count covers the answers alone.
  store.mockClear();
  moveToElement(task!);
  // Right and wrong answers both come several times in a row, so neither a streak nor a failure
  // may end the task.
  for (const answer of [answerRight, answerWrong, answerWrong, answerWrong, answerRight, answerRight]) {
    answer(task!);
    respondToTask();
    leaveActiveTask();
    expect([gState.activeTask, task!.answerHasBeenSubmitted()]).toEqual([task, false]);
  }
  await vi.runOnlyPendingTimersAsync();
  expect(store).not.toHaveBeenCalled();
  expect(lesson.getFlowState()!.getCurrentIndex()).toBe(place);
});
