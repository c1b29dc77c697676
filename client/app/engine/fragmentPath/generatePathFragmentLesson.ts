/*
 * Turns a lesson into a fresh LessonFlowState through a fixed chain of steps that share and change
 * one LessonVarObj. The first steps collect the units and build the tasks written for them, the
 * next lay out the entries, and the following ones put tasks into those entries. The last steps
 * look for issues, derive the flow from the entries and set it on the lesson. Steps read what
 * earlier ones left behind, so their order matters.
 */
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { isOnDevServer } from '@/core/mayUseDevTools';
import { registry } from '@/core/registry';
import type { Lesson } from '@/course/Lesson';
import { pickRandom } from '@/tasks/pickRandom';
import { LessonFlowState } from '../LessonFlowState';
import { traced } from '../traced';
import { addFallbackTasks } from './addFallbackTasks';
import { addInfoScreensToEntryArr } from './addInfoScreensToEntryArr';
import { addStaticTaskEntryCounts } from './addStaticTaskEntryCounts';
import { addTasksFlow } from './addTasksFlow';
import { classifyGlossLUs } from './classifyGlossLUs';
import { countHardStaticTasks } from './countHardStaticTasks';
import { createLessonVarObj } from './createLessonVarObj';
import { ensureHardTasksAreTowardsEnd } from './ensureHardTasksAreTowardsEnd';
import { generateInstructionTask } from './generateInstructionTask';
import { generateStaticTaskParamArr } from './generateStaticTaskParamArr';
import { generateStaticTasks } from './generateStaticTasks';
import { initEntryArr } from './initEntryArr';
import { fillLessonGlossKeys, initLuStuffArr } from './initLuStuffArr';
import { insertDontInstructsInEntryArr } from './insertDontInstructsInEntryArr';
import type { LessonVarObj } from './LessonVarObj';
import { lookForGlossMismatches } from './lookForGlossMismatches';
import { lookForIssues } from './lookForIssues';
import { placeStaticTasksInEntryArr } from './placeStaticTasksInEntryArr';
import { seeWhereHardTasksFit } from './seeWhereHardTasksFit';
import { tryHardTaskGeneration } from './tryHardTaskGeneration';

declare module '@/core/registry' {
  interface Registry {
    /** How the last such lesson came to be. */
    lessonVarObj: LessonVarObj;
  }
}

/**
 * Gives a lesson a new run that is made from what teachers wrote for each of its units: signs are introduced by a guess,
 * sentences are asked for in parts. Repetition lessons only ask.
 */
export const generatePathFragmentLesson = traced(
  'generatePathFragmentLesson',
  (lesson: Lesson | null = gState.activeLesson): LessonVarObj => {
    // Thrown before gState.activeLesson changes, for a missing lesson as well as for one that
    // teaches no units.
    if (!lesson?.getLearnLUs().length) throw new Error(`c4e7a1906b, ${lesson?.getId()}`);
    // Wrong options depend on it.
    gState.activeLesson = lesson;
    const varObj = createLessonVarObj(lesson);
    // Registered before the steps run, so that the state of a run that throws halfway can still be
    // looked at.
    registry.lessonVarObj = varObj;

    if (isDevMode || isOnDevServer()) lookForGlossMismatches(varObj);
    classifyGlossLUs({ lesson, luSentences: varObj.luSentences, varObj });
    initLuStuffArr(varObj);
    fillLessonGlossKeys(varObj);

    seeWhereHardTasksFit(varObj);
    generateStaticTaskParamArr(varObj);
    generateStaticTasks(varObj);
    // Can be judged only after generateStaticTasks, which hands the tasks to the records. A unit
    // with nothing but a replacement task counts too.
    const hasTasks = varObj.taskLuStuffArr.some((record) => record.staticTasks);
    if (!hasTasks) throw new Error(`Nobody wrote tasks for ${lesson.getId()}`);
    countHardStaticTasks(varObj);
    addStaticTaskEntryCounts(varObj);

    initEntryArr(varObj);
    addInfoScreensToEntryArr(varObj);
    insertDontInstructsInEntryArr(varObj);
    placeStaticTasksInEntryArr(varObj);
    // Comes once the entries are laid out, since a wrong text may be taken from signs that are
    // introduced further ahead.
    generateInstructionTasks(varObj);
    // Moves whole entry objects, so the tasks that are already set on them move along.
    ensureHardTasksAreTowardsEnd(varObj);
    tryHardTaskGeneration(varObj);
    addFallbackTasks(varObj);

    lookForIssues(varObj);
    addTasksFlow(varObj);
    const { mainFlow, taskArrLast2Hard, taskArrLast2Normal } = varObj;
    // Checked before setFlowState, so that the lesson isn't given an empty run.
    if (!mainFlow.length) throw new Error(`There is nothing to ask in ${lesson.getId()}`);
    lesson.setFlowState(new LessonFlowState({ lesson, mainFlow, taskArrLast2Hard, taskArrLast2Normal }));
    return varObj;
  },
);

function generateInstructionTasks(varObj: LessonVarObj): void {
  for (const entryObj of varObj.entryArr) {
    if (!entryObj.isInstruction) continue;
    const { learnLu } = entryObj;
    // Units without custom options get undefined here, which makes generateInstructionTask choose
    // a wrong text itself.
    const options = varObj.customInstructOptions.get(learnLu.getId());
    generateInstructionTask({ learnLu, entryObj, varObj, customOption: options && pickRandom(options) });
  }
}
