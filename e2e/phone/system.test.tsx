/*
 * Checks how the app gets on with the phone around it: bars, keyboard, fonts, films, links,
 * reminders, a screen reader and the back key. A test opens the app on a new phone, often by a
 * link that skips the welcome, changes `phone` or lets the system act through `feel`, and reads
 * what is drawn. The app's modules are required after `openApp`, since that resets the module
 * registry: an import at the top would give other instances than those the app runs on. Time moves
 * only as the helpers advance it.
 */
import { expect, jest, test } from '@jest/globals';
import { isIos, phone } from './native/phone';
import {
  insets,
  KEYBOARD_HEIGHT,
  leaveApp,
  openLink,
  pressBack,
  returnToApp,
  showKeyboard,
  window,
} from './native/system';
import { isAnySignMoving } from './native/videos';
import { type App, openApp } from './openApp';

const HOME = 'palvido://page/HomePage';
/**
 * Heights come from the page host inwards, so the first is the page's own.
 */
const getPageHeight = (app: App) => app.findHeights()[0];

/** They show what was just learned: the road leads there. */
const pagesOfLesson = new Set(['LessonPage', 'ModulePage', 'FinishedLessonPage']);

test('every page can be drawn', async () => {
  const app = openApp(HOME);
  await app.reach('HomePage');
  const { pageSources }: typeof import('@/navigation/pageRegistry') = require('@/navigation/pageRegistry');
  const { goPage }: typeof import('@/navigation/goPage') = require('@/navigation/goPage');
  const { registry }: typeof import('@/core/registry') = require('@/core/registry');
  // Nobody else has the developers' pages.
  registry.devUserOverride = true;
  // Takes its pages from the registry, so a new one is tried without a change here. `reach` also
  // wants a text: a page that draws none fails after the longest wait.
  for (const page of Object.keys(pageSources)) {
    if (pagesOfLesson.has(page)) continue;
    await app.feel(() => goPage(page));
    await app.reach(page);
  }
  registry.devUserOverride = undefined;
  expect(app.problems).toEqual([]);
});

test('a page keeps clear of the system’s bars, and a form of the keyboard', async () => {
  const app = openApp('palvido://log-in');
  await app.reach('LogInPage');
  // 880 less 40 leaves 840. Without the lower bar that is 806 on iOS and 792 on Android.
  const top = window.height - insets.top;
  expect(getPageHeight(app)).toBe(top - insets.bottom);
  // The page must come to 840 - 300 = 540 on both systems, though Android reports a keyboard of
  // 252, counted from above its buttons, and iOS the full 300.
  await app.feel(showKeyboard);
  expect(app.findHeights()).toContain(top - KEYBOARD_HEIGHT);
});

test('no text is drawn before its font is there', async () => {
  const app = openApp();
  // Fonts take 200 ms to load, so after 150 none is there yet.
  await app.pass(150);
  expect(app.getTexts()).toEqual([]);
  await app.reach('WelcomePage');
});

test('a sign starts at once and goes on when the learner comes back', async () => {
  const app = openApp(HOME);
  await app.press('Starten');
  await app.press('Später');
  await app.reach('LessonPage');
  await app.pass(300);
  expect(isAnySignMoving()).toBe(true);
  // Leaving pauses the players, and nothing in the system starts them again: the app itself has to
  // do so on return.
  await app.feel(leaveApp);
  expect(isAnySignMoving()).toBe(false);
  await app.feel(returnToApp);
  expect(isAnySignMoving()).toBe(true);
});

test('a film and a picture that were lost come once the line is back', async () => {
  const app = openApp(HOME);
  await app.reach('HomePage');
  const { settings }: typeof import('@/core/settings') = require('@/core/settings');
  // As for signs that are newer than the app.
  Object.assign(settings, { mp4Sources: {}, pngIllustrations: {} });
  phone.isOnline = false;
  await app.press('Starten');
  await app.press('Später');
  await app.reach('LessonPage');
  // The last drawn picture with an address on the web. Its identity matters below: another
  // instance means that the app has put a new picture in place of the lost one.
  const findPicture = () =>
    app.screen.UNSAFE_getAllByProps({ resizeMode: 'cover' }).findLast(({ props }) => /^http/.test(props.source.uri))!;
  const lost = findPicture();
  // No real image is loaded here, so the failure is reported by hand.
  await app.feel(() => lost.props.onError({ nativeEvent: {} }));
  await app.pass(1000);
  // While the line is gone, the film stands and the picture has not been replaced.
  expect([isAnySignMoving(), findPicture() === lost]).toEqual([false, true]);
  phone.isOnline = true;
  // A failed player never plays again, so the app has to make a new one for this.
  await app.until(isAnySignMoving, 'The film');
  await app.until(() => findPicture() !== lost, 'The picture');
});

test('a film that was lost is played from the device once it has come there', async () => {
  const app = openApp(HOME);
  await app.reach('HomePage');
  const { settings }: typeof import('@/core/settings') = require('@/core/settings');
  Object.assign(settings, { mp4Sources: {} });
  // Players alone feel it, as on a line that comes and goes.
  phone.isOnline = false;
  await app.press('Starten');
  await app.press('Später');
  await app.pass(5000);
  // A player made without a line fails for good if its address starts with `http`. What moves now
  // must have another address.
  expect(isAnySignMoving()).toBe(true);
});

test('a line of a conversation can be seen again', async () => {
  const app = openApp(HOME);
  await app.press('Begrüßung');
  await app.press('Das erste Treffen');
  // Waiting for the start comes first: before it nothing moves either, and the wait for the end
  // would be over at once.
  await app.until(isAnySignMoving, 'The line');
  await app.until(() => !isAnySignMoving(), 'Its end');
  await app.pass(1000);
  // `play` does nothing at a film's end, so the app must also go back to the beginning, or take a
  // new player.
  await app.press('Gebärde');
  await app.pass(300);
  expect(isAnySignMoving()).toBe(true);
});

test('a screen reader finds what lies over a lesson, and only that', async () => {
  const app = openApp(HOME);
  await app.press('Starten');
  await app.press('Später');
  await app.reach('LessonPage');
  // The button has to be there first, else its absence below would prove nothing.
  await app.until(() => app.find('Prüfen'), 'The task');
  await app.press('Problem melden');
  expect([app.find('Prüfen'), app.find('Schließen')]).toEqual([undefined, undefined]);
  await app.press('Abbrechen');
  expect(app.find('Prüfen')).toBeDefined();
});

test('a screen reader is led to what comes next, but not away from typing', async () => {
  const app = openApp('palvido://page/BrowsePage');
  await app.reach('BrowsePage');
  const { AccessibilityInfo, TextInput }: typeof import('react-native') = require('react-native');
  // Any object will do for a focused field. The spy needs the `TextInput` of the running app,
  // hence the `require` after `openApp`.
  const field = jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as never);
  await app.type('Ball');
  await app.until(() => app.getTexts().includes('BALL'), 'The sign');
  expect(AccessibilityInfo.sendAccessibilityEvent).not.toHaveBeenCalled();
  // With no field in focus, the change of page must now be announced.
  field.mockReturnValue(null as never);
  await app.press('Profil', 'tab');
  await app.reach('ProfilePage');
  expect(AccessibilityInfo.sendAccessibilityEvent).toHaveBeenCalled();
});

test('a link that is opened while the app runs leads to its page', async () => {
  const app = openApp(HOME);
  await app.reach('HomePage');
  for (const [link, page, text] of [
    ['browse/Ball', 'BrowsePage', 'BALL'],
    ['collection/Food', 'CollectionPage', 'Essen'],
    ['collection/Drinks', 'CollectionPage', 'Getränke'],
    [
      'lesson/CHAT_Fingerspelling_Tips',
      'LessonPage',
      'Du kennst jetzt die Buchstaben von A bis Z. Magst du drei Tipps von mir?',
    ],
  ] as const) {
    // The app is in the back when the link comes, as when it is opened from elsewhere; `openLink`
    // brings it to the front.
    await app.feel(leaveApp);
    await app.feel(() => openLink(`palvido://${link}`));
    await app.reach(page);
    // The page's name is not enough: Food and Drinks share CollectionPage, and just the text tells
    // whether the second link replaced the first.
    await app.until(() => app.getTexts().includes(text), text);
  }
});

test('what a link interrupts goes on', async () => {
  const app = openApp('palvido://lesson/CHAT_Fingerspelling_Tips');
  const { goPage }: typeof import('@/navigation/goPage') = require('@/navigation/goPage');
  const {
    createCollection,
  }: typeof import('@/collections/createCollection') = require('@/collections/createCollection');
  // Compares the drawn texts before a link and after the way back from it. The 500 ms on both
  // sides let the page come to rest, so that texts still appearing don't count as a difference.
  const expectToGoOn = async (page: string) => {
    await app.reach(page);
    await app.pass(500);
    const before = app.getTexts();
    await app.feel(() => openLink('palvido://log-in'));
    await app.reach('LogInPage');
    await app.press('Zurück');
    await app.reach(page);
    await app.pass(500);
    expect(app.getTexts()).toEqual(before);
  };
  await expectToGoOn('LessonPage');
  await app.feel(() => goPage('BrowsePage'));
  await app.press('Verwandte');
  await expectToGoOn('CollectionPage');
  await app.feel(() => {
    // The edit page works on the active collection, so that is set before the page opens.
    app.gState.activeCollection = createCollection('Bei Oma');
    goPage('CollectionEditPage');
  });
  await expectToGoOn('CollectionEditPage');

  // But nobody comes back to change what a link has opened.
  await app.feel(() => openLink('palvido://collection/Food'));
  // Two steps must be enough to get home from the link's collection, with no stop at the edit
  // page.
  await app.press('Zurück');
  await app.press('Zurück');
  await app.reach('HomePage');
});

test('who opens an account on a slow line goes on with what is here', async () => {
  const app = openApp('palvido://page/HomePage');
  await app.press('Starten');
  await app.press('Weiter');
  // From here on each answer takes 2000 ms of the tests' clock; what was asked earlier came at
  // once.
  phone.answerMs = 2000;
  await app.type(`slow@${isIos ? 'ios' : 'android'}.example.org`);
  await app.press('Weiter');
  await app.type('Ada');
  await app.press('Weiter');
  await app.reach('HomePage');
  await app.until(() => app.gState.authToken, 'The account');
  await app.press('Üben', 'tab');
  // The practice tab has to open and say that too little has been learned, rather than wait or
  // fail.
  expect(app.gState.activePage).toBe('YouHaventLearnedEnoughToRepeatPage');
});

test('whoever said no to reminders can change it from the profile, and back', async () => {
  const app = openApp('palvido://page/ProfilePage');
  const flip = async () => {
    await app.press('Erinnerungen ans Üben', 'switch');
    await app.pass(200);
  };
  phone.allowsNotifications = false;
  await flip();
  // iOS puts its question once, Android a second time after a first no, so the refusals add up to
  // 1 and 2.
  if (!isIos) await flip();
  expect([phone.timesAsked, phone.reminders]).toEqual([isIos ? 1 : 2, []]);

  // The system asks no more, but its settings can change it.
  await flip();
  expect(phone.openedSettings).toBe(true);
  await app.feel(leaveApp);
  phone.allowsNotifications = true;
  await app.feel(returnToApp);
  // Nothing is pressed here: coming back with the permission granted must be enough to plan
  // reminders.
  await app.until(() => phone.reminders.length, 'A reminder');
  await flip();
  expect(phone.reminders).toEqual([]);

  // It holds for the guest after a log-out, too.
  const { logOut }: typeof import('@/account/logOut') = require('@/account/logOut');
  await app.feel(() => void logOut());
  await app.reach('WelcomePage');
  // Gives a plan made after the log-out the time to show itself.
  await app.pass(2000);
  expect(phone.reminders).toEqual([]);
});

test('whoever wants reminders but refuses the system’s question gets them once its settings allow them', async () => {
  const app = openApp('palvido://page/AskNotificationsPage');
  phone.allowsNotifications = false;
  await app.press('Ja, erinnere mich');
  // 200 seconds, in 4000 steps of 50 ms: the app neither asks again nor plans what it may not
  // show.
  await app.pass(200_000);
  expect([phone.timesAsked, phone.reminders]).toEqual([1, []]);
  await app.feel(leaveApp);
  phone.allowsNotifications = true;
  await app.feel(returnToApp);
  await app.until(() => phone.reminders.length, 'A reminder');
});

test('an app that stays in memory for days counts each visit and plans its reminders anew', async () => {
  const app = openApp('palvido://page/ProfilePage');
  await app.press('Erinnerungen ans Üben', 'switch');
  const countReminders = () => app.gState.appInstance!.getFutureNotificationsCount();
  await app.until(countReminders, 'A plan');
  await app.feel(leaveApp);
  // Moves the date by three days without running any timers. The count read next is therefore what
  // remains of the old plan, and a new one has to exceed it.
  jest.setSystemTime(Date.now() + 3 * 86_400_000);
  const countLeft = countReminders();
  await app.feel(returnToApp);
  await app.until(() => countReminders() > countLeft, 'A new plan');
  // The day of opening and that of the return; the days spent in the back don't count.
  expect(app.gState.statsObject!.getDaysUserVisitedApp()).toHaveLength(2);
});

async function pressBackEverywhere(): Promise<void> {
  const app = openApp();
  const { goPage }: typeof import('@/navigation/goPage') = require('@/navigation/goPage');
  // Gives the page after the key, or "left" once the app has gone to the back, where `activePage`
  // alone would not show it.
  const goBack = async () => {
    await app.feel(pressBack);
    return phone.isInFront ? app.gState.activePage : 'left';
  };
  await app.reach('WelcomePage');
  expect(await goBack()).toBe('left');
  await app.feel(returnToApp);
  await app.press('Los geht’s');
  expect(await goBack()).toBe('WelcomePage');

  await app.feel(() => openLink('palvido://page/HomePage'));
  await app.press('Gebärden', 'tab');
  await app.press('Verwandte');
  await app.press('Zurück');
  await app.press('Onkel');
  // Its sign, then what shares the collection.
  expect(await goBack()).toBe('CollectionPage');
  await app.press('Teilen');
  expect(await goBack()).toBe('CollectionPage');
  // Whoever changes an own one: a sign that is looked at, the search for it, the list.
  await app.feel(() => {
    // Marks the open collection as the learner's own before its edit page is opened.
    app.gState.activeCollection!.selfMade = true;
    goPage('CollectionEditPage');
  });
  await app.press('Gebärde hinzufügen');
  await app.type('Ball');
  await app.press('Ansehen: Ball');
  // Closing the sign and then the search leaves `activePage` as it is, so the buttons that can be
  // found tell the layers apart.
  expect(await goBack()).toBe('CollectionEditPage');
  expect(app.find('Ansehen: Ball')).toBeDefined();
  expect(await goBack()).toBe('CollectionEditPage');
  expect(app.find('Gebärde hinzufügen')).toBeDefined();
  // The entries are awaited from left to right, so these are two presses in a row.
  expect([await goBack(), await goBack()]).toEqual(['CollectionPage', 'BrowsePage']);
  await app.press('Start', 'tab');
  await app.press('Starten');
  await app.press('Später');
  await app.press('Problem melden');
  // The first press closes the report alone, and the lesson stays.
  expect(await goBack()).toBe('LessonPage');
  expect(app.find('Abbrechen')).toBeUndefined();
  // Home appears twice because it was visited both before and after the signs' page.
  expect([await goBack(), await goBack(), await goBack(), await goBack()]).toEqual([
    'HomePage',
    'BrowsePage',
    'HomePage',
    'left',
  ]);
}

// An iPhone has no such key.
if (!isIos)
  test(
    'the back key closes what lies on top, goes back a page, and leaves the app from its first',
    pressBackEverywhere,
  );
