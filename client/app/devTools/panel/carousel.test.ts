/*
 * Runs a carousel over two pages on fake timers, and checks what it shows, notes and closes, and
 * where it ends. The test plays the part of the screen: in each round it sets what can be pressed
 * and opens a popup.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { holdPages } from '@/engine/testing/holdPages';
import { openOverlay } from '@/navigation/overlays';
import { PopupBoxObj } from '@/navigation/PopupBoxObj';
import { playThroughPageSet } from './playThroughPageSet';

beforeEach(() => {
  vi.useFakeTimers();
  holdPages();
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

test('a carousel notes what can be pressed, closes what opens, and ends where it began', async () => {
  gState.activePage = 'ProfilePage';
  const seen: [page: string, banner: string | null | undefined][] = [];
  // Not awaited yet, since the carousel moves only while the loop advances the clock. Each round
  // passes 1000 + 3000 ms, just the 4000 ms that one page lasts.
  const playing = playThroughPageSet(new Set(['HomePage', 'LessonPage']), 4000);
  for (const label of ['Start', 'Check', 'Log out']) {
    gState.clickables = { [label]: () => {} };
    await vi.advanceTimersByTimeAsync(1000);
    seen.push([gState.activePage, gState.flashMessage]);
    expect(settings.inCarousell).toBe(true);
    openOverlay({ popupBoxObj: new PopupBoxObj({ text: 'Hi' }) });
    await vi.advanceTimersByTimeAsync(3000);
    expect(gState.popupBoxObj).toBeNull();
  }
  await playing;
  // The set names two pages; the third is the page that was active at the start, which the
  // carousel appends.
  expect(seen).toEqual(['HomePage', 'LessonPage', 'ProfilePage'].map((page) => [page, page]));
  expect(registry.clickablesByPage).toEqual({
    HomePage: { Start: '' },
    LessonPage: { Check: '' },
    ProfilePage: { 'Log out': '' },
  });
  // The flag has to be off again once the carousel is done.
  expect(settings.inCarousell).toBe(false);
});
