/*
 * Decides what a lesson shows next and how far the learner has come. Answers and seen signs are
 * logged first, which updates streaks, progress and the tasks to repeat; setNextElement then moves
 * the index and may add hard tasks, reorder waiting ones or insert encouragement. All of this
 * happens in one growing list, where additions go at or behind the current place, so what has been
 * shown stays put. Progress and the finished flag are copied to gState for the rest of the app.
 */
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { addVideoIdsToPreload } from '@/course/addVideoIdsToPreload';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Lesson } from '@/course/Lesson';
import type { VideoId } from '@/curriculum/contentTypes';
import { getLeastAlike } from '@/tasks/getLeastAlike';
import type { Task } from '@/tasks/Task';
import type { TaskResponse } from '@/tasks/TaskResponse';
import { transText } from '@/texts/transText';
import { addLuIllustrationsToPreload } from './addLuIllustrationsToPreload';
import { FlowScreen } from './FlowScreen';
import { makeEncouragement } from './makeEncouragement';
import type { FlowElement } from './showElement';

interface Params {
  lesson: Lesson;
  mainFlow: FlowElement[];
  taskArrLast2Hard?: Task[];
  /**
   * Used here for preloading alone; the flow takes the hard ones.
   */
  taskArrLast2Normal?: Task[];
  noCongratScreens?: boolean;
  noMistakeRedo?: boolean;
  noLast2?: boolean;
}

const isTask = (element: FlowElement) => element.objectType === 'Task';

/**
 * One run through a normal or static lesson: the main flow, then the missed tasks again, then two hard ones, with words of
 * encouragement on the way. The lesson holds it in memory, so that the learner can leave and come back.
 */
export class LessonFlowState {
  noCongratScreens: boolean;
  /** A missed task doesn't come back and counts as done. */
  noMistakeRedo: boolean;
  noLast2: boolean;
  lesson: Lesson;
  /**
   * Stays as given: its length is part of the total that progress is measured against.
   */
  mainFlow: readonly FlowElement[];
  /** The main flow and what came to it on the way. The same task may stand there several times. */
  flow: FlowElement[];
  currentElement: FlowElement | undefined;
  taskArrLast2Hard?: Task[];
  taskArrLast2Normal?: Task[];
  mistakeStreak = 0;
  correctStreak = 0;
  progressPercentage = 0;
  /**
   * Steps that are done. A missed task counts once it is right, or at once under noMistakeRedo.
   */
  progressCount = 0;
  currentIndex = 0;
  wrongAnswerCount = 0;
  /** The streaks that got their word: "5-correct". */
  streaksScreensCovered = new Set<string>();
  /** The current element, once it was recorded as seen. */
  lastElement?: FlowElement;
  /**
   * Also true when there was nothing to move: it means that the question is settled.
   */
  last2haveBeenMoved = false;
  lessonIsFinished = false;

  constructor(params: Params) {
    this.noCongratScreens = !!params.noCongratScreens;
    this.noMistakeRedo = !!params.noMistakeRedo;
    this.noLast2 = !!params.noLast2;
    this.lesson = params.lesson;
    this.mainFlow = params.mainFlow;
    // A copy, since the flow is pushed to and spliced, while mainFlow must keep its length.
    this.flow = [...params.mainFlow];
    this.currentElement = params.mainFlow[0];
    this.taskArrLast2Hard = params.taskArrLast2Hard;
    this.taskArrLast2Normal = params.taskArrLast2Normal;
  }

  getFlow(): FlowElement[] {
    return this.flow;
  }

  getCurrentElement() {
    return this.currentElement;
  }

  getCurrentIndex(): number {
    return this.currentIndex;
  }

  getProgressPercentage(): number {
    return this.progressPercentage;
  }

  getIfFinished(): boolean {
    return this.lessonIsFinished;
  }

  setAsJustFinished(): void {
    this.lessonIsFinished = true;
    gState.lessonWasJustFinished = true;
  }

  // What the learner did

  logTaskAnswer(task: Task, response: TaskResponse): void {
    if (response.getIfAnswerWasCorrect()) {
      this.correctStreak += 1;
      this.mistakeStreak = 0;
    } else {
      this.correctStreak = 0;
      this.mistakeStreak += 1;
      this.wrongAnswerCount += 1;
      if (!this.noMistakeRedo) {
        this.askAgainLater(task);
        // Leaves before the step is counted, so the bar stands still until the task is answered
        // right.
        return;
      }
    }
    this.countStep();
  }

  private askAgainLater(task: Task): void {
    // The caller has already raised the count, so 1 means the first miss. The review is announced
    // once, and later misses line up behind it.
    if (this.wrongAnswerCount === 1) {
      const text = transText('Let’s review the exercises you missed!');
      this.flow.push(new FlowScreen({ type: 'REVIEW-MISTAKES', text }));
    }
    this.flow.push(task);
  }

  logInstructionCompletion(instruction: LanguageUnit): void {
    this.lastElement = instruction;
    this.countStep();
  }

  private countStep(): void {
    this.progressCount += 1;
    this.updateProgressPercentage();
  }

  /** Info screens and encouragement don't count: such a run may end below 100. */
  updateProgressPercentage(): void {
    // Three main elements and two hard tasks make five, so each step adds 20. The hard tasks are
    // in the total from the start, or the bar would fall back when they join.
    this.progressPercentage = (this.progressCount * 100) / (this.mainFlow.length + this.getLast2Count());
    gState.progressPercentage = this.progressPercentage;
    // The run is finished with the last answer, while that task is still the current element.
    if (this.progressPercentage >= 100) this.setAsJustFinished();
    gState.lessonFlowStepsAheadNumberEstimate = this.getStepsAheadNumberEstimate();
  }

  getStepsAheadNumberEstimate(): number {
    // With six in the flow, index 2 and two hard tasks pending: 6 - 2 - 1 + 2 = 5. Screens still
    // to be added are not foreseen, hence an estimate.
    return this.flow.length - this.currentIndex - 1 + (this.last2ArePending() ? this.getLast2Count() : 0);
  }

  // Moving on

  setNextElement(): void {
    this.lastElement = undefined;
    if (!this.currentElement) {
      this.currentElement = this.flow[0];
      return;
    }
    // The checks below look at the place that is about to be shown, so the index moves first.
    this.currentIndex += 1;
    // Before the reordering, which waits for the flag that this sets.
    if (this.last2ArePending() && this.mainFlowIsDone()) this.moveLast2ToFlow();
    // Not earlier: the main flow keeps the order it was given.
    if (this.last2haveBeenMoved) this.avoidRepetition();
    // After the reordering, as a screen at the current place would leave that nothing to do. At
    // most one screen is added for each move.
    if (this.getIfTimeForCongratularyScreen()) this.addCongratularyScreen();
    else if (this.getIfTimeForPepTalkScreen()) this.addPepTalkScreen();

    // Read last, because the steps above may have put something else in this place. A task is then
    // reset, since a repeated one is the same object and still holds its old answer.
    this.currentElement = this.flow[this.currentIndex];
    // Covers runs whose progress stayed below 100.
    if (!this.currentElement) this.setAsJustFinished();
    else if (this.currentElement.objectType === 'Task') this.currentElement.reset();
  }

  /** Some lessons have only one that is hard, or none. */
  private getLast2Count(): number {
    return this.noLast2 ? 0 : (this.taskArrLast2Hard?.length ?? 0);
  }

  private last2ArePending(): boolean {
    return !this.noLast2 && !this.last2haveBeenMoved;
  }

  private mainFlowIsDone(): boolean {
    // The main part is over at the end of the list or where the review begins. In the second case
    // the hard tasks are added behind the misses known so far, and later misses come after them.
    const next = this.flow[this.currentIndex];
    return !next || (next.objectType === 'FlowScreen' && next.getType() === 'REVIEW-MISTAKES');
  }

  moveLast2ToFlow(): void {
    if (this.noLast2) {
      report('7d03e6b1fa');
      return;
    }
    // Set before the early return below, so that it isn't tried again at the next step.
    this.last2haveBeenMoved = true;
    // Where mistakes aren't repeated, a single one is enough to drop the hard tasks.
    if (!this.taskArrLast2Hard?.length || (this.noMistakeRedo && this.wrongAnswerCount)) return;
    const text = transText('Great work! Let’s make this a bit harder…');
    this.flow.push(new FlowScreen({ type: 'EXTRA-CHALLENGE', text }), ...this.taskArrLast2Hard);
  }

  /** Two tasks about one sign may both have been missed, and so may the last one that was asked. Others go first. */
  private avoidRepetition(): void {
    const { flow, currentIndex } = this;
    // Looks past screens: the task before an announcement counts as the last one too.
    const last = flow.slice(0, currentIndex).findLast(isTask);
    // Tasks change places only up to the next element of another kind, so a hard task can't slip
    // in front of its announcement. With none ahead, the search gives -1 and the rest of the flow
    // is taken.
    const end = flow.findIndex((element, i) => i >= currentIndex && !isTask(element));
    const waiting = flow.slice(currentIndex, end < 0 ? undefined : end).filter(isTask);
    const [next] = getLeastAlike(waiting, last);
    // After House, the waiting House and Ball become Ball and House. The search starts at the
    // current place, since the same object may also stand earlier. The inner splice takes the task
    // out before the outer one puts it back.
    if (next) flow.splice(currentIndex, 0, ...flow.splice(flow.indexOf(next, currentIndex), 1));
  }

  // Encouragement, once for each streak

  getIfTimeForCongratularyScreen(): boolean {
    // No two screens in a row, and no praise once the flow has run out.
    if (this.noCongratScreens || this.comesFromFlowScreen() || this.currentIndex >= this.flow.length) return false;
    // The streak is marked as covered by the check itself, so it must come last: a refusal above
    // leaves the praise open.
    return [5, 10].includes(this.correctStreak) && this.coverStreak(`${this.correctStreak}-correct`);
  }

  getIfTimeForPepTalkScreen(): boolean {
    // No comfort either when just one element is left.
    if (this.comesFromFlowScreen() || this.currentIndex === this.flow.length - 1) return false;
    return this.mistakeStreak === 3 && this.coverStreak('3-wrong');
  }

  private comesFromFlowScreen(): boolean {
    return this.flow[this.currentIndex - 1]?.objectType === 'FlowScreen';
  }

  /**
   * Tells whether the streak is new and marks it in the same call; asking twice gives true, then
   * false.
   */
  private coverStreak(name: string): boolean {
    const isNew = !this.streaksScreensCovered.has(name);
    this.streaksScreensCovered.add(name);
    return isNew;
  }

  addCongratularyScreen(): void {
    if (!this.correctStreak) throw new Error('4c82af6e09');
    this.insert(makeEncouragement('WELL-DONE', gState.congratularyStrLog, this.correctStreak));
  }

  addPepTalkScreen(): void {
    this.insert(makeEncouragement('PEP-TALK', gState.pepTalkStrLog));
  }

  private insert(screen: FlowScreen): void {
    // What stood here moves back by one and follows the screen. The index stays, so the screen is
    // what comes next.
    this.flow.splice(this.currentIndex, 0, screen);
  }

  // Media to preload: all of it, or only what each part begins with

  getVideoIdsForSigns(firstOnly?: boolean): Set<VideoId> {
    const videoIds = new Set<VideoId>();
    for (const element of this.getElementsToPreload(firstOnly)) addVideoIdsToPreload(element, videoIds);
    return videoIds;
  }

  getLUsForLuIllustrations(firstOnly?: boolean): Set<LanguageUnit | VideoId> {
    const units = new Set<LanguageUnit | VideoId>();
    for (const element of this.getElementsToPreload(firstOnly)) addLuIllustrationsToPreload(element, units);
    return units;
  }

  private getElementsToPreload(firstOnly?: boolean): FlowElement[] {
    // Once the hard tasks are moved they are found in the flow, and the normal ones are no longer
    // needed.
    const last = this.last2ArePending() ? [this.taskArrLast2Hard ?? [], this.taskArrLast2Normal ?? []] : [];
    // Taking the first of each part covers both the start of the lesson and the start of its last
    // tasks.
    return [this.flow, ...last].flatMap((part) => (firstOnly ? part.slice(0, 1) : part));
  }
}
