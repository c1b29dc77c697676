/**
 * Matches a prefix case-sensitively; an empty one fits any text, a non-string throws.
 */
export function startsWithStr(text: string, prefix: string): boolean {
  if (typeof text !== 'string') throw new Error(`8a70002f08, ${text}, ${prefix}`);
  if (typeof prefix !== 'string') throw new Error(`c54aa4fc07, ${text}, ${prefix}`);
  return text.startsWith(prefix);
}
