/** Removes blanks and tabs at both ends, but no line breaks. A text of nothing else stays as it is. */
export function trimSpacesAndTabs(text: string): string {
  if (!/^[ \t]|[ \t]$/.test(text)) return text;
  return text.replace(/^[ \t]+(?=[^ \t])/, '').replace(/([^ \t])[ \t]+$/, '$1');
}

/** "Ich bin da." without its period; "z. B." and "Was?." keep theirs. */
export function removeSingleTrailingPeriod(text: string): string {
  return text.endsWith('.') && /^[^.?!]*\.$/.test(text) ? text.slice(0, -1) : text;
}

/** Takes the notes for the film crew out of a gloss; only glosses with a colon hold any. */
export function cleanGlossText(gloss: string): string {
  if (!gloss) return gloss;
  if (!gloss.includes(':')) return gloss.trim();
  return gloss
    .replace(/\([^():]*:[^()]*\)/g, '')
    .replaceAll('  ', ' ')
    .replaceAll('#', '')
    .replaceAll('(down)', '')
    .trim();
}
