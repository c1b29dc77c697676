/**
 * Cuts one trailing `suffix` off, else returns the text unchanged; non-strings throw.
 */
export function removeSuffix(text: string, suffix: string): string {
  if (typeof suffix !== 'string' || typeof text !== 'string') throw new Error(`e82b6c4d07, ${text}, ${suffix}`);
  return text.endsWith(suffix) ? text.slice(0, text.length - suffix.length) : text;
}
