import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { getCourseLessons } from '@/course/getCourseLessons';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { getLUsWithHistories } from '@/records/getLUsWithHistories';
import { pickRandom } from '@/tasks/pickRandom';

const MOST_DRAWS = 1000;

/** Three different signs by chance. */
export function randomPickAlgo(): LanguageUnit[] {
  const candidates = getRandomPickCandidates();
  if (candidates.length < 3) report(`f9cde667df, ${candidates.length}`);
  const picked = new Set<LanguageUnit>();
  for (let draws = 0; draws < MOST_DRAWS && candidates.length; draws++) {
    picked.add(pickRandom(candidates));
    if (picked.size === 3) return [...picked];
  }
  throw new Error('740046bd3d');
}

/** The signs of the collection being practised, else those that the learner has met. */
export function getRandomPickCandidates(): LanguageUnit[] {
  const collection = gState.activeRepSession?.getCollection();
  if (collection) return collection.getLuArr();
  const candidates = new Set(getLUsWithHistories().filter((unit) => !!unit));
  if (candidates.size >= 3) return [...candidates];
  // New signs only as far as it doesn't work without them.
  for (const unit of getNormalLessons().flatMap((lesson) => lesson.getLearnLUs())) {
    candidates.add(unit);
    if (candidates.size === 3) break;
  }
  return [...candidates];
}

export const getNormalLessons = () => getCourseLessons().filter((lesson) => lesson.isNormalLesson());
