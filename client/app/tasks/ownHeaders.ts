import type { TextValue } from '@/texts/TextValue';
import { trans } from '@/texts/trans';

/**
 * Questions of the app's own that stand on a task like a teacher's. Answers are counted by their English text; the
 * learner sees them in the app's language.
 */
export const GUESS_TRANSLATION = 'Guess the correct translation';
export const WHAT_IS_SIGNED = 'What is being signed?';

export const getShownHeader = (header: string): TextValue =>
  header === GUESS_TRANSLATION || header === WHAT_IS_SIGNED ? trans(header) : header;
