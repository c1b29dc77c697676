/*
 * Wraps the bundler's loader for `import()`, so that a file which failed or went silent is fetched
 * under another address and run as an inline script. Calls for the same path share one promise,
 * and the count of arrivals tells a slow line from a dead one.
 */
import { fetchWhole } from './fetchWhole';
import { LONGEST_SILENCE_MS } from './longestSilence';
import { getOtherAddress } from './otherAddress';

declare global {
  /** The bundler's way to the files of `import()`. */
  var __loadBundleAsync: LoadFile | undefined;
}
type LoadFile = (path: string) => Promise<void>;

/** Asks again for files of code that were lost, or that don't come though no error says so. */
export function findLostCode(load: LoadFile, longestSilence = LONGEST_SILENCE_MS): LoadFile {
  // An entry stays after a failure: the next call for that path skips the bundler's loader and
  // goes straight to the other address.
  const firstTries = new Map<string, Promise<void>>();
  // A promise that succeeded stays too, so later calls get it at once. One that failed is taken
  // out, so that the file can be asked for again.
  const onTheirWay = new Map<string, Promise<void>>();
  let arrivals = 0;

  /** While other files come, the line is only slow. */
  async function isInTime(file: Promise<void>): Promise<boolean> {
    const before = arrivals;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const timeIsUp = new Promise<false>((done) => {
      timer = setTimeout(() => done(false), longestSilence);
    });
    const isHere = await Promise.race([file.then(() => true), timeIsUp]).finally(() => clearTimeout(timer));
    // Any file that came during the wait earns this one another full wait. An error of the file
    // itself isn't caught here and reaches the caller of `bring`.
    return isHere || (arrivals > before && isInTime(file));
  }

  async function bring(path: string): Promise<void> {
    let first = firstTries.get(path);
    if (!first) {
      first = load(path);
      firstTries.set(path, first);
      if (await isInTime(first)) return;
    }
    const stop = new AbortController();
    // A first try that fails leaves the outcome to the second. Whichever ends the race, the abort
    // then stops a download still under way.
    const again = fetchAndRun(getOtherAddress(path), stop.signal);
    // The first one may still come.
    await Promise.race([first.catch(() => again), again]).finally(() => stop.abort());
  }

  return (path) => {
    const known = onTheirWay.get(path);
    if (known) return known;
    const file = bring(path);
    onTheirWay.set(path, file);
    file.then(
      () => arrivals++,
      () => onTheirWay.delete(path),
    );
    return file;
  };
}

async function fetchAndRun(url: string, signal: AbortSignal): Promise<void> {
  const reply = await fetchWhole(url, { signal });
  if (!reply.ok) throw new Error(`${reply.status} ${url}`);
  // The address names the script in error traces. It needs a line of its own, or a comment at the
  // end of the code would swallow it.
  const text = `${await reply.text()}\n//# sourceURL=${url}`;
  const script = Object.assign(document.createElement('script'), { text });
  document.head.append(script);
  // An inline script runs while it is appended, so its element has done its work by now.
  script.remove();
}

if (globalThis.__loadBundleAsync) globalThis.__loadBundleAsync = findLostCode(globalThis.__loadBundleAsync);
