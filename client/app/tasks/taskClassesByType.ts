/*
 * Maps each task type name to the class its tasks are built from and puts the map on the registry,
 * so that code holding only the registry can look a class up.
 */
import { registry } from '@/core/registry';
import { Task_GlossHole } from './Task_GlossHole';
import { Task_Match } from './Task_Match';
import { Task_Options } from './Task_Options';
import { Task_Spell } from './Task_Spell';
import { Task_YesOrNo } from './Task_YesOrNo';
import { byTaskType } from './taskTypes';

declare module '@/core/registry' {
  interface Registry {
    taskClassesByType: typeof taskClassesByType;
  }
}

export type TaskClass =
  typeof Task_Options | typeof Task_Match | typeof Task_GlossHole | typeof Task_YesOrNo | typeof Task_Spell;

/** What a teacher's task is made of, by its type. */
export const taskClassesByType = byTaskType((name): TaskClass => {
  switch (name) {
    case 'MATCH_SIGNS_WITH_IMAGES':
      return Task_Match;
    case 'FILL_IN_GLOSS_HOLE':
      return Task_GlossHole;
    case 'SEE_TRANSLATION_ANSWER_YES_OR_NO':
      return Task_YesOrNo;
    case 'SPELL_FROM_VIDEO':
      return Task_Spell;
    // Any type without a case above gets Task_Options, so a type with a class of its own needs its
    // own case.
    default:
      return Task_Options;
  }
});
registry.taskClassesByType = taskClassesByType;
