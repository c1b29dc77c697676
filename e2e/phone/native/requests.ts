import { phone } from './phone';

/** Whatever the phone's line is like. */
export const askServer = globalThis.fetch;

let open = 0;
let lastReply: Promise<unknown> = Promise.resolve();

/**
 * Time stands still while the server thinks: `fetch` then takes none of the clock that the tests set. Replies come in the
 * order of their requests, so that a test can be repeated.
 */
export function countRequests(): void {
  globalThis.fetch = async (...request) => {
    refuseOffline();
    const before = lastReply;
    const reply = askServer(...request).then(async (answer) => new Response(await answer.arrayBuffer(), answer));
    open += 1;
    lastReply = Promise.allSettled([before, reply]).finally(() => {
      open -= 1;
    });
    await lastReply;
    if (phone.answerMs) await waitForAnswer(request[1]?.signal);
    refuseOffline();
    return reply;
  };
}

function refuseOffline(): void {
  if (!phone.isOnline) throw new TypeError('Network request failed');
}

const waitForAnswer = (signal?: AbortSignal | null) =>
  new Promise<void>((done, failed) => {
    setTimeout(done, phone.answerMs);
    signal?.addEventListener('abort', () => failed(signal.reason));
  });

const nextTurn = setImmediate;

/** Waits for what is under way. */
export async function settle(): Promise<void> {
  do await new Promise((done) => nextTurn(done));
  while (open);
}
