// @vitest-environment happy-dom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { afterEach, expect, test, vi } from 'vitest';
import { Picture } from './Picture';

afterEach(() => void vi.useRealTimers());

/** Shows pictures by their names. */
function openPage() {
  // The clock is faked before anything renders, so that the timers the pictures set belong to it.
  vi.useFakeTimers();
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  vi.stubGlobal('fetch', async () => ({ status: 200 }));
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  const show = (...names: string[]) =>
    act(() =>
      root.render(
        names.map((name, i) => <Picture key={i} source={{ uri: `https://app.example/${name}` }} style={{}} />),
      ),
    );
  return { show, close: () => act(() => root.unmount()) };
}

test.each([
  ['is asked for again, also where the line then falls silent', 'off.png', /off\.png\?again=[2-9]/],
  ['leaves the one that took its place alone', 'on.png', /on\.png$/],
])('a picture that was lost %s', async (_, next, address) => {
  const { show, close } = openPage();
  await show('off.png');
  const image = document.querySelector('img')!;
  image.dispatchEvent(new Event('error'));
  // The index is the key, so React keeps the same img element. In the second row it therefore
  // shows another address while the retry for the lost one is still due, and that retry must not
  // overwrite it. In the first row the address stays and must be asked for repeatedly: again=1
  // alone wouldn't match.
  await show(next);
  await vi.advanceTimersByTimeAsync(70_000);
  expect(image.src).toMatch(address);
  await close();
});

test('a picture that takes a slow line half a minute gets it', async () => {
  const { show, close } = openPage();
  await show('big.png');
  const image = document.querySelector('img')!;
  image.dispatchEvent(new Event('error'));
  let address = '';
  // Ends once one address has stood for 30 seconds: changed at 40, it is left alone until 70. The
  // limit of 300 makes the test fail instead of running on when addresses keep changing too soon.
  for (let seconds = 0, since = 0; seconds - since < 30; seconds++) {
    expect(seconds).toBeLessThan(300);
    if (image.src !== address) [address, since] = [image.src, seconds];
    await vi.advanceTimersByTimeAsync(1000);
  }
  image.dispatchEvent(new Event('load'));
  await close();
});

test('a picture from before a long silence is asked for soon after the next one comes', async () => {
  const { show, close } = openPage();
  await show('held.png', 'next.png');
  const [held, next] = document.querySelectorAll('img');
  held!.dispatchEvent(new Event('error'));
  await vi.advanceTimersByTimeAsync(600_000);
  // Read after the ten silent minutes, so that only a change within 15 seconds of the other
  // picture's arrival counts.
  const address = held!.src;
  next!.dispatchEvent(new Event('load'));
  await vi.advanceTimersByTimeAsync(15_000);
  expect(held!.src).not.toBe(address);
  await close();
});
