/*
 * Keeps a lesson's content entry and derives from it what to teach, which videos and pictures to
 * load, where the lesson stands in the course and how it is titled. Chat, conversation and static
 * flows are turned into step objects at the first request and kept until forgetRun makes the next
 * request build new ones. While a flowState is set, it takes over from the lesson's own lists in
 * the choice of media. Neighbours and positions are asked of the module and its course, so these
 * must be linked first.
 */
import { prodWrap } from '@/core/prodWrap';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import type {
  ChatStepEntry,
  ConversationStepEntry,
  HandcraftedUnitData,
  LessonEntry,
  LessonId,
  LessonType,
  LuId,
  OneOrList,
  StaticFlowItem,
  StaticTaskParams,
  VideoId,
} from '@/curriculum/contentTypes';
import type { LessonFlowState } from '@/engine/LessonFlowState';
import { isWebBuild } from '@/platform/os';
import type { Task } from '@/tasks/Task';
import { addVideoIdsToPreload } from './addVideoIdsToPreload';
import type { ChatStep } from './ChatStep';
import type { ConversationStep } from './ConversationStep';
import { copyPresent } from './copyPresent';
import { getContentData } from './getContentData';
import { getLUFromVideoId } from './getLUFromVideoId';
import { getTitleIn } from './getTitleIn';
import type { LanguageUnit } from './LanguageUnit';
import type { LessonInfoScreen } from './LessonInfoScreen';
import { leaveOutUnreadable } from './leaveOutUnreadable';
import type { Module } from './Module';
import { processChatFlow, processConversationFlow, processStaticLessonFlow } from './processFlow';
import { perRun } from './resetCaches';
import { toArray } from './toArray';

/**
 * The members are told apart by their objectType, so a new kind needs its own value there.
 */
export type StaticFlowElement = Task | LanguageUnit | LessonInfoScreen;

/** A lesson's entry once the course builder has filled in what it found. */
export type LessonSource = LessonEntry & {
  /**
   * Optional in the type, yet the constructor throws without it.
   */
  module?: Module;
  luArr?: LanguageUnit[];
  fragmentsByLuId?: Record<LuId, LanguageUnit[]>;
};

const lessonTitles = perRun(() => getContentData().lessonTitles);

/** One lesson of the course. There is one object for each id, whatever the course does. */
export class Lesson {
  id: LessonId;
  lessonType: LessonType;
  module: Module;
  title?: string;
  subTitle?: string;
  handMarkedNotAvailable: boolean;
  versionHash?: string;
  versionTags?: string[];
  showLoginPrompt?: boolean;
  oldId?: LessonId;
  comments?: Record<string, string>;
  fullConvoId?: string;
  extraPreloads?: VideoId[];
  isForOnboarding?: boolean;
  /**
   * Keyed by the id of the unit to learn. The order within a list matters, since its first
   * fragment is the primary one.
   */
  fragmentsByLuId?: Record<LuId, LanguageUnit[]>;
  lessonTopic?: string;
  videoIdsToPrioritize?: VideoId[];
  chatFlow?: ChatStepEntry[];
  convoFlow?: ConversationStepEntry[];
  staticFlow?: StaticFlowItem[];
  lessonErrorArr?: unknown[];
  staticTaskParamArr?: OneOrList<StaticTaskParams>[];
  infoScreenParamArr?: unknown[];
  handcraftedStuff?: Record<LuId, HandcraftedUnitData>;
  isRepLesson?: boolean;
  dontInstruct?: LuId[];
  newAlgo?: boolean;
  objectType = 'Lesson' as const;

  languageUnitsToLearn?: LanguageUnit[];
  /** The running or last run. */
  flowState?: LessonFlowState | null;
  processedChatFlow?: ChatStep[];
  processedConversationFlow?: ConversationStep[];
  processedStaticLessonFlow?: StaticFlowElement[];
  flowHasBeenProcessed?: boolean;
  /** The lesson's list in `contentErrorsByLessonId`. */
  contentErrors?: string[];
  msLastEnter?: number;
  msLastFinishReg?: number;

  constructor(entry: LessonSource) {
    if (!entry.id) throw new Error('9c0d93e8bf');
    if (!entry.lessonType) throw new Error('da6d66f010');
    if (!entry.module) throw new Error('bdc834fd4e');
    this.id = entry.id;
    this.lessonType = entry.lessonType;
    this.module = entry.module;
    // The web mark counts only in a web build: an entry with nothing but notAvailableWeb stays
    // available elsewhere.
    this.handMarkedNotAvailable = !!entry.notAvailable || (isWebBuild && !!entry.notAvailableWeb);
    const tags = entry.versionTag || entry.versionTags;
    if (tags) this.versionTags = toArray(tags);
    // Falsy values are skipped, so a false newAlgo or an empty title leaves the field undefined,
    // and readers must take undefined as "no". Lists and objects are shared with the entry, not
    // cloned. An entry field that isn't named here is silently dropped, so a new one has to be
    // added to this list too.
    copyPresent<Exclude<keyof Lesson, 'flowState'>>(
      this,
      entry as Partial<Lesson>,
      'title',
      'subTitle',
      'versionHash',
      'showLoginPrompt',
      'oldId',
      'comments',
      'fullConvoId',
      'extraPreloads',
      'isForOnboarding',
      'fragmentsByLuId',
      'lessonTopic',
      'chatFlow',
      'convoFlow',
      'videoIdsToPrioritize',
      'staticFlow',
      'lessonErrorArr',
      'staticTaskParamArr',
      'infoScreenParamArr',
      'handcraftedStuff',
      'isRepLesson',
      'dontInstruct',
      'newAlgo',
    );
    // Titles of a newer copy count from the next start, like everything else in it.
    lessonTitles();
  }

  getDontInstructIds() {
    return this.dontInstruct;
  }

  getHandcraftedStuff() {
    return this.handcraftedStuff;
  }

  getIfRepLesson() {
    return this.isRepLesson;
  }

  getStaticTaskParamArr() {
    return this.staticTaskParamArr;
  }

  getInfoScreenParamArr() {
    return this.infoScreenParamArr;
  }

  getLessonErrorArr() {
    return this.lessonErrorArr;
  }

  getIfForOnboarding() {
    return this.isForOnboarding;
  }

  getFlowState() {
    return this.flowState;
  }

  setFlowState(flowState: LessonFlowState | null): void {
    this.flowState = flowState;
  }

  getOldId() {
    return this.oldId;
  }

  getVideoIdsExtraPreloads() {
    return this.extraPreloads;
  }

  getVideoIdsToPrioritize() {
    return this.videoIdsToPrioritize;
  }

  getLessonType(): LessonType {
    return this.lessonType;
  }

  getIfHandMarkedNotAvailable(): boolean {
    return this.handMarkedNotAvailable;
  }

  getVersionHash() {
    return this.versionHash;
  }

  getId(): LessonId {
    return this.id;
  }

  getSubTitle() {
    return this.subTitle;
  }

  getLessonTopic() {
    return this.lessonTopic;
  }

  getIfToShowLoginPrompt() {
    return this.showLoginPrompt;
  }

  getComments() {
    return this.comments;
  }

  getCommentWithKey(key: string): string | undefined {
    return this.comments?.[key];
  }

  getCommentKeyArr(): string[] {
    return Object.keys(this.comments ?? {});
  }

  isNormalLesson(): boolean {
    return this.lessonType === 'NORMAL_LESSON';
  }

  isStaticLesson(): boolean {
    return this.lessonType === 'STATIC_LESSON';
  }

  isConversationLesson(): boolean {
    return this.lessonType === 'CONVERSATION_LESSON';
  }

  isChatLesson(): boolean {
    return this.lessonType === 'CHAT_LESSON';
  }

  /** The film of the whole conversation. */
  getFullConvoUrl(): string | null {
    return this.fullConvoId ? `${settings.bucketRoot}/full-conversations/${this.fullConvoId}.mp4` : null;
  }

  // Availability

  setToNotAvailable(): void {
    // Set before the wrapped part, so the module's filtered list already leaves the lesson out
    // while the course is being updated.
    this.handMarkedNotAvailable = true;
    prodWrap(() => {
      const course = this.module.getCourse();
      course.removeLesson(this.id);
      course.calculateStuff();
    }, `Lesson.setToNotAvailable ${this.id}`);
  }

  /** Hand-marked, or of another version of the content. */
  getIfNotAvailable(): boolean {
    if (this.handMarkedNotAvailable) return true;
    if (!this.module) throw new Error('pLGsleL5');
    // A module that isn't linked to a course yet gives undefined here, and then the tags rule
    // nothing out.
    const courseTags = this.module.course?.getVersionTags();
    if (!this.versionTags || !courseTags) return false;
    // One shared tag is enough: a lesson tagged a and b is available in a course tagged b, but not
    // in one tagged c.
    return !this.versionTags.some((tag) => courseTags.includes(tag));
  }

  // Units and fragments

  specifyFragmentsByLuId(fragmentsByLuId: Record<LuId, LanguageUnit[]>): void {
    this.fragmentsByLuId = fragmentsByLuId;
  }

  getFragmentsByLuId() {
    return this.fragmentsByLuId;
  }

  getIfNewAlgo(): boolean {
    // Fragments alone are enough, even an empty record of them; the flag is needed only for
    // lessons without any.
    return !!this.newAlgo || !!this.fragmentsByLuId;
  }

  getLearnLuIdForLuId(luId: LuId): LuId | null | undefined {
    if (!this.fragmentsByLuId) return null;
    // Looks among the fragments, not the keys: with { a: [x, y] } the id of y gives a. Null above
    // means that the lesson has no fragments at all, undefined that none of its lists holds the
    // unit. If several lists hold it, the first key wins.
    const found = Object.entries(this.fragmentsByLuId).find(([, units]) => units.some((unit) => unit.getId() === luId));
    return found?.[0];
  }

  getFragmentSet(): Set<LanguageUnit> | null {
    return this.fragmentsByLuId ? new Set(Object.values(this.fragmentsByLuId).flat()) : null;
  }

  getPrimaryFragmentSet(): Set<LanguageUnit> | null {
    if (!this.fragmentsByLuId) return null;
    // { a: [x, y], b: [z], c: [] } gives x and z; the slice keeps an empty list from adding
    // undefined.
    return new Set(Object.values(this.fragmentsByLuId).flatMap((units) => units.slice(0, 1)));
  }

  /** One that is listed twice is taught once. */
  specifyLanguageUnitsToLearn(units: LanguageUnit[]): void {
    // Compares objects, not ids, and keeps the order in which the units first appear.
    const distinct = new Set(units);
    for (const unit of distinct) {
      if (unit?.objectType !== 'LanguageUnit') throw new Error('b27c965e77');
      unit.specifyLesson(this.id);
    }
    // Assigned only after each unit has passed the check, so a throw above leaves the former list
    // in place.
    this.languageUnitsToLearn = [...distinct];
  }

  getLearnLUs(): LanguageUnit[] {
    if (this.isConversationLesson()) {
      // Built anew from the steps at each call, so it follows a flow that has been processed
      // again. A step with options contributes all of them, else its single unit. Unlike in
      // specifyLanguageUnitsToLearn, duplicates stay in. Chat and static lessons throw below, so
      // callers have to check the type first.
      this.languageUnitsToLearn = this.getConversationFlow().flatMap((step) => step.getOptions() ?? step.getLU());
    } else if (!this.isNormalLesson()) throw new Error('48cc609a24');
    return this.languageUnitsToLearn ?? [];
  }

  getLUsThatAreIndividualSigns(): LanguageUnit[] {
    return this.getLearnLUs().filter((unit) => unit.isIndividualSign());
  }

  getAllLearnLUsAndFragmentLUs(): Set<LanguageUnit> {
    // Conversation lessons get an empty set too, although getLearnLUs would answer for them.
    if (!this.isNormalLesson()) return new Set();
    return new Set([...this.getLearnLUs(), ...(this.getFragmentSet() ?? [])]);
  }

  // Media to preload: all of it, or only what the beginning of the lesson needs

  /** The units that own the lesson's sign videos. */
  getLUs(firstOnly?: boolean): Set<LanguageUnit> {
    const videoIds = [...this.getVideoIdsForSignsInLesson(firstOnly)];
    // Goes by way of the videos, so a unit without one is missing here. Ids for which no unit is
    // found drop out.
    return new Set(videoIds.flatMap((videoId) => getLUFromVideoId(videoId) ?? []));
  }

  getVideoIdsForSignsInLesson(firstOnly?: boolean): Set<VideoId> {
    // What "first" means depends on the list passed in: a unit, a static element or a conversation
    // step, which may bring several videos.
    const some = <T>(list: T[]) => (firstOnly ? list.slice(0, 1) : list);
    switch (this.lessonType) {
      case 'NORMAL_LESSON': {
        // The run knows which signs it really shows. It stays in charge after its end too, until
        // flowState is set to null.
        if (this.flowState) return this.flowState.getVideoIdsForSigns(firstOnly);
        // Only the units to learn are shortened, the fragments come in full: with 5 units and 8
        // fragments, firstOnly asks for the videos of 1 + 8.
        return videoIdsOf([...some(this.getLearnLUs()), ...(this.getFragmentSet() ?? [])]);
      }
      case 'STATIC_LESSON': {
        const videoIds = new Set<VideoId>();
        for (const element of some(this.getStaticLessonFlow())) addVideoIdsToPreload(element, videoIds);
        return videoIds;
      }
      case 'CONVERSATION_LESSON':
        return new Set(some(this.getConversationFlow()).flatMap((step) => step.getVideoIds()));
      case 'CHAT_LESSON': {
        // Other lessons look into it for wrong options: a chat that can't be read costs only itself.
        const steps = leaveOutUnreadable(this, 'chat', () => this.getChatFlow()) ?? [];
        // Here the units are gathered before the cut, so opening steps without a unit don't count:
        // steps with none, A and B give A.
        return videoIdsOf(some(steps.flatMap((step) => step.getLU() ?? [])));
      }
      default:
        throw new Error('6a6bdad541');
    }
  }

  /** What has a picture; the run of a lesson may name one by its video. */
  getLUsForLuIllustrationsInLesson(firstOnly?: boolean): Set<LanguageUnit | VideoId> {
    const { flowState } = this;
    if (flowState) {
      // The run of a normal lesson must have its flow before pictures can be asked for.
      if (this.isNormalLesson() && !flowState.getFlow()) throw new Error('22efa450dd');
      return new Set([...this.getPicturesOfStaticTasks(firstOnly), ...flowState.getLUsForLuIllustrations(firstOnly)]);
    }
    // For chats and conversations this is an empty set.
    if (!this.isNormalLesson()) return this.getPicturesOfStaticTasks(firstOnly);
    // Cut before the filter below: if the first unit has no concept id, firstOnly gives an empty
    // set.
    const units = firstOnly ? this.getLearnLUs().slice(0, 1) : this.getLearnLUs();
    return new Set(units.filter((unit) => unit.getConceptId()));
  }

  private getPicturesOfStaticTasks(firstOnly?: boolean): Set<LanguageUnit> {
    if (!this.isStaticLesson()) return new Set();
    // Filtered before the cut, so firstOnly finds the first task even when info screens or units
    // stand ahead of it.
    const tasks = this.getStaticLessonFlow().filter((element) => element.objectType === 'Task');
    const units = (firstOnly ? tasks.slice(0, 1) : tasks).flatMap(
      (task) => task.getLusOfLuIllustrationsToPreload() ?? [],
    );
    return new Set<LanguageUnit>(units);
  }

  // Flow

  getProcessedFlow() {
    this.processFlowMaybe();
    // The lesson type lets processFlow fill just one of the three. A normal lesson has none and
    // gets undefined.
    return this.processedConversationFlow ?? this.processedChatFlow ?? this.processedStaticLessonFlow;
  }

  getConversationFlow(): ConversationStep[] {
    this.processFlowMaybe();
    // Other lesson types get an empty list, so nobody has to check the type before asking. The two
    // getters below do the same.
    return this.processedConversationFlow ?? [];
  }

  getChatFlow(): ChatStep[] {
    this.processFlowMaybe();
    return this.processedChatFlow ?? [];
  }

  getStaticLessonFlow(): StaticFlowElement[] {
    this.processFlowMaybe();
    return this.processedStaticLessonFlow ?? [];
  }

  getChatStep(id: number, quiet?: boolean): ChatStep | undefined {
    const step = this.getChatFlow().find((candidate) => candidate.getId() === id);
    if (!step && !quiet) throw new Error(`3fe35c1436, ${id}`);
    return step;
  }

  private processFlowMaybe(): void {
    if (!this.flowHasBeenProcessed) this.processFlow();
  }

  /** Makes new steps, so that a lesson taken again starts fresh. */
  processFlow(): void {
    if (this.isChatLesson()) this.processedChatFlow = processChatFlow(this);
    else if (this.isConversationLesson()) this.processedConversationFlow = processConversationFlow(this);
    else if (this.isStaticLesson()) this.processedStaticLessonFlow = processStaticLessonFlow(this);
    else return;
    // Set last, so that after a builder has thrown, the next request tries again. Normal lessons
    // have returned before this line.
    this.flowHasBeenProcessed = true;
  }

  /** The next user begins at the start. */
  forgetRun(): void {
    this.flowState = null;
    // The old steps stay in their fields until the next getter replaces them; whoever still holds
    // them keeps working with the former run's objects.
    this.flowHasBeenProcessed = false;
  }

  // Place in the course

  specifyModule(module: Module): void {
    if (!module) throw new Error('ca9ce64ed1');
    this.module = module;
  }

  /** The first available module that shows the lesson. */
  getModule(): Module {
    const course = this.module.getCourse();
    const modules = course.getModules();
    // Compares by identity within the available lessons only, so a lesson that is not available is
    // never found here and falls back to its own module below.
    const module = modules.find((candidate) => candidate.getLessons().includes(this));
    if (module) return module;
    // The onboarding lesson may stand in no module's list while being tied to the first module.
    // That is expected, so it causes no warning.
    const isOnboardingLesson = course.getOnboardingLesson() === this && this.module === modules[0];
    if (!isOnboardingLesson) console.warn(`t67e997, ${this.id}`);
    return this.module;
  }

  getIndexOfLessonInModule(): number {
    // Counts unavailable lessons as well, and throws if the module doesn't list this one.
    return this.module.getIndexOfLesson(this);
  }

  getIndexOfModuleInCourse(): number {
    // With true, a module that isn't found is meant to come back as a negative index, which is
    // reported and still returned; callers have to expect it.
    const index = this.module.getIndexInCourse(true);
    if (index < 0) report(`Sn4P18d ${this.id}`);
    return index;
  }

  getPreviousLesson(): Lesson | null {
    // Walks the module's full list, available or not, whereas getNextLesson goes by the course's
    // available lessons. From the first lesson it goes on to the last one of the previous module.
    return this.module.getPreviousLesson(this);
  }

  /** The lesson after this one, whatever the learner has done. */
  getNextLesson(): Lesson | null {
    const lessons = this.module.getCourse().lessonArr_available;
    const index = lessons.indexOf(this);
    // The list spans the whole course, so this crosses from one module into the next by itself.
    // The very last lesson gives null.
    if (index >= 0) return lessons[index + 1] ?? null;
    // An onboarding lesson outside the list is followed by the first lesson of the course.
    if (this.isForOnboarding) return lessons[0] ?? null;
    report(`fHG85Gl ${this.id}`);
    return null;
  }

  getIndexInModuleOfNextLesson(): number | null {
    // Counted within the next lesson's own module, so it can be 0 when that lesson opens a new
    // module.
    return this.getNextLesson()?.getIndexOfLessonInModule() ?? null;
  }

  getIndexInCourseOfSectionOfNextLesson(): number | null {
    return this.getNextLesson()?.getIndexOfModuleInCourse() ?? null;
  }

  getIfLastLessonInModule(): boolean {
    const next = this.getNextLesson();
    // Modules 2 and 3 for this lesson and the next give true. The last lesson of the course gives
    // false, because nothing follows it.
    return !!next && next.getIndexOfModuleInCourse() !== this.getIndexOfModuleInCourse();
  }

  // Titles

  getTitle(): string {
    // The entry's own title counts only when the title table has neither the learner's language
    // nor English.
    return this.getTitleLocalLanguage() ?? this.getTitleEnglish() ?? this.title ?? 'Untitled lesson';
  }

  getTitleEnglish(): string | undefined {
    return getTitleIn(lessonTitles(), this.id, 'English');
  }

  getTitleLocalLanguage(): string | undefined {
    return getTitleIn(lessonTitles(), this.id, settings.language);
  }
}

/**
 * A unit without a video adds nothing, and a video shared by several units comes once.
 */
const videoIdsOf = (units: LanguageUnit[]) => new Set(units.flatMap((unit) => unit.getVideoId() ?? []));
