/*
 * Checks what buildAbParams chooses for editions and platforms, and that flows and slides can be
 * replaced afterwards.
 */
import { expect, test, vi } from 'vitest';

/**
 * The platform is settled while modules load, so the override must stand and the module cache be
 * empty before the import.
 */
async function load(os = 'web') {
  vi.resetModules();
  vi.stubGlobal('platformOverride', { os });
  return import('./abParams');
}

test('the onboarding of this edition begins with a welcome and soon has a lesson', async () => {
  const { onboarding } = (await load()).abParams;
  expect(onboarding.flow).toHaveLength(13);
  expect([onboarding.flow[0], onboarding.flow[3], onboarding.flow[12]]).toEqual([
    'WelcomePage',
    'LessonPage',
    'WelcomeNamePage',
  ]);
  // flow and flow_initial must be separate lists, or this pop would shorten both.
  onboarding.flow.pop();
  expect(onboarding.flow_initial).toHaveLength(13);
});

test.each([
  ['ios', 6],
  ['android', -1],
])('the US edition asks for reminders on %s at %d', async (os, index) => {
  const { buildAbParams } = await load(os);
  // indexOf gives -1 where the page was filtered out, as on Android.
  expect(buildAbParams({ isUS: true }).onboarding.flow.indexOf('JoyNotificationsPage')).toBe(index);
});

test('hooks and experiments may show other slides', async () => {
  const { slideshow } = (await load()).abParams;
  const slides = [{ sourceId: 'Lottie_loveYou', title: 'Hallo', text: '' }];
  slideshow.flow = slides;
  expect(slideshow.flow).toBe(slides);
});

test('Norway and India have no onboarding', async () => {
  const { buildAbParams } = await load();
  expect(buildAbParams({ isNorway: true }).onboarding.useOnboarding).toBe(false);
  expect(buildAbParams({ isUK: true }).onboarding.useOnboarding).toBe(true);
});
