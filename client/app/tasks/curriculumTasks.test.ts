import { expect, test } from 'vitest';
import { getAllLUsArr } from '@/course/getAllLUsArr';
import { getCourseLessons } from '@/course/getCourseLessons';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { holdContent } from '@/course/testing/sampleContent';
import { contentData } from '@/devData/contentData';
import { generatorsByTaskType } from './generatorsByTaskType';
import type { Task } from './Task';
import { taskTypeDescriptors } from './taskTypeDescriptors';
import { getTaskTypeNames } from './taskTypes';
import { answerRight, answerWrong } from './testing/answerTask';

/** `TASKS_PER_UNIT=100` makes so many tasks of each type for every unit, which takes minutes; else a sample is made. */
const TASKS_PER_UNIT = Number(process.env.TASKS_PER_UNIT ?? 0);
const UNITS_PER_TYPE = 40;

/** Words that stand in the same lesson can replace one another in a sentence. */
function getGlossGroups(): string[][] {
  const wordOf = new Map(
    Object.values(contentData.LUs).flatMap(({ glossLUs = {} }) =>
      Object.entries(glossLUs).map(([word, id]) => [id, word]),
    ),
  );
  return Object.values(contentData.lessons).flatMap((lesson) =>
    lesson.lessonType === 'NORMAL_LESSON' ? [lesson.luIds.flat().flatMap((id) => wordOf.get(id) ?? [])] : [],
  );
}

function judge(task: Task, answer: (task: Task) => void): boolean {
  task.reset();
  answer(task);
  expect(task.answerCanBeSubmitted()).toBe(true);
  task.submitAnswer();
  return task.getTaskResponse().getIfAnswerWasCorrect();
}

/** What the learner chooses among; buttons of a sequence may say the same. */
function getChoices(task: Task): string[] {
  if (task.taskType === 'MATCH_SIGNS_WITH_IMAGES') return task.getLeftSideOptions().map(({ lu }) => textsOf(lu));
  if (!('optionRows' in task || 'options' in task) || ('isSequenceTask' in task && task.isSequenceTask())) return [];
  return task.getOptions().map((option) => (option.lu ? textsOf(option.lu) : option.getText()));
}

const textsOf = (unit: LanguageUnit) => unit.getTranslation() ?? unit.getId();

function findFault(task: Task): string | undefined {
  if (!judge(task, answerRight)) return 'right answer judged wrong';
  if (judge(task, answerWrong)) return 'wrong answer judged right';
  const choices = getChoices(task).map((text) => text.toLowerCase());
  return new Set(choices).size < choices.length ? `the same twice: ${choices}` : undefined;
}

holdContent({ ...contentData, glossAlts: getGlossGroups() });
const unitsByType = getTaskTypeNames()
  // Allowed, but German sentences can't be written with word buttons.
  .filter((name) => name !== 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS')
  .map((name) => [name, getAllLUsArr().filter(taskTypeDescriptors[name].isAllowed)] as const)
  .filter(([, units]) => units.length);

test.each(unitsByType)(
  '%s',
  (name, units) => {
    const step = TASKS_PER_UNIT ? 1 : Math.ceil(units.length / UNITS_PER_TYPE);
    const faults = units.flatMap((unit, i) => {
      if (i % step) return [];
      const tasks = Array.from({ length: TASKS_PER_UNIT || 3 }, () => generatorsByTaskType[name]!(unit));
      return tasks.flatMap((task) => findFault(task) ?? []).map((fault) => `${unit.getId()}: ${fault}`);
    });
    expect(faults).toEqual([]);
  },
  1_800_000,
);

test('every task that a teacher wrote', () => {
  const tasks = getCourseLessons()
    .filter((lesson) => lesson.isStaticLesson())
    .flatMap((lesson) => lesson.getStaticLessonFlow())
    .filter((element) => element.objectType === 'Task');
  expect(tasks.length).toBeGreaterThan(50);
  expect(tasks.flatMap((task) => (findFault(task) ? `${task.getId()}: ${findFault(task)}` : []))).toEqual([]);
});
