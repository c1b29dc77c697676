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
 *     14s Difficult | Schwer (schwierig)      a note says which meaning is signed; the word alone is found as well
 *     Dog                                     named here, defined elsewhere; with a time, one more clip of it
 */
export function unitRow(recording: string, line: string): UnitRow {
  const time = getTime(line);
  const clip = time && `${recording}[${time}]`;
  const [id = '', ...columns] = (time ? line.slice(time.length + 1) : line).split(' | ');
  if (!columns.length) return { id, clip, glossWords: [] };

  const entry: LanguageUnitEntry = {};
  const texts: string[] = [];
  const glossWords: string[] = [];
  for (const column of columns) {
    if (isExtras(column)) for (const extra of column.split(' ')) addExtra(extra, id, entry, glossWords);
    else texts.push(column);
  }
  const [german, gloss] = texts;
  const word = german && withoutNote(german);
  if (word !== german) entry.alsoDeemedCorrect = word;
  const translations = german?.split(' / ') ?? [];
  if (translations.length > 1) entry.translations = translations;
  else if (german) entry.translation = german;
  if (gloss) Object.assign(entry, { gloss, addGlossButtons: true, isSentence: true });
  else if (isOneSignOfManyWords(german)) entry.isWord = true;
  if (!glossWords.length) glossWords.push(inGloss(withoutNote(translations[0] ?? id)));
  return { id, clip, entry, glossWords };
}

// A start reads more than a thousand lines: without a pattern for each, it takes half the time.

function getTime(line: string) {
  const end = line.indexOf(' ');
  return line[end - 1] === 's' && line[0]! >= '0' && line[0]! <= '9' ? line.slice(0, end) : undefined;
}

const isExtras = (column: string) => '@#~=+'.includes(column[0]!) || column in flags;

function addExtra(extra: string, id: LuId, entry: LanguageUnitEntry, glossWords: string[]): void {
  const value = extra.slice(1);
  if (extra[0] === '@') entry.conceptId = value || id.replaceAll(' ', '_');
  else if (extra[0] === '#') entry.imageTaskGroup = value;
  else if (extra[0] === '~') entry.matchTaskGroup = value;
  else if (extra[0] === '=') glossWords.push(value);
  else if (extra[0] === '+') entry.alsoDeemedCorrect = value;
  else Object.assign(entry, flags[extra]);
}

/** Texts of more than two words don't count as words by themselves. */
const isOneSignOfManyWords = (german = '') => german.split(' ').length > 2 && !/[.?!]$/.test(german);

/** "Schwer (schwierig)" → "Schwer", "Mein Name ist …" → "Mein Name ist" */
const withoutNote = (text: string) => text.split(' (')[0]!.split(' …')[0]!;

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
