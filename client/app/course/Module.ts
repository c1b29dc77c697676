import { settings } from '@/core/settings';
import type { ModuleEntry, ModuleId } from '@/curriculum/contentTypes';
import type { Course } from './Course';
import { getContentData } from './getContentData';
import { getTitleIn } from './getTitleIn';
import type { Lesson } from './Lesson';
import { perRun } from './resetCaches';
import { toArray } from './toArray';

const moduleTitles = perRun(() => getContentData().moduleTitles);

/** One chapter of the course. */
export class Module {
  id: ModuleId;
  title: string;
  iconFilenamePredix: string;
  /** Tried first. */
  iconFilenamePredixNew: string;
  /** In order, available or not. */
  lessons: Lesson[] = [];
  mustAuthenticate: boolean;
  versionTags?: string[];
  objectType = 'Module' as const;
  course?: Course;

  constructor(entry: ModuleEntry) {
    const { id, title, mustAuthenticate } = entry;
    if (!id) throw new Error('18a0ae1092');
    if (!title) throw new Error('6d6165e855');
    if (typeof mustAuthenticate !== 'boolean') throw new Error('2317c1bb20');
    this.id = id;
    this.title = title;
    this.iconFilenamePredix = entry.iconFilenamePredix || id;
    this.iconFilenamePredixNew = entry.iconFilenamePredixNew || id;
    this.mustAuthenticate = mustAuthenticate;
    const tags = entry.versionTag || entry.versionTags;
    if (tags) this.versionTags = toArray(tags);
    // Titles of a newer copy count from the next start, like everything else in it.
    moduleTitles();
  }

  getVersionTags() {
    return this.versionTags;
  }

  /** Whether the module belongs to other versions of the content only. */
  lacksTagMatch(tags?: string[]): boolean {
    if (!this.versionTags || !tags) return false;
    return !this.versionTags.some((tag) => tags.includes(tag));
  }

  getIfNotAvailable(): boolean {
    return this.lacksTagMatch(this.course?.getVersionTags());
  }

  getIfAuthenticationIsRequired(): boolean {
    return this.mustAuthenticate;
  }

  /** The hand is drawn a little bigger, and further to the right by this part of its width. */
  getMarginLeft(): number {
    return this.iconFilenamePredixNew === 'hand' ? 0.1 : 0;
  }

  getUpscale(): number {
    return this.iconFilenamePredixNew === 'hand' ? 1.03 : 1;
  }

  getIconFilenamePredix(): string {
    return this.iconFilenamePredix;
  }

  getIconFilenamePredixNew(): string {
    return this.iconFilenamePredixNew;
  }

  getNumberOfLessons(): number {
    return this.lessons.length;
  }

  /** A new list of the lessons that can be taken. */
  getLessons(): Lesson[] {
    return this.lessons.filter((lesson) => !lesson.getIfNotAvailable());
  }

  getAvailableLessons(): Lesson[] {
    return this.getLessons();
  }

  getFirstLesson(): Lesson {
    const [first] = this.lessons;
    if (!first) throw new Error('4b28f8c355');
    return first;
  }

  getLastLesson(): Lesson {
    const last = this.lessons.at(-1);
    if (!last) throw new Error('363141a419');
    return last;
  }

  getIndexOfLesson(lesson: Lesson): number {
    return this.findIndex(lesson, '06e18062e2');
  }

  /** The lesson after one of this module, which may be the first of the next module. */
  getNextLesson(lesson: Lesson): Lesson | null {
    const index = this.findIndex(lesson, '4cb0fd1058');
    return this.lessons[index + 1] ?? this.getCourse().getNextModule(this)?.getFirstLesson() ?? null;
  }

  getPreviousLesson(lesson: Lesson): Lesson | null {
    const index = this.findIndex(lesson, 'be5d943e8e');
    if (index > 0) return this.lessons[index - 1]!;
    return this.getCourse().getPreviousModule(lesson.getModule())?.getLastLesson() ?? null;
  }

  getPreviousModule(): Module | null {
    return this.getCourse().getPreviousModule(this);
  }

  getIndexInCourse(noThrow?: boolean): number {
    return this.getCourse().getIndexOfModule(this, noThrow);
  }

  getCourse(): Course {
    if (!this.course) throw new Error('42bd92dee5');
    return this.course;
  }

  getId(): ModuleId {
    if (!this.id) throw new Error('bca5f15fae');
    return this.id;
  }

  getTitle(): string {
    return this.getTitleLocalLanguage() ?? this.getTitleEnglish();
  }

  getTitleEnglish(): string {
    return getTitleIn(moduleTitles(), this.id, 'English') ?? this.title;
  }

  getTitleLocalLanguage(): string | undefined {
    return getTitleIn(moduleTitles(), this.id, settings.language);
  }

  private findIndex(lesson: Lesson, message: string): number {
    const index = this.lessons.indexOf(lesson);
    if (index < 0) throw new Error(message);
    return index;
  }
}
