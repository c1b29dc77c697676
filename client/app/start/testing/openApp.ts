import { Window } from 'happy-dom';
import { act, createElement } from 'react';
import { vi } from 'vitest';
import { createStore } from '@/records/testing/device';

/** What the app's code needs of a browser. One serves all copies of the app in a test file. */
let window: Window | undefined;

function openBrowser(): Window {
  const browser = new Window({ url: 'http://localhost/', width: 390, height: 844 });
  for (const name of Object.getOwnPropertyNames(browser)) {
    if (name in globalThis) continue;
    const value = browser[name as keyof Window];
    Object.defineProperty(globalThis, name, { configurable: true, writable: true, value });
  }
  Object.assign(globalThis, { window: globalThis, IS_REACT_ACT_ENVIRONMENT: true });
  return browser;
}

/**
 * The whole app, started anew, in a browser without a screen. Its clock is the test's: time goes on only with `pass`.
 */
export async function openApp(store = createStore(), os: 'android' | 'ios' | 'web' = 'android') {
  window ??= openBrowser();
  vi.resetModules();
  vi.clearAllTimers();
  Reflect.deleteProperty(globalThis, 'appRegistry');
  Object.assign(globalThis, { platformOverride: { os, devMode: false } });
  const size = { width: 390, height: 844 };
  vi.doMock('@/platform/screen', () => ({
    getWindow: () => size,
    getScreen: () => size,
    getStatusBarHeight: () => 0,
    onDimensionsChange: () => {},
    hasOnScreenKeyboard: () => false,
  }));
  const alerts: string[] = [];
  vi.doMock('@/platform/alert', () => ({
    alert: async (text: string) => void alerts.push(text),
    confirm: async () => true,
  }));
  vi.doMock('@/platform/deviceStore', () => ({ deviceStore: store }));
  // As on a phone, which has no tabs.
  vi.doMock('@/platform/otherTabs', () => vi.importActual('@/platform/otherTabs.ts'));
  vi.doMock('@/platform/LottiePlayer', () => ({ LottiePlayer: () => null, preloadLottiePlayer: async () => {} }));
  vi.doMock('@/platform/VideoPlayer', () => ({ VideoPlayer: () => null }));
  const { createRoot } = await import('react-dom/client');
  const { gState } = await import('@/core/gState');
  const { registry } = await import('@/core/registry');
  const { AppEntryEntry } = await import('../AppEntryEntry');
  const root = createRoot(document.body);
  root.render(createElement(AppEntryEntry));

  /** Below a dialog nothing can be pressed. */
  const getButtons = () => {
    const top = document.querySelector('[role=dialog]') ?? document;
    const buttons = top.querySelectorAll<HTMLElement>('[role=button], [role=tab], [role=radio], [role=checkbox]');
    return [...buttons].filter(({ tabIndex }) => tabIndex >= 0);
  };
  const getName = (button: HTMLElement) => button.getAttribute('aria-label') || button.textContent || '';

  const makeEvent = (name: string) => new window!.Event(name, { bubbles: true }) as unknown as Event;

  return {
    os,
    gState,
    registry,
    store,
    /** What was said in dialogs of the system. */
    alerts,
    /** What stands on the screen. */
    read: () => document.body.textContent ?? '',
    isLoading: () => !!document.querySelector('[role=progressbar]:not([aria-valuenow])'),
    getButtonNames: () => getButtons().map(getName),
    press(name: string): void {
      const button = getButtons().find((one) => getName(one) === name);
      if (!button) throw new Error(`There is no "${name}" among ${getButtons().map(getName).join(', ')}`);
      button.click();
    },
    getFieldName: () => document.querySelector('input')?.getAttribute('aria-label'),
    type(text: string): void {
      const field = document.querySelector('input')!;
      // React looks at the browser's own setter to see what has changed.
      Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value')!.set!.call(field, text);
      field.dispatchEvent(makeEvent('input'));
    },
    /** Leaves the app and comes back to it. */
    async comeBack(): Promise<void> {
      for (const value of ['hidden', 'visible']) {
        Object.defineProperty(document, 'visibilityState', { configurable: true, value });
        document.dispatchEvent(makeEvent('visibilitychange'));
        await pass(50);
      }
    },
    close: () => root.unmount(),
  };
}

export type App = Awaited<ReturnType<typeof openApp>>;

/** Lets time go by. What it changes is drawn, and code that the app asks for arrives, in one of the pauses. */
export async function pass(ms: number): Promise<void> {
  const step = Math.max(1000, ms / 5);
  for (let left = ms; left > 0; left -= step) {
    await act(async () => void (await vi.advanceTimersByTimeAsync(Math.min(left, step))));
    await act(() => vi.dynamicImportSettled());
  }
}
