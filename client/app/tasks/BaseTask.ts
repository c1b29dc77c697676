import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { hashToChars } from './hashToChars';
import { TaskResponse, type TaskResponseRecord } from './TaskResponse';
import type { AnyTaskTypeName } from './taskTypes';

/** What the makers of a lesson note on its tasks. */
export interface TaskMarks {
  isStatic?: boolean;
  isFallback?: boolean;
  isHardTask?: boolean;
  isInstructionTask?: boolean;
  answerCount?: number;
  placementCount?: number;
  [more: string]: unknown;
}

export interface BaseTaskParams {
  customHeader?: string;
  extraParams?: TaskMarks;
}

/** The part of a response that each class of tasks fills in its own way. */
export type AnswerFields = Pick<
  TaskResponseRecord,
  'luIdOfAnswer' | 'stringAnswer' | 'stringArrAnswer' | 'answerWasYes' | 'answerWasNo'
>;

/**
 * One question of a lesson or quiz. The same object may stand several times in a lesson and in what was answered in this
 * run, so it is never copied: `reset` makes it fresh each time it comes up.
 */
export abstract class BaseTask {
  readonly objectType = 'Task' as const;
  abstract readonly taskType: AnyTaskTypeName;
  abstract readonly id: string;
  extraParams: TaskMarks;
  customHeader?: string;
  hasBeenSubmitted = false;
  taskResponse?: TaskResponse;
  hash?: string;

  constructor({ customHeader, extraParams }: BaseTaskParams) {
    if (customHeader) this.customHeader = customHeader;
    this.extraParams = extraParams ?? {};
  }

  /** The unit whose history receives the answer. */
  abstract getMainLu(): LanguageUnit;
  abstract answerCanBeSubmitted(): boolean;
  abstract answerIsCorrect(): boolean;
  abstract getLusOfSignsToPreload(): LanguageUnit[];
  /** Two tasks with the same one ask the same question. Stored counts rest on it. */
  protected abstract getHashInput(): string;

  getTaskType(): AnyTaskTypeName {
    return this.taskType;
  }

  getId(): string {
    return this.id;
  }

  getHash(): string {
    this.hash ??= hashToChars(this.getHashInput(), 4);
    return this.hash;
  }

  getCustomHeader() {
    return this.customHeader;
  }

  getSecondaryLu(): LanguageUnit | undefined {
    return undefined;
  }

  /** The unit that the learner took for the main one. */
  getNonMainLuWhereLackOfRecallWasDemonstrated(): LanguageUnit | undefined {
    return undefined;
  }

  getLusOfLuIllustrationsToPreload(): LanguageUnit[] {
    return [];
  }

  getIfTaskWithLuIllustrations(): boolean {
    return false;
  }

  // Captions, unless a class knows better: the main sign's after the answer

  getIfToShowMainLuCaptions(): boolean | undefined {
    return false;
  }

  getIfToShowMainLuCaptionsOnSubmit(): boolean | undefined {
    return true;
  }

  getIfMainLuCaptionsAreInGloss(): boolean | undefined {
    return false;
  }

  getIfToShowOptionCaptions(): boolean | undefined {
    return undefined;
  }

  getIfToShowOptionCaptionsOnSubmit(): boolean | undefined {
    return undefined;
  }

  getIfOptionCaptionsAreInGloss(): boolean | undefined {
    return undefined;
  }

  // Answering

  /** Whether what it offers holds the right answer, and a wrong one. */
  canBeAnswered(): boolean {
    return true;
  }

  reset(): void {
    this.hasBeenSubmitted = false;
    this.taskResponse = undefined;
  }

  submitAnswer(): void {
    this.hasBeenSubmitted = true;
  }

  answerHasBeenSubmitted(): boolean {
    return this.hasBeenSubmitted;
  }

  getTaskResponse(): TaskResponse {
    if (!this.hasBeenSubmitted) throw new Error('b7e2054fd1');
    if (!this.taskResponse) this.generateTaskResponse();
    return this.taskResponse!;
  }

  generateTaskResponse(): void {
    this.taskResponse = new TaskResponse({
      ...this.getTaskTypeSpecificTaskResponseFields(),
      when: new Date(),
      taskType: this.taskType,
      answerWasCorrect: this.answerIsCorrect(),
      taskId: this.id,
      givenDuringRepetition: gState.isDoingTaskRepetition,
      lessonId: gState.activeLesson?.getId(),
      mainLuId: this.getMainLu()?.getId(),
      luIdOfOtherLuWhereLackOfRecallWasShown: this.getNonMainLuWhereLackOfRecallWasDemonstrated()?.getId(),
    });
  }

  getTaskTypeSpecificTaskResponseFields(): AnswerFields {
    return {};
  }

  /** What a press on an answer does. One that was given stays as it is, even before the screen shows it. */
  press(changeAnswer: () => void): void {
    if (!this.answerHasBeenSubmitted()) changeAnswer();
  }

  protected publishAnswerState(): void {
    notify('Task answer-state was changed');
  }
}
