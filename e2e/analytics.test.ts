import { expect, test } from 'vitest';
import { useApp } from './support/openApp';

const app = useApp();

test.each([
  ['', []],
  ['some-key', ['App was opened undefined', 'Page-visit HomePage']],
])('with the key "%s" the analytics service hears %j', async (segmentWriteKeyWeb, expected) => {
  const { context } = await app.open();
  const hosts = new Set<string>();
  const heard: string[] = [];
  await context.route(
    ({ origin }) => origin !== app.url,
    async (route) => {
      hosts.add(new URL(route.request().url()).host);
      const { event, properties } = route.request().postDataJSON();
      heard.push(`${event} ${properties.pageName}`);
      await route.fulfill({ json: { success: true } });
    },
  );
  await context.addInitScript((key) => {
    const set = (registry: object, name: string, value: object) =>
      Reflect.set(registry, name, name === 'settings' ? Object.assign(value, { segmentWriteKeyWeb: key }) : value);
    Object.assign(globalThis, { appRegistry: new Proxy({}, { set }) });
  }, segmentWriteKeyWeb);
  const { page, problems } = await app.open({ context, path: '/page/HomePage' });
  await expect.poll(() => page.evaluate('appRegistry.gState?.loggingLog.length')).toBe(2);
  // They are under way at the same time.
  await expect.poll(() => [...heard].sort()).toEqual(expected);
  expect([...hosts]).toEqual(expected.length ? ['api.segment.io'] : []);
  expect(problems).toEqual([]);
});
