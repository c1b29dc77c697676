/*
 * Checks what the app reports to the analytics service, without letting a request reach it.
 * `openBrowser` prepares a context that answers requests to foreign origins itself and notes them,
 * and slips a write key into the app's settings. The tests then open their pages in that context,
 * where tabs share one storage, and compare what was heard.
 */
import { expect, test } from 'vitest';
import { useApp } from './support/openApp';

const app = useApp();

interface Heard {
  event: string;
  userId?: string;
  properties: { pageName?: string };
}

/** A browser for an edition with this key, and what the analytics service hears from it. */
async function openBrowser(segmentWriteKeyWeb: string) {
  const { context } = await app.open();
  const hosts = new Set<string>();
  const heard: Heard[] = [];
  await context.route(
    ({ origin }) => origin !== app.url,
    async (route) => {
      hosts.add(new URL(route.request().url()).host);
      heard.push(route.request().postDataJSON());
      await route.fulfill({ json: { success: true } });
    },
  );
  // Runs before the page's own scripts, so the app finds this registry in place. The proxy passes
  // each assignment on, but adds the key when `settings` is assigned; the settings object itself
  // is changed, so whoever else holds it sees the key too.
  await context.addInitScript((key) => {
    const set = (registry: object, name: string, value: object) =>
      Reflect.set(registry, name, name === 'settings' ? Object.assign(value, { segmentWriteKeyWeb: key }) : value);
    Object.assign(globalThis, { appRegistry: new Proxy({}, { set }) });
  }, segmentWriteKeyWeb);
  return { context, hosts, heard };
}

test.each([
  ['', []],
  ['some-key', ['App was opened undefined', 'Page-visit HomePage']],
])('with the key "%s" the analytics service hears %j', async (key, expected) => {
  const { context, hosts, heard } = await openBrowser(key);
  const { page, problems } = await app.open({ context, path: '/page/HomePage' });
  // With an empty key nothing is expected, and an empty list would match at once. Waiting for both
  // log entries makes sure that there was something to send.
  await expect.poll(() => page.evaluate('appRegistry.gState?.loggingLog.length')).toBe(2);
  // They are under way at the same time.
  await expect
    .poll(() => heard.map(({ event, properties }) => `${event} ${properties.pageName}`).sort())
    .toEqual(expected);
  expect([...hosts]).toEqual(expected.length ? ['api.segment.io'] : []);
  expect(problems).toEqual([]);
});

test('after a log-out no other tab brings back who the learner was', async () => {
  const { context, heard } = await openBrowser('some-key');
  const openTab = async () => {
    const { page } = await app.open({ context, path: '/page/HomePage' });
    await expect.poll(() => page.evaluate('!!appRegistry.Segment')).toBe(true);
    return page;
  };
  const [tab, other] = [await openTab(), await openTab()];
  // Takes the first event of that name, so each call needs a name of its own. A missing user
  // becomes null, which is easier to compare.
  const track = async (page: typeof tab, name: string) => {
    await page.evaluate(`appRegistry.Segment.track('${name}', {})`);
    await expect.poll(() => heard.some(({ event }) => event === name)).toBe(true);
    return heard.find(({ event }) => event === name)!.userId ?? null;
  };
  /** The browser takes a moment to show one tab what the other has stored. */
  const readUser = () => other.evaluate(`JSON.parse(localStorage.getItem('ajs_user_id'))`);
  await tab.evaluate(`appRegistry.Segment.identify('ada', {})`);
  await expect.poll(readUser).toBe('ada');
  expect(await track(other, 'Before')).toBe('ada');
  await tab.evaluate('appRegistry.Segment.reset()');
  // A removed entry reads as null, and `JSON.parse(null)` gives null again, so this doesn't throw.
  await expect.poll(readUser).toBeNull();
  // This tab knew the learner as "ada" and may still do so, which is why its user isn't checked.
  // What counts is that its event doesn't bring the name back for the first tab.
  await track(other, 'Before it hears of that');
  expect(await track(tab, 'After')).toBeNull();
});
