import type { OnHotkeys } from './onHotkeys.types';

interface Hotkeys {
  element: Element;
  keys: readonly string[];
  press: () => void;
}

const active = new Set<Hotkeys>();
/** The toolkit's text fields pass no key on. */
const BEFORE_FIELDS = { capture: true };

export const onHotkeys: OnHotkeys = (view, keys, press) => {
  const entry = { element: view as unknown as Element, keys, press };
  if (!active.size) window.addEventListener('keydown', listen, BEFORE_FIELDS);
  active.add(entry);
  return () => {
    active.delete(entry);
    if (!active.size) window.removeEventListener('keydown', listen, BEFORE_FIELDS);
  };
};

/** A key presses one view. Where several ask for it, that is the first on the page: an answer before the bar under it. */
function listen({ key, target, ctrlKey, metaKey, altKey, repeat }: KeyboardEvent): void {
  if (ctrlKey || metaKey || altKey || repeat) return;
  // Text fields keep their keys, but for the one that leaves a popup.
  if (target instanceof Element && target.matches('input, textarea') && key !== 'Escape') return;
  // "ArrowLeft" is "left".
  const name = key.toLowerCase().replace(/^arrow/, '');
  const [first] = [...active]
    .filter(({ element, keys }) => keys.includes(name) && isInReach(element))
    .sort((a, b) => (a.element.compareDocumentPosition(b.element) & Node.DOCUMENT_POSITION_FOLLOWING ? -1 : 1));
  first?.press();
}

/** Whether a finger could press it: a popup over it takes the keys away as well. */
function isInReach(element: Element): boolean {
  const { left, top, width, height } = element.getBoundingClientRect();
  return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
}
