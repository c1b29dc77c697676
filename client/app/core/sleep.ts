/** Resolves after a time, which must be given: without one, waiting was forgotten. */
export function sleep(ms: number): Promise<null> {
  if (typeof ms !== 'number') throw new Error('912da0efc0');
  return new Promise((done) => setTimeout(() => done(null), ms));
}
