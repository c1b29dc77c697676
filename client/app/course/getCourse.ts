import { editionConfig } from '@/core/editionConfig';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import type { LessonId, LuId, ModuleEntry, NormalLessonEntry } from '@/curriculum/contentTypes';
import { deviceStore } from '@/platform/deviceStore';
import { Course } from './Course';
import { CONTENT_DATA_KEY, getContentData } from './getContentData';
import { getCourseErrorStr } from './getCourseErrorStr';
import { getLanguageUnitsById } from './getLanguageUnits';
import type { LanguageUnit } from './LanguageUnit';
import { Lesson, type LessonSource } from './Lesson';
import { Module } from './Module';
import { perRun, resetCaches } from './resetCaches';

declare module '@/core/registry' {
  interface Registry {
    getCourse: typeof getCourse;
  }
}

const LEAST_UNITS = 2;
const LEAST_STATIC_ITEMS = 4;

/** One object for each id, in every course of the run: what holds a lesson keeps it when the course is built anew. */
const lessonsById = perRun(() => new Map<LessonId, Lesson>());

/** The course, built from the content data when there is none yet. */
export function getCourse(): Course {
  if (gState.course) gState.course.calculateStuffMaybe();
  else gState.course = buildUsableCourse();
  return gState.course;
}
registry.getCourse = getCourse;

/** An older version of the app may have kept a copy of the content that this one can't read: the built-in one always works. */
function buildUsableCourse(): Course {
  try {
    return buildCourse();
  } catch (error) {
    const { contentData } = editionConfig;
    if (!contentData || getContentData() === contentData) throw error;
    report('getCourse', error);
    // The server then sends its copy again, which may have changed as well.
    deviceStore.remove([CONTENT_DATA_KEY]).catch(() => {});
    gState.contentData = contentData;
    resetCaches();
    return buildCourse();
  }
}

export function buildCourse(): Course {
  const { modules, lessons } = getContentData();
  const units = getLanguageUnitsById();
  if (!units) throw new Error('!languageUnits');

  const course = new Course();
  for (const [moduleId, moduleEntry] of Object.entries(modules)) {
    moduleEntry.id = moduleId;
    const module = addModule(moduleEntry, course);
    for (const lessonId of moduleEntry.lessonIds) {
      const entry = Object.hasOwn(lessons, lessonId) ? lessons[lessonId] : undefined;
      if (!entry) {
        gState.messagesNonReadyLessons[lessonId] = "Didn't find lessonArgs";
        continue;
      }
      if (entry.oldId && Object.hasOwn(lessons, entry.oldId)) throw new Error(`e6df8c6879, ${entry.oldId}`);
      entry.id = lessonId;
      if (!entry.lessonType) throw new Error(`23cbafacef, ${lessonId}`);
      if (settings.lessonTypesToInclude && !settings.lessonTypesToInclude[entry.lessonType]) continue;
      resolveUnits(entry, units);
      addLesson(entry, module, course);
    }
  }
  course.calculateStuff();
  return course;
}

export function addModule(entry: ModuleEntry, course: Course): Module {
  const module = new Module(entry);
  course.addModule(module);
  return module;
}

export function addLesson(entry: LessonSource, module: Module, course: Course): Lesson {
  if (typeof entry.id !== 'string') throw new Error('924930aa36');
  if (!module) throw new Error('a8e5b9dcf4');
  if (module.objectType !== 'Module') throw new Error('e274bd6b09');
  if (!entry.lessonType) throw new Error('1f7142aedf');
  entry.module = module;
  const lesson = lessonsById().get(entry.id) ?? new Lesson(entry);
  lessonsById().set(lesson.id, lesson);
  if (entry.luArr) lesson.specifyLanguageUnitsToLearn(entry.luArr);
  if (entry.fragmentsByLuId) lesson.specifyFragmentsByLuId(entry.fragmentsByLuId);

  const reason = getWhyNotReady(lesson, entry);
  if (reason) {
    gState.messagesNonReadyLessons[lesson.id] = reason;
    lesson.handMarkedNotAvailable = true;
  }
  course.addLessonToCourse(lesson, module);
  return lesson;
}

/**
 * Developer mode looks into every flow at once, if tasks can be made yet; elsewhere a flow is made when it is needed. Only
 * chats can't do without a faulty step: nothing would lead past it, nor past the lesson.
 */
function getWhyNotReady(lesson: Lesson, entry: LessonSource): string | undefined {
  if (lesson.isNormalLesson()) return (entry.luArr?.length ?? 0) < LEAST_UNITS ? 'Not enough LUs' : undefined;
  if (!isDevMode && lesson.isChatLesson()) return getFaultOfChat(lesson);
  if (!isDevMode || !registry.taskClassesByType) return undefined;
  const itemCount = lesson.getProcessedFlow()?.length ?? 0;
  return lesson.isStaticLesson() && itemCount < LEAST_STATIC_ITEMS ? `flow.length of only ${itemCount}` : undefined;
}

function getFaultOfChat(chat: Lesson): string | undefined {
  // Its chats are known to be sound, and a start is quicker without reading them all.
  if (getContentData() === editionConfig.contentData) return undefined;
  try {
    chat.getChatFlow();
    return undefined;
  } catch (error) {
    return String(error);
  }
}

function resolveUnits(entry: LessonSource, units: Map<LuId, LanguageUnit>): void {
  switch (entry.lessonType) {
    case 'NORMAL_LESSON':
      resolveNormalLesson(entry, units);
      break;
    case 'CONVERSATION_LESSON':
    case 'CHAT_LESSON':
    case 'STATIC_LESSON':
      break;
    default:
      console.log(entry);
      throw new Error('6a017ad200');
  }
}

/** Finds the units to learn and, where the lesson has some, the fragments that go with each. */
function resolveNormalLesson(entry: LessonSource & NormalLessonEntry, units: Map<LuId, LanguageUnit>): void {
  const lessonId = entry.id!;
  const hadErrors = lessonId in gState.contentErrorsByLessonId;
  const find = (ids: LuId[], kind = '') => ids.flatMap((id) => units.get(id) ?? noteMissing(lessonId, id, kind));

  if (entry.luIds.some(Array.isArray)) {
    const groups = entry.luIds.map((element) => (Array.isArray(element) ? element : [element]));
    entry.fragmentsByLuId = Object.fromEntries(groups.map(([luId, ...ids]) => [luId, find(ids, 'fragment ')]));
    entry.luIds = groups.map(([luId]) => luId!);
  }
  entry.luArr = find(entry.luIds as LuId[]);
  if (!hadErrors && lessonId in gState.contentErrorsByLessonId) {
    console.log(`Course error str:${getCourseErrorStr()}`);
  }
}

function noteMissing(lessonId: LessonId, luId: LuId, kind: string): [] {
  (gState.contentErrorsByLessonId[lessonId] ??= []).push(`${kind}"${luId}" missing! ⚠️`);
  gState.missingLUs.add(luId);
  return [];
}
