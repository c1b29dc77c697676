/*
 * Holds one table that settles for every task type its header, generator, permitted units and
 * relative frequency, plus either the traits of its options or a class of its own. The lookups in
 * taskTypeDescriptors.ts are derived from this table in the order of its keys, so moving an entry
 * changes the order there too. Headers and rules are functions that read the active task, edition,
 * settings and unit data when called, not at load. The table is also put on the registry for code
 * that does not import it.
 */
import { editionConfig } from '@/core/editionConfig';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import { isAndroid } from '@/platform/os';
import { countChar } from '@/texts/countChar';
import type { TextValue } from '@/texts/TextValue';
import { trans } from '@/texts/trans';
import { generateFillInGlossHole } from './generateFillInGlossHole';
import { generateSeeSignSentencePickFromGlossOptions } from './generateSeeSignSentencePickFromGlossOptions';
import { getGlossHoleCandidates, hasPlainGloss } from './glossReferences';
import {
  generateMatchSignsWithImages,
  generateSeeImagePickFrom2SignOptions,
  generateSeeSignPickFrom2ImageOptions,
  generateSeeSignPickFrom4TextTranslations,
  generateSeeSignPickFromManyTextTranslations,
  generateSeeSignSentenceSpecifySignSequence,
  generateSeeSignSentenceWriteTranslationWithWordButtons,
  generateSeeTextSentenceSpecifySignSequence,
  generateSeeTranslationAnswerYesOrNo,
  generateSeeTranslationPickFrom2SignOptions,
  generateSeeTranslationPickFrom4SignOptions,
} from './optionGenerators';
import type { OptionTaskTypeName, TaskOf } from './Task';
import { Task_GlossHole } from './Task_GlossHole';
import { Task_Match } from './Task_Match';
import type { OptionTaskTraits } from './Task_Options';
import { Task_Spell } from './Task_Spell';
import { Task_YesOrNo } from './Task_YesOrNo';

/**
 * Types the assignment to the registry further down; it adds nothing at run time.
 */
declare module '@/core/registry' {
  interface Registry {
    taskTypes: TaskTypes;
  }
}

/** With the task that puts the signs of a sentence in order inside a conversation, which is never generated. */
export type AnyTaskTypeName = TaskTypeName | 'SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE';

/**
 * The frequencies are weights, not shares: taskTypeDescriptors.ts divides each by the sum of its
 * kind over all types. The overall weights add up to 13.2, so FILL_IN_GLOSS_HOLE with 3 gets about
 * 0.23 overall, and with 3 of 4.5 it gets two thirds among sentences. Changing one weight
 * therefore shifts the share of every other type that has a weight above zero in that kind. A kind
 * that is left out gives no share at all, which differs from a share of 0.
 */
interface TaskType<T extends TaskTypeName> {
  /** In reports. */
  abbreviation: string;
  /** What stands above a task that brings no header of its own. */
  header: string | ((mainLu: LanguageUnit) => TextValue);
  /** Makes a task about a unit; nothing where a teacher writes them all. */
  generator: ((unit: LanguageUnit) => TaskOf<T>) | undefined;
  /** Which units such a task may be generated for. */
  isAllowed(unit: LanguageUnit): boolean;
  /** How often the type comes, against the others: overall, among tasks on single signs and among those on sentences. */
  frequency: { overall: number; signs?: number; sentences?: number };
  /** A right answer is hardly luck. */
  hardToGuess?: true;
  /** The screen has no vertical room to spare. */
  fillsScreen?: true;
}

/**
 * The mapped type makes the compiler demand an entry for each task type. Option types must state
 * the traits of their options, the others their class; the class lookup in taskTypeDescriptors.ts
 * takes Task_Options wherever objectClass is absent. The never parameter lets classes with
 * different constructor parameters fit the same shape.
 */
type TaskTypes = {
  [T in TaskTypeName]: TaskType<T> &
    (T extends OptionTaskTypeName ? { options: OptionTaskTraits } : { objectClass: new (params: never) => TaskOf<T> });
};

/**
 * These three are functions so that trans runs when a header is needed and not while the module
 * loads. They stand above the table because its entries read them as soon as it is built.
 */
const SIGN_SEQUENCE = () => trans('Pick out signs in the correct order');
const SIGN_OF = (unit: LanguageUnit) => trans('Pick out [luText]', unit.getCapitalizedTranslation());
const WORD = () => trans('Pick the correct word');

/**
 * Refuses every unit. A type can have a generator and still use this, which leaves the generator
 * callable directly while the rule offers it no unit.
 */
const never = () => false;
/**
 * Spread into the entries that have no generator. The overall weight of 0 keeps them out of the
 * sum and gives them a share of 0. The spread is shallow, so these entries share one frequency
 * object, and changing it in place would change it for all of them.
 */
const WRITTEN_BY_TEACHERS = { generator: undefined, isAllowed: never, frequency: { overall: 0 } };

/**
 * Every type that lessons and quizzes can show, in the order in which everything goes through them. Its screen is in
 * `taskScreens/taskTypeScreens.ts`, an example for developers in `devTools/taskExamples.ts`.
 */
export const taskTypes: TaskTypes = {
  SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE: {
    abbreviation: 'T_SS',
    header: SIGN_SEQUENCE,
    options: { answer: 'SIGN_SEQUENCE', signs: 'MAIN', captionsOnSubmit: true, mainInGloss: false },
    generator: generateSeeTextSentenceSpecifySignSequence,
    isAllowed: never,
    frequency: { overall: 0 },
  },
  SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS: {
    abbreviation: 'GO',
    header: SIGN_SEQUENCE,
    options: { answer: 'GLOSS', signs: 'MAIN', captionsOnSubmit: true, mainInGloss: false },
    generator: generateSeeSignSentencePickFromGlossOptions,
    // Needs at least three distinct words that together account for the whole gloss. "I GO HOME"
    // has 9 characters, as do its three keys joined by spaces, so it passes; "I GO HOME I" has 11
    // against the same 9 and fails. A unit without gloss units has no words and fails as well.
    isAllowed(unit) {
      const words = Object.keys(unit.getGlossLUs() ?? {});
      return canHaveHole(unit) && words.length > 2 && words.join(' ').length === unit.getGloss()?.length;
    },
    frequency: { overall: 1, sentences: 1.5 },
  },
  FILL_IN_GLOSS_HOLE: {
    abbreviation: 'GH',
    header: () => trans('Fill in the missing sign'),
    objectClass: Task_GlossHole,
    generator: generateFillInGlossHole,
    // Here a unit without gloss units passes if it can have a hole, unlike in the rule above.
    // Where gloss units exist, two are too few and three are enough.
    isAllowed(unit) {
      const glossLUs = unit.getGlossLUs();
      return canHaveHole(unit) && (!glossLUs || Object.keys(glossLUs).length > 2);
    },
    frequency: { overall: 3, sentences: 3 },
  },
  MATCH_SIGNS_WITH_IMAGES: {
    abbreviation: 'MSI',
    header: () => trans('Tap the matching pair'),
    objectClass: Task_Match,
    generator: generateMatchSignsWithImages,
    // A concept is enough by itself; group membership matters only for units without one.
    isAllowed: (unit) => !!unit.getConceptId() || unit.hasTaskGroupMembership(),
    frequency: { overall: 1, signs: 2 },
  },
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: {
    abbreviation: '2I',
    header: () => trans('Pick the correct option'),
    options: { answer: 'UNIT', signs: 'MAIN', captionsOnSubmit: true, mainInGloss: null, optionsInGloss: false },
    generator: generateSeeSignPickFrom2ImageOptions,
    // Asks for membership in an image group, the kind of group from which lusWithMatchingGroups
    // takes the other units for this type.
    isAllowed: (unit) => !!unit.getConceptId() || unit.hasImageTaskGroupMembership(),
    frequency: { overall: 1, signs: 2 },
  },
  SEE_IMAGE_PICK_FROM_2_SIGN_OPTIONS: {
    abbreviation: 'I_2S',
    header: () => trans('Pick the correct sign'),
    options: { answer: 'UNIT', signs: 'OPTIONS', captionsOnSubmit: true, mainInGloss: null, optionsInGloss: true },
    generator: generateSeeImagePickFrom2SignOptions,
    isAllowed: never,
    frequency: { overall: 0.2, signs: 0.5 },
  },
  SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION: {
    abbreviation: '1TO',
    header: '[customHeader must be added]',
    options: { answer: 'CUSTOM_TEXT', signs: 'ASKED', captionsOnSubmit: null, mainInGloss: null, optionsInGloss: null },
    ...WRITTEN_BY_TEACHERS,
  },
  SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS: {
    abbreviation: 'CQ',
    header: '[customHeader must be added]',
    options: {
      answer: 'CUSTOM_TEXTS',
      signs: 'ASKED',
      captionsOnSubmit: null,
      mainInGloss: null,
      optionsInGloss: null,
    },
    ...WRITTEN_BY_TEACHERS,
    fillsScreen: true,
  },
  SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS: {
    abbreviation: '4TT',
    header: WORD,
    options: { answer: 'UNIT', signs: 'MAIN', captionsOnSubmit: true, mainInGloss: null },
    generator: generateSeeSignPickFrom4TextTranslations,
    isAllowed: (unit) => unit.getIfWord(),
    frequency: { overall: 1, signs: 0.5 },
  },
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: {
    abbreviation: 'MTT',
    header: WORD,
    options: { answer: 'WORD', signs: 'MAIN', captionsOnSubmit: true, mainInGloss: null },
    generator: generateSeeSignPickFromManyTextTranslations,
    isAllowed: (unit) => unit.getIfWord(),
    frequency: { overall: 1 },
  },
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: {
    abbreviation: 'SS',
    header: SIGN_SEQUENCE,
    options: { answer: 'SIGN_SEQUENCE', signs: 'MAIN', captionsOnSubmit: true, mainInGloss: false },
    generator: generateSeeSignSentenceSpecifySignSequence,
    // The order of the tests matters. Italian is refused first, even for approved units. Approval
    // then admits a unit in any other edition, whether or not it is a sentence. What remains must
    // be an American sentence with a simple gloss.
    isAllowed(unit) {
      const { signLanguage } = editionConfig;
      if (signLanguage === 'Italian_Sign_Language') return false;
      if (unit.getIfGlossButtonsManuallyApproved()) return true;
      return signLanguage === 'American_Sign_Language' && unit.getIfSentence() && hasSimpleGloss(unit);
    },
    frequency: { overall: 1 },
    hardToGuess: true,
    fillsScreen: true,
  },
  SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS: {
    abbreviation: 'WTWB',
    header: () => trans('Translate to English'),
    options: { answer: 'SENTENCE', signs: 'MAIN', captionsOnSubmit: true, mainInGloss: true },
    generator: generateSeeSignSentenceWriteTranslationWithWordButtons,
    // The language comes from settings here, whereas the rule for sign sequences reads it from
    // editionConfig.
    isAllowed: (unit) =>
      !['Italian_Sign_Language', 'French_Sign_Language', 'Indian_Sign_Language'].includes(settings.signLanguage) &&
      unit.getIfSentence() &&
      hasSimpleTranslation(unit),
    frequency: { overall: 1 },
    hardToGuess: true,
    fillsScreen: true,
  },
  SEE_TRANSLATION_ANSWER_YES_OR_NO: {
    abbreviation: 'YN',
    // The active task must already be the one on screen when this runs, as luOfText comes from
    // there and not from the argument. With another type of task active, or none, the question
    // names the signed unit itself.
    header(unit) {
      const task = gState.activeTask;
      const luOfText = task?.taskType === 'SEE_TRANSLATION_ANSWER_YES_OR_NO' ? task.luOfText : unit;
      const question = unit.whetherSignedByWomen() ? 'Is she signing [luText]?' : 'Is he signing [luText]?';
      return trans(question, luOfText.getCapitalizedTranslation());
    },
    objectClass: Task_YesOrNo,
    generator: generateSeeTranslationAnswerYesOrNo,
    isAllowed: (unit) => unit.getIfWord(),
    frequency: { overall: 1, signs: 1 },
  },
  SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: {
    abbreviation: '2S',
    header: SIGN_OF,
    options: { answer: 'UNIT', signs: 'OPTIONS', captionsOnSubmit: true, mainInGloss: null, optionsInGloss: true },
    generator: generateSeeTranslationPickFrom2SignOptions,
    // Translations of 1 to 64 characters pass; an absent or empty one does not.
    isAllowed: (unit) => isShorterThan(65, unit.getTranslation()?.length),
    frequency: { overall: 1, signs: 1 },
  },
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: {
    abbreviation: '4S',
    header: SIGN_OF,
    options: { answer: 'UNIT', signs: 'OPTIONS', captionsOnSubmit: true, optionsInGloss: true },
    generator: generateSeeTranslationPickFrom4SignOptions,
    // On Android this refuses every unit, whatever its length; elsewhere lengths 1 to 27 pass.
    isAllowed: (unit) => !isAndroid && isShorterThan(28, unit.getAlternativeLength()),
    frequency: { overall: 1, signs: 1 },
  },
  SPELL_FROM_VIDEO: {
    abbreviation: 'SFV',
    header: () => trans('Spell what is being signed'),
    objectClass: Task_Spell,
    ...WRITTEN_BY_TEACHERS,
    hardToGuess: true,
    fillsScreen: true,
  },
};
// Runs when this module is evaluated, so code that reads registry.taskTypes has to run after that.
registry.taskTypes = taskTypes;

/**
 * Used by both gloss rules above. As a const it does not exist until the module has run this far,
 * so isAllowed must not be called while the table is being built.
 */
const canHaveHole = (unit: LanguageUnit) => getGlossHoleCandidates().has(unit) && hasPlainGloss(unit);

/**
 * The limit itself is excluded, and the check for a truthy length turns both undefined and 0 into
 * a refusal.
 */
const isShorterThan = (limit: number, length: number | undefined) => !!length && length < limit;

/**
 * Accepts three or four words parted by single spaces, without an opening bracket, comma or
 * hyphen. The test for "point" is case-sensitive and also matches inside a longer word. A missing
 * custom gloss counts as empty, has no spaces and fails.
 */
function hasSimpleGloss(unit: LanguageUnit): boolean {
  const gloss = unit.getCustomGloss() ?? '';
  const spaces = countChar(gloss, ' ');
  return (spaces === 2 || spaces === 3) && !/[(,-]|point/.test(gloss);
}

/**
 * Accepts 1 to 36 characters with at most four spaces, so five words parted by single spaces still
 * pass and six do not. An opening bracket or a comma rules the text out, and a missing translation
 * fails through its length of 0.
 */
function hasSimpleTranslation(unit: LanguageUnit): boolean {
  const translation = unit.getTranslation() ?? '';
  return isShorterThan(37, translation.length) && !/[(,]/.test(translation) && countChar(translation, ' ') < 5;
}
