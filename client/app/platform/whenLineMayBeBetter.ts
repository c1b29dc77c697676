const FIRST_PAUSE_MS = 3000;
const LONGEST_PAUSE_MS = 30_000;

/**
 * For what is given up for good when the line breaks. Does it again once the browser finds a connection, which phones don't
 * tell, or else after a pause that grows with the failures in a row. Gives what calls it off.
 */
export function whenLineMayBeBetter(work: () => void, failures = 1): () => void {
  const callOff = () => {
    clearTimeout(timer);
    globalThis.removeEventListener?.('online', go);
  };
  const go = () => {
    callOff();
    work();
  };
  const timer = setTimeout(go, Math.min(failures * FIRST_PAUSE_MS, LONGEST_PAUSE_MS));
  globalThis.addEventListener?.('online', go);
  return callOff;
}
