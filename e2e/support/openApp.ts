import { type BrowserContext, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { findChromium } from '../../tools/findChromium.mjs';
import { lookBeforeTapping } from './lookBeforeTapping';
import { startTestServer } from './startApp.mjs';

interface Options {
  path?: string;
  /** Makes the web build act as a phone. */
  os?: 'android' | 'ios';
  devMode?: boolean;
  viewport?: { width: number; height: number };
  /** The browser to go on in, with what it has stored. */
  context?: BrowserContext;
}

/** A server and a browser for the tests of one file. */
export function useApp() {
  let server: Awaited<ReturnType<typeof startTestServer>>;
  let browser: Awaited<ReturnType<typeof chromium.launch>>;
  beforeAll(async () => {
    server = await startTestServer();
    browser = await chromium.launch({ executablePath: findChromium() });
  });
  afterAll(async () => {
    await browser?.close();
    server?.close();
  });

  return {
    get url() {
      return server.url;
    },

    /** Opens the app as a phone-sized page. What goes wrong in it is collected in `problems`. */
    async open({ path = '/', os, devMode, viewport = { width: 390, height: 844 }, context }: Options = {}) {
      const where = context ?? (await browser.newContext({ viewport, locale: 'de-DE' }));
      const page = await where.newPage();
      lookBeforeTapping(page);
      const problems: string[] = [];
      page.on('pageerror', (error) => problems.push(String(error)));
      if (os || devMode !== undefined)
        await page.addInitScript((override) => Object.assign(globalThis, { platformOverride: override }), {
          os: os ?? 'web',
          devMode,
        });
      await page.goto(server.url + path);
      return { page, problems, context: where };
    },

    /** Scripts the server's next replies, reads its requests, and so on. */
    async control<Reply = unknown>(path: string, body?: unknown): Promise<Reply> {
      const reply = await fetch(`${server.url}/__dev/${path}`, {
        method: body === undefined ? 'GET' : 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: body === undefined ? undefined : JSON.stringify(body),
      });
      const text = await reply.text();
      return (text.startsWith('{') || text.startsWith('[') ? JSON.parse(text) : text) as Reply;
    },
  };
}

/** What the app remembers at this moment. */
export const readState = <T>(page: Page, read: (state: Record<string, never>) => T): Promise<T> =>
  page.evaluate(`(${read})(globalThis.appRegistry.gState)`) as Promise<T>;
