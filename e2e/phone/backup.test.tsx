/*
 * Plays one learner with two phones: the first is backed up and used on, the second starts from
 * the backup, and both log in to the same account. The phones' storage lives in `phone`, outside
 * the app, so it can be exchanged between two starts.
 */
import { expect, test } from '@jest/globals';
import { isIos, phone, takeNewPhone } from './native/phone';
import { type App, openApp, reopenApp } from './openApp';

const getPoints = ({ gState }: App) => gState.statsObject!.getNumberOfPoints();

async function earn(app: App, points: number): Promise<void> {
  await app.feel(() => {
    app.gState.statsObject!.addPoints(points);
    const { saveStatsObj }: typeof import('@/records/saveStatsObj') = require('@/records/saveStatsObj');
    saveStatsObj();
  });
  await app.pass(1000);
}

async function openAccount(): Promise<string> {
  const body = JSON.stringify({ email: `eva@${isIos ? 'ios' : 'android'}.example.org`, firstName: 'Eva' });
  const url = `${process.env.EXPO_PUBLIC_SERVER_ROOT}/api/logInWithoutAuthCode`;
  return (await (await fetch(url, { method: 'POST', body })).json()).tokens.at(-1).token;
}

test('a backup brings what was learned to the next phone, and both phones count on', async () => {
  const logIn = async (app: App) => {
    const { registry }: typeof import('@/core/registry') = require('@/core/registry');
    await app.feel(() => void registry.initAuthenticatedUser!(token));
    await app.until(() => app.gState.authenticatedUserWasInited, 'The account');
    await app.pass(1000);
  };
  let app = openApp();
  await app.reach('WelcomePage');
  const token = await openAccount();
  await earn(app, 100);
  const backup = phone.storedTexts;
  // The app writes on into a copy, so `backup` stays at 100 points.
  phone.storedTexts = new Map(backup);
  await earn(app, 30);
  await logIn(app);

  takeNewPhone();
  phone.storedTexts = backup;
  app = reopenApp();
  await app.reach('WelcomePage');
  expect(getPoints(app)).toBe(100);
  await earn(app, 20);
  await logIn(app);
  // 100 shared points, 30 from the old phone and 20 from the new one. Adding 130 and 120 would
  // count the shared ones twice.
  expect(getPoints(app)).toBe(150);
});
