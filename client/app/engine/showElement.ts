import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { registry } from '@/core/registry';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { LessonInfoScreen } from '@/course/LessonInfoScreen';
import type { Task } from '@/tasks/Task';
import type { FlowScreen } from './FlowScreen';

/** What a lesson consists of: a sign to be introduced, a task, a page of text or a word from the mascot. */
export type FlowElement = LanguageUnit | Task | LessonInfoScreen | FlowScreen;

const fields = {
  LanguageUnit: 'activeInstruction',
  Task: 'activeTask',
  LessonInfoScreen: 'activeLessonInfoScreen',
  FlowScreen: 'activeFlowScreen',
} as const;

/** The learn screen shows one element at a time. This alone says which. */
export function showElement(element: FlowElement | null): void {
  const field = element && fields[element.objectType];
  if (element && !field) throw new Error(`e0b7c4a15d, ${element.objectType}`);
  for (const other of Object.values(fields)) gState[other] = null;
  if (field) Object.assign(gState, { [field]: element });
}

/** Puts the next element in the place of the one on screen, laid out for it. */
export function moveToElement(element: FlowElement): void {
  showElement(element);
  registry.calculateSizeParams?.();
  notify('Changed task/instruction/info-screen');
}
