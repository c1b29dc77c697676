let open = 0;

/** Time stands still while the server thinks: `fetch` then takes none of the clock that the tests set. */
export function countRequests(): void {
  const send = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    open += 1;
    try {
      const reply = await send(...request);
      return new Response(await reply.arrayBuffer(), reply);
    } finally {
      open -= 1;
    }
  };
}

const nextTurn = setImmediate;

/** Waits for what is under way. */
export async function settle(): Promise<void> {
  do await new Promise((done) => nextTurn(done));
  while (open);
}
