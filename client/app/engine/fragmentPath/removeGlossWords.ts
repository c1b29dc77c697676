import { replaceGlossWord } from '@/tasks/replaceGlossWord';

/** Takes the words out of a gloss, each as often as it stands there. */
export function removeGlossWords(gloss: string, words: readonly string[]) {
  const removed: string[] = [];
  let rest = gloss;
  const remove = (word: string) => {
    const shorter = word ? replaceGlossWord(rest, word, '') : rest;
    if (shorter === rest) return false;
    rest = shorter;
    removed.push(word);
    return true;
  };
  while (words.filter(remove).length) {}
  return { removed, isCovered: !rest.trim() };
}
