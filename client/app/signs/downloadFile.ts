import { files } from '@/platform/files';

/** On a bad line a sentence may take minutes, but something of it comes all the time. */
const LONGEST_SILENCE_MS = 60_000;

let count = 0;

/**
 * Brings a file to its place on the device once all of it has arrived, so that what is there is always whole. Ends in any
 * case: some systems never report that the line is gone.
 */
export async function downloadFile(url: string, file: string): Promise<void> {
  const { cacheDirectory, download, move } = files!;
  const draft = `${cacheDirectory}download-${count++}`;
  const stop = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let giveUp = () => {};
  const lineIsDead = new Promise<never>((_, fail) => {
    giveUp = () => {
      fail(new Error(`No end of ${url}`));
      stop.abort();
    };
  });
  const waitForMore = () => {
    clearTimeout(timer);
    timer = setTimeout(giveUp, LONGEST_SILENCE_MS);
  };
  waitForMore();
  try {
    await Promise.race([download(url, draft, { signal: stop.signal, onProgress: waitForMore }), lineIsDead]);
  } finally {
    clearTimeout(timer);
  }
  await move(draft, file);
}
