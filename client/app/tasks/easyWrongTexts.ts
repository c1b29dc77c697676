import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';

/**
 * Wrong answers for the first guess of a new sign, as they are stored and counted. They are texts of the app, so the
 * learner sees them in the app's language.
 */
export const easyWrongTexts: TextId[] = ['Hello', 'Goodbye', 'You', 'Me', 'House'];

/** A wrong answer of a first guess as the learner reads it. */
export function getShownWrongText(text: string): string {
  const textId = easyWrongTexts.find((id) => id === text);
  return textId ? transText(textId) : text;
}
