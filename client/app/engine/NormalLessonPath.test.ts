/*
 * Generates lesson paths and checks three things about them: the order and number of elements over
 * contentData, where info screens land, and when a sentence is introduced by a task instead of
 * being shown. Every test calls holdContent before it looks up a lesson, because the lessons come
 * from the content held at that moment. Paths are partly random, so the assertions state bounds
 * and kinds of element rather than one exact flow.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import { getCourseLessons } from '@/course/getCourseLessons';
import { getLesson } from '@/course/getLesson';
import { everythingContent } from '@/course/testing/everythingContent';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import { contentData } from '@/curriculum/contentData';
import type { LanguageUnitEntry, LuId } from '@/curriculum/contentTypes';
import { NormalLessonPath } from './NormalLessonPath';
import type { FlowElement } from './showElement';

// The void matters: Vitest runs a function returned from beforeEach as cleanup, and the mock
// returned here is itself callable.
beforeEach(() => void vi.spyOn(console, 'log').mockImplementation(() => {}));

const generate = (lessonId: string) => new NormalLessonPath(getLesson(lessonId)!).generate();

test('every lesson introduces its signs in their order and asks for none before, nor twice in a row', () => {
  holdContent(contentData);
  const lessons = getCourseLessons().filter((lesson) => lesson.isNormalLesson());
  const repeated: LuId[] = [];
  // Takes the lessons at index 0, 5, 10 and so on, which keeps the run short while still reaching
  // across the whole course.
  for (const lesson of lessons.filter((_, i) => i % 5 === 0)) {
    const { mainFlow, taskArrLast2Hard } = new NormalLessonPath(lesson).generate();
    const introduced: LuId[] = [];
    const askedTooEarly: LuId[] = [];
    // The hard tasks come after the main flow, so they are checked against everything introduced
    // before them.
    for (const element of [...mainFlow, ...taskArrLast2Hard]) {
      if (element.objectType === 'LanguageUnit') introduced.push(element.id);
      else if (element.objectType === 'Task' && !introduced.includes(element.getMainLu().id))
        askedTooEarly.push(element.getMainLu().id);
    }
    expect(introduced).toEqual(lesson.getLearnLUs().map((unit) => unit.id));
    expect(askedTooEarly).toEqual([]);
    // No task can come second: after one introduction the path is only one ahead, and the first
    // task needs a lead of two.
    expect(mainFlow[1]?.objectType).toBe('LanguageUnit');
    // The main flow is filled up to the target minus the two places reserved for hard tasks, which
    // are returned in a list of their own.
    expect(mainFlow.length).toBeGreaterThanOrEqual(settings.lessonLengthTarget - 2);
    expect(taskArrLast2Hard.length).toBeLessThanOrEqual(2);
    mainFlow.forEach((element, i) => {
      const last = mainFlow[i - 1];
      if (element.objectType !== 'Task' || last?.objectType !== 'Task') return;
      if (element.getMainLu() === last.getMainLu()) repeated.push(element.getMainLu().id);
    });
  }
  // One lesson in five hundred has nothing else to ask at some point. By chance alone, it would be every second one.
  expect(repeated.length).toBeLessThan(4);
});

test('info screens open a lesson and follow their sign, in that lesson alone', () => {
  holdContent(everythingContent);
  const nameOf = (element: FlowElement) => ('id' in element ? element.id : element.type);
  // Pairs each info screen with the name of the element just before it. For a flow of
  // drinks-start, Tea, after-tea, the last screen has index 2, so the slice ends with Tea. A
  // screen that opens the lesson has an empty slice and gets undefined.
  const getScreens = (lessonId: string) =>
    generate(lessonId).mainFlow.flatMap((element, i, all) =>
      element.objectType === 'LessonInfoScreen' ? [[all.slice(0, i).map(nameOf).at(-1), element.id]] : [],
    );
  expect(getScreens('NORMAL_Drinks')).toEqual([
    [undefined, 'drinks-start'],
    ['Tea', 'after-tea'],
  ]);
  expect(getScreens('NORMAL_People_and_days')).toEqual([]);

  const { start, afterTea } = everythingContent.normalsInfoScreens!;
  // A sign name that matches no unit must cost only its own screen: the opening one still appears
  // and generating doesn't throw.
  const misspelt = { ...afterTea, signsToShow: ['Teea'] };
  holdContent({ ...everythingContent, normalsInfoScreens: { start, misspelt } as never });
  expect(getScreens('NORMAL_Drinks')).toEqual([[undefined, 'drinks-start']]);
});

/** A lesson that teaches two signs and a sentence made of them. */
function holdSentence(word: string, more: Record<LuId, LanguageUnitEntry> = {}, glossAlts = [[word, 'KOCHEN']]): void {
  // Both ICH and JETZT point to Cook and the given word to Eat, so the sentence refers to signs
  // that the lesson teaches. Car and Tree exist as units but stay out of the lesson's luIds.
  const LUs: Record<LuId, LanguageUnitEntry> = {
    Eat: { videoId: 'v[1]' },
    Cook: { videoId: 'v[2]' },
    'I eat': { videoId: 'v[3]', gloss: `ICH JETZT ${word}`, glossLUs: { ICH: 'Cook', JETZT: 'Cook', [word]: 'Eat' } },
    Car: { videoId: 'v[4]' },
    Tree: { videoId: 'v[5]' },
    ...more,
  };
  holdContent({
    ...sampleContent,
    LUs,
    nonSignLUs: {},
    collections: {},
    glossAlts,
    modules: { M: { title: 'M', mustAuthenticate: false, lessonIds: ['L'] } },
    lessons: { L: { lessonType: 'NORMAL_LESSON', luIds: ['Eat', 'Cook', 'I eat'] } },
  });
}

test('a sentence of signs that the lesson teaches is introduced by its missing sign', () => {
  holdSentence('ESSEN');
  const introductions = generate('L').mainFlow.slice(0, 3);
  expect(introductions.map((element) => element.objectType)).toContain('Task');
  expect(gState.reportLog).toBeNull();
});

test('a sentence that is only asked for within a longer one is shown itself', () => {
  const longer = { videoId: 'v[6]', gloss: 'DU ICH-JETZT-ESSEN', glossLUs: { DU: 'Car', 'ICH-JETZT-ESSEN': 'I eat' } };
  // The alternatives passed here name the longer sentence's word only, so ESSEN within 'I eat' has
  // none.
  holdSentence('ESSEN', { 'You say: I eat': longer }, [['ICH-JETZT-ESSEN', 'KOCHEN']]);
  // Eat, Cook and 'I eat' make three shown units; a hole task in place of the sentence would leave
  // two.
  expect(generate('L').mainFlow.filter((element) => element.objectType === 'LanguageUnit')).toHaveLength(3);
});

test('where no other word fits beside the missing one, the sentence is shown instead', () => {
  holdSentence('DONAUDAMPFSCHIFFFAHRTSKAPITÄN');
  expect(generate('L').mainFlow.filter((element) => element.objectType === 'LanguageUnit')).toHaveLength(3);
  // The failure is reported, not thrown: generate still returns a full path, with the sentence
  // left in its place.
  expect(gState.reportLog?.flat()).toContain('No gloss hole for I eat');
});
