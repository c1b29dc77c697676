import type { AnyTaskTypeName } from '@/tasks/taskTypes';

const types = new Set<string>([
  'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
  'SEE_SIGN_PICK_FROM_4_TEXT_TRANSLATIONS',
  'SEE_SIGN_PICK_FROM_MANY_TEXT_TRANSLATIONS',
] satisfies AnyTaskTypeName[]);

/** The word buttons stay after the answer and show by themselves what was right. */
export const bothQuestionAndAnswerScreenIsOptionRowsOnly = (taskType: string): boolean => types.has(taskType);
