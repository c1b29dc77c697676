/*
 * Tests the course from content data to edited course: building it, leaving out what can't be
 * used, adopting a newer copy, falling back to the built-in content and rearranging modules and
 * lessons. Each test starts from the sample content, changes it or the settings where needed, and
 * only then asks for the course, since getCourse builds on first use and keeps the result in
 * gState. Lessons and units live in caches of their own that outlast a single course, which is why
 * several tests compare identity and not just equality.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { editionConfig } from '@/core/editionConfig';
import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import type {
  ChatLessonEntry,
  ContentData,
  ConversationLessonEntry,
  LessonEntry,
  ModuleEntry,
} from '@/curriculum/contentTypes';
import { deviceStore } from '@/platform/deviceStore';
import { adoptContentData } from './adoptContentData';
import { getCourse } from './getCourse';
import { getCourseErrorStr } from './getCourseErrorStr';
import { getLesson } from './getLesson';
import { getLU } from './getLU';
import { resetCaches } from './resetCaches';
import { holdContent, sampleContent } from './testing/sampleContent';

const ids = (things: { id: string }[]) => things.map(({ id }) => id);
const lessonEntry = (luIds: string[], more: Partial<LessonEntry> = {}) =>
  ({ lessonType: 'NORMAL_LESSON', title: 'L', luIds, ...more }) as LessonEntry;
/**
 * Every entry asks for log-in, so a module without it in a result owes that to its place.
 */
const moduleEntry = (...lessonIds: string[]): ModuleEntry => ({ title: 'M', mustAuthenticate: true, lessonIds });

/** Modules M0, M1… with the lessons named, each of two signs. */
function holdModules(...lessonIdsByModule: string[][]): void {
  holdContent({
    ...sampleContent,
    modules: Object.fromEntries(lessonIdsByModule.map((lessonIds, i) => [`M${i}`, moduleEntry(...lessonIds)])),
    lessons: Object.fromEntries(lessonIdsByModule.flat().map((id) => [id, lessonEntry(['Yes', 'No'])])),
  });
}

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  holdContent();
});
afterEach(() => {
  // The settings are shared by all tests here, and the filter would shrink the courses of the next
  // ones.
  settings.lessonTypesToInclude = undefined;
});

test('the course holds the available modules and lessons in the order of the content', () => {
  const course = getCourse();
  // A second call may recalculate, but must hand out the same object.
  expect(getCourse()).toBe(course);
  expect(ids(course.getModules())).toEqual(['Greetings', 'UsefulSigns', 'DailyWords']);
  expect(ids(course.getLessons())).toEqual([
    ...['STATICS_Hello', 'NORMAL_Things', 'CHAT_First', 'CONVO_First'],
    // Not the one for phones
    'NORMAL_Feelings',
    ...['NORMAL_Letters', 'STATICS_Mixed'],
  ]);
  expect(course.getModules().map((module) => module.getIfAuthenticationIsRequired())).toEqual([false, false, true]);
  expect(getCourseErrorStr()).toBe('');
});

test('a list among the units is a unit to learn with its fragments', () => {
  const lesson = getCourse().getLesson('NORMAL_Feelings')!;
  expect(lesson.getLearnLUs()).toEqual(['I am happy.', 'You', 'Thank you'].map((id) => getLU(id)));
  // Once one element is a list, every unit gets an entry: the first id of a list is the unit, the
  // rest its fragments, and a unit standing alone gets an empty list.
  expect(lesson.getFragmentsByLuId()).toEqual({
    'I am happy.': [getLU('I'), getLU('Happy')],
    You: [],
    'Thank you': [],
  });
  expect(lesson.getLearnLuIdForLuId('Happy')).toBe('I am happy.');
  expect(getLU('You')!.getLessonIds()).toEqual(['NORMAL_Feelings']);
});

test('what is missing costs its lesson at most, and is noted', () => {
  // Gone has no entry at all. Thin keeps one unit of two, below the least number of 2; Fine keeps
  // exactly 2 and stays. The module Empty has no lesson left and disappears.
  holdContent({
    ...sampleContent,
    modules: { M: moduleEntry('Gone', 'Thin', 'Fine'), Empty: moduleEntry('Gone') },
    lessons: { Thin: lessonEntry(['Yes', 'Nope']), Fine: lessonEntry(['Yes', 'No', 'Nope']) },
  });
  const course = getCourse();
  expect(ids(course.getModules())).toEqual(['M']);
  expect(ids(course.getLessons())).toEqual(['Fine']);
  // The course still holds the lesson, only marked, so it can be looked up though getLessons
  // leaves it out.
  expect(course.getLesson('Thin')?.getIfNotAvailable()).toBe(true);
  // Missed in two lessons, but kept in a set, so named once.
  expect([...gState.missingLUs]).toEqual(['Nope']);
  expect(gState.messagesNonReadyLessons).toEqual({ Gone: "Didn't find lessonArgs", Thin: 'Not enough LUs' });
  // The five line breaks come from three pieces: one ends the line of the lesson left out, two
  // follow that group, two open the group of errors.
  expect(getCourseErrorStr('Thin')).toBe(
    'Thin not included: Not enough LUs\n\n\n\n\n⚠️ Errors 📘Thin:\n- "Nope" missing! ⚠️\n\n',
  );
});

test('only the kinds asked for', () => {
  settings.lessonTypesToInclude = { CHAT_LESSON: true };
  expect(ids(getCourse().getLessons())).toEqual(['CHAT_First']);
  // A kind not asked for is skipped without a message, as nothing is wrong with it.
  expect(gState.messagesNonReadyLessons).toEqual({});
});

/**
 * Each row has a name, a change made in place to the content, and a part of the expected error
 * message.
 */
const broken: [string, (content: ContentData) => void, string][] = [
  ['an unknown kind', ({ lessons }) => Object.assign(lessons.CHAT_First!, { lessonType: 'GAME' }), '6a017ad200'],
  ['no kind', ({ lessons }) => Object.assign(lessons.CHAT_First!, { lessonType: '' }), '23cbafacef, CHAT_First'],
  ['no title', ({ modules }) => Object.assign(modules.Greetings!, { title: '' }), '6d6165e855'],
  ['an old id in use', ({ lessons }) => Object.assign(lessons.CHAT_First!, { oldId: 'CONVO_First' }), 'e6df8c6879'],
  ['an empty unit', ({ LUs }) => Object.assign(LUs, { Hello: null }), '!languageUnits'],
  ['no units', (content) => Object.assign(content, { LUs: undefined }), '!languageUnits'],
];

test.each(broken)('no course is built from content with %s', (_, breakIt, message) => {
  breakIt(holdContent());
  expect(getCourse).toThrow(message);
  // The course is stored only after the build has returned, so an exception leaves nothing
  // half-built behind.
  expect(gState.course).toBeNull();
});

// The added row needs no message, because this test checks only that the copy is refused.
test.each([
  ...broken,
  ['no lesson', (content: ContentData) => Object.assign(content, { modules: {} })],
] as typeof broken)('a newer copy with %s leaves everything as it was', (_, breakIt) => {
  const before = { course: getCourse(), contentData: gState.contentData, house: getLU('House') };
  // The change is made in place, so it must hit a clone and not the sample that the other tests
  // share.
  const copy = structuredClone(sampleContent);
  breakIt(copy);
  expect(adoptContentData(copy)).toBe(false);
  expect({ course: getCourse(), contentData: gState.contentData, house: getLU('House') }).toEqual(before);
  expect(getCourse()).toBe(before.course);
  // Lesson objects are shared by all courses of a run, so a refused copy must not leave one
  // attached to a module of its own.
  expect(getLesson('CHAT_First')!.module).toBe(before.course.getModule('Greetings'));
});

test('a misspelt unit costs a newer copy that unit, not the course', () => {
  const copy = structuredClone(sampleContent);
  // Of the four ids only Haus is unknown. Three units remain, enough for the lesson to stay.
  copy.lessons.NORMAL_Things = lessonEntry(['Haus', 'Book', 'Ball', 'Tree']);
  expect(adoptContentData(copy)).toBe(true);
  expect(
    getLesson('NORMAL_Things')!
      .getLearnLUs()
      .map(({ id }) => id),
  ).toEqual(['Book', 'Ball', 'Tree']);
  expect([...gState.missingLUs]).toEqual(['Haus']);
});

test.each([
  [{ lu: 'Hallo', videoId: undefined }, '"Hallo" missing!'],
  [{ who: undefined }, '4b205a5635'],
])('a line with %j costs a conversation that line', (fault, message) => {
  const { convoFlow } = holdContent().lessons.CONVO_First as ConversationLessonEntry;
  Object.assign(convoFlow[1]!, fault);
  const conversation = getLesson('CONVO_First')!;
  const steps = conversation.getConversationFlow();
  // The remaining lines are numbered from 0 without a gap, although the second line of the flow is
  // the one that drops out.
  expect(steps.map((step) => [step.getIndexInFlow(), step.getLUs()[0]!.id])).toEqual([
    [0, 'Hello'],
    [1, 'Are you happy?'],
    [2, 'I am happy.'],
  ]);
  // Asked for after the flow, since outside developer mode a conversation's flow is made only when
  // needed.
  expect(getCourseErrorStr('CONVO_First')).toContain(message);
});

test('a chat with a faulty step is left out, as nothing would lead past it', () => {
  const { chatFlow } = holdContent().lessons.CHAT_First as ChatLessonEntry;
  Object.assign(chatFlow[1]!, { who: undefined });
  // Outside developer mode the build already tries a chat's flow, and an exception becomes the
  // reason for leaving that lesson out; its neighbours keep their order.
  expect(ids(getCourse().getModule('Greetings').getLessons())).toEqual([
    'STATICS_Hello',
    'NORMAL_Things',
    'CONVO_First',
  ]);
  expect(getCourseErrorStr('CHAT_First')).toContain('4ec402a1cd');
});

test('a newer copy rearranges the course at once and keeps the objects of the run', () => {
  const lesson = getLesson('NORMAL_Things')!;
  const house = getLU('House');
  const copy = structuredClone(sampleContent);
  // Only one lesson is left, and it moves to a module that the old course didn't have.
  copy.modules = { New: moduleEntry('NORMAL_Things') };
  copy.lessons.NORMAL_Things!.title = 'New title';
  copy.LUs.House!.translation = 'Hütte';
  copy.lessonTitles = {};
  expect(adoptContentData(copy)).toBe(true);
  expect(getCourse().getLessons()).toEqual([lesson]);
  expect(lesson.getModule().id).toBe('New');
  expect(getLU('House')).toBe(house);
  // The object of the run goes on showing its old title even though the new copy is in use.
  expect(lesson.getTitle()).toBe('Dinge im Haus');

  // Emptying the caches and the course stands for a new run: the objects are made afresh and show
  // the new texts.
  resetCaches();
  gState.course = null;
  expect([getLU('House')!.getTranslation(), getLesson('NORMAL_Things')!.getTitle()]).toEqual(['Hütte', 'New title']);
});

test.each<[string, (copy: ContentData) => void]>([
  ['a kind of lesson it lacks', ({ lessons }) => Object.assign(lessons.NORMAL_Things!, { lessonType: 'GAME' })],
  ['other tables', (copy) => Object.assign(copy, { modules: undefined, LUs: undefined })],
])('what an older app has kept with %s gives way to the built-in course', async (_, change) => {
  const stored = structuredClone(sampleContent);
  change(stored);
  // Set directly, as a copy kept from earlier would be; adoptContentData would have to accept it
  // first.
  gState.contentData = stored;
  // Must give a promise, because getCourse attaches a catch to the result.
  const removed = vi.spyOn(deviceStore, 'remove').mockResolvedValue();
  // A separate object, because the fallback is tried only if the content in use is not the
  // built-in one itself.
  editionConfig.contentData = structuredClone(sampleContent);
  expect(getCourse().getLesson('NORMAL_Things')!.getLearnLUs()).toContain(getLU('House'));
  expect(removed).toHaveBeenCalledWith(['contentData']);
  // Left in place, it would give later tests something to fall back on.
  editionConfig.contentData = undefined;
});

test('log-in follows the place of a module', () => {
  holdModules(['A'], ['B'], ['C'], ['D'], ['E']);
  const course = getCourse();
  course.moveModulesToFront('M3');
  // The first two places are free of log-in. M3 and M0 now hold them, while M1 has slipped to the
  // third and requires it.
  expect(course.getModules().map(({ id, mustAuthenticate }) => [id, mustAuthenticate])).toEqual([
    ['M3', false],
    ['M0', false],
    ['M1', true],
    ['M2', true],
    ['M4', true],
  ]);
});

// The expected lists are the lessons of each module, in order. In moveModuleYAfterX the first
// argument is the module that stays put: M0 lands behind M2. Inserting M0 again at 9 moves it to
// the end and doesn't double it. A module whose last lesson goes drops out, as M2 does when D
// moves to M0. Giving M1 the list D, A takes both from their old modules and leaves C out.
test.each<[string, (course: ReturnType<typeof getCourse>) => void, string[][]]>([
  ['a module after another', (course) => course.moveModuleYAfterX('M2', 'M0'), [['C'], ['D'], ['A', 'B']]],
  ['a module to a place', (course) => course.moveModule('M2', 0), [['D'], ['A', 'B'], ['C']]],
  ['a module out', (course) => course.removeModule('M0'), [['C'], ['D']]],
  ['a module in twice', (course) => course.insertModule('M0', 9), [['C'], ['D'], ['A', 'B']]],
  ['a lesson to a place', (course) => course.moveLesson('D', 'M0', 1), [['A', 'D', 'B'], ['C']]],
  ['a lesson to the end', (course) => course.moveLesson('A', 'M1', 'LAST'), [['B'], ['C', 'A'], ['D']]],
  ['an unknown lesson', (course) => course.moveLesson('X', 'M1', 'LAST'), [['A', 'B'], ['C'], ['D']]],
  ['lessons by a list', (course) => course.specifyModuleLessons('M1', ['D', 'A']), [['B'], ['D', 'A']]],
  ['a lesson out', (course) => course.getLesson('C')!.setToNotAvailable(), [['A', 'B'], ['D']]],
])('editing: %s', (_, edit, expected) => {
  holdModules(['A', 'B'], ['C'], ['D']);
  edit(getCourse());
  // Some edits only mark a lesson, so the lists are compared after a full calculation.
  getCourse().calculateStuff();
  expect(
    getCourse()
      .getModules()
      .map((module) => ids(module.lessons)),
  ).toEqual(expected);
  expect(ids(getCourse().getLessons())).toEqual(expected.flat());
});

test('a module hidden by its tag stays out until it is put in again', () => {
  const course = getCourse();
  course.setVersionTags('NEXT');
  expect(ids(course.getModules())).not.toContain('Hidden');
  // The course still holds the hidden module, so it can be put in by its id alone.
  course.insertModule('Hidden', 0);
  expect(ids(course.getModules())[0]).toBe('Hidden');
});

test('the lesson for onboarding: the marked one, else the first of the last calculation', () => {
  const course = getCourse();
  // The build has calculated once, but the fallback looks at the calculation before, which doesn't
  // exist yet. After the second one it finds the first lesson.
  expect(course.getOnboardingLesson()).toBeUndefined();
  course.calculateStuff();
  expect(course.getOnboardingLesson()?.id).toBe('STATICS_Hello');
  course.getLesson('CHAT_First')!.isForOnboarding = true;
  // The marked lesson is now kept out of the course's list.
  course.includeOnboardingLesson = false;
  course.calculateStuff();
  expect(ids(course.getLessons())).not.toContain('CHAT_First');
});

test('a lesson is found whatever the case of its letters', () => {
  expect(getLesson('normal_things')?.id).toBe('NORMAL_Things');
  // Every plain object inherits this name, and it must not pass for a lesson.
  expect(getLesson('constructor', true)).toBeUndefined();
});

test('a burst of changes prints one summary', () => {
  // Set before the course is built, so that the timer of the build's own summary is a fake one
  // too.
  vi.useFakeTimers();
  const course = getCourse();
  const log = vi.mocked(console.log).mockClear();
  for (let i = 0; i < 3; i++) course.calculateStuff();
  vi.advanceTimersByTime(1000);
  // Restored before the check, so a failure doesn't leave fake timers to the next test.
  vi.useRealTimers();
  // One call for the build and three calculations together. The 7 lessons are those listed in the
  // first test.
  expect(log.mock.calls).toEqual([['7 lessons included\n2 lessons excluded\n🗑️ 1 excluded with version-tag NEXT']]);
});

test('neighbours: across modules, and nothing at the ends', () => {
  const course = getCourse();
  const [greetings, useful, daily] = course.getModules();
  const lesson = (id: string) => course.getLesson(id)!;
  // The last lesson of one module leads to the first of the next, and the same holds backwards;
  // only the two ends of the course give null.
  expect(greetings!.getNextLesson(lesson('CONVO_First'))).toBe(lesson('NORMAL_Feelings'));
  expect(useful!.getPreviousLesson(lesson('NORMAL_Feelings'))).toBe(lesson('CONVO_First'));
  expect(greetings!.getPreviousLesson(lesson('STATICS_Hello'))).toBeNull();
  expect(daily!.getNextLesson(lesson('STATICS_Mixed'))).toBeNull();
  expect(lesson('STATICS_Mixed').getNextLesson()).toBeNull();
  expect(lesson('CONVO_First').getIfLastLessonInModule()).toBe(true);
  expect(lesson('CHAT_First').getIfLastLessonInModule()).toBe(false);
});
