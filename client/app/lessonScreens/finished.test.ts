/*
 * Checks what is said after a lesson and where Continue leads from there. The table test replaces
 * the parts of gState that `getMainTextValue` reads and fixes both chance and clock, so each row
 * has one possible outcome. The last test drives `onPressContinueLesson` and looks at the page
 * that ends up active.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { abParams } from '@/core/abParams';
import { gState } from '@/core/gState';
import { getLesson } from '@/course/getLesson';
import { holdContent } from '@/course/testing/sampleContent';
import { holdPages } from '@/engine/testing/holdPages';
import { plainText } from '@/texts/plainText';
import { getMainTextValue } from './getMainTextValue';
import { onPressContinueLesson } from './onPressContinueLesson';

beforeEach(() => {
  vi.useFakeTimers();
  holdContent();
  holdPages();
  // Set anew for each test, as the lesson texts depend on an active lesson.
  gState.activeLesson = getLesson('NORMAL_Things')!;
});
afterEach(() => vi.useRealTimers());

interface Result {
  lessons?: number;
  score?: number;
  points?: number;
  random?: number;
  ms?: number;
}

// Rows sit on the limits. 0.999 gives 99% because the score is rounded down, and it needs no luck.
// At 0.85 a draw of 0.49 tells the score and 0.5 doesn't. A score of NaN fails both comparisons
// and falls through. With five lessons the clock steers `flipCoin`: 2 gives the count, 3 the plain
// text.
test.each<[Result, string]>([
  [{ lessons: 1, score: 1 }, 'Du hast deine erste Lektion geschafft!'],
  [{ score: 0.999, random: 0.9 }, 'Du hast 99% richtig beantwortet!'],
  [{ score: 0.85, random: 0.49 }, 'Du hast 85% richtig beantwortet!'],
  [{ score: 0.85, random: 0.5 }, 'Du hast die Lektion geschafft!'],
  [{ score: 0.849, points: 50 }, 'Du hast 70 Punkte erreicht!'],
  [{ score: Number.NaN, lessons: 5, ms: 2 }, 'Du hast 5 Lektionen abgeschlossen!'],
  [{ lessons: 5, ms: 3 }, 'Du hast die Lektion geschafft!'],
  [{ lessons: 4, ms: 2 }, 'Du hast die Lektion geschafft!'],
])('%j is told as "%s"', ({ lessons = 2, score, points = 0, random = 0, ms = 1 }, text) => {
  vi.spyOn(Math, 'random').mockReturnValue(random);
  vi.setSystemTime(ms);
  Object.assign(gState, {
    statsObject: { getNumberOfLessonsFinished: () => lessons },
    activeLessonHistory: {
      getScore0to1: () => score,
      getNumberOfPointsEarned: () => points,
      // Differs from the points earned, so 50 becoming 70 shows that the limit tests one number
      // and the text names the other.
      getNumberOfPoints: () => points + 20,
    },
  });
  expect(plainText(getMainTextValue()!)).toBe(text);
});

test('Continue leads on even where there is nothing to go back to', () => {
  // `abParams` is shared, so the old value is kept and put back at the end.
  const { directLessonToLesson } = abParams.lessonEnter;
  abParams.lessonEnter.directLessonToLesson = false;
  // The history holds neither ModulePage nor HomePage, so `goBackToPage` has no target in it.
  Object.assign(gState, { activePage: 'FinishedLessonPage', pageHistory: ['LessonPage', 'FinishedLessonPage'] });
  onPressContinueLesson();
  expect(gState.activePage).toBe('HomePage');
  abParams.lessonEnter.directLessonToLesson = directLessonToLesson;
});
