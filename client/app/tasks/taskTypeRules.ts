/*
 * Decides from a unit's gloss, translation, concept and groups whether a type of task may be
 * generated for it. Each rule is a test called with the unit; a type without an entry yields
 * undefined, so a caller has to handle the absence. The helpers below the table are consts, so the
 * rules can run only once the module has loaded.
 */
import { editionConfig } from '@/core/editionConfig';
import { settings } from '@/core/settings';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import { isAndroid } from '@/platform/os';
import { countChar } from '@/texts/countChar';
import { getGlossHoleCandidates, hasPlainGloss } from './glossReferences';

type Rule = (unit: LanguageUnit) => boolean;

/** Which units a type of task may be generated for. The absent types are written by hand or chosen by a rule of their own. */
export const taskTypeRules: { [T in TaskTypeName]?: Rule } = {
  SEE_SIGN_SENTENCE_PICK_FROM_GLOSS_OPTIONS: (unit) => {
    const words = Object.keys(unit.getGlossLUs() ?? {});
    // Object keys are distinct, so a gloss that repeats a word is longer than its joined keys and
    // fails: keys A, B and C join to 5 characters, but the gloss "A B C A" has 7.
    return canHaveHole(unit) && words.length > 2 && words.join(' ').length === unit.getGloss()?.length;
  },
  FILL_IN_GLOSS_HOLE: (unit) => {
    const glossLUs = unit.getGlossLUs();
    return canHaveHole(unit) && (!glossLUs || Object.keys(glossLUs).length > 2);
  },
  MATCH_SIGNS_WITH_IMAGES: (unit) => !!unit.getConceptId() || unit.hasTaskGroupMembership(),
  SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS: (unit) => !!unit.getConceptId() || unit.hasImageTaskGroupMembership(),
  SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS: (unit) => unit.getIfWord(),
  SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS: (unit) => unit.getIfWord(),
  SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE: (unit) => {
    const { signLanguage } = editionConfig;
    if (signLanguage === 'Italian_Sign_Language') return false;
    // Manual approval skips the sentence and gloss tests below, but not the Italian exclusion
    // above.
    if (unit.getIfGlossButtonsManuallyApproved()) return true;
    return signLanguage === 'American_Sign_Language' && unit.getIfSentence() && hasSimpleGloss(unit);
  },
  SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS: (unit) =>
    !['Italian_Sign_Language', 'French_Sign_Language', 'Indian_Sign_Language'].includes(settings.signLanguage) &&
    unit.getIfSentence() &&
    hasSimpleTranslation(unit),
  SEE_TRANSLATION_ANSWER_YES_OR_NO: (unit) => unit.getIfWord(),
  SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS: (unit) => isShorterThan(65, unit.getTranslation()?.length),
  SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS: (unit) => !isAndroid && isShorterThan(28, unit.getAlternativeLength()),
};

const canHaveHole: Rule = (unit) => getGlossHoleCandidates().has(unit) && hasPlainGloss(unit);

/**
 * A missing or zero length fails; with a limit of 65, lengths 1 to 64 pass.
 */
const isShorterThan = (limit: number, length: number | undefined) => !!length && length < limit;

const hasSimpleGloss: Rule = (unit) => {
  const gloss = unit.getCustomGloss() ?? '';
  // Two or three spaces mean three or four words where single spaces part them.
  const spaces = countChar(gloss, ' ');
  return (spaces === 2 || spaces === 3) && !/[(,-]|point/.test(gloss);
};

const hasSimpleTranslation: Rule = (unit) => {
  const translation = unit.getTranslation() ?? '';
  return isShorterThan(37, translation.length) && !/[(,]/.test(translation) && countChar(translation, ' ') < 5;
};
