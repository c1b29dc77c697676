/*
 * Builds tasks from the real course content and checks that right answers are accepted, wrong ones
 * refused and no choice is offered twice. The content is loaded while the module runs, before the
 * units are listed, because test.each() needs its table before the tests start. makeTask() creates
 * a task in one of three settings, and findFault() answers it both ways and compares its choices
 * by wording and by signs. Faults are gathered in one list, so a failure names them all.
 */
import { expect, test } from 'vitest';
import { gState } from '@/core/gState';
import { getAllLUsArr } from '@/course/getAllLUsArr';
import { getCourseLessons } from '@/course/getCourseLessons';
import { getLU } from '@/course/getLU';
import { getPreMadeCollectionArr } from '@/course/getPreMadeCollectionArr';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { holdContent } from '@/course/testing/sampleContent';
import { contentData } from '@/curriculum/contentData';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import { signsOfUnit } from '../../../tools/clips/signs/signsOfUnit.mjs';
import { getLessonOfLu } from './getLessonOfLu';
import { inSigns } from './inSigns';
import { meansTheSame } from './meansTheSame';
import type { Task } from './Task';
import { Task_Options } from './Task_Options';
import { generatorsByTaskType, getTaskTypeNames, taskTypeDescriptors } from './taskTypeDescriptors';
import { answerRight, answerWrong } from './testing/answerTask';

/** `TASKS_PER_UNIT=100` makes so many tasks of each type for every unit, which takes minutes; else a sample is made. */
const TASKS_PER_UNIT = Number(process.env.TASKS_PER_UNIT ?? 0);
/**
 * Three tasks per unit cover the three places of makeTask() once each.
 */
const SAMPLE = { unitsPerType: 40, tasksPerUnit: 3 };

const unitsByGlossWord = new Map(
  Object.values(contentData.LUs).flatMap(({ glossLUs = {} }) => Object.entries(glossLUs)),
);

/** Words that stand in the same lesson can replace one another in a sentence. */
function getGlossGroups(): string[][] {
  const words = [...unitsByGlossWord];
  return Object.values(contentData.lessons).flatMap((lesson) => {
    if (lesson.lessonType !== 'NORMAL_LESSON') return [];
    const luIds = lesson.luIds.flat();
    // The outer brackets keep the words of a lesson together as one group; flatMap() would
    // otherwise join the groups into one list.
    return [words.flatMap(([word, id]) => (luIds.includes(id) ? word : []))];
  });
}

/**
 * Can be called repeatedly on one task, since it resets it first. The expectation fails the test
 * outright instead of ending up in the list of faults.
 */
function judge(task: Task, answer: (task: Task) => void): boolean {
  task.reset();
  answer(task);
  expect(task.answerCanBeSubmitted()).toBe(true);
  task.submitAnswer();
  return task.getTaskResponse().getIfAnswerWasCorrect();
}

/** What the learner chooses among: units, words, or the words of sentences. */
function getChoices(task: Task): (LanguageUnit | string)[] {
  if (task.taskType === 'MATCH_SIGNS_WITH_IMAGES') return [task.lu1, task.lu2];
  if (task.taskType === 'SEE_TRANSLATION_ANSWER_YES_OR_NO') return [...new Set([task.mainLu, task.luOfText])];
  if (!('options' in task || 'optionRows' in task)) return [];
  const choices = task.getOptions().map((option) => option.lu ?? option.getText());
  // A sign that comes twice in a sentence has two buttons.
  return 'isSequenceTask' in task && task.isSequenceTask() ? [...new Set(choices)] : choices;
}

const getMeaning = (choice: LanguageUnit | string) =>
  (typeof choice === 'string' ? choice : (choice.getTranslation() ?? choice.getId())).toLowerCase();

/** What the hands do, as the films are drawn; a text that stands for no sign looks like nothing else. */
function getLook(choice: LanguageUnit | string): string {
  const ids = typeof choice === 'string' ? choice.split(' ').map((word) => unitsByGlossWord.get(word)) : [choice.id];
  // One word without a unit is enough to have the whole text compared by its wording.
  if (!ids.every((id) => typeof id === 'string')) return getMeaning(choice);
  const signed = ids.flatMap((id) => signsOfUnit(id, contentData.LUs));
  // Drops parts such as " :abc" from a sign, so signs that differ only there look alike.
  return signed.map(({ sign }) => sign.replace(/ :\w+/g, '')).join(' / ');
}

/** The words to choose one from. */
const getShownTexts = (task: Task) =>
  task instanceof Task_Options && task.userCanOnlySelectOneOption() && !task.taskType.endsWith('SIGN_OPTIONS')
    ? task.getOptions().map((option) => option.getShownText())
    : [];

function findFault(task: Task): string | undefined {
  if (!judge(task, answerRight)) return 'right answer judged wrong';
  if (judge(task, answerWrong)) return 'wrong answer judged right';
  const texts = getShownTexts(task);
  // A single option with a note stands out; none, or two or more, are accepted.
  if (texts.filter((text) => text.includes(' (')).length === 1) return `one note shows what is asked for: ${texts}`;
  const choices = getChoices(task);
  // A set smaller than its list means a repetition. Wording and look are tested apart, as two
  // choices may be written differently yet signed alike.
  const isTwofold =
    new Set(texts).size < texts.length ||
    [getMeaning, getLook].some((describe) => new Set(choices.map(describe)).size < choices.length);
  return isTwofold ? `the same twice: ${choices.map(getMeaning)}` : undefined;
}

holdContent({ ...contentData, glossAlts: getGlossGroups() });
const unitsByType = getTaskTypeNames()
  // Allowed, but German sentences can't be written with word buttons.
  .filter((name) => name !== 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS')
  .map((name) => [name, getAllLUsArr().filter(taskTypeDescriptors[name].isAllowed)] as const)
  .filter(([, units]) => units.length);

/** Wrong options depend on where the learner is: in the unit's lesson, in a practice session, or in one on a collection. */
function makeTask(name: TaskTypeName, unit: LanguageUnit, place: number): Task {
  const collection = getPreMadeCollectionArr().find((candidate) => candidate.getIfInCollection(unit.getId()));
  // gState outlives the call, so both fields are set anew each time; else the lesson of an earlier
  // task would still be active for this one.
  gState.activeLesson = null;
  if (place % 3 === 0) gState.activeLesson = getLessonOfLu(unit) ?? null;
  gState.activeRepSession = place % 3 === 2 ? ({ getCollection: () => collection } as never) : null;
  return generatorsByTaskType[name]!(unit);
}

test.each(unitsByType)(
  '%s',
  (name, units) => {
    // 100 units give ceil(100 / 40) = 3, so every third is used, 34 in all; up to 40 units are all
    // used.
    const step = TASKS_PER_UNIT ? 1 : Math.ceil(units.length / SAMPLE.unitsPerType);
    const faults = units.flatMap((unit, i) => {
      if (i % step) return [];
      const tasks = Array.from({ length: TASKS_PER_UNIT || SAMPLE.tasksPerUnit }, (_, n) => makeTask(name, unit, n));
      return tasks.flatMap((task) => findFault(task) ?? []).map((fault) => `${unit.getId()}: ${fault}`);
    });
    expect(faults).toEqual([]);
  },
  1_800_000,
);

test('units and words that are signed alike count as one', () => {
  const findTwins = <T extends LanguageUnit | string>(choices: T[]) => {
    // Reversed, so that the first choice with a given look is written last and stays in the map.
    // Later ones with that look are then paired with it.
    const firstByLook = new Map(choices.toReversed().map((choice) => [getLook(choice), choice]));
    return choices.map((choice) => [firstByLook.get(getLook(choice))!, choice] as const).filter(([a, b]) => a !== b);
  };
  const units = findTwins(getAllLUsArr().filter((unit) => unit.getVideoId()));
  const words = findTwins([...unitsByGlossWord.keys()]);
  // Without twins the list below would be empty and the test would pass having checked nothing.
  expect(Math.min(units.length, words.length)).toBeGreaterThan(0);
  const unknown = [
    ...units.filter(([a, b]) => !meansTheSame(a, b)),
    ...words.filter(([a, b]) => inSigns(a) !== inSigns(b)),
  ];
  expect(unknown.map((pair) => pair.map(getMeaning))).toEqual([]);
});

test.each([
  ['ER MEIN NACHBAR', true],
  ['SIE MEIN NACHBARIN', true],
  ['MEIN NACHBAR ER', false],
])('the signs of "He is my neighbour." as %s: %s', (words, isRight) => {
  // The words are the only row, and clicking the options in turn makes their order the answer. The
  // third case has the words of the first in another order.
  const mainLu = getLU('He is my neighbour.')!;
  const taskType = 'SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE';
  const task = new Task_Options({ taskType, mainLu, optionRows: [words.split(' ')] });
  for (const option of task.getOptions()) option.click();
  expect(task.answerIsCorrect()).toBe(isRight);
});

test('every task that a teacher wrote', () => {
  const tasks = getCourseLessons()
    .filter((lesson) => lesson.isStaticLesson())
    .flatMap((lesson) => lesson.getStaticLessonFlow())
    .filter((element) => element.objectType === 'Task');
  // Guards against an empty list, in which no fault could be found.
  expect(tasks.length).toBeGreaterThan(50);
  expect(tasks.flatMap((task) => (findFault(task) ? `${task.getId()}: ${findFault(task)}` : []))).toEqual([]);
});
