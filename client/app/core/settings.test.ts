/*
 * Loads the settings modules afresh for each case, because platform, developer mode and code date
 * take effect while they are evaluated. The cases then compare the finished settings, or change
 * them through a server reply or a link.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';

const load = async (platformOverride?: { os?: string; devMode?: boolean }) => {
  vi.stubGlobal('platformOverride', platformOverride);
  vi.stubGlobal('codeDateMs', Date.UTC(2025, 5, 17, 22, 15));
  // The globals are stubbed before the import, and both modules come after one reset, so they
  // share a single `settings` object.
  vi.resetModules();
  return { ...(await import('./settings')), ...(await import('./setSettingFromLink')) };
};
beforeEach(() => void vi.unstubAllGlobals());

test('this edition teaches German Sign Language in German', async () => {
  const { settings } = await load();
  expect(settings).toMatchObject({
    isGermany: true,
    language: 'German',
    signLanguage: 'German_Sign_Language',
    quizTasksPerSession: 14,
    codeDate: '17 Jun 2025 22:15',
  });
  // The pattern also matches `isEnglishSpeaking`, which therefore must not be true here.
  const editions = Object.keys(settings).filter((key) => /^is[A-Z]/.test(key) && settings[key] === true);
  expect(editions).toEqual(['isGermany']);
});

test.each([
  ['web', true, false],
  ['android', true, false],
  ['ios', false, true],
])('on %s', async (os, sentryCallsFromDevToo, animateFadeIn) => {
  const { settings } = await load({ os });
  expect(settings).toMatchObject({ sentryCallsFromDevToo, animateFadeIn });
});

test('developer mode shortens the practice', async () => {
  expect((await load({ devMode: true })).settings.quizTasksPerSession).toBe(1);
});

test('a server reply changes what it names, but no prototype and no language without texts', async () => {
  const { settings, overwriteSettings } = await load();
  // `JSON.parse` makes `__proto__` an ordinary key that `Object.entries` lists; in an object
  // literal it would set the prototype instead. Were it assigned, `disableLogin` would be
  // inherited as true.
  overwriteSettings(JSON.parse('{"timeToFadeIn": 5, "language": "Klingon", "__proto__": {"disableLogin": true}}'));
  expect(settings).toMatchObject({ timeToFadeIn: 5, language: 'German', videoRatio: 1.3 });
  expect(settings.disableLogin).toBeUndefined();
});

describe('an opened link', () => {
  // Numbers lose their fraction, so '12.7' gives 12. An empty text matches no number and stays a
  // text.
  test.each([
    ['12', 12],
    ['12.7', 12],
    ['false', false],
    ['abc', 'abc'],
    ['', ''],
  ])('sets a harmless key: %j', async (text, value) => {
    const { settings, setSettingFromLink } = await load();
    setSettingFromLink('lessonLengthTarget', text);
    expect(settings.lessonLengthTarget).toBe(value);
  });

  test('opens no access and redirects nothing, but for developers', async () => {
    const keys = ['devMS', 'skipAuthRequests', 'bucketRoot', 'feedbackUrl', 'language', 'ab', 'sentryDsn', '__proto__'];
    const { settings, setSettingFromLink } = await load();
    // A copy, since `settings` is changed in place and would otherwise be compared with itself.
    const before = { ...settings };
    for (const key of keys) setSettingFromLink(key, '99999999999999');
    expect(settings).toEqual(before);

    // Developer mode skips the list of allowed names, and the text 'true' arrives as a boolean.
    const developer = await load({ devMode: true });
    developer.setSettingFromLink('skipAuthRequests', 'true');
    expect(developer.settings.skipAuthRequests).toBe(true);
  });
});
