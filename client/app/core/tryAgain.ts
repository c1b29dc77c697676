const PAUSES_MS = [100, 400];

/** For what fails now and then for a moment, as browsers' stores do. Rejects when the last try fails as well. */
export async function tryAgain<Result>(work: () => Promise<Result>): Promise<Result> {
  for (const pause of PAUSES_MS) {
    try {
      return await work();
    } catch {
      await new Promise((done) => setTimeout(done, pause));
    }
  }
  return work();
}
