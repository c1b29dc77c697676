/*
 * Sorts the written and spare lessons into one table for each lesson type, keyed by id.
 */
import type { LessonEntry, LessonId } from './contentTypes';
import { spareLessons } from './spareLessons';
import { writtenLessons } from './writtenModules';

type Lessons = Record<LessonId, LessonEntry>;

/**
 * Writes the id into the entry itself, not into a copy, and courseModuleTable reads it from there.
 * Spare lessons come last, so they win over a written one with the same id and type.
 */
const tableOf = (lessonType: LessonEntry['lessonType']): Lessons =>
  Object.fromEntries(
    [...writtenLessons, ...spareLessons]
      .filter(({ entry }) => entry.lessonType === lessonType)
      .map(({ id, entry }) => [id, Object.assign(entry, { id })]),
  );

export const normalLessonTable = tableOf('NORMAL_LESSON');
export const chatLessonTable = tableOf('CHAT_LESSON');
export const conversationLessonTable = tableOf('CONVERSATION_LESSON');
export const staticLessonTable = tableOf('STATIC_LESSON');
