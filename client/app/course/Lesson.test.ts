/*
 * Checks lessons looked up by id in sample content: their flows, media, titles and availability,
 * and the tasks generated for them. Before each test the fake tasks are set up and the sample
 * content is held afresh; lessonWith holds it again with one entry changed and then looks the
 * lesson up. Content that can't be used shows as a thrown message or as a note in gState under the
 * lesson's id, and the tests check both.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import type { ChatStepEntry, LessonEntry, StaticFlowItem, StaticTaskParams } from '@/curriculum/contentTypes';
import { generateStaticTask } from './generateStaticTask';
import { getLesson } from './getLesson';
import { getLU } from './getLU';
import type { Lesson } from './Lesson';
import { type FakeTask, useFakeTasks } from './testing/fakeTasks';
import { holdContent, sampleContent } from './testing/sampleContent';

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  useFakeTasks();
  holdContent();
});

const sample = (id: string): Lesson => getLesson(id)!;

/** A lesson in the place of one of its kind. */
function lessonWith(id: string, change: Partial<LessonEntry>): Lesson {
  // The table and the entry are both new objects, so the shared sample stays unchanged for the
  // other tests.
  const lessons = { ...sampleContent.lessons, [id]: { ...sampleContent.lessons[id]!, ...change } as LessonEntry };
  holdContent({ ...sampleContent, lessons });
  return sample(id);
}

const said = (more: Partial<ChatStepEntry> = {}): ChatStepEntry => ({ who: 'OTHER_PERSON', text: 'Hi', ...more });

// Targets are step ids counted from 1. A plain step 1 leads to 2, and jumpsAhead 2 makes it 1 + 2
// = 3. Null ends the chat, while 0 in step 2 still leads to 3, as if no jump were given.
test.each<[string, ChatStepEntry[], (number | undefined)[]]>([
  ['one by one', [said(), said(), said()], [2, 3, undefined]],
  ['over a step', [said({ jumpsAhead: 2 }), said(), said()], [3, 3, undefined]],
  ['to the end', [said({ jumpsAhead: null }), said({ jumpsAhead: 0 }), said()], [undefined, 3, undefined]],
  ['by ids', [said({ leadsTo: 3 }), said(), said()], [3, 3, undefined]],
])('a chat goes on %s', (_, chatFlow, targets) => {
  const lesson = lessonWith('CHAT_First', { chatFlow });
  expect(lesson.getChatFlow().map((step) => step.getIdOfChatStepThisLeadsTo())).toEqual(targets);
  // Processing the flow a second time must not shift the targets again.
  lesson.processFlow();
  expect(lesson.getChatFlow().map((step) => step.getIdOfChatStepThisLeadsTo())).toEqual(targets);
});

test.each<[ChatStepEntry, string]>([
  [said({ jumpsAhead: -1 }), 'e51b965897'],
  [said({ jumpsAhead: '1' as never }), '08593ecbe7'],
  [said({ id: 4, leadsTo: '4' as never }), '4904d8165d'],
  [null as never, 'defc32f38c'],
])('the chat step %j is refused', (step, message) => {
  // Looking up a lesson with a bad step passes; the error comes only when the chat flow is asked
  // for.
  const lesson = lessonWith('CHAT_First', { chatFlow: [step, said()] });
  expect(() => lesson.getChatFlow()).toThrow(message);
});

test('a static lesson leaves out what cannot be built, and notes it with its place', () => {
  const staticFlow = [
    { typeOfThing: 'INSTRUCTION', lu: 'Hello' },
    { typeOfThing: 'INSTRUCTION', lu: 'Nobody' },
    { taskType: 'MATCH_SIGNS_WITH_IMAGES', lu1: 'Hello', lu2: 'Bye' },
    { typeOfThing: 'GAME' },
    { taskType: 'SPELL_FROM_VIDEO', MainLu: 'Hello' },
    { typeOfThing: 'LESSON_INFO_SCREEN', headlineText: 'Gut' },
  ] as StaticFlowItem[];
  const lesson = lessonWith('STATICS_Hello', { staticFlow });
  expect(lesson.getStaticLessonFlow().map(({ objectType }) => objectType)).toEqual([
    ...['LanguageUnit', 'Task', 'LessonInfoScreen'],
  ]);
  // Three of the six items remain. The unit "Nobody" drops out without a note here, while the
  // other two are noted with their place in the entry's list, counted from 1.
  expect(gState.contentErrorsByLessonId.STATICS_Hello).toEqual([
    'f579c3e343 | step #4',
    'key MainLu not supported in generateStaticTask, STATICS_Hello | step #5',
  ]);
  // Both names must lead to the same array, not to equal copies.
  expect(lesson.contentErrors).toBe(gState.contentErrorsByLessonId.STATICS_Hello);
});

test('a conversation taken again knows nothing of the choices made before', () => {
  const lesson = sample('CONVO_First');
  const last = lesson.getConversationFlow().at(-1)!;
  last.userPickedOption(getLU('I am happy.')!);
  // Has to build new steps: the new last step has no unit, while the old one still holds the
  // learner's choice.
  lesson.processFlow();
  expect(lesson.getConversationFlow().at(-1)!.getLanguageUnitId()).toBeUndefined();
  expect(last.getLanguageUnitId()).toBe('I am happy.');
});

test('the media of a lesson, and of its beginning', () => {
  // Spreading the set into a list makes the order of the videos part of the check.
  const videos = (id: string, firstOnly?: boolean) => [...sample(id).getVideoIdsForSignsInLesson(firstOnly)];
  expect(videos('NORMAL_Things', true)).toEqual(['things_g1_ab[2s]']);
  expect(videos('NORMAL_Things')).toHaveLength(4);
  expect(videos('NORMAL_Feelings')).toEqual(
    ['I am happy.', 'You', 'Thank you', 'I', 'Happy'].map((luId) => getLU(luId)!.getVideoId()),
  );
  expect(videos('CONVO_First', true)).toEqual(['greet_g1_ab[3s]']);
  expect(videos('CHAT_First')).toEqual(['greet_g1_ab[3s]']);
  expect([...sample('NORMAL_Things').getLUs(true)]).toEqual([getLU('House')]);
  expect([...sample('NORMAL_Feelings').getLUsForLuIllustrationsInLesson()]).toEqual([]);
  expect(sample('NORMAL_Things').getLUsForLuIllustrationsInLesson().size).toBe(4);
});

test('once a lesson has a run, the run says what it shows', () => {
  const lesson = sample('NORMAL_Things');
  const getVideoIdsForSigns = vi.fn((firstOnly?: boolean) => new Set([firstOnly ? 'first' : 'all']));
  // Only the one method that gets called is given. It also shows that firstOnly is handed on: true
  // yields "first", no argument "all".
  lesson.setFlowState({ getVideoIdsForSigns } as never);
  expect([...lesson.getVideoIdsForSignsInLesson(true), ...lesson.getVideoIdsForSignsInLesson()]).toEqual([
    'first',
    'all',
  ]);
});

test('titles come from the table, else from the entry', () => {
  expect(sample('NORMAL_Things').getTitle()).toBe('Dinge im Haus');
  expect(sample('NORMAL_Feelings').getTitle()).toBe('Gefühle');
  expect(lessonWith('NORMAL_Feelings', { title: undefined }).getTitle()).toBe('Untitled lesson');
  settings.language = 'Italian';
  expect([sample('NORMAL_Things').getTitle(), sample('NORMAL_Things').getTitleLocalLanguage()]).toEqual([
    'Things',
    undefined,
  ]);
  // The settings are shared, so the language is put back for the tests that follow.
  settings.language = 'German';
});

test('a lesson of another version stays in the course and counts as not available', () => {
  const lesson = lessonWith('NORMAL_Things', { versionTags: ['NEXT'] });
  expect(lesson.getIfNotAvailable()).toBe(true);
  // The two lookups differ: going on from the previous lesson still reaches this one, but the
  // module's list leaves it out.
  expect(sample('STATICS_Hello').getNextLesson()).toBe(lesson);
  expect(lesson.module.getLessons()).not.toContain(lesson);
});

test('a hand-written task gets its units, its texts and its header', () => {
  const make = (params: object) =>
    (generateStaticTask(params as StaticTaskParams, sample('STATICS_Hello')) as unknown as FakeTask).params;
  const taskType = 'SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS';
  // The id becomes its unit and typeOfThing is dropped. textOptions stand after options here and
  // fill that field; in the next call they stand before it, and the units of options stay.
  expect(make({ typeOfThing: 'TASK', taskType, mainLu: 'Hello', options: ['Bye'], textOptions: ['Hallo'] })).toEqual({
    taskType,
    mainLu: getLU('Hello'),
    options: ['Hallo'],
  });
  expect(
    make({ taskType, textOptions: ['Hallo'], options: ['Bye'], customHeader: 'K', customHeaderEnglish: 'E' }),
  ).toEqual({
    taskType,
    options: [getLU('Bye')],
    customHeader: 'K',
  });
  // The message names the field, so an unknown id deep inside nested rows can be found in the
  // content.
  expect(() => make({ taskType, optionRows: [['Bye', 'Nobody']] })).toThrow(
    "Didn't find language-unit for Nobody in getLuFromStr(), STATICS_Hello, optionRows",
  );
  settings.language = 'Italian';
  expect(make({ taskType, customHeader: 'K', customHeaderItalian: 'I' })).toEqual({ taskType, customHeader: 'I' });
  // In Italian an English header alone is refused instead of being shown in its place.
  expect(() => make({ taskType, customHeaderEnglish: 'E' })).toThrow('!customHeaderItalian');
  settings.language = 'German';
  // Even an empty object inherits "constructor", so a plain lookup would find a function there.
  // The name must be refused all the same.
  registry.taskClassesByType = {} as never;
  expect(() => make({ taskType: 'constructor' })).toThrow('!ObjectClass, constructor, STATICS_Hello');
});
