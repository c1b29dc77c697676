/*
 * Collects the parameters of a lesson's hand-written tasks: those listed for the whole lesson,
 * then those read from each unit's handcrafted values. The result replaces the lesson's own list,
 * from which generateStaticTasks then builds tasks.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Lesson } from '@/course/Lesson';
import { leaveOutUnreadable } from '@/course/leaveOutUnreadable';
import type { OneOrList, StaticTaskParams } from '@/curriculum/contentTypes';
import { getHandcraftedValues } from './getHandcraftedValues';
import { handwrittenKinds } from './handwrittenKinds';
import type { LessonVarObj } from './LessonVarObj';

type Params = OneOrList<StaticTaskParams>;

/** What the content itself lists for a lesson, before anything was added. */
const paramsFromContent = new WeakMap<Lesson, Params[]>();

/** Reads what teachers wrote for each unit, and adds it to the tasks that are written for the whole lesson. */
export function generateStaticTaskParamArr(varObj: LessonVarObj): void {
  const { lesson } = varObj;
  // The list is overwritten below, so a second run has to start from the remembered one. Otherwise
  // the units' tasks would be added again with each run.
  const ofLesson = paramsFromContent.get(lesson) ?? lesson.getStaticTaskParamArr() ?? [];
  paramsFromContent.set(lesson, ofLesson);
  // Several records can share a taskLu; the set has each unit read once.
  const taskLus = new Set(varObj.taskLuStuffArr.map((record) => record.taskLu));
  lesson.staticTaskParamArr = [...ofLesson, ...[...taskLus].flatMap((taskLu) => readUnit(taskLu, varObj))];
}

function readUnit(taskLu: LanguageUnit, varObj: LessonVarObj): Params[] {
  return Object.entries(getHandcraftedValues(varObj.lesson, taskLu)).flatMap(([name, value]) => {
    const kind = handwrittenKinds.get(name);
    // For a per-item kind, a list of two values is read twice; for others, the list is one value.
    const items: unknown[] = kind?.isPerItem && Array.isArray(value) ? value : [value];
    return items.flatMap((item) => {
      const params = leaveOutUnreadable(varObj.lesson, `${name}, ${taskLu.id}`, () => {
        if (kind) return kind.read(item, taskLu, varObj);
        throw new Error(`Not supported: ${name}, within ${taskLu.id}, value ${JSON.stringify(value)}`);
      });
      return params ? [params] : [];
    });
  });
}
