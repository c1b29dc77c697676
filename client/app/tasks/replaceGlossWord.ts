/** The gloss with another text in the place of one of its words, or else of a part of a word. */
export function replaceGlossWord(gloss: string, word: string, replacement: string): string {
  const places: number[] = [];
  for (let at = gloss.indexOf(word); at >= 0; at = gloss.indexOf(word, at + 1)) places.push(at);
  const isWord = (at: number) =>
    /^$|[ (]$/.test(gloss.slice(0, at)) && /^$|^[ ,.?!)]/.test(gloss.slice(at + word.length));
  const place = places.find(isWord) ?? places[0];
  return place === undefined ? gloss : gloss.slice(0, place) + replacement + gloss.slice(place + word.length);
}
