/*
 * Collects a snapshot of what is on screen, in which lesson or repetition, and on which platform,
 * as one flat object. The last thing shown decides which fields describe it, and without one a
 * conversation film is tried. The helpers each return a partial object that is spread into the
 * result, using undefined for what doesn't apply. Undefined values are removed at the end. The
 * function is also put into the registry, where other modules can call it without importing this
 * one.
 */
import { deviceTypeStr } from '@/analytics/deviceTypeStr';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { LearnElement } from '@/engine/LearnElement';

declare module '@/core/registry' {
  interface Registry {
    getDiagnosticParams: typeof getDiagnosticParams;
  }
}

/** What the learner was looking at. Fields without a value are absent. */
export interface DiagnosticParams {
  fromWhere: string;
  typeOfThingShown?: string;
  conversationStepIndex?: number;
  lessonInfoScreenId?: string;
  taskWasSubmitted?: boolean;
  answerNotCorrect?: boolean;
  taskType?: string;
  taskId?: string;
  lessonId?: string;
  lessonTitle?: string;
  lessonType?: string;
  collectionId?: string;
  collectionTitle?: string;
  userEmail?: string;
  luId?: string;
  luTranslation?: string;
  luIdArr?: string[];
  videoId?: string;
  luFlowCount?: number;
  platform: string;
  codeDate: string;
  activePage: string;
  pageHistory: string[];
}

/**
 * Any page not listed here is reported as 'Other'; its real name is still in `activePage`.
 */
const places = new Map([
  ['LessonPage', 'Lesson'],
  ['RepetitionWithCardsPage', 'FlashCard-repetition'],
  ['RepetitionWithTasksPage', 'Quiz-repetition'],
]);

export function getDiagnosticParams(): DiagnosticParams {
  const { lastThingShown: element, lastFlowShown: flow, userEmail } = gState;
  // Spreading undefined adds nothing, so a missing e-mail or flow leaves no key behind. An empty
  // flow still gives a count of 0.
  const params: DiagnosticParams = {
    fromWhere: places.get(gState.activePage) ?? 'Other',
    ...(element ? describe(element) : describeFilm()),
    ...describeSession(),
    ...(userEmail && { userEmail }),
    ...(flow && { luFlowCount: flow.reduce((count, step) => count + countSigns(step), 0) }),
    platform: deviceTypeStr,
    codeDate: settings.codeDate,
    activePage: gState.activePage,
    pageHistory: gState.pageHistory,
  };
  // Only undefined is dropped. False and 0 carry meaning and stay, such as `taskWasSubmitted:
  // false`.
  return Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined)) as DiagnosticParams;
}
// Runs when the module is loaded; until then the registry entry isn't filled from here.
registry.getDiagnosticParams = getDiagnosticParams;

/**
 * `objectType` tells the kinds apart and narrows the type in each case. An unlisted kind adds no
 * fields.
 */
function describe(element: LearnElement): Partial<DiagnosticParams> {
  switch (element.objectType) {
    case 'ChatStep':
      return { typeOfThingShown: 'ChatStep', videoId: element.getVideoId(), ...describeSigns([element.getLU()]) };
    case 'ConversationStep': {
      // A step can have several videos. `videoId` is given only if there is exactly one, since two
      // would leave open which was meant.
      const videoIds = element.getVideoIds();
      return {
        typeOfThingShown: 'ConversationStep',
        conversationStepIndex: element.getIndexInFlow(),
        videoId: videoIds.length === 1 ? videoIds[0] : undefined,
        ...describeSigns(element.getLUs()),
      };
    }
    case 'LessonInfoScreen':
      return {
        typeOfThingShown: 'LessonInfoScreen',
        lessonInfoScreenId: element.id,
        ...describeSigns(element.getSignsToShow()),
      };
    // Here the element is itself the sign, so it is passed on directly.
    case 'LanguageUnit':
      return { typeOfThingShown: getKindOfSignCard(), ...describeSigns([element]) };
    case 'Task':
      return {
        typeOfThingShown: 'Task',
        taskWasSubmitted: element.answerHasBeenSubmitted(),
        answerNotCorrect: getIfAnswerIsWrong(element),
        taskType: element.taskType,
        taskId: element.id,
        ...describeSigns(element.getLusOfSignsToPreload()),
      };
    default:
      return {};
  }
}

/** A whole conversation in one film stands before its steps. */
function describeFilm(): Partial<DiagnosticParams> {
  const { activeFullConvoVidUrl: url } = gState;
  return url ? { typeOfThingShown: 'FullConversation', videoId: url } : {};
}

/**
 * An active lesson takes precedence over a repetition. Outside both, or in a repetition without
 * flashcards, the kind is undefined and the field disappears.
 */
function getKindOfSignCard(): string | undefined {
  if (gState.activeLesson) return 'Instruction';
  return gState.activeRepSession?.getIfFlashcardRepetition() ? 'FlashCard' : undefined;
}

/** Nothing while there is no answer to judge. */
function getIfAnswerIsWrong(task: { answerIsCorrect(): boolean }): boolean | undefined {
  try {
    return !task.answerIsCorrect();
  } catch {
    // A throw from `answerIsCorrect` ends up here, so the field is absent rather than false, which
    // would read as a correct answer.
    return undefined;
  }
}

function describeSigns(found: (LanguageUnit | null | undefined)[] | null | undefined): Partial<DiagnosticParams> {
  // Gaps go before counting, because the count decides the fields: `[null, a]` gives `luId` and
  // `luTranslation` of a, `[a, b]` gives only `luIdArr` with both ids.
  const signs = (found ?? []).filter((sign) => !!sign);
  const [sign] = signs;
  if (!sign) return {};
  return signs.length === 1
    ? { luId: sign.id, luTranslation: sign.getTranslation() }
    : { luIdArr: signs.map(({ id }) => id) };
}

function describeSession(): Partial<DiagnosticParams> {
  const lesson = gState.activeLesson;
  // A lesson hides any repetition session, so lesson and collection fields don't appear together.
  if (lesson) return { lessonId: lesson.id, lessonTitle: lesson.getTitle(), lessonType: lesson.getLessonType() };
  const collection = gState.activeRepSession?.getCollection();
  return collection ? { collectionId: collection.getId(), collectionTitle: collection.getTitle() } : {};
}

/**
 * Used to sum up a flow: a conversation step with 3 signs, a chat step with one and a task make 3
 * + 1 + 0 = 4.
 */
function countSigns(step: LearnElement): number {
  if (step.objectType === 'ConversationStep') return step.getLUs().length;
  return step.objectType === 'ChatStep' && step.getLU() ? 1 : 0;
}
