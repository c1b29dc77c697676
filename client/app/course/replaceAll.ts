/** The text with every occurrence of the part replaced, from the left and without overlaps. */
export function replaceAll(text: string, part: string, replacement: string): string {
  if (typeof text !== 'string' || typeof part !== 'string' || !part || typeof replacement !== 'string') {
    console.log(text, part, replacement);
    throw new Error(`replaceAll ${text} ${part} ${replacement}`);
  }
  return text.includes(part) ? text.split(part).join(replacement) : text;
}
