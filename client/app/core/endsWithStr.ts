export function endsWithStr(text: string, suffix: string): boolean {
  if (typeof text !== 'string' || typeof suffix !== 'string') throw new Error('a1f7c05e39');
  return text.endsWith(suffix);
}
