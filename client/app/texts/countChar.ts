/** How often a character occurs in a text. */
export function countChar(text: string, char: string): number {
  if (typeof text !== 'string' || char?.length !== 1) throw new Error(`e41c07b9d2, ${char}`);
  return text.split(char).length - 1;
}
