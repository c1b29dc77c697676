import { LONGEST_SILENCE_MS } from './longestSilence';

/** Fetches a file to its end, however long that takes. Rejects once nothing more of it comes. */
export async function fetchWhole(url: string, { signal, ...options }: RequestInit = {}): Promise<Response> {
  const stop = new AbortController();
  const abort = () => stop.abort();
  signal?.addEventListener('abort', abort);
  let timer = setTimeout(abort, LONGEST_SILENCE_MS);
  try {
    const reply = await fetch(url, { ...options, signal: stop.signal });
    const pieces: BlobPart[] = [];
    const reader = reply.body?.getReader();
    for (let piece = await reader?.read(); piece && !piece.done; piece = await reader?.read()) {
      clearTimeout(timer);
      timer = setTimeout(abort, LONGEST_SILENCE_MS);
      pieces.push(piece.value);
    }
    return new Response(new Blob(pieces), reply);
  } finally {
    clearTimeout(timer);
  }
}
