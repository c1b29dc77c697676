import type {
  ChatOptionEntry,
  ChatStepEntry,
  ConversationStepEntry,
  InfoScreenEntry,
  LessonEntry,
  LessonId,
  LuId,
  StaticFlowItem,
  StaticTaskParams,
} from './contentTypes';
import { linesOf, type UnitRow, unitRow, unitRows } from './unitRows';

/** A lesson as the curriculum's files write it: the entry, and the units that it brings along. */
export interface WrittenLesson {
  id: LessonId;
  entry: LessonEntry;
  units: UnitRow[];
}

export interface WrittenModule {
  title: string;
  englishTitle: string;
  icon: string;
  needsLogIn: boolean;
  /** An id alone is a lesson that stands in another module as well. */
  lessons: (WrittenLesson | LessonId)[];
}

type Marks = Pick<LessonEntry, 'notAvailable' | 'notAvailableWeb'>;

/** Signs to learn, in order, one a line (see `unitRow`). */
export function normal(id: LessonId, title: string, recording: string, lines: string): WrittenLesson {
  const units = unitRows(recording, lines);
  return { id, units, entry: { lessonType: 'NORMAL_LESSON', title, luIds: units.map((unit) => unit.id) } };
}

/**
 * A filmed dialogue, one line a turn: "<" for the other person, ">" for the learner, each with a recording of their own.
 * A line that gives only a time and an id says a unit that stands elsewhere once more.
 */
export function conversation(
  id: LessonId,
  title: string,
  other: string,
  learner: string,
  lines: string,
): WrittenLesson {
  const turns = linesOf(lines).map((line) => {
    const isLearner = line.startsWith('>');
    return { isLearner, ...unitRow(isLearner ? learner : other, line.slice(2)) };
  });
  const convoFlow = turns.map(
    (turn): ConversationStepEntry => ({
      who: turn.isLearner ? 'USER' : 'OTHER_PERSON',
      videoId: turn.clip,
      lu: turn.id,
    }),
  );
  return { id, units: turns, entry: { lessonType: 'CONVERSATION_LESSON', title, convoFlow } };
}

/** A fixed sequence of signs, tasks and info screens; `lines` are the units that it brings along. */
export function fixed(
  id: LessonId,
  title: string,
  recording: string,
  lines: string,
  staticFlow: StaticFlowItem[],
  marks: Marks = {},
): WrittenLesson {
  const units = unitRows(recording, lines);
  return { id, units, entry: { lessonType: 'STATIC_LESSON', title, staticFlow, ...marks } };
}

export const teach = (lu: LuId): StaticFlowItem => ({ typeOfThing: 'INSTRUCTION', lu });
/** Its signs stand there for what they mean, not for how they are signed. */
export const info = (screen: InfoScreenEntry): StaticFlowItem => ({
  typeOfThing: 'LESSON_INFO_SCREEN',
  captionsAreInGloss: false,
  ...screen,
});
const task = (params: StaticTaskParams): StaticFlowItem => ({ typeOfThing: 'TASK', ...params });

export const match = (lu1: LuId, lu2: LuId) => task({ taskType: 'MATCH_SIGNS_WITH_IMAGES', lu1, lu2 });

/** The sign and the text of a unit: do they belong together? */
export const isIt = (mainLu: LuId, luOfText: LuId) =>
  task({ taskType: 'SEE_TRANSLATION_ANSWER_YES_OR_NO', mainLu, luOfText });

/** In the order of their names: else the right picture would always come first. */
export const whichPicture = (customHeader: string, mainLu: LuId, other: LuId) =>
  task({ taskType: 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS', customHeader, mainLu, options: [mainLu, other].sort() });

/** A question about a sign; the answers stand in rows. */
export const ask = (customHeader: string, mainLu: LuId, textOptionRows: string[][], customQuestionAnswer: string) =>
  task({
    taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
    customHeader,
    mainLu,
    textOptionRows,
    customQuestionAnswer,
  });

/** Like `ask`, with any number of right answers. */
export const askAll = (
  customHeader: string,
  mainLu: LuId,
  textOptionRows: string[][],
  customQuestionAnswer: string[],
) =>
  task({
    taskType: 'SEE_CUSTOM_QUESTION_PICK_TEXT_OPTIONS',
    customHeader,
    mainLu,
    textOptionRows,
    customQuestionAnswer,
  });

/** Letters go into the holes ("*") of a fingerspelled word; `keyStrings` are offered beside the right ones. */
export const spell = (mainLu: LuId, holesString: string, correctAnswer: string, keyStrings: string) =>
  task({ taskType: 'SPELL_FROM_VIDEO', mainLu, holesString, correctAnswer, keyStrings });

/** The signs of a written sentence, to be tapped in signing order among others. */
export const arrange = (mainLu: LuId, textOptionRows: string[][]) =>
  task({ taskType: 'SEE_TEXT_SENTENCE_SPECIFY_SIGN_SEQUENCE', mainLu, textOptionRows });

/** A written chat with the teacher: a text alone is a message of hers. It ends after the last step. */
export function chat(id: LessonId, title: string, steps: (string | ChatStepEntry)[], marks: Marks = {}): WrittenLesson {
  const chatFlow = steps.map((step, place): ChatStepEntry => {
    const entry: ChatStepEntry = typeof step === 'string' ? { who: 'OTHER_PERSON', text: step } : step;
    if (place < steps.length - 1) return entry;
    if (!entry.options) return { ...entry, jumpsAhead: null };
    return { ...entry, options: entry.options.map((option) => ({ ...option, jumpsAhead: null })) };
  });
  return { id, units: [], entry: { lessonType: 'CHAT_LESSON', title, chatFlow, ...marks } };
}

/** The teacher shows a sign. */
export const sign = (lu: LuId): ChatStepEntry => ({
  who: 'OTHER_PERSON',
  lu,
  showCaption: true,
  captionsAreInGloss: true,
});

/** What the learner can answer; a text alone leads to the next step. */
export const answer = (...options: (string | ChatOptionEntry)[]): ChatStepEntry => ({
  who: 'USER',
  options: options.map((option) => (typeof option === 'string' ? { text: option, jumpsAhead: 1 } : option)),
});

/** An answer that leads `jumpsAhead` steps on, or ends the chat. */
export const option = (text: string, jumpsAhead: number | null, more: ChatOptionEntry = {}): ChatOptionEntry => ({
  text,
  jumpsAhead,
  ...more,
});

/** A message of the teacher from which the chat leads `jumpsAhead` steps on, or with which it ends. */
export const says = (text: string, jumpsAhead: number | null): ChatStepEntry => ({
  who: 'OTHER_PERSON',
  text,
  jumpsAhead,
});
