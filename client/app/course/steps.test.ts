/*
 * Checks how ChatStep, ConversationStep and LessonInfoScreen read their entries, which entries
 * they refuse, and how a conversation step moves from choice to task to sign. The helpers chatStep
 * and line lay a test's fields over a small base entry, so each row shows only what matters to it.
 * Sample content is held before each test because the steps look up signs and clips in it. The
 * platform object and gState are shared, and some tests change them midway.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import type { ChatStepEntry, ConversationStepEntry } from '@/curriculum/contentTypes';
import { ChatStep } from './ChatStep';
import { ConversationStep } from './ConversationStep';
import { getLU } from './getLU';
import { LessonInfoScreen } from './LessonInfoScreen';
import { holdContent } from './testing/sampleContent';

const platform = vi.hoisted(() => ({ os: 'web', isWebBuild: true }));
// Returns the platform object itself, with the real module's exports copied onto it, so a later
// Object.assign to platform changes what the steps see. It has to come from vi.hoisted because
// vi.mock is lifted above ordinary declarations.
vi.mock('@/platform/os', async (original) => Object.assign(platform, await original()));

beforeEach(() => {
  holdContent();
});

const chatStep = (more: Partial<ChatStepEntry>) => new ChatStep({ id: 5, who: 'USER', text: 'Hi', ...more });
const line = (more: Partial<ConversationStepEntry>) => new ConversationStep({ who: 'USER', indexInFlow: 0, ...more });

test('answers count their way from their step', () => {
  const step = chatStep({
    options: [
      { text: 'Weiter', jumpsAhead: 2 },
      { text: 'Ende', jumpsAhead: null },
      { text: 'Zurück', leadsTo: 1 },
    ],
  });
  // The step has id 5, so jumpsAhead 2 leads to 7. A null stays null and ends the chat, and
  // leadsTo is taken as it is, not counted from the step.
  expect(step.getOptions()!.map((option) => option.getIdOfChatStepThisLeadsTo())).toEqual([7, null, 1]);
  expect(step.getOption('Ende')).toBe(step.getOptions()![1]);
});

// Each message is matched as a part of the thrown one. A jump of 0 is refused, as it would lead
// from step 5 back to step 5.
test.each<[Partial<ChatStepEntry>, string]>([
  [{ who: 'ME' as never }, '0c78e1dac1'],
  [{ id: 0 }, 'e931fecf6a'],
  [{ lu: 'Hello' }, "showCaption !== 'boolean', Hello, ChatStep"],
  [{ options: [] }, '97ae894821'],
  [{ options: [{ text: 'Ja' }] }, '!leadsTo, Ja, ChatStepOption'],
  [{ options: [{ text: 'Ja', jumpsAhead: 0 }] }, '386971a3d9'],
  [{ options: [{ jumpsAhead: 1 }] }, '!text && !luId, ChatStepOption'],
])('the chat step %j is refused', (entry, message) => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  expect(() => chatStep(entry)).toThrow(message);
});

// NATIVE covers Android but not the web, and names match whatever their case: 'Android' fits the
// os 'android'.
test.each([
  [undefined, true, true],
  ['NATIVE', true, false],
  ['Android', true, false],
  ['ios', false, false],
])('a step only on %s shows on Android: %s, on the web: %s', (onlyOn, onAndroid, onWeb) => {
  const step = chatStep({ onlyOn });
  expect(step.getIfAvailableOnPlatform()).toBe(onWeb);
  // The same step is asked again after the switch, so the platform must be read at each call and
  // not when the step is built.
  Object.assign(platform, { os: 'android', isWebBuild: false });
  expect(step.getIfAvailableOnPlatform()).toBe(onAndroid);
  // Later tests share this object and expect the web again.
  Object.assign(platform, { os: 'web', isWebBuild: true });
});

// A clip known to the content decides the sign: greet_g1_ab[3s] is Hello's, so the entry's Bye
// gives way, while an unknown clip leaves Bye in place. Among several clips the one that fits the
// sign is taken, and a single option counts as chosen already.
test.each<[Partial<ConversationStepEntry>, string, string]>([
  [{ lu: 'Bye', videoId: 'greet_g1_ab[3s]' }, 'Hello', 'greet_g1_ab[3s]'],
  [{ lu: 'Bye', videoId: 'unknown[3s]' }, 'Bye', 'unknown[3s]'],
  [{ lu: 'Hello', videoIds: ['sent_g1_ab[2s]', 'greet_g2_cd[1s]'] }, 'Hello', 'greet_g2_cd[1s]'],
  [{ luOptions: ['Bye'] }, 'Bye', 'greet_g1_ab[9s]'],
])('the line %j says %s', (entry, luId, videoId) => {
  const step = line(entry);
  expect([step.getLU().getId(), step.getVideoId()]).toEqual([luId, videoId]);
  expect(step.whetherTimeToShowThingBeingSaid()).toBe(true);
});

test('a choice of lines: choosing, then signing the sentence, then seeing it', () => {
  const step = line({ luOptions: ['I am happy.', 'Hello'] });
  const state = () => [
    step.whetherTimeToShowOptions(),
    step.whetherTimeToShowTask(),
    step.whetherTimeToShowThingBeingSaid(),
  ];
  expect(step.getVideoIds()).toEqual(['sent_g1_ab[2s]', 'greet_g1_ab[3s]']);
  // With two options open there is no sign yet, so getLU throws until userPickedOption has been
  // called.
  expect(() => step.getLU()).toThrow('33eae63244');
  expect(state()).toEqual([true, false, false]);
  step.userPickedOption(getLU('I am happy.')!);
  expect(state()).toEqual([false, true, false]);
  // The flag alone is enough to move on from the task to the sign. After it is cleared,
  // userSawSign keeps the step in that state.
  gState.leftRecentlyAnsweredTaskInConversation = true;
  expect(state()).toEqual([false, false, true]);
  gState.leftRecentlyAnsweredTaskInConversation = null;
  step.userSawSign();
  expect(state()).toEqual([false, false, true]);

  // A step must survive being stored as JSON: both the picked option and the seen sign have to
  // come back from its plain fields.
  const revived = new ConversationStep(JSON.parse(JSON.stringify(step)));
  expect(revived).toEqual(step);
  gState.activeConversationSteps = [revived, step];
  // The two steps are equal in content, yet only the one at the end of the array is the last, so
  // they are told apart by identity.
  expect([step.isLastStepBeingShown(), revived.isLastStepBeingShown()]).toEqual([true, false]);
});

test('a sentence without a sign sequence needs no task', () => {
  const step = line({ luOptions: ['I am happy.', 'Hello'] });
  step.userPickedOption(getLU('Hello')!);
  expect(step.whetherTimeToShowTask()).toBe(false);
});

// An explicit undefined in a row overwrites the base value of line, which is how a missing who or
// indexInFlow is tested.
test.each<[Partial<ConversationStepEntry>, string]>([
  [{ who: undefined, lu: 'Hello' }, '4b205a5635'],
  [{}, '566533d715'],
  [{ lu: ['Hello'] as never }, '5a38c992e5'],
  [{ lu: 'Hello', indexInFlow: undefined }, 'd077ba0e05'],
])('the line %j is refused', (entry, message) => {
  expect(() => line(entry)).toThrow(message);
});

test('an info screen has one caption, factor and size for each of its signs', () => {
  const screen = new LessonInfoScreen({
    id: 'info',
    signsToShow: ['Hello', 'Bye'],
    caption: 'Hallo',
    videoSF: 1.2,
    videoMarginTopFactor: [0.5, 2],
    videoMarginLeftFactor: 1,
  });
  expect(screen.getHeadlineText()).toBe('info');
  expect([screen.getMainLu(), screen.getSecondaryLu()]).toEqual([getLU('Hello'), getLU('Bye')]);
  // Arrays are read by index and a single videoSF serves both signs, but a single caption belongs
  // to the first sign only.
  expect([0, 1].map((i) => [screen.getCaption(i), screen.getVideoSF(i), screen.getVideoMarginTopFactor(i)])).toEqual([
    ['Hallo', 1.2, 0.5],
    [undefined, 1.2, 2],
  ]);
  expect(screen.getVideoMarginLeftFactor(0)).toBeNull();
  expect(new LessonInfoScreen({ headlineText: 'A' }).getSignsToShow()).toEqual([]);
  // Unlike caption, a single string in captions answers for index 1 as well, and a single text
  // paragraph is wrapped in an array.
  const single = new LessonInfoScreen({ id: 'A', captions: 'Hallo', textParagraphs: 'Text' });
  expect([single.getCaption(0), single.getCaption(1), single.getTextParagraphs()]).toEqual([
    'Hallo',
    'Hallo',
    ['Text'],
  ]);
  const inWords = new LessonInfoScreen({ id: 'A', captionsAreInGloss: false });
  // An unset flag stays undefined, so callers can tell it from an explicit false.
  expect([inWords, single].map((one) => one.getIfCaptionsAreInGloss())).toEqual([false, undefined]);
  expect(() => new LessonInfoScreen({ title: 'Only a title' })).toThrow('47d9556');
});
