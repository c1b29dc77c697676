/*
 * Builds a choice among a sentence's own gloss and changed versions of it. Generators propose
 * candidates lazily by swapping, shuffling or replacing words, and addNew takes the first one that
 * differs in signs from the glosses collected so far. The list starts with the right gloss, so a
 * candidate that comes to the same signs is refused as well.
 */
import { shuffleInPlace } from '@/core/shuffleInPlace';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { getGlossAlternatives } from './glossAlternatives';
import { inSigns } from './inSigns';
import { pickRandom } from './pickRandom';
import { replaceGlossWord } from './replaceGlossWord';
import { Task_Options } from './Task_Options';

const OPTION_COUNT = 3;
const MOST_ATTEMPTS = 30;
const MOST_ROUNDS = 1000;
const LONGEST_ALTERNATIVES = 500;

/** The signs of a sentence, beside two versions with signs in another order or another sign. */
export function generateSeeSignSentencePickFromGlossOptions(mainLu: LanguageUnit): Task_Options {
  const gloss = mainLu.getGloss();
  const words = Object.keys(mainLu.getGlossLUs() ?? {});
  if (!gloss || !words.length) throw new Error(`0bf7e53d9a, ${mainLu.getId()}`);

  const glosses = [gloss];
  const swap = () => addNew(glosses, swapWords(words));
  const replace = () => addNew(glosses, replaceWords(gloss, words));
  // Two swaps come in 25% of the cases, two replacements in about 25% (0.75 × 0.33), and one of
  // each in the other half.
  const [first, second] =
    Math.random() < 0.25 ? [swap, swap] : Math.random() < 0.33 ? [replace, replace] : [swap, replace];
  first();
  second();
  // A first try may add nothing, so all three ways take turns until the list is full or the rounds
  // run out.
  for (let round = 0; glosses.length < OPTION_COUNT && round < MOST_ROUNDS; round++) {
    for (const add of [swap, () => addNew(glosses, shuffleWords(words)), replace])
      if (glosses.length < OPTION_COUNT) add();
  }
  const taskType = 'SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS';
  return new Task_Options({ taskType, mainLu, options: shuffleInPlace(glosses) });
}

function addNew(glosses: string[], candidates: Iterable<string>): void {
  const signed = new Set(glosses.map(inSigns));
  for (const candidate of candidates) {
    if (signed.has(inSigns(candidate))) continue;
    glosses.push(candidate);
    return;
  }
}

/** Two words change places, then two more, and so on. */
function* swapWords(words: string[]): Generator<string> {
  // The copy carries over from one attempt to the next: A B C may become B A C and then C A B.
  const order = [...words];
  for (let attempt = 0; attempt < MOST_ATTEMPTS; attempt++) {
    const first = pickRandom(order);
    const second = pickRandom(order.filter((word) => word !== first));
    const [a, b] = [order.indexOf(first), order.indexOf(second)];
    [order[a], order[b]] = [second, first];
    yield order.join(' ');
  }
}

function* shuffleWords(words: string[]): Generator<string> {
  // Shuffles a fresh copy each time, because the other generators read the same array.
  for (let attempt = 0; attempt < MOST_ATTEMPTS; attempt++) yield shuffleInPlace([...words]).join(' ');
}

function* replaceWords(gloss: string, words: string[]): Generator<string> {
  for (const word of shuffleInPlace([...words])) {
    const others = getGlossAlternatives(word, LONGEST_ALTERNATIVES, true);
    for (const other of others) if (!words.includes(other)) yield replaceGlossWord(gloss, word, other);
  }
}
