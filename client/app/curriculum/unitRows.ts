import type { LanguageUnitEntry, LuId, VideoId } from './contentTypes';

export interface UnitRow {
  id: LuId;
  clip?: VideoId;
  /** Absent where the line only names a unit that stands elsewhere. */
  entry?: LanguageUnitEntry;
  /** The words that stand for the sign in the glosses of sentences. */
  glossWords: string[];
}

const flags: Record<string, LanguageUnitEntry> = {
  letter: { isLetter: true },
  number: { isNumber: true },
  fingerspelled: { isFingerspelled: true },
};

/**
 * Reads a unit from its line: the second at which its clip starts in the recording, the English id, the German text,
 * for a sentence its signs in signing order, and extras.
 *
 *     2s Dog | Hund | @                       a picture named "Dog" shows the meaning ("@Dog2": one named "Dog2")
 *     5s Thank you | Danke / Dankeschön       further translations
 *     9s I have a dog. | Ich habe einen Hund. | ICH HUND HABEN
 *     14s A | #letters letter                 picture tasks show it with others of its group; a flag
 *     18s Hello | Hallo | ~greetings          so do matching tasks
 *     23s He, she | Er, sie | =ER =SIE        the words for it in the signs of sentences, instead of the German text
 *     18s Winter | +Kalt                      right as well: what another unit with the same sign means
 *     Dog                                     named here, defined elsewhere; with a time, one more clip of it
 */
export function unitRow(recording: string, line: string): UnitRow {
  const [, time, text = ''] = line.match(/^(?:((?:\d+m)?\d+s) )?(.+)$/) ?? [];
  const [id = '', ...columns] = text.split(' | ');
  const clip = time && `${recording}[${time}]`;
  if (!columns.length) return { id, clip, glossWords: [] };

  const extras = columns.filter(isExtras).flatMap((column) => column.split(' '));
  const [german, gloss] = columns.filter((column) => !isExtras(column));
  const translations = german?.split(' / ') ?? [];
  const entry: LanguageUnitEntry = {
    ...(translations.length > 1 ? { translations } : german && { translation: german }),
    ...(gloss ? { gloss, addGlossButtons: true, isSentence: true } : isOneSignOfManyWords(german) && { isWord: true }),
  };
  const glossWords: string[] = [];
  for (const extra of extras) {
    const value = extra.slice(1);
    if (extra[0] === '@') entry.conceptId = value || id.replaceAll(' ', '_');
    else if (extra[0] === '#') entry.imageTaskGroup = value;
    else if (extra[0] === '~') entry.matchTaskGroup = value;
    else if (extra[0] === '=') glossWords.push(value);
    else if (extra[0] === '+') entry.alsoDeemedCorrect = value;
    else Object.assign(entry, flags[extra]);
  }
  return { id, clip, entry, glossWords: glossWords.length ? glossWords : [inGloss(translations[0] ?? id)] };
}

/** Texts of more than two words don't count as words by themselves. */
const isOneSignOfManyWords = (german = '') => german.split(' ').length > 2 && !/[.?!]$/.test(german);

const isExtras = (column: string) => /^[@#~=+]/.test(column) || column in flags;

/** "Guten Morgen" → "GUTEN-MORGEN" */
const inGloss = (text: string) => text.toUpperCase().replaceAll(' ', '-');

export const linesOf = (text: string) =>
  text
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);

/** Units that stand elsewhere can be named side by side, "House; Tree". */
export const unitRows = (recording: string, lines: string) =>
  linesOf(lines).flatMap((line) => line.split('; ').map((row) => unitRow(recording, row)));
