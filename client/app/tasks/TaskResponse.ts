/*
 * Builds an answer object from a new or stored record and answers questions about it. The
 * constructor has checkRecord reject malformed input, then copies what has a value, folding older
 * field names into the current ones. The getters only read those fields; right, wrong and points
 * are derived from answerWasCorrect and taskWasSkipped. On loading, the class enters itself in the
 * registry, so this module must be loaded before the class is used from there.
 */
import { isDevMode } from '@/core/isDevMode';
import { logToDevConsole } from '@/core/logToDevConsole';
import { registry } from '@/core/registry';
import { ensureDateClass } from '@/course/ensureDateClass';
import type { LessonId, LuId } from '@/curriculum/contentTypes';

declare module '@/core/registry' {
  interface Registry {
    TaskResponse: typeof TaskResponse;
  }
}

const POINTS_FOR_RIGHT_ANSWER = 10;

/**
 * Names decide what counts as data: whatever starts with get, is or was is taken for a method and
 * left out. A field with such a name would vanish from the record type, and a method with another
 * beginning would be demanded of a record.
 */
type StoredFields = Omit<TaskResponse, 'when' | 'objectType' | `${'get' | 'is' | 'was'}${string}`>;

/** A new answer, or a stored one with the date as text and perhaps under older names. */
export interface TaskResponseRecord extends StoredFields {
  when: Date | string | number;
  idOfMostRelevantLanguageUnit?: LuId;
  languageUnitIdOfAnswer?: LuId;
  languageUnitIdArrFromAnswer?: LuId | LuId[];
}

/** One answer to one task, as it is stored: what has no value has no field. */
export class TaskResponse {
  /** The fields stand in the order in which they are stored. */
  when: Date;
  taskType: string;
  answerWasCorrect?: boolean;
  lessonId?: LessonId;
  givenDuringRepetition?: boolean;
  mainLuId?: LuId;
  stringAnswer?: string;
  luIdOfAnswer?: LuId;
  luIdArrFromAnswer?: LuId | LuId[];
  answerWasYes?: boolean;
  answerWasNo?: boolean;
  stringArrAnswer?: string[];
  wordArrFromAnswer?: string[];
  luIdOfOtherLuWhereLackOfRecallWasShown?: LuId;
  taskWasSkipped?: boolean;
  numberOfFailedAttempts?: number;
  taskId?: string;
  objectType: 'TaskResponse';

  /** Learners of years have tens of thousands of answers, revived at every start: this names each field for speed. */
  constructor(record: TaskResponseRecord) {
    // Comes first, so a malformed record throws before a field is set.
    checkRecord(record);
    // The older name is read when the current one is missing or empty. Only the current name ends
    // up on the object.
    const mainLuId = record.mainLuId || record.idOfMostRelevantLanguageUnit;
    const luIdOfAnswer = record.luIdOfAnswer || record.languageUnitIdOfAnswer;
    const luIdArrFromAnswer = record.luIdArrFromAnswer || record.languageUnitIdArrFromAnswer;
    this.when = ensureDateClass(record.when);
    this.taskType = record.taskType;
    // Compared with undefined because false is a verdict to keep; the truthiness tests used below
    // would drop it.
    if (record.answerWasCorrect !== undefined) this.answerWasCorrect = record.answerWasCorrect;
    if (record.lessonId) this.lessonId = record.lessonId;
    if (record.givenDuringRepetition) this.givenDuringRepetition = record.givenDuringRepetition;
    if (mainLuId) this.mainLuId = mainLuId;
    if (record.stringAnswer) this.stringAnswer = record.stringAnswer;
    if (luIdOfAnswer) this.luIdOfAnswer = luIdOfAnswer;
    if (luIdArrFromAnswer) this.luIdArrFromAnswer = luIdArrFromAnswer;
    if (record.answerWasYes) this.answerWasYes = true;
    if (record.answerWasNo) this.answerWasNo = true;
    // The array is shared with the record, not copied.
    if (record.stringArrAnswer) this.stringArrAnswer = record.stringArrAnswer;
    if (record.wordArrFromAnswer) this.wordArrFromAnswer = record.wordArrFromAnswer;
    if (record.luIdOfOtherLuWhereLackOfRecallWasShown)
      this.luIdOfOtherLuWhereLackOfRecallWasShown = record.luIdOfOtherLuWhereLackOfRecallWasShown;
    if (record.taskWasSkipped) this.taskWasSkipped = true;
    // Zero leaves no field, so the getter then returns undefined, not 0.
    if (record.numberOfFailedAttempts) this.numberOfFailedAttempts = record.numberOfFailedAttempts;
    if (record.taskId) this.taskId = record.taskId;
    this.objectType = 'TaskResponse';
  }

  /** Lists mix answers with instruction completions and flashcard ratings. */
  isTaskResponse(): boolean {
    return true;
  }

  isInstructionCompletion(): boolean {
    return false;
  }

  getPointsEarned(): number {
    return this.getIfAnswerWasCorrect() ? POINTS_FOR_RIGHT_ANSWER : 0;
  }

  /**
   * True or undefined, as the constructor drops false; wasGivenInLesson gives a strict boolean.
   */
  wasGivenDuringRepetition() {
    return this.givenDuringRepetition;
  }

  wasGivenInLesson(): boolean {
    return !this.givenDuringRepetition;
  }

  getIfAnswerWasCorrect(): boolean {
    return this.answerWasCorrect === true;
  }

  /**
   * An answer with neither a verdict nor a skip counts as wrong.
   */
  getIfAnswerWasWrong(): boolean {
    return !this.getIfAnswerWasCorrect() && !this.getIfTaskWasSkipped();
  }

  getIfTaskWasSkipped(): boolean {
    return this.taskWasSkipped === true;
  }

  getWhen(): Date {
    return this.when;
  }

  getTaskType(): string {
    return this.taskType;
  }

  getTaskId() {
    return this.taskId;
  }

  getMainLuId() {
    return this.mainLuId;
  }

  getLuIdIdOfAnswer() {
    return this.luIdOfAnswer;
  }

  getLanguageUnitIdArrFromAnswer() {
    return this.luIdArrFromAnswer;
  }

  getWordArrFromAnswer() {
    return this.wordArrFromAnswer;
  }

  getStringAnswer() {
    return this.stringAnswer;
  }

  getNumberOfFailedAttempts() {
    return this.numberOfFailedAttempts;
  }
}
registry.TaskResponse = TaskResponse;

function checkRecord(record: TaskResponseRecord): void {
  const check = (holds: boolean, message: string) => {
    if (!holds) throw new Error(message);
  };
  // Falsy values pass, so a field may be absent, null or an empty text.
  const isTextOrEmpty = (value: unknown) => !value || typeof value === 'string';
  const isFlagOrEmpty = (value: unknown) => !value || typeof value === 'boolean';
  const { stringArrAnswer, wordArrFromAnswer } = record;
  check(!!record.when, 'c81f04d9e2');
  check(typeof record.taskType === 'string', `0e6b7ad315, ${record.taskType}`);
  check(isTextOrEmpty(record.stringAnswer), '94d2c08b7f');
  check(isTextOrEmpty(record.luIdOfAnswer || record.languageUnitIdOfAnswer), '2fa9351ce6');
  check(isFlagOrEmpty(record.answerWasYes), '7b30de84a1');
  check(isFlagOrEmpty(record.answerWasNo), 'd65e1f9c02');
  check(!stringArrAnswer || Array.isArray(stringArrAnswer), '18c7f2b0da');
  // Only the first element is looked at, so the cost doesn't grow with the list.
  check(isTextOrEmpty(stringArrAnswer?.[0]), 'e3094ab6d8');
  check(!wordArrFromAnswer || Array.isArray(wordArrFromAnswer), '5ac18e7f23');
  // A missing verdict is fine for a skipped task. Otherwise the record is logged, and dev mode
  // throws; outside dev mode the answer is kept and counts as wrong.
  if (typeof record.answerWasCorrect !== 'boolean' && !record.taskWasSkipped) {
    logToDevConsole(record);
    check(!isDevMode, 'a0f4d3e69b');
  }
}
