/*
 * Checks which view a key presses, on a stubbed page where places are plain numbers. `makePage`
 * catches the listener that `onHotkeys` puts on the window, and `hit` calls it as a key press
 * would.
 */
import { expect, test, vi } from 'vitest';
import { onHotkeys } from './onHotkeys';

class Field {
  matches = () => true;
}

/** A page of views, each of which a finger could reach unless it is covered. */
function makePage(count: number) {
  const views = Array.from({ length: count }, (_, place) => ({
    place,
    isCovered: false,
    // Without a size, the middle of a view is its own place: view 1 is looked up at x = 1, and
    // `elementFromPoint` finds it there unless it is covered.
    getBoundingClientRect: () => ({ left: place, top: 0, width: 0, height: 0 }),
    contains: (found: unknown) => found === views[place],
    // 4 says that the other view follows on the page, 2 that it comes before.
    compareDocumentPosition: (other: { place: number }) => (other.place > place ? 4 : 2),
  }));
  let listener: (event: object) => void = () => {};
  vi.stubGlobal('Node', { DOCUMENT_POSITION_FOLLOWING: 4 });
  vi.stubGlobal('Element', Field);
  vi.stubGlobal('document', { elementFromPoint: (x: number) => (views[x]?.isCovered ? null : views[x]) });
  vi.stubGlobal('window', {
    addEventListener: (_name: string, listen: typeof listener) => {
      listener = listen;
    },
    removeEventListener: () => {},
  });
  return { views, hit: (key: string, target?: Field) => listener({ key, target }) };
}

test('a key presses the first view that asks for it and is in reach', () => {
  const { views, hit } = makePage(2);
  const pressed: string[] = [];
  const listen = (place: number, keys: string[], name: string) =>
    onHotkeys(views[place] as never, keys, () => pressed.push(name));
  // The later view signs up first, so the result shows that the place on the page decides, not the
  // order of the calls.
  const ends = [listen(1, ['s', 'left'], 'Speed'), listen(0, ['s'], 'answer S')];

  for (const key of ['s', 'S', 'ArrowLeft', 'x']) hit(key);
  views[0]!.isCovered = true;
  hit('s');
  // "s" and "S" both reach the answer, "ArrowLeft" only the speed, and "x" nothing. Once the
  // answer is covered, "s" goes to the speed.
  expect(pressed).toEqual(['answer S', 'answer S', 'Speed', 'Speed']);
  // The set of hotkeys outlives a test. Were an entry left, the next page's window would get no
  // listener, as one is added only to an empty set.
  for (const end of ends) end();
});

test('a text field keeps its keys, but not the one that closes what lies over the page', () => {
  const { views, hit } = makePage(1);
  const press = vi.fn();
  const end = onHotkeys(views[0] as never, ['s', 'escape'], press);
  hit('s', new Field());
  expect(press).not.toHaveBeenCalled();
  hit('Escape', new Field());
  expect(press).toHaveBeenCalledOnce();
  end();
});
