/*
 * Keeps two views of the modules and lessons: registers of everything ever added, and ordered
 * lists of what is available. Building fills the registers, editing rearranges the lists and
 * mostly just sets `needsCalculation`, and the list getters run `calculateStuff` when that flag is
 * set. Since the registers are never narrowed, a module or lesson that was taken out can still be
 * found by its id and put back.
 */
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import type { LessonId, ModuleId, OneOrList } from '@/curriculum/contentTypes';
import { getCourseSummary } from './getCourseSummary';
import type { Lesson } from './Lesson';
import type { Module } from './Module';
import { toArray } from './toArray';

/**
 * Each further calculation within this time restarts the wait, so a burst of edits logs one
 * summary.
 */
const SUMMARY_DELAY_MS = 1000;

/**
 * The modules and lessons in order. Experiments, hooks and developer tools rearrange them after the build; the lists of
 * what is available are worked out again before they are next read.
 */
export class Course {
  /**
   * Holds modules that are not available too, which lets `insertModule` bring one back.
   */
  modulesById_all = new Map<ModuleId, Module>();
  lessonsById_all = new Map<LessonId, Lesson>();
  moduleSet_all = new Set<Module>();
  lessonSet_all = new Set<Lesson>();
  moduleArr_available: Module[] = [];
  /** A lesson that two available modules list stands here twice. */
  lessonArr_available: Lesson[] = [];
  /**
   * True from the start, so the first read of a list does the first calculation.
   */
  needsCalculation = true;
  includeOnboardingLesson = true;
  /** The versions of the content that this course shows. */
  versionTags = ['FEB-25', 'DEC-24', 'OLD'];
  objectType = 'Course' as const;
  /**
   * Keeps the first calculation from logging a summary; only later ones do.
   */
  hasCalculatedOnce = false;
  summaryTimeout: ReturnType<typeof setTimeout> | null = null;
  onboardingLesson?: Lesson;

  // Reading

  getVersionTags(): string[] {
    return this.versionTags;
  }

  getVersionTagsAllModules(): Set<string> {
    // Goes through all modules, so tags that the course doesn't show at present are included. A
    // module without tags adds nothing.
    return new Set([...this.moduleSet_all].flatMap((module) => module.getVersionTags() ?? []));
  }

  getOnboardingLesson() {
    return this.onboardingLesson;
  }

  getModule(moduleId: ModuleId): Module {
    const module = this.modulesById_all.get(moduleId);
    if (!module) throw new Error(`fef7702d03, ${moduleId}`);
    return module;
  }

  /** The case of the letters may differ, as in a typed link. */
  getLesson(lessonId: LessonId, quiet?: boolean): Lesson | undefined {
    if (!lessonId) throw new Error('qKZvHY');
    const lesson = this.lessonsById_all.get(lessonId);
    if (lesson) return lesson;
    this.calculateStuff();
    const lowerCaseId = lessonId.toLowerCase();
    // Reached only when the exact id is unknown: `INTRO` then finds a lesson with the id `intro`.
    // If several ids differ only in case, the one added first wins.
    const similar = [...this.lessonSet_all].find((candidate) => candidate.getId().toLowerCase() === lowerCaseId);
    if (!similar && !quiet) report(`Crs-gtlsn ${lessonId}`);
    return similar;
  }

  /** The list itself, like that of `getLessons`: don't sort or splice it. */
  getModules(): Module[] {
    this.calculateStuffMaybe();
    return this.moduleArr_available;
  }

  getLessons(): Lesson[] {
    this.calculateStuffMaybe();
    return this.lessonArr_available;
  }

  getAllLessons(): Lesson[] {
    this.calculateStuffMaybe();
    // A fresh array, which the caller may sort. It also holds lessons that no available module
    // lists.
    return [...this.lessonSet_all];
  }

  getPreviousModule(module: Module): Module | null {
    if (module?.objectType !== 'Module') throw new Error('06bbb9616c');
    // Brings the lists up to date first, so the index fits the `moduleArr_available` read below.
    // Index 0 has no predecessor and gives null.
    const index = this.getIndexOfModule(module, true);
    if (index < 0) throw new Error('f7996fde98');
    return this.moduleArr_available[index - 1] ?? null;
  }

  getNextModule(module: Module): Module | null {
    if (module?.objectType !== 'Module') throw new Error('cc804ece1b');
    const index = this.getIndexOfModule(module, true);
    if (index < 0) throw new Error('019dba8de1');
    return this.moduleArr_available[index + 1] ?? null;
  }

  getIndexOfModule(module: Module, noThrow?: boolean): number {
    const index = this.getModules().indexOf(module);
    // With `noThrow` a module that is not available gives -1 instead of an error.
    if (index >= 0 || noThrow) return index;
    console.log(this.moduleArr_available, index, module);
    throw new Error(`a2563c4, ${module?.id}`);
  }

  // Working out what is available

  calculateStuffMaybe(): void {
    if (this.needsCalculation) this.calculateStuff();
  }

  /** Each step filters the present lists: what one took out comes back by an editing operation only. */
  calculateStuff(): void {
    // Marked lessons go before empty modules, or a module whose lessons are all marked would stay.
    // The authentication step counts positions, so it needs the list after both filters.
    this.removeModulesWithWrongTag();
    this.removeLessonsMarkedNotAvailable();
    this.removeEmptyModules();
    this.calculateAuthRequired();
    this.designateOnboardingLesson();
    this.removeOnboardingLessonMaybe();
    this.calculateAvailableLessons();
    // Must come after the steps: `removeLesson`, which the onboarding step may call, sets the flag
    // again, and every read would then calculate anew.
    this.needsCalculation = false;
    if (this.hasCalculatedOnce) this.printSummarySoon();
    this.hasCalculatedOnce = true;
  }

  private printSummarySoon(): void {
    if (this.summaryTimeout) clearTimeout(this.summaryTimeout);
    this.summaryTimeout = setTimeout(() => {
      this.summaryTimeout = null;
      console.log(getCourseSummary(this));
    }, SUMMARY_DELAY_MS);
  }

  removeModulesWithWrongTag(): void {
    this.moduleArr_available = this.moduleArr_available.filter((module) => !module.lacksTagMatch(this.versionTags));
  }

  removeLessonsMarkedNotAvailable(): void {
    for (const module of this.moduleArr_available) {
      module.lessons = module.lessons.filter((lesson) => !lesson.getIfHandMarkedNotAvailable());
    }
  }

  removeEmptyModules(): void {
    this.moduleArr_available = this.moduleArr_available.filter((module) => module.getNumberOfLessons() > 0);
  }

  /** The first modules are open to everyone, whichever they are. */
  calculateAuthRequired(): void {
    this.moduleArr_available.forEach((module, index) => {
      // With a count of 2, the modules at index 0 and 1 stay open and the one at index 2 is the
      // first to need authentication.
      module.mustAuthenticate = index + 1 > settings.moduleAuthNotRequiredCount;
    });
  }

  designateOnboardingLesson(): void {
    // Searches all lessons because an earlier run may have taken the onboarding lesson out of its
    // module. Its `module` field still points there, which the tag test needs.
    const candidates = [...this.lessonSet_all].filter((lesson) => {
      if (!lesson.module) throw new Error(`Jg8LaR5R ${lesson.id}`);
      return !lesson.module.lacksTagMatch(this.versionTags) && lesson.getIfForOnboarding();
    });
    if (candidates.length > 1) console.warn('More than one lesson for onboarding', candidates);
    this.onboardingLesson = candidates[0] ?? this.lessonArr_available[0];
  }

  removeOnboardingLessonMaybe(): void {
    if (this.includeOnboardingLesson) return;
    if (!this.onboardingLesson) throw new Error('CKxxrw');
    this.removeLesson(this.onboardingLesson.id);
  }

  calculateAvailableLessons(): void {
    this.lessonArr_available = this.moduleArr_available.flatMap((module) => module.lessons);
  }

  // Building

  addModule(module: Module): void {
    if (!module) throw new Error('3cb8b5e2e5');
    this.moduleArr_available.push(module);
    this.modulesById_all.set(module.id, module);
    this.moduleSet_all.add(module);
    module.course = this;
  }

  addLessonToCourse(lesson: Lesson, module: Module): void {
    // A lesson added to two modules stands in both lists but only once in the registers, and
    // `module` points to the later one.
    lesson.module = module;
    module.lessons.push(lesson);
    this.lessonsById_all.set(lesson.id, lesson);
    this.lessonSet_all.add(lesson);
  }

  // Editing

  setVersionTags(tags: OneOrList<string>): void {
    this.versionTags = toArray(tags);
    this.needsCalculation = true;
  }

  changeModuleIconPrefix(moduleId: ModuleId, prefix: string): void {
    this.getModule(moduleId).iconFilenamePredix = prefix;
  }

  /** Shown only where the title tables have none, like a changed lesson title. */
  changeModuleTitle(moduleId: ModuleId, title: string): void {
    this.getModule(moduleId).title = title;
  }

  changeLessonTitle(lessonId: LessonId, title: string): void {
    const lesson = this.getLesson(lessonId);
    // An unknown id changes nothing; `getLesson` has already reported it.
    if (lesson) lesson.title = title;
  }

  changeLessonSubTitle(lessonId: LessonId, subTitle: string): void {
    const lesson = this.getLesson(lessonId);
    if (lesson) lesson.subTitle = subTitle;
  }

  handmarkLessonUnavailable(lessonId: LessonId): void {
    this.setHandMark(lessonId, true);
  }

  undoLessonUnavailableHandmark(lessonId: LessonId): void {
    this.setHandMark(lessonId, false);
  }

  private setHandMark(lessonId: LessonId, isMarked: boolean): void {
    this.getLesson(lessonId)!.handMarkedNotAvailable = isMarked;
    // The mark itself hides nothing yet. The lesson leaves its module's list in the next
    // calculation.
    this.needsCalculation = true;
  }

  /** Takes the lesson out of every module. */
  removeLesson(lessonId: LessonId): void {
    // Covers unavailable modules as well. The lesson stays in `lessonsById_all`, so `moveLesson`
    // can place it again.
    for (const module of this.moduleSet_all) {
      module.lessons = module.lessons.filter((lesson) => lesson.id !== lessonId);
    }
    this.needsCalculation = true;
  }

  moveLesson(lessonId: LessonId, moduleId: ModuleId, position: number | 'LAST'): void {
    const lesson = this.getLesson(lessonId);
    if (!lesson) {
      console.warn(`Lesson ${lessonId} not found`);
      return;
    }
    const module = this.getModule(moduleId);
    // Taken out first, so `position` counts in the list without the lesson: moving A to 1 in A, B,
    // C gives B, A, C. `removeLesson` also replaces the `lessons` array, so the array to splice
    // must be read after it, and it sets `needsCalculation`.
    this.removeLesson(lesson.id);
    module.lessons.splice(position === 'LAST' ? module.lessons.length : position, 0, lesson);
    lesson.specifyModule(module);
  }

  specifyModuleLessons(moduleId: ModuleId, lessonIds: LessonId[]): void {
    const module = this.getModule(moduleId);
    // All ids are looked up before anything is changed, so an unknown one throws and leaves the
    // course as it was.
    const lessons = lessonIds.map((lessonId) => {
      const lesson = this.getLesson(lessonId);
      if (!lesson) throw new Error(`GcbMZW ${lessonId}`);
      return lesson;
    });
    for (const lesson of lessons) {
      this.removeLesson(lesson.id);
      lesson.module = module;
    }
    // Replaces the whole list: lessons the module had before and that are not named drop out of
    // it, and the given order becomes the order shown.
    module.lessons = lessons;
    this.needsCalculation = true;
  }

  removeModule(moduleId: ModuleId): void {
    const module = this.getModule(moduleId);
    // Only the available list loses the module; its lessons and its place in the registers remain.
    this.moduleArr_available = this.moduleArr_available.filter((candidate) => candidate !== module);
    this.needsCalculation = true;
  }

  insertModule(moduleId: ModuleId, position: number): void {
    // Removing first prevents a duplicate and makes `position` count without the module. One that
    // was not available is simply added.
    this.removeModule(moduleId);
    this.moduleArr_available.splice(position, 0, this.getModule(moduleId));
  }

  moveModule(moduleId: ModuleId, position: number): void {
    this.insertModule(moduleId, position);
  }

  moveModulesToFront(...moduleIds: ModuleId[]): void {
    const first = moduleIds.map((moduleId) => this.getModule(moduleId));
    // A Set keeps the first occurrence, so the named modules lead in the order given and the rest
    // follow: C brought to the front of A, B, C gives C, A, B.
    this.moduleArr_available = [...new Set([...first, ...this.moduleArr_available])];
    this.needsCalculation = true;
  }

  /** The caller runs `calculateStuff` afterwards. */
  moveModuleYAfterX(moduleIdX: ModuleId, moduleIdY: ModuleId): void {
    const x = this.getModule(moduleIdX);
    const y = this.getModule(moduleIdY);
    if (!this.moduleArr_available.includes(x)) throw new Error(`zlkGWfwI ${moduleIdX}`);
    // Y is taken out before the index of X is read, as its removal can shift X. Placing A after C
    // in A, B, C leaves B, C and then gives B, C, A.
    const others = this.moduleArr_available.filter((module) => module !== y);
    others.splice(others.indexOf(x) + 1, 0, y);
    this.moduleArr_available = others;
  }
}
