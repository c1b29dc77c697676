import type { ChatStepEntry, StaticFlowItem } from '@/curriculum/contentTypes';
import { ChatStep } from './ChatStep';
import { ConversationStep } from './ConversationStep';
import { copyPlain } from './copyPlain';
import { createInfoScreen } from './createInfoScreen';
import { generateAnswerableTask } from './generateAnswerableTask';
import { getLU } from './getLU';
import type { Lesson, StaticFlowElement } from './Lesson';
import { leaveOutUnreadable } from './leaveOutUnreadable';
import { noteContentError } from './noteContentError';

/** Ids and targets are written into the entries, where a later run finds them. */
export function processChatFlow({ chatFlow = [] }: Lesson): ChatStep[] {
  return chatFlow.map((entry, index) => {
    if (!entry) {
      console.log(chatFlow);
      throw new Error('defc32f38c');
    }
    entry.id ||= index + 1;
    setTarget(entry, index, index === chatFlow.length - 1);
    return new ChatStep(entry);
  });
}

function setTarget(entry: ChatStepEntry, index: number, isLast: boolean): void {
  const { jumpsAhead } = entry;
  if (jumpsAhead === null) entry.leadsTo = null;
  else if (jumpsAhead) {
    if (typeof jumpsAhead !== 'number') throw new Error('08593ecbe7');
    if (jumpsAhead < 0) throw new Error('e51b965897');
    entry.leadsTo = index + 1 + jumpsAhead;
  }
  if (entry.leadsTo === undefined && !isLast) entry.leadsTo = index + 2;
  if (entry.leadsTo != null && Number(entry.leadsTo) === Number(entry.id)) throw new Error('4904d8165d');
}

/**
 * Steps are made from copies, so that the choices of one run never reach the next. A line that can't be read, or whose
 * unit is missing, is left out and noted: every lesson looks into the others for wrong options.
 */
export function processConversationFlow(lesson: Lesson): ConversationStep[] {
  const { convoFlow = [], videoIdsToPrioritize } = lesson;
  const steps: ConversationStep[] = [];
  for (const [index, entry] of convoFlow.entries()) {
    const step = leaveOutUnreadable(lesson, `step #${index + 1}`, () => {
      entry.indexInFlow = steps.length;
      return new ConversationStep({ ...copyPlain(entry), videoIdsToPrioritize });
    });
    if (!step) continue;
    const missing = [step.luId ?? step.luOptions ?? []].flat().filter((id) => !getLU(id));
    if (missing.length) noteContentError(lesson, `"${missing.join('", "')}" missing! ⚠️`);
    else steps.push(step);
  }
  return steps;
}

/** An item that can't be built is left out and noted. */
export function processStaticLessonFlow(lesson: Lesson): StaticFlowElement[] {
  return (lesson.staticFlow ?? []).flatMap(
    (item, index) => leaveOutUnreadable(lesson, `step #${index + 1}`, () => getStaticElement(item, lesson)) ?? [],
  );
}

function getStaticElement(item: StaticFlowItem, lesson: Lesson): StaticFlowElement | undefined {
  if ('taskType' in item) return generateAnswerableTask(copyPlain(item), lesson);
  switch (item.typeOfThing) {
    case 'INSTRUCTION':
      if (!item.lu) throw new Error('980ce1ed5f');
      return getLU(item.lu);
    case 'LESSON_INFO_SCREEN':
      return createInfoScreen(item);
    default:
      throw new Error('f579c3e343');
  }
}
