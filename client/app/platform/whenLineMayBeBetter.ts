const FIRST_PAUSE_MS = 3000;
const LONGEST_PAUSE_MS = 30_000;

/** No line brings what the server hasn't got. */
const isMissing = (address: string) =>
  fetch(address, { method: 'HEAD', signal: AbortSignal.timeout(LONGEST_PAUSE_MS) }).then(
    ({ status }) => [403, 404, 410].includes(status),
    () => false,
  );

/**
 * For what is given up for good when the line breaks. Does it again once the browser finds a connection, which phones don't
 * tell, or else after a pause that grows with the failures in a row; never again if the file of an address is missing. Gives
 * what calls it off.
 */
export function whenLineMayBeBetter(work: () => void, failures = 1, address?: string): () => void {
  let isCalledOff = false;
  const stopWaiting = () => {
    clearTimeout(timer);
    globalThis.removeEventListener?.('online', go);
  };
  const go = async () => {
    stopWaiting();
    if (address && (await isMissing(address))) return;
    if (!isCalledOff) work();
  };
  const timer = setTimeout(go, Math.min(failures * FIRST_PAUSE_MS, LONGEST_PAUSE_MS));
  globalThis.addEventListener?.('online', go);
  return () => {
    isCalledOff = true;
    stopWaiting();
  };
}
