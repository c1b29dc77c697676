/*
 * Checks the preloader in a browser, where media are only fetched into the cache and no files are
 * kept. A faked fetch fails until the test goes online and then records each address, while faked
 * time shows when the preloader tries again and how it reacts to an entered lesson.
 */
import { expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { getLesson } from '@/course/getLesson';
import { getLU } from '@/course/getLU';
import { holdProgress } from '@/course/testing/holdProgress';
import { holdContent } from '@/course/testing/sampleContent';
import { SignState } from './SignState';
import { startAssetPreloader } from './startAssetPreloader';

test('a browser loads ahead, waits while it is offline, and begins at once with a lesson that is entered', async () => {
  vi.useFakeTimers();
  holdContent();
  holdProgress([]);
  let isOnline = false;
  const loaded: string[] = [];
  vi.stubGlobal('fetch', async (url: string) => {
    if (!isOnline) throw new TypeError('Failed to fetch');
    loaded.push(decodeURIComponent(url));
    return new Response();
  });
  // While a sign plays, the pauses are long.
  gState.signStates.some = new SignState({ lu: getLU('Hello')!, videoId: 'some' });
  startAssetPreloader();
  // The first try fails at once and the next is planned 30 s later, so being online from 29 s on
  // changes nothing yet; the 6 s below reach that run.
  await vi.advanceTimersByTimeAsync(29_000);
  isOnline = true;
  expect(loaded).toEqual([]);
  await vi.advanceTimersByTimeAsync(6000);
  expect(loaded[0]).toMatch(/jpg-images\/greet_g1_ab\[3s\]\.jpg$/);

  const before = loaded.length;
  const lesson = getLesson('NORMAL_Letters')!;
  // Before it began, all that it was known to show had come.
  gState.lessonsWhereAssetLoadingIsFinished['LU-ILLUSTRATION-PNG-IMAGE'] = { [lesson.getId()]: true };
  const signs = lesson.getVideoIdsForSignsInLesson();
  const wrongAnswers = (firstOnly?: boolean) => new Set(firstOnly ? [] : [getLU('House')!]);
  // Gives House only when asked for more than the first, as an answer that is known once the
  // lesson has begun.
  const flowState = { getFlow: () => [], getVideoIdsForSigns: () => signs, getLUsForLuIllustrations: wrongAnswers };
  gState.activeLesson = Object.assign(lesson, { flowState });
  // Removes the finished mark set above and cuts the pending pause short. Without that, 100 ms
  // would bring nothing, since pauses beside a playing sign last seconds.
  notify('Entered lesson');
  await vi.advanceTimersByTimeAsync(100);
  expect(loaded.slice(before, before + 2).join()).toMatch(/abc_g1_ab.*jpg/);
  expect(loaded.slice(before).join()).toContain('House.png');
});
