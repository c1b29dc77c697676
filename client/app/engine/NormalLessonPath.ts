/*
 * Builds the sequence of introductions and tasks for one lesson. All tasks are made first and
 * stored by unit; then a loop takes either the next introduction or a waiting task, and
 * introducing a unit releases its tasks. Counters by type and by unit steer which task is made
 * next, so the order of the steps in generate influences the mix. Info screens are inserted last
 * and don't affect the pacing.
 */
import { prodWrap } from '@/core/prodWrap';
import { shuffleInPlace } from '@/core/shuffleInPlace';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Lesson } from '@/course/Lesson';
import type { TaskTypeName } from '@/curriculum/contentTypes';
import { generateFillInGlossHole } from '@/tasks/generateFillInGlossHole';
import { generateTask } from '@/tasks/generateTask';
import { getLeastAlike } from '@/tasks/getLeastAlike';
import { getGlossLuReferenceCacheObj, getSignsOfGloss } from '@/tasks/glossReferences';
import { pickRandom } from '@/tasks/pickRandom';
import type { Task } from '@/tasks/Task';
import type { Task_GlossHole } from '@/tasks/Task_GlossHole';
import { desiredFrequencyByTaskType, getTaskTypeNames, taskTypeDescriptors } from '@/tasks/taskTypeDescriptors';
import { getLengthTarget } from './getLengthTarget';
import { getLessonInfoScreenAfter } from './getLessonInfoScreenAfter';
import type { FlowElement } from './showElement';

/**
 * Serves both as the cap in makeHardTasks and as the number of places that fillUp leaves free,
 * even when fewer hard tasks could be made.
 */
const MOST_HARD_TASKS = 2;
/** The first is harder. */
const HARD_TYPES: TaskTypeName[] = [
  'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE',
  'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS',
];
/**
 * Only the choice by deficit respects this set. makeHardTasks names its type outright, so the
 * first type here can still appear at the end.
 */
const TYPES_TO_AVOID = new Set<TaskTypeName>([
  'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS',
  'SEE_SIGN_SENTENCE_WRITE_TRANSLATION_WITH_WORD_BUTTONS',
]);

const isAllowed = (unit: LanguageUnit, taskType: TaskTypeName) => taskTypeDescriptors[taskType].isAllowed(unit);

/**
 * The making of one run through a normal lesson. Signs are introduced in the lesson's order, each is asked for soon after,
 * and two hard tasks are kept for the end. Nothing outside changes.
 */
export class NormalLessonPath {
  private readonly luArr: LanguageUnit[];
  private taskGenCount = 0;
  private readonly taskCountByType = new Map<string, number>();
  /**
   * Counts tasks that ask for a unit, including hard ones. A hole task that introduces a sentence
   * is counted by type only, so the sentence doesn't pass for already asked.
   */
  private readonly taskCountByLu = new Map<LanguageUnit, number>();
  /** Tasks wait here until their sign has been introduced. */
  private readonly tasksByLu = new Map<LanguageUnit, Task[]>();
  private readonly taskStack: Task[] = [];
  /**
   * Taken from the front, despite the name, which keeps the lesson's order.
   */
  private readonly instructionStack: (LanguageUnit | Task_GlossHole)[];
  private readonly mainFlow: FlowElement[] = [];
  private instructionPushCount = 0;
  private taskPushCount = 0;
  private readonly taskArrLast2Hard: Task[] = [];

  constructor(private readonly lesson: Lesson) {
    this.luArr = lesson.getLearnLUs();
    // Without units there would be nothing to introduce, and fillUp would have nothing to pick
    // from.
    if (!this.luArr.length) throw new Error(`5f3a90c7be, ${lesson.getId()}`);
    this.instructionStack = [...this.luArr];
  }

  /**
   * Meant for one call per instance, since the stacks are used up and the counters and flow keep
   * what the first call left.
   */
  generate() {
    // Shuffles a copy, so chance decides which units get which tasks while luArr and the
    // introductions stay in order.
    const units = shuffleInPlace([...this.luArr]);
    const withHole = units.filter((unit) => isAllowed(unit, 'FILL_IN_GLOSS_HOLE'));
    // Hole tasks come first so that their type already weighs in when the later types are chosen.
    for (const unit of withHole) this.introduceByGlossHole(unit);

    const ordered = [...units.filter((unit) => !withHole.includes(unit)), ...withHole];
    const askedAtEnd = this.makeHardTasks(ordered);
    // Units with a hard task at the end get no task here, though fillUp may still give them one.
    for (const unit of ordered) if (!askedAtEnd.has(unit)) this.addTask(unit);
    // Makes one task of an ordinary type for each unit that has a hard one, returned beside the
    // hard tasks and not placed in the flow.
    const taskArrLast2Normal = [...askedAtEnd].map((unit) => this.makeTask(unit));
    this.fillUp();

    while (this.instructionStack.length || this.taskStack.length) {
      if (this.isTimeForTask()) this.pushTaskFromStackToFlow();
      else this.pushInstructionToFlow();
    }
    return { mainFlow: this.withInfoScreens(), taskArrLast2Hard: this.taskArrLast2Hard, taskArrLast2Normal };
  }

  // Making tasks

  /** A sentence with signs that the lesson teaches isn't just shown: the learner finds the one that is missing in it. */
  private introduceByGlossHole(sentence: LanguageUnit): void {
    // The hole for any other unit is in a sentence around it.
    if (!getGlossLuReferenceCacheObj().sentencesWithReferences.has(sentence)) return;
    if (!getSignsOfGloss(sentence).some(({ sign }) => this.luArr.includes(sign))) return;
    // The entry is replaced only after the task exists. If generating throws, the sentence keeps
    // its place and is simply shown.
    prodWrap(() => {
      const task = generateFillInGlossHole(sentence);
      this.instructionStack[this.instructionStack.indexOf(sentence)] = task;
      this.countTask(task);
    }, `No gloss hole for ${sentence.getId()}`);
  }

  private makeHardTasks(units: LanguageUnit[]): Set<LanguageUnit> {
    const asked = new Set<LanguageUnit>();
    for (const taskType of HARD_TYPES) {
      // Candidates of the first type use up the places before the second type gets a turn. A unit
      // allowed for both can receive both tasks, in which case the set holds it once.
      for (const unit of shuffleInPlace(units.filter((candidate) => isAllowed(candidate, taskType)))) {
        if (this.taskArrLast2Hard.length === MOST_HARD_TASKS) return asked;
        this.taskArrLast2Hard.push(this.makeTask(unit, taskType));
        this.countTaskOf(unit);
        asked.add(unit);
      }
    }
    return asked;
  }

  private addTask(unit: LanguageUnit): void {
    this.tasksByLu.set(unit, [...(this.tasksByLu.get(unit) ?? []), this.makeTask(unit)]);
    this.countTaskOf(unit);
  }

  /** Further tasks until the lesson is long enough. */
  private fillUp(): void {
    // With a target of 20, five introductions and four tasks so far, 20 - 2 - 5 - 4 leaves nine to
    // add. It is computed once, before the loop, because each added task raises the count. A
    // negative result adds nothing.
    const missing = getLengthTarget() - MOST_HARD_TASKS - this.instructionStack.length - this.getTaskCount();
    for (let i = 0; i < missing; i++) this.addTask(this.pickUnitAskedLeast());
  }

  /** Words before sentences. Whoever was asked twice takes turns with all others. */
  private pickUnitAskedLeast(): LanguageUnit {
    const getUnits = (times: number, isWord: boolean) =>
      this.luArr.filter((unit) => unit.getIfWord() === isWord && (this.taskCountByLu.get(unit) ?? 0) === times);
    // The order is words never asked, sentences never asked, words asked once, sentences asked
    // once. The first group that isn't empty wins; when all are empty, the pick is from the whole
    // lesson.
    const groups = [0, 1].flatMap((times) => [getUnits(times, true), getUnits(times, false)]);
    return pickRandom(groups.find((group) => group.length) ?? this.luArr);
  }

  private getTaskCount(): number {
    return [...this.tasksByLu.values()].flat().length;
  }

  /**
   * The default type is chosen before this task is counted, so the deficit reflects earlier tasks
   * only.
   */
  private makeTask(unit: LanguageUnit, taskType = this.chooseTaskTypeByDeficit(unit)): Task {
    const task = generateTask({ languageUnit: unit, taskType });
    if (!task) throw new Error(`b91e64d0f7, ${unit.getId()}, ${taskType}`);
    this.countTask(task);
    return task;
  }

  private countTask(task: Task): void {
    const type = task.getTaskType();
    this.taskCountByType.set(type, (this.taskCountByType.get(type) ?? 0) + 1);
    this.taskGenCount += 1;
  }

  private countTaskOf(unit: LanguageUnit): void {
    this.taskCountByLu.set(unit, (this.taskCountByLu.get(unit) ?? 0) + 1);
  }

  /** The type that is furthest behind its desired frequency. */
  private chooseTaskTypeByDeficit(unit: LanguageUnit): TaskTypeName {
    const types = getTaskTypeNames().filter(
      (type) => desiredFrequencyByTaskType[type] && !TYPES_TO_AVOID.has(type) && isAllowed(unit, type),
    );
    // This fallback is used without asking isAllowed; makeTask throws if no such task can be made.
    if (!types.length) return 'SEE_TRANSLATION_PICK_FROM_2_SIGN_OPTIONS';
    // With no task made yet, the share below would divide by zero.
    if (!this.taskGenCount) return pickRandom(types);
    // With ten tasks made, a type wanted at 0.3 and used twice is 0.1 behind, while one wanted at
    // 0.2 and never used is 0.2 behind and wins. Shuffling first makes ties random, since reduce
    // keeps the earlier of two equals.
    const getDeficit = (type: TaskTypeName) =>
      desiredFrequencyByTaskType[type] - (this.taskCountByType.get(type) ?? 0) / this.taskGenCount;
    return shuffleInPlace(types).reduce((best, type) => (getDeficit(type) > getDeficit(best) ? type : best));
  }

  // Putting them in order

  /** Introductions run one to three places ahead of the tasks. */
  private isTimeForTask(): boolean {
    // Once one stack is empty the other is simply drained.
    if (!this.taskStack.length || !this.instructionStack.length) return !!this.taskStack.length;
    const ahead = this.instructionPushCount - this.taskPushCount;
    // The first task needs a lead of exactly two. Later, a lead of one brings an introduction,
    // three brings a task, and two is decided by chance, with a task in about 35 of 100 cases.
    if (ahead !== 2 || !this.taskPushCount) return ahead >= 2;
    return Math.random() < 0.35;
  }

  private pushInstructionToFlow(): void {
    const instruction = this.instructionStack.shift()!;
    this.mainFlow.push(instruction);
    this.instructionPushCount += 1;
    const unit = instruction.objectType === 'Task' ? instruction.getSignLu() : instruction;
    // Tasks become available only here, after their unit has entered the flow, so none can precede
    // its introduction.
    this.taskStack.push(...((unit && this.tasksByLu.get(unit)) ?? []));
  }

  /** Never the same question twice in a row, if it can be helped: a sign with many tasks can't wait until it is alone. */
  private pushTaskFromStackToFlow(): void {
    const last = this.mainFlow.at(-1);
    const tasks = getLeastAlike(this.taskStack, last?.objectType === 'Task' ? last : undefined);
    // Prefers the unit with the most tasks waiting: with three for one sign and one for another,
    // the first goes next. Leaving it for later would pile up its tasks at the end with nothing to
    // put between them.
    const countWaiting = (task: Task) =>
      this.taskStack.filter((other) => other.getMainLu() === task.getMainLu()).length;
    const most = Math.max(...tasks.map(countWaiting));
    const task = pickRandom(tasks.filter((candidate) => countWaiting(candidate) === most));
    this.taskStack.splice(this.taskStack.indexOf(task), 1);
    this.mainFlow.push(task);
    this.taskPushCount += 1;
  }

  private withInfoScreens(): FlowElement[] {
    const { lesson } = this;
    const opening = getLessonInfoScreenAfter({ lesson, isLessonStart: true });
    const flow = this.mainFlow.flatMap((element) => {
      // A sentence introduced by a hole task is not a LanguageUnit element, so no screen is looked
      // up for it.
      const isSign = element.objectType === 'LanguageUnit';
      const following = isSign && getLessonInfoScreenAfter({ lesson, luToComeAfter: element });
      return following ? [element, following] : [element];
    });
    return opening ? [opening, ...flow] : flow;
  }
}
