import { getAllLUsArr } from '@/course/getAllLUsArr';
import { perRun } from '@/course/resetCaches';

/** What the words of glosses stand for. A word that stands for several signs is only equal to itself. */
const getSignsByWord = perRun(() => {
  const signs = new Map<string, string>();
  for (const unit of getAllLUsArr()) {
    for (const [word, sign] of Object.entries(unit.getGlossLUs() ?? {})) {
      const key = typeof sign === 'string' ? sign : (sign.getVideoId() ?? sign.getId());
      signs.set(word, (signs.get(word) ?? key) === key ? key : word);
    }
  }
  return signs;
});

/** A gloss by its signs, to compare it with others: "ER" and "SIE" are two words for one sign. */
export const inSigns = (gloss: string): string =>
  gloss
    .split(' ')
    .map((word) => getSignsByWord().get(word) ?? word)
    .join(' ');
