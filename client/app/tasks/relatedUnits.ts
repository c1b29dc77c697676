import { registry } from '@/core/registry';
import { getAllLUsArr } from '@/course/getAllLUsArr';
import { getCourseLessons } from '@/course/getCourseLessons';
import { getLesson } from '@/course/getLesson';
import { getPreMadeCollectionArr } from '@/course/getPreMadeCollectionArr';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Lesson } from '@/course/Lesson';
import type { LessonId, ModuleId } from '@/curriculum/contentTypes';
import { getLearnLusOfLesson, getLessonOfLu } from './getLessonOfLu';
import { perKey } from './perKey';
import type { Units } from './unitLists';

// Where wrong options come from: units that have something in common with the right one.

const unique = (units: LanguageUnit[]): Units => [...new Set(units)];

const lusOfLesson = perKey((lessonId: LessonId): Units => {
  const lesson = getLesson(lessonId)!;
  return unique([...lesson.getLearnLUs(), ...(lesson.getFragmentSet() ?? [])]);
});

/** What a unit's lesson teaches; nothing where it has no normal lesson. */
export function lusInSameLesson(unit: LanguageUnit): Units | undefined {
  const lesson = getLessonOfLu(unit);
  return lesson?.isNormalLesson() ? lusOfLesson(lesson.getId()) : undefined;
}

export const getSentenceLusInSameLesson = (unit: LanguageUnit): Units =>
  lusInSameLesson(unit)?.filter((other) => other.getIfSentence()) ?? [];

export const getWordLusInSameLesson = (unit: LanguageUnit): Units =>
  lusInSameLesson(unit)?.filter((other) => other.getIfWord()) ?? [];

/** What the other lessons on the topics of a unit's lessons teach. */
export function getLusOfSameTopicLessons(unit: LanguageUnit): Units {
  const lessons = (unit.getLessonIds() ?? []).flatMap((lessonId) => getLesson(lessonId) ?? []);
  return lessons.flatMap(otherLessonsWithSameTopic).flatMap(getLearnLusOfLesson);
}

function otherLessonsWithSameTopic(lesson: Lesson): Lesson[] {
  const topic = lesson.getLessonTopic();
  return topic ? getCourseLessons().filter((other) => other !== lesson && other.getLessonTopic() === topic) : [];
}

export const getSentenceLusOfSameTopicLessons = (unit: LanguageUnit): Units =>
  getLusOfSameTopicLessons(unit).filter((other) => other.getIfSentence());

export const getWordLusOfSameTopicLessons = (unit: LanguageUnit): Units =>
  getLusOfSameTopicLessons(unit).filter((other) => other.getIfWord());

const wordsBeforeLesson = perKey((lessonId: LessonId): Units => {
  const lessons = getCourseLessons();
  const end = lessons.findIndex((lesson) => lesson.getId() === lessonId);
  const earlier = end < 0 ? lessons : lessons.slice(0, end);
  return unique(earlier.flatMap((lesson) => [...lesson.getLUs()])).filter((unit) => unit.getIfWord());
});

/** The words that the learner met before a lesson. */
export const getWordsOfEarlierStaticLessons = (lesson: Lesson): Units => wordsBeforeLesson(lesson.getId());

const lusOfModule = perKey((moduleId: ModuleId): Units => {
  const lessons = getCourseLessons().filter((lesson) => lesson.isNormalLesson() && lesson.getModule().id === moduleId);
  return unique(lessons.flatMap((lesson) => lesson.getLearnLUs()));
});

export function getLUsInSameModule(unit: LanguageUnit): Units | undefined {
  const lesson = getLessonOfLu(unit);
  return lesson && lusOfModule(lesson.getModule().id);
}

/** The units of all ready-made collections that have a unit in them, itself included. */
export const getLuCollectionNeighbours = (unit: LanguageUnit): Units =>
  unique(
    getPreMadeCollectionArr()
      .filter((collection) => collection.getIfInCollection(unit.getId()))
      .flatMap((collection) => collection.getLuArr()),
  );

const lusUpToLength = perKey(
  (limit: number): Units =>
    getAllLUsArr().filter((unit) => {
      const length = unit.getAlternativeLength();
      return !!length && length <= limit;
    }),
);

/** The units that are short enough to stand beside a unit without catching the eye. */
export function lusNotMuchLonger(unit: LanguageUnit): Units {
  const length = unit.getAlternativeLength();
  if (!length) return getAllLUsArr();
  return lusUpToLength(length < 25 ? 25 : Math.max(length, Math.min(35, length + 5)));
}

const getCategory = (unit: LanguageUnit): string | undefined => {
  const videoId = unit.getVideoId();
  return videoId && registry.getSourceVidCategory?.(videoId, true);
};

const getLusWithSourceVidCategory = perKey(
  (category: string): Units => getAllLUsArr().filter((unit) => getCategory(unit) === category),
);

/** The units that were filmed in recordings of the same kind. */
export function getFirstVideoIdWithSourceVidCategory(unit: LanguageUnit): Units | undefined {
  const category = getCategory(unit);
  return category ? getLusWithSourceVidCategory(category) : undefined;
}
