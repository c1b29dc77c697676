import { getAllLUsArr } from '@/course/getAllLUsArr';
import { perKey } from './perKey';

/**
 * "Eis" for "Eis (zum Essen)": among words to choose from, the only note would point at the right one. Where the course
 * has another sign for the bare word, the note stays.
 */
export const withoutNote = perKey((text: string): string => {
  const word = text.split(' (')[0]!;
  const meant = word === text ? [] : getAllLUsArr().filter((unit) => unit.isDeemedCorrect(word));
  return meant.length === 1 && meant[0]!.getTranslation() === text ? word : text;
});
