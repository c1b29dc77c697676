/** Appends to a log of which nothing is ever taken out, and forgets the oldest entries. */
export function pushNewest<T>(log: T[], entry: T, longest = 100): void {
  log.push(entry);
  if (log.length > longest) log.splice(0, log.length - longest);
}
