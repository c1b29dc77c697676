import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Lesson } from '@/course/Lesson';
import type { LessonInfoScreen } from '@/course/LessonInfoScreen';
import type { Task } from '@/tasks/Task';

/** A unit that the lesson teaches. */
export interface LearnLuStuff {
  learnLu: LanguageUnit;
  /** Entries that ask for it or one of its fragments. */
  entryCount: number;
}

/** A unit that tasks can ask for: one that the lesson teaches, or a fragment of one. */
export interface TaskLuStuff {
  learnLu: LanguageUnit;
  taskLu: LanguageUnit;
  learnLuStuff: LearnLuStuff;
  entryCount: number;
  /** Its signs, as far as the lesson has them. */
  prereqLUs: Set<LanguageUnit>;
  prereqLUs_notYetInstructed: Set<LanguageUnit>;
  prereqLUs_instructed: Set<LanguageUnit>;
  prereqLUs_inPriorLesson: Set<LanguageUnit>;
  prereqLUs_notTaught: Set<LanguageUnit>;
  staticTasks?: Task[];
  hasHardTask?: boolean;
  hasHardTaskCapacity?: boolean;
  /** How many signs a sentence has. */
  glossLUsCount?: number;
  issueArr: string[];
}

/** One place of the lesson: it introduces a unit, or asks for one. */
export interface EntryObj {
  learnLu: LanguageUnit;
  isInstruction?: boolean;
  taskLu?: LanguageUnit;
  taskLuStuff?: TaskLuStuff;
  staticTasks?: Task[];
  hasHardTaskCapacity?: boolean;
  task?: Task;
  /** Asked only when the entry ends among the last two. */
  hardTask?: Task;
  infoScreens?: LessonInfoScreen[];
  /** The wrong text of an introduction. */
  easyAlternative?: string;
  easyAlternativeIsLuh?: boolean;
}

/** Everything that the making of one lesson has found out so far. Each step reads and extends it. */
export interface LessonVarObj {
  lesson: Lesson;
  learnLUs: readonly LanguageUnit[];
  /** What the lesson teaches, then the fragments. */
  lusAny: Set<LanguageUnit>;
  luSentences: Set<LanguageUnit>;
  lengthTarget: number;
  lusPriorLessonsIdSet: Set<string>;
  /** The glosses that name a sign in some sentence of the lesson. */
  lessonGlossKeys: Set<string>;

  // How far the signs of units make up their gloss
  lusWith_fullGlossAlernativesCoverage: Set<LanguageUnit>;
  lusWith_someGlossAlernativesCoverage: Set<LanguageUnit>;
  sentenceLUs_noGlossAlernativesCoverage: Set<LanguageUnit>;
  lusWith_glossLUsDontCoverTheGloss: Set<LanguageUnit>;
  lusWith_glossLUsCoverTheGloss: Set<LanguageUnit>;
  sentenceLUs_glossOverlapsFound: Set<LanguageUnit>;
  sentenceLUs_noCustomGloss: Set<LanguageUnit>;
  sentenceLUs_noGlossLUsFound: Set<LanguageUnit>;

  // What can be asked. Each record is in exactly one of the three last sets.
  taskLuStuffArr: TaskLuStuff[];
  taskLuStuffArr_byLearnLuId: Map<string, TaskLuStuff[]>;
  /** A sign can be a fragment of several units. */
  taskLuStuff_byTaskLuId: Map<string, TaskLuStuff[]>;
  taskLuStuffSet_notInstructed: Set<TaskLuStuff>;
  taskLuStuffSet_instructedNotReady: Set<TaskLuStuff>;
  taskLuStuffSet_instructedReady: Set<TaskLuStuff>;
  learnLUs_instructed: Set<LanguageUnit>;

  // What teachers wrote
  staticTasks: Set<Task>;
  /** Every hand-written task, placed or not. */
  tasksNotAdded: Task[];
  tasksAdded: Set<Task>;
  hashesTasksAdded: Set<string>;
  luId_replacementTask_nonHard: Map<string, Task>;
  customInstructOptions: Map<string, string[]>;
  answerCountStatics_highestCount: number;
  answerCountStatics_lowestCount: number;
  specifySignSequence_minLengthHard: number;
  infoScreens: LessonInfoScreen[];
  luId_glossMismatch: Map<string, string>;

  entryArr: EntryObj[];
  mainFlow: (Task | LessonInfoScreen)[];
  taskArrLast2Hard: Task[];
  taskArrLast2Normal: Task[];
  /** For developers and editors. */
  issueArr: string[];
  logArrs: FilterLog<TaskLuStuff>[];
}

export type FilterLog<T> = { Description: string; newArr: T[]; removed: T[] }[];
