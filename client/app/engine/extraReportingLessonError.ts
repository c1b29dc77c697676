/*
 * Leaves a trace of a failed lesson in two places: secondary storage, where the lesson's id is
 * added only on the lesson page, and an analytics event that carries whatever details were given.
 */
import { logEventSegment } from '@/analytics/logEventSegment';
import { gState } from '@/core/gState';
import { prodWrap } from '@/core/prodWrap';
import { registry } from '@/core/registry';
import { secondaryStorage } from '@/core/secondaryStorage';
import type { Lesson } from '@/course/Lesson';

declare module '@/core/registry' {
  interface Registry {
    extraReportingLessonError: typeof extraReportingLessonError;
  }
}

interface LessonFailure {
  /** The active one where none is given. */
  lesson?: Lesson | null;
  error?: unknown;
  errorInfo?: unknown;
  /** Who noticed. */
  origin?: string;
}

/** Notes in which lesson something went wrong. */
export function extraReportingLessonError({ lesson = gState.activeLesson, error, errorInfo }: LessonFailure): void {
  // The default applies only when no lesson is passed; an explicit null stays null and ends the
  // call here.
  if (!lesson) return;
  prodWrap(() => {
    if (gState.activePage === 'LessonPage') secondaryStorage.addVal('LESSON_ERROR', lesson.getId());
    secondaryStorage.save();
  }, 'extraReportingLessonError #1');
  // Wrapped apart from the storage step and under its own label, so a report tells which of the
  // two failed.
  prodWrap(() => {
    logEventSegment('Lesson error', {
      lessonId: lesson.getId(),
      ...(error ? { error: `${error}` } : {}),
      ...(errorInfo ? { errorInfo: toJson(errorInfo) } : {}),
    });
  }, 'extraReportingLessonError #2');
}
registry.extraReportingLessonError = extraReportingLessonError;

function toJson(value: unknown): string {
  try {
    // Throws on circular structures, for example; the plain string with a marker is sent instead.
    return JSON.stringify(value);
  } catch {
    return `${value} [strngfy-fail]`;
  }
}
