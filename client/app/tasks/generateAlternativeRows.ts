/*
 * Fills the word buttons of a task with the right texts and with wrong ones.
 * generateAlternativeRows() places the right texts first and then lets one of three functions,
 * chosen by the task type, list its sources of wrong texts from near to far. addWrongTexts() goes
 * through them until the ButtonRows object, which these steps share, is full or has enough. The
 * right texts come from getRightTexts(), which also sets the order in which they must be tapped.
 */
import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import { shuffleInPlace } from '@/core/shuffleInPlace';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { stripTrailingChars } from '@/course/stripTrailingChar';
import { ButtonRows, type RowSizes } from './ButtonRows';
import { getIfOutOfPlace } from './getIfOutOfPlace';
import { getLessonOfLu } from './getLessonOfLu';
import { intersectLuLists } from './intersectLuLists';
import { lowerCaseWordForButton } from './lowerCaseWordForButton';
import { meansTheSame } from './meansTheSame';
import {
  getSentenceLusInSameLesson,
  getSentenceLusOfSameTopicLessons,
  getWordLusInSameLesson,
  getWordLusOfSameTopicLessons,
  getWordsOfEarlierStaticLessons,
  lusInSameLesson,
} from './relatedUnits';
import { getKind } from './unitKinds';
import { getAllLusWithGlossButtons, getAllSentenceLus, getAllWordLus, type Units } from './unitLists';
import { withoutNote } from './withoutNote';

export type RowTaskTypeName =
  | 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS'
  | 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE'
  | 'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE'
  | 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS';

interface Params extends RowSizes {
  languageUnit: LanguageUnit;
  taskType: RowTaskTypeName;
}

/** The sign languages whose editions can have a translation written with buttons, with words that go with any sentence. */
const commonWords: Record<string, string[]> = {
  British_Sign_Language: [],
  American_Sign_Language: [],
  Norwegian_Sign_Language: ['var', 'har', 'hun'],
  Indonesian_Sign_Language: [],
  Brazilian_Sign_Language: [],
  French_Sign_Language: [],
  Australian_Sign_Language: [],
};

/**
 * A language counts by having a key, so one with an empty list can be written too; it just has no
 * common word to add.
 */
export const getIfTranslationCanBeWritten = (): boolean => Object.hasOwn(commonWords, settings.signLanguage);

/** The texts of a task's word buttons: the right ones, then wrong ones from ever further away until the rows are full. */
export function generateAlternativeRows({ languageUnit, taskType, ...sizes }: Params): string[][] {
  const rows = new ButtonRows(sizes);
  for (const text of getRightTexts(languageUnit, taskType)) rows.place(text, true);
  if (taskType === 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS') addTranslations(rows, languageUnit);
  else if (taskType === 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS') addWords(rows, languageUnit);
  else addGlossWords(rows, languageUnit);
  return rows.getShuffled();
}

/** What has to be tapped, in this order. */
export function getRightTexts(main: LanguageUnit, taskType: RowTaskTypeName): string[] {
  switch (taskType) {
    case 'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS':
      return [main.getCapitalizedTranslation() ?? ''];
    case 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE':
    case 'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE': {
      const texts = main.getGlossButtonTexts();
      if (!texts) throw new Error(`No gloss buttons, ${main.getTranslation()}`);
      return texts;
    }
    case 'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS': {
      if (!getIfTranslationCanBeWritten()) throw new Error(`72b8d0e4fa, ${settings.signLanguage}`);
      const sentence = stripTrailingChars(main.getTranslation() ?? '', '.', '?');
      return sentence.split(' ').map(lowerCaseWordForButton);
    }
    default:
      throw new Error(`d1c94b7e05, ${taskType}`);
  }
}

/** Units whose texts may be added, read when it is their turn. */
interface Source {
  getUnits: () => Units | null | undefined;
  getTexts: (unit: LanguageUnit) => (string | undefined)[];
  /** Rows that have enough need no further source; rows that are full end it anyway. */
  isLastIfEnough?: boolean;
}

function addWrongTexts(rows: ButtonRows, sources: Source[]): void {
  for (const { getUnits, getTexts, isLastIfEnough } of sources) {
    // The copy keeps shuffleInPlace() from reordering the source's own list, which others may
    // hold.
    for (const unit of shuffleInPlace([...(getUnits() ?? [])])) {
      if (rows.areFull()) return;
      if (!getIfOutOfPlace(unit)) for (const text of getTexts(unit)) rows.place(text);
    }
    // Asked only after the whole source, so a near source goes on past "enough" until the rows are
    // full or it runs out.
    if (isLastIfEnough && rows.haveEnough()) return;
  }
}

const getLusOfCollection = (): Units | null | undefined => gState.activeRepSession?.getCollection()?.getLuArr();

// One translation among many

function addTranslations(rows: ButtonRows, main: LanguageUnit): void {
  // Measured without notes: "cat" gives max(5, 9) = 9, "good afternoon" max(16, 9) = 16. A much
  // longer text would stand out among the buttons.
  const longest = Math.max(withoutNote(main.getTranslation() ?? '').length + 2, 9);
  const getTexts = (unit: LanguageUnit) => {
    const text = unit.getCapitalizedTranslation();
    // Units of kind OTHER go with any unit, the rest only with their own kind.
    const isOfOtherKind = getKind(unit) !== 'OTHER' && getKind(unit) !== getKind(main);
    // A unit with the same meaning would be a second right answer.
    return !text || withoutNote(text).length > longest || isOfOtherKind || meansTheSame(unit, main) ? [] : [text];
  };
  // Without either lesson the third source gives no units and is passed over.
  const lesson = getLessonOfLu(main) ?? gState.activeLesson;
  addWrongTexts(rows, [
    { getUnits: getLusOfCollection, getTexts, isLastIfEnough: true },
    { getUnits: () => getWordLusInSameLesson(main), getTexts },
    { getUnits: () => lesson && getWordsOfEarlierStaticLessons(lesson), getTexts },
    // The only letter among words would be the answer, and so would the only number.
    { getUnits: () => getAllWordLus().filter((unit) => getKind(unit) === getKind(main)), getTexts },
    { getUnits: getAllWordLus, getTexts },
  ]);
}

// The signs of a sentence

function addGlossWords(rows: ButtonRows, main: LanguageUnit): void {
  // Texts with "#" are left out, and a unit without gloss buttons adds none.
  const getTexts = (unit: LanguageUnit) =>
    unit.getIfToAvoidAsTaskAlternative()
      ? []
      : (unit.getGlossButtonTexts()?.filter((text) => !text.includes('#')) ?? []);
  addWrongTexts(rows, [
    { getUnits: getLusOfCollection, getTexts, isLastIfEnough: true },
    { getUnits: () => intersectLuLists(lusInSameLesson(main), getAllLusWithGlossButtons()), getTexts },
    { getUnits: getAllLusWithGlossButtons, getTexts },
  ]);
  // If the rows still lack buttons here, even the widest source has been used up and nothing is
  // left to fill them with.
  if (!rows.haveEnough()) throw new Error(`3b0f6ea8d2, ${main.getId()}`);
}

// The words of a translation

function addWords(rows: ButtonRows, main: LanguageUnit): void {
  // The key exists at this point, as getRightTexts() has run before and throws for languages
  // without one. The copy leaves commonWords in its order, and an empty list hands undefined to
  // place().
  rows.place(shuffleInPlace([...commonWords[settings.signLanguage]!])[0]);
  // A wrong button as well, since the right texts have lost a "?" at their end.
  rows.place('?');

  const getTexts = (unit: LanguageUnit) => [unit.getCapitalizedTranslation()];
  addWrongTexts(rows, [
    {
      getUnits: () => getLusOfCollection()?.filter((unit) => unit.getIfSentence()),
      getTexts: getWordsWithin,
      isLastIfEnough: true,
    },
    { getUnits: () => getSentenceLusInSameLesson(main), getTexts: getWordsWithin },
    { getUnits: () => getSentenceLusOfSameTopicLessons(main), getTexts: getWordsWithin, isLastIfEnough: true },
    { getUnits: getAllSentenceLus, getTexts: getWordsWithin, isLastIfEnough: true },
    { getUnits: () => getWordLusInSameLesson(main), getTexts, isLastIfEnough: true },
    { getUnits: () => getWordLusOfSameTopicLessons(main), getTexts, isLastIfEnough: true },
    { getUnits: getAllWordLus, getTexts },
  ]);
}

/** The words of a sentence that begin with a small letter or a digit: the others may only be there for its beginning. */
function getWordsWithin(unit: LanguageUnit): string[] {
  if (unit.getIfToAvoidAsTaskAlternative()) return [];
  const words = (unit.getTranslation() ?? '').split(' ').map((word) => stripTrailingChars(word, '.'));
  return words
    .filter((word) => /^\d/.test(word) || word.charAt(0) !== word.charAt(0).toUpperCase())
    .map((word) => stripTrailingChars(word, '?'));
}
