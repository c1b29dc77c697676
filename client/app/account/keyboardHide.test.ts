/*
 * Runs goPageOnKeyboardHide against a fake Keyboard whose listeners the test calls itself. Each
 * case is looked at right after its event and again after the longest wait, to show that the move
 * comes at most once and no listener stays behind.
 */
import { Keyboard } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { goPageOnKeyboardHide } from './keyboardHide';

const moves: string[] = [];
vi.mock('@/navigation/goPage', () => ({
  goPage(name: string) {
    moves.push(name);
    gState.activePage = name;
  },
}));
const hideListeners = new Set<() => void>();

beforeEach(() => {
  vi.useFakeTimers();
  // Emptied in place, as the mocked goPage keeps writing to this same array.
  moves.length = 0;
  vi.spyOn(Keyboard, 'addListener').mockImplementation((_, listener) => {
    hideListeners.add(listener as () => void);
    return { remove: () => hideListeners.delete(listener as () => void) } as never;
  });
});

function hideKeyboard(): void {
  for (const listener of hideListeners) listener();
}

test.each<[string, isOpen: boolean, then: () => void, movesAtOnce: string[], movesLater: string[]]>([
  ['no keyboard is open', false, () => {}, ['AuthCodePage'], ['AuthCodePage']],
  ['it closes', true, hideKeyboard, ['AuthCodePage'], ['AuthCodePage']],
  ['it never says that it closed', true, () => {}, [], ['AuthCodePage']],
  ['the learner went elsewhere', true, () => (gState.activePage = 'HomePage'), [], []],
])('moving on when %s', (_, isOpen, then, atOnce, later) => {
  Object.assign(gState, { activePage: 'LogInPage', keyboardIsOpened: isOpen });
  goPageOnKeyboardHide('AuthCodePage');
  then();
  expect(moves).toEqual(atOnce);
  // Longer than the wait of 500 ms, so the timer has fired; the keyboard event after it must not
  // move the learner a second time.
  vi.advanceTimersByTime(600);
  hideKeyboard();
  expect(moves).toEqual(later);
  expect(hideListeners.size).toBe(0);
});
