// @vitest-environment happy-dom
import { createRoot } from 'react-dom/client';
import { expect, test, vi } from 'vitest';
import { LocateSelf } from './LocateSelf';

vi.mock('@/platform/SafeArea', () => ({ getBars: () => ({ top: 47, bottom: 34 }) }));

Object.defineProperty(document.documentElement, 'clientHeight', { value: 844 });

// The view is 20 high in a window of 844, so a top of 790 leaves 34 below it and a top of 834
// leaves -10.
test.each([
  ['on screen right above the bottom bar', 790, 1],
  ['not on screen half below it', 834, 0],
])('a view is %s', async (_, top, times) => {
  HTMLElement.prototype.getBoundingClientRect = () => new DOMRect(0, top, 390, 20);
  const onInside = vi.fn();
  const onCheck = vi.fn();
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(<LocateSelf onInside={onInside} onCheck={onCheck} />);
  // onCheck runs before onInside, with no waiting between them, so once it was seen the other call
  // has been made or skipped.
  await vi.waitFor(() => expect(onCheck).toHaveBeenCalled());
  expect(onInside).toHaveBeenCalledTimes(times);
  root.unmount();
});
