/**
 * Compares by UTC whatever the device's time zone: 23:30Z and 00:30Z an hour later are different
 * days.
 */
export function isSameUTCDay(a: Date, b: Date): boolean {
  if (!(a instanceof Date)) throw new Error('djiuawjdaiuw');
  if (!(b instanceof Date)) throw new Error('njwjanjakww');
  return (
    a.getUTCDate() === b.getUTCDate() &&
    a.getUTCMonth() === b.getUTCMonth() &&
    a.getUTCFullYear() === b.getUTCFullYear()
  );
}
