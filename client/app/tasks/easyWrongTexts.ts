import { transText } from '@/texts/transText';

/**
 * Wrong answers for the first guess of a new sign, as they are stored and counted. They are texts of the app, so the
 * learner sees them in the app's language.
 */
export const easyWrongTexts = ['Hello', 'Goodbye', 'You', 'Me', 'House'];

/** A wrong answer of a first guess as the learner reads it. */
export const getShownWrongText = (text: string): string => (easyWrongTexts.includes(text) ? transText(text) : text);
