/*
 * Runs the log-in and sign-up functions against the real `gState`, with `fetch`, navigation,
 * storage and alerts replaced. A request that is sent stays open in `requests` until the test
 * answers it, so a test decides when and in which order replies arrive. `beforeEach` puts the
 * state back to that of a log-out and empties the list. A typical test then opens a page with one
 * field, submits, answers, and looks at the page, the field or the token that results.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { freshCopy, resetOnLogout } from '@/core/defaultState';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { InputFieldObj } from '@/fields/InputFieldObj';
import { alert } from '@/platform/alert';
import { createEmailField } from './authFields';
import { searchForUser } from './searchForUser';
import { sendAuthCode } from './sendAuthCode';
import { tryAuthCodeSubmit } from './tryAuthCodeSubmit';
import { tryAuthFieldsSubmit } from './tryAuthFieldsSubmit';

/** The requests sent, each waiting for its answer. */
const requests: { path: string; body: Record<string, unknown>; answer: (reply: unknown) => Promise<void> }[] = [];
/**
 * Filters anew at each call, so it also finds requests sent since the last one.
 */
const sent = (path: string) => requests.filter((request) => request.path === path);

vi.mock('@/core/getServerRoot', () => ({ getServerRoot: () => '' }));
// Going to a page only writes its name, which is enough for the tests to read where a step led.
vi.mock('@/navigation/goPage', () => ({ goPage: vi.fn((name: string) => (gState.activePage = name)) }));
vi.mock('@/navigation/goFurther', () => ({ goFurther: vi.fn(() => (gState.activePage = 'WelcomeNamePage')) }));
vi.mock('@/platform/deviceStore', async () => ({
  deviceStore: (await import('@/records/testing/device')).createStore(),
}));
vi.mock('@/platform/tokenStore', () => ({ tokenStore: { set: async () => {} } }));
vi.mock('@/platform/alert', () => ({ alert: vi.fn() }));

beforeEach(() => {
  vi.mocked(alert).mockClear();
  // Emptied in place, because the `fetch` stub and `sent` hold on to this same array.
  requests.length = 0;
  Object.assign(gState, freshCopy({ ...resetOnLogout }), { loadingIconIsActive: false });
  // Stands for the start-up after a log-in: it takes over the token but leaves the page as it is,
  // which the last test relies on.
  registry.initAuthenticatedUser = vi.fn(async (token: string) => {
    gState.authToken = token;
    return null;
  });
  // The promise stays open until `answer` is called. A string goes out as it is, such as
  // `Success`; anything else is sent as JSON.
  vi.stubGlobal('fetch', (path: string, { body }: { body: string }) => {
    return new Promise((done) => {
      const answer = async (reply: unknown) => {
        done(new Response(typeof reply === 'string' ? reply : JSON.stringify(reply)));
        await settle();
      };
      requests.push({ path, body: JSON.parse(body), answer });
    });
  });
});
afterEach(() => vi.unstubAllGlobals());

/**
 * The code under test handles a reply in a chain of promises that the tests can't await. A short
 * timer lets that chain run out before anything is expected of it.
 */
const settle = () => new Promise((done) => setTimeout(done, 5));

/**
 * Sets both things the submit functions read from `gState`: the page that picks the step, and the
 * fields that are active. The field is handed back so that a test can retype its value or read its
 * error.
 */
function openPage(page: string, id: 'email' | 'name' | 'auth-code', value: string): InputFieldObj {
  gState.activePage = page;
  const field = new InputFieldObj({ id, value, onSubmit: vi.fn() });
  gState.activeInputFields = [field];
  return field;
}

// `anna@` is not an address yet and must send nothing, so just one request is expected after two
// changes of the text.
test('an address is looked up as soon as it is one', () => {
  const field = createEmailField();
  gState.activeInputFields = [field];
  for (const text of ['anna@', 'anna@example.org']) field.onChangeText(text);
  expect(requests.map(({ path, body }) => [path, body.email])).toEqual([['/api/searchForUser', 'anna@example.org']]);
});

// `?` is neither YES nor NO and is filed under `failed`, which leads to the code page just as a
// known address does. The second press finds the look-up initiated and sends no other. The answer
// itself then submits the page again, through the listener.
test.each([
  ['YES', 'AuthCodePage'],
  ['NO', 'GiveNamePage'],
  ['?', 'AuthCodePage'],
])('log-in page: the look-up answers %s, and it goes on to %s', async (foundUser, next) => {
  openPage('LogInPage', 'email', 'Anna@example.org');
  tryAuthFieldsSubmit();
  tryAuthFieldsSubmit();
  expect(requests).toHaveLength(1);
  await requests[0]!.answer({ foundUser });
  expect(gState.activePage).toBe(next);
});

test('a late answer moves nobody who left the page or typed another address', async () => {
  const field = openPage('LogInPage', 'email', 'anna@example.org');
  tryAuthFieldsSubmit();
  field.setValue('ben@example.org');
  await requests[0]!.answer({ foundUser: 'NO' });
  expect(gState.activePage).toBe('LogInPage');

  // The first answer has used up the listener. This look-up is started without a press of the
  // button, so its answer is recorded but moves nobody, although page and address fit.
  field.setValue('anna@example.org');
  searchForUser('anna@example.org');
  await requests[1]!.answer({ foundUser: 'NO' });
  expect(gState.activePage).toBe('LogInPage');
});

// With no token yet, the name is only kept. The reply brings two tokens, of which the last, `new`,
// counts; then the name is sent, and the start-up waits until that request is over.
test('a name given while the account is being opened reaches the server', async () => {
  openPage('WelcomeEmailPage', 'email', 'anna@example.org');
  tryAuthFieldsSubmit();
  openPage('WelcomeNamePage', 'name', 'Anna ');
  tryAuthFieldsSubmit();
  expect(sent('/api/specifyName')).toHaveLength(0);
  await sent('/api/logInWithoutAuthCode')[0]!.answer({ tokens: [{ token: 'old' }, { token: 'new' }] });
  expect(sent('/api/specifyName')[0]?.body).toEqual({ firstName: 'Anna' });
  await sent('/api/specifyName')[0]!.answer('Success');
  expect(registry.initAuthenticatedUser).toHaveBeenCalledWith('new');
});

// The second press is stopped because the address is under way. By the third there is a token and
// `userEmail` equals the address, which stops it as well.
test('pressing twice, or again later, opens one account', async () => {
  openPage('WelcomeEmailPage', 'email', 'anna@example.org');
  tryAuthFieldsSubmit();
  gState.activePage = 'WelcomeEmailPage';
  tryAuthFieldsSubmit();
  await requests[0]!.answer({ tokens: [{ token: 'new' }] });
  Object.assign(gState, { activePage: 'WelcomeEmailPage', userEmail: 'anna@example.org' });
  tryAuthFieldsSubmit();
  expect(requests).toHaveLength(1);
});

// A bad address is explained at its field, without an alert. A blank name leaves the field without
// a message, so the alert has to say it. The last column counts the alerts.
test.each([
  ['LogInPage', 'email', 'anna@', 'Diese E-Mail-Adresse ist nicht gültig', 0],
  ['WelcomeEmailPage', 'email', '', 'Gib deine E-Mail-Adresse ein', 0],
  ['WelcomeNamePage', 'name', ' ', null, 1],
] as const)('%s: what is wrong with %s "%s" is said once', (page, id, value, hint, alerts) => {
  const field = openPage(page, id, value);
  tryAuthFieldsSubmit();
  expect([gState.activePage, field.getErrorMessage()]).toEqual([page, hint]);
  expect(alert).toHaveBeenCalledTimes(alerts);
});

test.each([
  ['later', [0, 1]],
  ['first', [1, 0]],
])('of two addresses the one given last counts, also when it is answered %s', async (_, order) => {
  for (const email of ['ana@example.org', 'anna@example.org']) {
    openPage('WelcomeEmailPage', 'email', email);
    tryAuthFieldsSubmit();
  }
  // The address serves as the token too, so `authToken` shows whose reply was taken.
  for (const index of order) await requests[index]!.answer({ tokens: [{ token: requests[index]!.body.email }] });
  expect(gState.authToken).toBe('anna@example.org');
});

test('who has an account already is asked to log in', async () => {
  gState.isInOnboarding = true;
  openPage('WelcomeEmailPage', 'email', 'anna@example.org');
  tryAuthFieldsSubmit();
  await requests[0]!.answer('ALREADY-A-USER');
  expect(gState).toMatchObject({ activePage: 'LogInPage', isInOnboarding: false, authToken: null });
});

test('a code that is sent at the second try is not said to be missing', async () => {
  gState.emailGivenInAuthFlow = 'anna@example.org';
  for (const [reply, message] of [
    ['Server error', 'Da ist etwas schiefgelaufen. Geh zurück und lass dir einen neuen Code schicken.'],
    ['Success', null],
  ] as const) {
    // Not awaited, because it can't finish before the next line has answered its request.
    sendAuthCode();
    await requests.at(-1)!.answer(reply);
    expect(gState.flashMessage).toBe(message);
  }
});

// The second submit is ignored while the first waits. The refusal is shown with the code in it
// before the field is emptied, hence `1234` in the message beside an empty value.
test.each([
  ['INCORRECT-AUTH-CODE', '1234 ist nicht der richtige Code'],
  ['NO-AUTH-CODE-TO-MATCH', 'Da ist etwas schiefgelaufen. Geh zurück und lass dir einen neuen Code schicken.'],
  ['TOO-MANY-WRONG-CODES', 'Es wurden zu viele falsche Codes eingegeben. Versuch es in einer Stunde noch einmal.'],
  ['NO-USER', 'Da ist etwas schiefgelaufen'],
])('a code that is answered with %s can be typed again', async (reply, message) => {
  gState.emailGivenInAuthFlow = 'anna@example.org';
  const field = openPage('AuthCodePage', 'auth-code', '1234');
  tryAuthCodeSubmit();
  tryAuthCodeSubmit();
  expect(requests).toHaveLength(1);
  expect(gState.loadingIconIsActive).toBe(true);
  await requests[0]!.answer(reply);
  expect([field.getValue(), field.getErrorMessage()]).toEqual(['', message]);
  expect(gState).toMatchObject({ loadingIconIsActive: false, isWaitingForAuthCodeResponse: false });
});

test.each([
  ['no address is known', null, undefined],
  ['the reply holds no token', 'anna@example.org', { tokens: [] }],
])('nothing goes on loading when %s', async (_, email, reply) => {
  gState.emailGivenInAuthFlow = email;
  openPage('AuthCodePage', 'auth-code', '1234');
  tryAuthCodeSubmit();
  // If no request went out, there is nothing to answer, and the flags must be down all the same.
  await requests[0]?.answer(reply);
  expect(gState).toMatchObject({ loadingIconIsActive: false, isWaitingForAuthCodeResponse: false });
});

test('the right code leads home when the start-up leaves the page open', async () => {
  gState.emailGivenInAuthFlow = 'anna@example.org';
  openPage('AuthCodePage', 'auth-code', '1234');
  tryAuthCodeSubmit();
  await requests[0]!.answer({ tokens: [{ token: 'new' }] });
  expect(registry.initAuthenticatedUser).toHaveBeenCalledWith('new');
  expect(gState).toMatchObject({ activePage: 'HomePage', loadingIconIsActive: false });
});
