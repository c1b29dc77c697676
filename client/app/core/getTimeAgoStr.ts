/** The age of a moment: "0.25s", "12s", "2.5m", "3h". */
export function getTimeAgoStr(time: number | string | Date): string {
  if (typeof time !== 'number' && typeof time !== 'string' && !(time instanceof Date)) throw new Error('4c9e02d8b1');
  const exact = (Date.now() - new Date(time).getTime()) / 1000;
  // Below one second the milliseconds stay (0.25), above it one decimal is left.
  const seconds = exact < 1 ? Math.round(exact * 1000) / 1000 : oneDecimal(exact);
  // The unit is chosen after rounding: 59.97 seconds become 60 and read "1m", not "60s".
  if (seconds < 60) return `${seconds}s`;
  if (seconds < 3600) return `${oneDecimal(seconds / 60)}m`;
  return `${oneDecimal(seconds / 3600)}h`;
}

const oneDecimal = (value: number) => Math.round(value * 10) / 10;
