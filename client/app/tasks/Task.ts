import type { Task_GlossHole } from './Task_GlossHole';
import type { Task_Match } from './Task_Match';
import type { Task_Options } from './Task_Options';
import type { Task_Spell } from './Task_Spell';
import type { Task_YesOrNo } from './Task_YesOrNo';

/** One question of a lesson or quiz. Its `taskType` tells the class. */
export type Task = Task_Options | Task_Match | Task_GlossHole | Task_YesOrNo | Task_Spell;
