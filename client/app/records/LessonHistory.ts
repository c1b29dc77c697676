/*
 * Records what a learner does in one lesson and answers questions about it, such as which steps
 * are done and how many answers were right. Entering a lesson that is done creates a nested
 * record, and from then on `getRun` sends steps and points there and reads them from there. Times
 * of entering and finishing, progress and hash counts are kept on the record they are called on.
 * Recording a step adds it to a list of the run and stamps that run, which also passes it to
 * `noteChange`. Which lists exist depends on the kind of lesson, so the readers allow for a
 * missing one.
 */
import type { ChatStep } from '@/course/ChatStep';
import type { ChatStepOption } from '@/course/ChatStepOption';
import type { ConversationStep } from '@/course/ConversationStep';
import { getIfLessonIsDone } from '@/course/getIfLessonIsDone';
import { getLesson } from '@/course/getLesson';
import { InstructionCompletion } from '@/course/InstructionCompletion';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Lesson } from '@/course/Lesson';
import type { LessonInfoScreen } from '@/course/LessonInfoScreen';
import type { LessonId, LuId } from '@/curriculum/contentTypes';
import type { Task } from '@/tasks/Task';
import type { TaskResponse } from '@/tasks/TaskResponse';
import { ChatStepCompletion } from './ChatStepCompletion';
import { noteChange } from './changes';
import { LessonInfoScreenCompletion } from './LessonInfoScreenCompletion';
import { lessonHistoryFields, reviveFields } from './recordFields';
import type { Stored } from './Stored';

type LearnStep = TaskResponse | InstructionCompletion;
type StaticStep = LanguageUnit | Task | LessonInfoScreen;

/**
 * What the learner did in one lesson. A lesson that is done already is taken again in a record of its own, the redo
 * history: while there is one, steps are written to it and read from it.
 */
export class LessonHistory {
  lessonId!: LessonId;
  /** Normal and static lessons, in the order they happened. */
  taskResponsesAndInstructionCompletions?: LearnStep[];
  lessonInfoScreenCompletions?: LessonInfoScreenCompletion[];
  /** Conversation lessons: the steps shown so far, with their state. They start anew with the app. */
  conversationSteps?: ConversationStep[];
  /** Chat lessons; they start anew with the app. */
  chatStepCompletions?: ChatStepCompletion[];
  /**
   * Set on entering a lesson that is done, and replaced at the next such entry. As long as it is
   * null, this record is itself the run.
   */
  redoHistory: LessonHistory | null = null;
  /**
   * Marks the nested record, so that entering the lesson does not open a redo inside a redo.
   */
  isRedoHistoryObject?: true;
  numberOfPoints!: number;
  progressPercentage?: number;
  /** How often each hand-made task was answered, by its hash. */
  hashCounts?: Record<string, number>;
  fullConvoVidHasBeenPlayed?: true;
  versionHash?: string;
  lastClientUpdate?: Date;
  lastTimeCompleted?: Date;
  lastTimeEntered?: Date;
  numberOfTimesCompletedPreviously?: number;
  objectType = 'LessonHistory' as const;

  /**
   * Needs the id of a lesson that `getLesson` can find, since the kind of lesson decides which
   * lists the record gets.
   */
  constructor(record: Omit<Stored<LessonHistory>, 'objectType'>) {
    if (!record.lessonId) throw new Error('e37c1b0a36');
    const lesson = getLesson(record.lessonId);
    if (!lesson) throw new Error(`Didn't find lessonId ${record.lessonId}`);
    const hasSteps = lesson.isNormalLesson() || lesson.isStaticLesson();
    // The keys after the spread win over the stored ones. Lists that do not fit the kind of lesson
    // become false, conversation and chat lists begin empty whatever was stored, and the version
    // hash is that of the lesson as it is now.
    reviveFields(this, lessonHistoryFields, {
      ...record,
      lessonId: lesson.getId(),
      taskResponsesAndInstructionCompletions: hasSteps && (record.taskResponsesAndInstructionCompletions ?? []),
      lessonInfoScreenCompletions: hasSteps && (record.lessonInfoScreenCompletions ?? []),
      conversationSteps: lesson.isConversationLesson() && [],
      chatStepCompletions: lesson.isChatLesson() && [],
      versionHash: lesson.getVersionHash(),
    });
  }

  /** The record of the run that goes on. */
  private getRun(): LessonHistory {
    return this.redoHistory ?? this;
  }

  getId(): string {
    return `LH_${this.lessonId}`;
  }

  getLessonId(): LessonId {
    return this.lessonId;
  }

  getLesson(): Lesson | undefined {
    if (!this.lessonId) throw new Error('8961d922fd');
    return getLesson(this.lessonId);
  }

  // Recording

  userRespondedToTask(response: TaskResponse): void {
    if (response?.objectType !== 'TaskResponse') throw new Error('fcaca6c076');
    const run = this.getRun();
    // Without such a list, as in a conversation, the push is skipped, but the run is stamped all
    // the same.
    run.taskResponsesAndInstructionCompletions?.push(response);
    run.stamp();
  }

  userCompletedInstruction(languageUnit: LanguageUnit): void {
    const run = this.getRun();
    run.taskResponsesAndInstructionCompletions?.push(
      new InstructionCompletion({ when: new Date(), languageUnitId: languageUnit.getId() }),
    );
    run.stamp();
  }

  userCompletedLessonInfoScreen(screen: LessonInfoScreen): void {
    const run = this.getRun();
    run.lessonInfoScreenCompletions?.push(
      new LessonInfoScreenCompletion({ when: new Date(), lessonInfoScreenId: screen.getId() }),
    );
    run.stamp();
  }

  userCompletedChatStep(chatStep: ChatStep): ChatStepCompletion | undefined {
    // A step with options has to come through `userChoseChatStepOption`, or the choice would be
    // lost.
    if (chatStep.getOptions()) throw new Error('ae5f3a285d');
    return this.addChatStepCompletion(chatStep);
  }

  userChoseChatStepOption(chatStep: ChatStep, option: ChatStepOption): ChatStepCompletion | undefined {
    return this.addChatStepCompletion(chatStep, option);
  }

  /** A step counts once: nothing is recorded when it was completed before. */
  private addChatStepCompletion(chatStep: ChatStep, option?: ChatStepOption): ChatStepCompletion | undefined {
    // Looks in the current run, so a step completed before a redo can be recorded once more in the
    // redo.
    if (this.whetherChatStepHasBeenCompleted(chatStep)) {
      console.log(`Chat step ${chatStep.getId()} was completed before`);
      return undefined;
    }
    const run = this.getRun();
    const completion = new ChatStepCompletion({
      when: new Date(),
      chatStepId: chatStep.getId(),
      textOfChosenOption: option?.getText(),
      luIdOfChosenOption: option?.getLuId(),
      idOfNextChatStep: option?.getIdOfChatStepThisLeadsTo(),
    });
    run.chatStepCompletions?.push(completion);
    run.stamp();
    return completion;
  }

  /**
   * Takes over the caller's array itself, not a copy: what is later pushed to it shows up here as
   * well. The run is not stamped.
   */
  specifyConversationSteps(steps: ConversationStep[]): void {
    this.getRun().conversationSteps = steps;
  }

  clickedContinueFromFullConvo(): void {
    this.getRun().fullConvoVidHasBeenPlayed = true;
  }

  /**
   * Points go to the run. With 10 from the first run, `getNumberOfPoints` starts again at 0 in a
   * redo, while the 10 stay in the outer record.
   */
  addPoints(points: number): void {
    const run = this.getRun();
    run.stamp();
    run.numberOfPoints += points;
  }

  /**
   * Called on the run, so during a redo it is the nested record that gets the time and is handed
   * to `noteChange`.
   */
  private stamp(): void {
    this.lastClientUpdate = new Date();
    noteChange(this);
  }

  // Entering and finishing: these stay with the record itself

  userEnteredLesson(): void {
    // Set before the check, so that the outer record knows the latest entry, too. In a redo the
    // nested record gets its own time through the call below.
    this.lastTimeEntered = new Date();
    const lesson = this.getLesson();
    // The nested record returns here, which ends the recursion after one level.
    if (this.isRedoHistoryObject || !lesson || !getIfLessonIsDone(lesson)) return;
    lesson.processFlow();
    this.initiateRedoObject().userEnteredLesson();
  }

  /**
   * Drops an earlier redo with its steps and points. The steps of this record are left alone.
   */
  initiateRedoObject(): LessonHistory {
    this.redoHistory = new LessonHistory({ lessonId: this.lessonId, isRedoHistoryObject: true });
    return this.redoHistory;
  }

  userFinishedLesson(): void {
    this.lastTimeCompleted = new Date();
  }

  updateProgressPercentage(percentage: number): void {
    if (typeof percentage !== 'number') throw new Error('53f1f40103');
    this.progressPercentage = percentage;
  }

  getProgressPercentage(): number {
    // A missing percentage counts as 0.
    return this.progressPercentage || 0;
  }

  setNumberOfTimesCompletedPreviously(times: number): void {
    this.numberOfTimesCompletedPreviously = times;
  }

  getNumberOfTimesCompletedPreviously(): number | undefined {
    return this.numberOfTimesCompletedPreviously;
  }

  /**
   * Made on first use. The caller gets the live map, and `incrementHashCount` relies on that to
   * write into it.
   */
  getHashCounts(): Record<string, number> {
    this.hashCounts ??= {};
    return this.hashCounts;
  }

  incrementHashCount(hash: string): void {
    // Counted on this record and not on the run, so the counts go on adding up when the lesson is
    // taken again.
    this.getHashCounts()[hash] = this.getHashCount(hash) + 1;
  }

  getHashCount(hash: string): number {
    return this.getHashCounts()[hash] ?? 0;
  }

  getLastTimeCompleted(): Date | undefined {
    return this.lastTimeCompleted;
  }

  getLastTimeEntered(): Date | undefined {
    return this.lastTimeEntered;
  }

  getLastClientUpdate(): Date | undefined {
    return this.lastClientUpdate;
  }

  thisIsARedoHistoryObject(): boolean {
    return !!this.isRedoHistoryObject;
  }

  isInRedoMode(): boolean {
    return !!this.redoHistory;
  }

  getRedoHistory(): LessonHistory | null {
    return this.redoHistory;
  }

  // What was recorded

  getNumberOfPoints(): number {
    return this.getRun().numberOfPoints;
  }

  getTaskResponsesAndInstructionCompletions(): LearnStep[] | undefined {
    return this.getRun().taskResponsesAndInstructionCompletions;
  }

  getLessonInfoScreenCompletions(): LessonInfoScreenCompletion[] | undefined {
    return this.getRun().lessonInfoScreenCompletions;
  }

  getConversationSteps(): ConversationStep[] | undefined {
    return this.getRun().conversationSteps;
  }

  getChatStepCompletions(): ChatStepCompletion[] | undefined {
    return this.getRun().chatStepCompletions;
  }

  getInstructionCompletions(): InstructionCompletion[] {
    const steps = this.getTaskResponsesAndInstructionCompletions() ?? [];
    return steps.filter((step) => step.objectType === 'InstructionCompletion');
  }

  /** Null for chats, which have no tasks. */
  getTaskResponses(): TaskResponse[] | null {
    // Conversations keep an answer inside the step it belongs to, the other lessons in the common
    // list. The steps are therefore asked first.
    const { conversationSteps, taskResponsesAndInstructionCompletions } = this.getRun();
    // The empty list makes `flatMap` skip a step without a response: from four steps of which two
    // were answered come two responses.
    if (conversationSteps) return conversationSteps.flatMap((step) => step.getTaskResponse() ?? []);
    return taskResponsesAndInstructionCompletions?.filter((step) => step.objectType === 'TaskResponse') ?? null;
  }

  getNumberOfInstructionCompletions(): number {
    return this.getInstructionCompletions().length;
  }

  getNumberOfTaskResponses(): number {
    return this.getTaskResponses()?.length ?? 0;
  }

  whetherLuHasBeenInstructed(languageUnit: LanguageUnit): boolean {
    const id = languageUnit.getId();
    return this.getInstructionCompletions().some((completion) => completion.getLanguageUnitId() === id);
  }

  whetherTaskHasBeenRespondedTo(task: Task): boolean {
    const id = task.getId();
    return !!this.getTaskResponses()?.some((response) => response.getTaskId() === id);
  }

  whetherLessonInfoScreenHasBeenCompleted(screen: LessonInfoScreen): boolean {
    const id = screen.getId();
    return !!this.getLessonInfoScreenCompletions()?.some((completion) => completion.getLessonInfoScreenId() === id);
  }

  /**
   * Does the same as `whetherStaticLessonStepHasBeenCompleted`, but a missing step gives an error
   * that names the lesson.
   */
  whetherStaticLessonFlowStepIsCompleted(step: StaticStep): boolean {
    if (!step) throw new Error(`3daf6214ba, ${this.lessonId}`);
    return this.isStaticStepCompleted(step, 'a646e962c8');
  }

  whetherStaticLessonStepHasBeenCompleted(step: StaticStep): boolean {
    return this.isStaticStepCompleted(step, 'c0239473e5');
  }

  /**
   * Each kind of step is looked up in its own way, all of them in the current run. `unknownKind`
   * is the text of the error for another kind and tells which of the two callers it came from.
   */
  private isStaticStepCompleted(step: StaticStep, unknownKind: string): boolean {
    switch (step.objectType) {
      case 'LanguageUnit':
        return this.whetherLuHasBeenInstructed(step);
      case 'Task':
        return this.whetherTaskHasBeenRespondedTo(step);
      case 'LessonInfoScreen':
        return this.whetherLessonInfoScreenHasBeenCompleted(step);
      default:
        throw new Error(unknownKind);
    }
  }

  oneInstructionHasBeenCompletedAndNoTasksHaveBeenRespondedTo(): boolean {
    return this.getNumberOfTaskResponses() === 0 && this.getNumberOfInstructionCompletions() === 1;
  }

  lastThingDoneWasSeeingInstruction(): boolean {
    // Static lessons keep the same list, but the question is allowed for normal ones only.
    if (!this.getLesson()?.isNormalLesson()) throw new Error('56eba974bf');
    // With an empty list there is no last step, and the result is false.
    return this.getTaskResponsesAndInstructionCompletions()?.at(-1)?.objectType === 'InstructionCompletion';
  }

  // Chats

  getChatStepCompletion(chatStep: ChatStep): ChatStepCompletion | null {
    const id = chatStep.getId();
    return this.getChatStepCompletions()?.find((completion) => completion.getChatStepId() === id) ?? null;
  }

  whetherChatStepHasBeenCompleted(chatStep: ChatStep): boolean {
    return !!this.getChatStepCompletion(chatStep);
  }

  /**
   * Tells a step of this visit from one recorded earlier. Throws if the lesson was not entered
   * first, as there is no time to compare with.
   */
  chatStepWasCompletedAfterEnteringLesson(chatStep: ChatStep): boolean {
    if (!this.lastTimeEntered) throw new Error('fcd6492acd');
    const completion = this.getChatStepCompletion(chatStep);
    if (!completion) return false;
    if (!completion.getWhen()) throw new Error('be7136a9e9');
    // Dates compare by their milliseconds; a step completed in the very millisecond of entering
    // does not count as after it.
    return completion.getWhen() > this.lastTimeEntered;
  }

  // Conversations

  /** Nothing for a lesson without such a video. */
  getIfToShowFullConvoVid(): boolean | undefined {
    if (!this.getLesson()?.getFullConvoUrl()) return undefined;
    return !this.getRun().fullConvoVidHasBeenPlayed;
  }

  conversationStepHasBeenAdded(step: ConversationStep): boolean {
    // Steps are matched by their place in the flow, so another object for the same place counts as
    // added.
    return !!this.getConversationSteps()?.some((added) => added.getIndexInFlow() === step.getIndexInFlow());
  }

  whetherLuHasBeenSaidInConversation(luId: LuId): boolean {
    return !!this.getConversationSteps()?.some((step) => step.getLanguageUnitId() === luId);
  }

  getIndexInFlowOfLastConversationStep(): number | null {
    // With `??` the index 0 of a first step is kept; null means that no step has been shown.
    return this.getConversationSteps()?.at(-1)?.getIndexInFlow() ?? null;
  }

  // How it went

  /** The newest run of right answers; null for lessons without a list of answers. */
  getNumberOfCorrectAnswersInARow(): number | null {
    if (!this.getTaskResponsesAndInstructionCompletions()) return null;
    const responses = this.getTaskResponses() ?? [];
    // Counts what follows the last wrong answer. Wrong, right, right: 3 - 1 - 0 = 2. If none is
    // wrong the index is -1, which gives the full length, and for an empty list 0.
    return responses.length - 1 - responses.findLastIndex((response) => !response.getIfAnswerWasCorrect());
  }

  getNumberOfPointsEarned(): number | null {
    const responses = this.getTaskResponses();
    // Null says that nothing was answered, as opposed to a sum of 0 from answers that earned
    // nothing.
    return responses?.length ? responses.reduce((sum, response) => sum + response.getPointsEarned(), 0) : null;
  }

  /** The share of right answers. A chat has none; without any answer it is not a number. */
  getScore0to1(): number | undefined {
    const lesson = this.getLesson();
    if (!lesson) throw new Error('473d2fa977');
    if (lesson.isChatLesson()) return undefined;
    const responses = this.getTaskResponses() ?? [];
    // One wrong and two right answers give 2 / 3. No answers give 0 / 0, so NaN, which
    // `LessonCompletion` leaves out when the score is handed on.
    return responses.filter((response) => response.getIfAnswerWasCorrect()).length / responses.length;
  }
}
