import type { HoldFocus, LeadTo } from './leadTo.types';

/** Where the focus still has its place, it stays, and the new thing is read out. */
export const leadTo: LeadTo = (view) => {
  // What had the focus may leave the page only now.
  setTimeout(() => {
    const element = view as unknown as HTMLElement | null;
    if (!element?.isConnected) return;
    const target = element.querySelector<HTMLElement>('[role=heading], [role=log]') ?? element;
    if (isFocusLost()) focus(target);
    // biome-ignore lint/performance/useDomNodeTextContent: it would join the lines without a blank
    else if (!element.contains(document.activeElement)) readOut(target.ariaLabel ?? target.innerText);
  });
};

export const holdFocus: HoldFocus = () => {
  const before = document.activeElement as HTMLElement | null;
  return (view) => {
    const element = view as unknown as HTMLElement;
    if (!element.contains(document.activeElement)) focus(element);
    return () => void setTimeout(() => isFocusLost() && before?.focus());
  };
};

const isFocusLost = () => !document.activeElement || document.activeElement === document.body;

function focus(element: HTMLElement): void {
  // Most elements take the focus only with one.
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus({ preventScroll: true });
}

const readOut = (text: string) => document.getElementById('voice')?.replaceChildren(text);
