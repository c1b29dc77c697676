/*
 * Checks how handwritten values of a unit become tasks and how these are spread over the places of
 * a lesson. Each test holds made-up content with one lesson "L", runs the real steps of generation
 * up to the entries, and then looks at the tasks, the noted errors or a few entries it fills
 * itself. Tasks are mostly told apart by their second unit, since the first one is usually the
 * unit that is asked for.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { getLesson } from '@/course/getLesson';
import { everythingContent } from '@/course/testing/everythingContent';
import { holdContent } from '@/course/testing/sampleContent';
import type { HandcraftedUnitData, LessonBase, LuId } from '@/curriculum/contentTypes';
import { getOrCreateLessonHistory } from '@/records/getOrCreateLessonHistory';
import type { Task } from '@/tasks/Task';
import type { Task_Options } from '@/tasks/Task_Options';
import '@/tasks/taskTypeDescriptors';
import { addStaticTaskEntryCounts } from './addStaticTaskEntryCounts';
import { createLessonVarObj } from './createLessonVarObj';
import { generateStaticTaskParamArr } from './generateStaticTaskParamArr';
import { generateStaticTasks } from './generateStaticTasks';
import { initLuStuffArr } from './initLuStuffArr';
import { insertDontInstructsInEntryArr } from './insertDontInstructsInEntryArr';
import type { LessonVarObj } from './LessonVarObj';
import { placeStaticTasksInEntryArr } from './placeStaticTasksInEntryArr';
import { seeWhereHardTasksFit } from './seeWhereHardTasksFit';

const fourSigns = 'SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS';

// Vitest takes a function returned from beforeEach for a clean-up, and a spy is a function, so
// void holds it back.
beforeEach(() => void vi.spyOn(console, 'warn').mockImplementation(() => {}));

/** A lesson on three drinks with these values, up to where its entries are filled. */
function prepare(handcraftedStuff: Record<LuId, HandcraftedUnitData>, more: LessonBase = {}): LessonVarObj {
  // The extra fields are spread last, so a test can also replace luIds or handcraftedStuff.
  holdContent({
    ...everythingContent,
    modules: { M: { title: 'M', mustAuthenticate: false, lessonIds: ['L'] } },
    lessons: { L: { lessonType: 'NORMAL_LESSON', luIds: ['Tea', 'Milk', 'Water'], handcraftedStuff, ...more } },
  });
  return generate();
}

/**
 * Builds a fresh varObj from the content already held, so calling it again stands for taking the
 * same lesson once more. The order is needed: seeWhereHardTasksFit reads the records that
 * initLuStuffArr makes, and the tasks are built from the params gathered one step earlier.
 */
function generate(): LessonVarObj {
  const varObj = createLessonVarObj(getLesson('L')!);
  initLuStuffArr(varObj);
  seeWhereHardTasksFit(varObj);
  generateStaticTaskParamArr(varObj);
  generateStaticTasks(varObj);
  addStaticTaskEntryCounts(varObj);
  return varObj;
}

/** The tasks for as many entries that ask for tea. */
function placeTea(varObj: LessonVarObj, entryCount: number) {
  // A unit can have several records, one for each unit it belongs to; here the first is enough.
  const { learnLu, taskLu, staticTasks } = varObj.taskLuStuff_byTaskLuId.get('Tea')![0]!;
  varObj.entryArr = Array.from({ length: entryCount }, () => ({ learnLu, taskLu, staticTasks }));
  placeStaticTasksInEntryArr(varObj);
  // A place with only a hard task has no name to show, so the type of that task stands in the
  // result.
  return varObj.entryArr.map(({ task, hardTask }) => nameOf(task) ?? hardTask?.getTaskType());
}

const nameOf = (task?: Task) => task?.getSecondaryLu()?.id;

// Each case fills three places. With two tasks the third place starts over, hence Milk, Water,
// Milk.
test.each<[string, HandcraftedUnitData, string[]]>([
  ['one task: it stands everywhere', { match: 'Milk' }, ['Milk', 'Milk', 'Milk']],
  ['several tasks: each one comes', { match: ['Milk', 'Water'] }, ['Milk', 'Water', 'Milk']],
  ['a hard task only', { pickFrom4Signs: ['Milk', 'Cup', 'Plate'] }, Array(3).fill(fourSigns)],
  [
    'a task in place of the others',
    { match: ['Milk', 'Water'], replacementTask: { MATCH_SIGNS_WITH_IMAGES: { lu1: 'Tea', lu2: 'Cup' } } },
    ['Cup', 'Cup', 'Cup'],
  ],
])('%s', (_, values, expected) => {
  expect(placeTea(prepare({ Tea: values }), 3)).toEqual(expected);
});

// Milk is counted twice, Water and Cup once each. The tie between the last two goes to Water,
// which is written first.
test('what was answered least in earlier runs comes first', () => {
  const { lesson, tasksNotAdded } = prepare({ Tea: { match: ['Milk', 'Water', 'Cup'] } });
  const history = getOrCreateLessonHistory(lesson);
  for (const place of [0, 0, 1, 2]) history.incrementHashCount(tasksNotAdded[place]!.getHash());
  expect(placeTea(generate(), 1)).toEqual(['Water']);
});

// The lesson is generated twice, once in prepare and once here. Params added to the lesson's own
// list during the first run would show up as extra names in the second.
test('a lesson taken again has each task once', () => {
  const ofLesson = { taskType: 'MATCH_SIGNS_WITH_IMAGES', lu1: 'Milk', lu2: 'Cup' } as const;
  prepare({ Tea: { match: 'Milk' } }, { staticTaskParamArr: [ofLesson] });
  expect(generate().tasksNotAdded.map(nameOf)).toEqual(['Cup', 'Milk']);
});

// Four values fail in four ways: an unknown unit, a wrong type, an unknown kind, and a task whose
// lu1 is Cup although it is written for Tea. Only the match with Milk is left.
test('what can’t be read costs only itself and is noted', () => {
  const values = {
    match: ['Milk', 'Nothing'],
    yesOrNo: 7,
    sing: 'la',
    MATCH_SIGNS_WITH_IMAGES: { lu1: 'Cup', lu2: 'Tea' },
  };
  const varObj = prepare({ Tea: values as object });
  expect(varObj.tasksNotAdded.map(nameOf)).toEqual(['Milk']);
  // The order counts as well: the notes on yesOrNo and sing come ahead of the one on "Nothing",
  // although match is written first.
  expect(gState.contentErrorsByLessonId.L).toEqual([
    expect.stringContaining('value must be a string | yesOrNo, Tea'),
    expect.stringContaining('Not supported: sing, within Tea, value "la"'),
    expect.stringContaining('Nothing'),
    expect.stringContaining('"Cup"'),
  ]);
});

// The options lack Tea, the empty list and the lone Tea offer nothing wrong, and "ou" brings no
// pattern with holes. Tea matched with itself goes too, which leaves Cup.
test('a task without its right answer, or without a wrong one, is left out', () => {
  const without = { SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: { options: ['Milk', 'Water'] } };
  const allRight = { pickFrom4Signs: [], manyAlternatives: [['Tea']], spell: 'ou' };
  const varObj = prepare({ Tea: { ...without, ...allRight, match: ['Tea', 'Cup'], replacementTask: without } });
  expect(varObj.tasksNotAdded.map(nameOf)).toEqual(['Cup']);
  expect(varObj.luId_replacementTask_nonHard.size).toBe(0);
});

// Fragments are listed ahead of their unit, so the records are Cup, Tea, Cup, Milk. Both records
// of Cup get the one task, the units themselves get none.
test('a sign that belongs to several units has its tasks with each of them', () => {
  const luIds = [
    ['Tea', 'Cup'],
    ['Milk', 'Cup'],
  ];
  const { taskLuStuffArr } = prepare({ Cup: { match: 'Plate' } }, { luIds } as LessonBase);
  expect(taskLuStuffArr.map(({ staticTasks = [] }) => staticTasks.length)).toEqual([1, 0, 1, 0]);
});

// With an even shuffle, 30 runs that all put Tea in the same place would happen about once in 537
// million times.
test('the right option, which teachers write first, can stand anywhere', () => {
  const replacementTask = { SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: { options: ['Tea', 'Milk'] } };
  prepare({ Tea: { replacementTask } });
  const places = Array.from({ length: 30 }, () => {
    const task = generate().luId_replacementTask_nonHard.get('Tea') as Task_Options;
    return task.getOptions().findIndex((option) => option.lu?.id === 'Tea');
  });
  expect(new Set(places)).toEqual(new Set([0, 1]));
});

// All three units start as introductions. Only the entry of Tea is turned into a question and
// given its task; the other two stay as they were.
test('a unit that is not to be introduced is asked for instead', () => {
  const varObj = prepare({ Tea: { match: 'Milk' } }, { dontInstruct: ['Tea'] });
  varObj.entryArr = varObj.learnLUs.map((learnLu) => ({ learnLu, isInstruction: true }));
  insertDontInstructsInEntryArr(varObj);
  expect(varObj.entryArr.map((entry) => [entry.isInstruction, nameOf(entry.task)])).toEqual([
    [false, 'Milk'],
    [true, undefined],
    [true, undefined],
  ]);
});

test('sentences with as many signs as the second longest make hard tasks', () => {
  // Just the number of keys matters, so the entries of an empty array, 0 to count - 1, serve as
  // glosses.
  const glossLUsOf = (count: number) => ({ getGlossLUs: () => Object.fromEntries(Array(count).entries()) });
  const varObj = { taskLuStuffArr: [2, 10, 3].map((count) => ({ taskLu: glossLUsOf(count) })) };
  seeWhereHardTasksFit(varObj as unknown as LessonVarObj);
  expect(varObj).toMatchObject({ specifySignSequence_minLengthHard: 3 });
});
