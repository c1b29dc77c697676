import { jest } from '@jest/globals';
import { readStep } from '../support/readStep';
import { phone, takeNewPhone } from './native/phone';
import { settle } from './native/requests';
import { dropPlayers } from './native/videos';

const STEP_MS = 50;
const LONGEST_WAIT_MS = 20_000;

// Else the library puts a clock of its own in place of ours, which starts at the real time.
process.env.RNTL_SKIP_AUTO_DETECT_FAKE_TIMERS = 'true';

/** React's development build alone counts them, and asks tests to announce what the app does by itself. */
const isNoise = (text: unknown) => /updates inside startTransition|not wrapped in act/.test(String(text));

/** Opens the app on a new phone, perhaps by a link. */
export function openApp(link: string | null = null, now = Date.now()) {
  jest.useFakeTimers({ now, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  takeNewPhone();
  phone.openingLink = link;
  return reopenApp();
}

export type App = ReturnType<typeof reopenApp>;

let endLast = () => {};

/** Opens it again, after the system needed its memory. */
export function reopenApp() {
  const now = Date.now();
  endLast();
  jest.clearAllTimers();
  // That has set the clock back as well.
  jest.setSystemTime(now);
  dropPlayers();
  jest.resetModules();
  const problems: unknown[][] = [];
  for (const level of ['warn', 'error'] as const)
    jest.spyOn(console, level).mockImplementation((...values) => void (isNoise(values[0]) || problems.push(values)));
  const { act, fireEvent, render }: typeof import('@testing-library/react-native') =
    require('@testing-library/react-native/pure');
  const { createElement }: typeof import('react') = require('react');
  const { AppEntryEntry } = require('@/start/AppEntryEntry');
  const { gState }: typeof import('@/core/gState') = require('@/core/gState');
  const screen = render(createElement(AppEntryEntry));
  endLast = screen.unmount;
  const findAll = (test: (view: View) => boolean): View[] => screen.root.findAll(test);

  /** Lets time go by. */
  async function pass(ms: number): Promise<void> {
    for (let passed = 0; passed < ms; passed += STEP_MS)
      await act(async () => {
        jest.advanceTimersByTime(STEP_MS);
        await settle();
      });
  }

  /** Waits until something is there. */
  async function until<Value>(read: () => Value | null | undefined | false, what = String(read)): Promise<Value> {
    for (let passed = 0; passed < LONGEST_WAIT_MS; passed += STEP_MS) {
      const value = read();
      if (value) return value;
      await pass(STEP_MS);
    }
    throw new Error(`${what} never came. ${gState.activePage} says: ${getTexts().join(' | ')}`);
  }

  const getTexts = (): string[] =>
    findAll(({ type }) => type === 'Text').flatMap(({ children }) =>
      children.filter((child) => typeof child === 'string'),
    );

  /** What lies on top, and can be pressed by now. */
  const find = (name: string | RegExp, role: 'button' | 'checkbox' | 'tab' | 'switch' = 'button') =>
    screen.queryAllByRole(role, { name, disabled: false }).at(-1);

  async function touch(view: Parameters<typeof fireEvent.press>[0]): Promise<void> {
    fireEvent.press(view);
    await pass(STEP_MS);
  }

  async function press(...which: Parameters<typeof find>): Promise<void> {
    const findReady = () => {
      const view = find(...which);
      return !view?.props.accessibilityState?.disabled && view;
    };
    await touch(await until(findReady, which.join()));
  }

  return {
    gState,
    problems,
    screen,
    pass,
    until,
    getTexts,
    find,
    touch,
    press,

    /** From the page host inwards. */
    findHeights: () =>
      findAll(({ type }) => type === 'View')
        .map(({ props }) => (props.style as { height?: unknown } | undefined)?.height)
        .filter((height) => typeof height === 'number' && height > 0),

    /** Waits for a page that has something to say. */
    async reach(page: string): Promise<void> {
      await until(() => gState.activePage === page, page);
      await until(() => getTexts().length, 'A text');
    },

    async type(text: string): Promise<void> {
      const field = await until(() => findAll(({ type }) => type === 'TextInput')[0], 'A field');
      fireEvent.changeText(field as never, text);
      await pass(STEP_MS);
    },

    /** Lets the phone do something to the app. */
    async feel(happening: () => void): Promise<void> {
      act(happening);
      await pass(STEP_MS);
    },

    /** Answers all questions of the lesson on screen. */
    async takeLesson(): Promise<void> {
      const readNow = () => readStep(gState as never);
      for (let step = readNow(); step.isInLesson; step = readNow()) {
        const option = screen.queryAllByTestId(/^Flow option/)[0];
        if (option) {
          await touch(option);
          continue;
        }
        for (const name of step.right ?? []) await press(name, 'checkbox');
        await press(step.isToBeAnswered ? 'Prüfen' : /(Nächstes|Weiter)$/);
      }
    },
  };
}

/** As much of a drawn view as the tests read. */
interface View {
  type: unknown;
  props: { style?: unknown };
  children: (View | string)[];
}
