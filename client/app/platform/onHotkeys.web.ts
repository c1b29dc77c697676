import type { OnHotkeys } from './onHotkeys.types';

export const onHotkeys: OnHotkeys = (view, keys, press) => {
  const listen = (event: KeyboardEvent) => {
    const { target, ctrlKey, metaKey, altKey, repeat } = event;
    if (ctrlKey || metaKey || altKey || repeat || target instanceof HTMLInputElement) return;
    if (keys.includes(event.key.toLowerCase()) && isInReach(view as unknown as Element)) press();
  };
  window.addEventListener('keydown', listen);
  return () => window.removeEventListener('keydown', listen);
};

/** Whether a finger could press it: a popup over it takes the keys away as well. */
function isInReach(element: Element): boolean {
  const { left, top, width, height } = element.getBoundingClientRect();
  return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
}
