/*
 * Looks up the lessons that each written module names and derives two further tables from the
 * result: lessons by id, and modules with their lesson ids. The three tables share the same lesson
 * objects, so a change to one entry shows in all of them.
 */
import type { LessonEntry, LessonId, ModuleEntry, ModuleId } from './contentTypes';
import { chatLessonTable, conversationLessonTable, normalLessonTable, staticLessonTable } from './lessonTables';
import { writtenModules } from './writtenModules';

type CourseModule = Omit<ModuleEntry, 'lessonIds'> & { lessons: LessonEntry[] };

/**
 * An id has to be unique across the four types, as a later table silently wins over an earlier
 * one.
 */
const allLessons = { ...normalLessonTable, ...chatLessonTable, ...conversationLessonTable, ...staticLessonTable };

/** The modules in course order, each with its lessons. */
export const courseModuleTable: Record<ModuleId, CourseModule> = Object.fromEntries(
  Object.entries(writtenModules).map(([moduleId, { title, icon, needsLogIn, lessons }]) => [
    moduleId,
    {
      title,
      iconFilenamePredix: icon,
      mustAuthenticate: needsLogIn,
      lessons: lessons.map((lesson, place) => {
        // A module may give a lesson as an id or as an object, of which only the id is used here.
        const entry = allLessons[typeof lesson === 'string' ? lesson : lesson.id];
        // Stops the import at an unknown lesson; the place counts from 0.
        if (!entry) throw new Error(`4db26acfa1, ${moduleId}, ${place}`);
        return entry;
      }),
    },
  ]),
);

/** The lessons that stand in a module. */
export const lessonTable: Record<LessonId, LessonEntry> = Object.fromEntries(
  Object.values(courseModuleTable).flatMap(({ lessons }) => lessons.map((lesson) => [lesson.id, lesson])),
);

export const moduleTable: Record<ModuleId, ModuleEntry> = Object.fromEntries(
  Object.entries(courseModuleTable).map(([id, module]) => [
    id,
    { ...module, id, lessonIds: module.lessons.map((lesson) => lesson.id ?? '') },
  ]),
);
