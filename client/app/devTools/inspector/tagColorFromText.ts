/** A number for a text, the same each time. */
export function seededRandom(text: string): number {
  let hash = 0;
  for (let i = 0; i < text.length; i++) hash = text.charCodeAt(i) + ((hash << 5) - hash);
  return Math.abs(hash);
}

/** A light colour for a text, the same each time. */
export function tagColorFromText(text: string): string {
  const hash = seededRandom(text);
  return `rgb(${[hash, hash >> 8, hash >> 16].map((part) => 215 + (part % 40)).join()})`;
}
