import { files } from '@/platform/files';

/** Long enough for a sentence on a bad line. */
const LONGEST_DOWNLOAD_MS = 2 * 60_000;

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
  const timeIsUp = new Promise<never>((_, fail) => {
    timer = setTimeout(() => {
      fail(new Error(`No end of ${url}`));
      stop.abort();
    }, LONGEST_DOWNLOAD_MS);
  });
  try {
    await Promise.race([download(url, draft, stop.signal), timeIsUp]);
  } finally {
    clearTimeout(timer);
  }
  await move(draft, file);
}
