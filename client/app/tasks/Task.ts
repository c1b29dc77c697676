import type { Task_GlossHole } from './Task_GlossHole';
import type { Task_Match } from './Task_Match';
import type { Task_Options } from './Task_Options';
import type { Task_Spell } from './Task_Spell';
import type { Task_YesOrNo } from './Task_YesOrNo';
import type { AnyTaskTypeName } from './taskTypes';

/** Each of these types has a class of its own; the others are answered by options. */
type SpecialTask = Task_Match | Task_GlossHole | Task_YesOrNo | Task_Spell;

/** One question of a lesson or quiz. Its `taskType` tells the class. */
export type Task = Task_Options | SpecialTask;

export type OptionTaskTypeName = Exclude<AnyTaskTypeName, SpecialTask['taskType']>;

export type TaskOf<T extends AnyTaskTypeName> = T extends OptionTaskTypeName
  ? Task_Options
  : Extract<SpecialTask, { taskType: T }>;
