/*
 * Writes a task out for the inspector: a header, the type, its units by role, then text lines for
 * gloss, options and sequence. Several helpers ask with "in" whether this kind of task has the
 * method they need and otherwise give undefined or an empty list, so one view serves different
 * kinds of tasks. A press opens the task itself in an overlay.
 */
import { fs } from '@/core/fs';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { openOverlay } from '@/navigation/overlays';
import type { Task } from '@/tasks/Task';
import type { TaskOption } from '@/tasks/TaskOption';
import { Div } from '@/view/Div';
import { LabelledLu } from './LabelledLu';

export function Task_ConsoleView({ task, scale }: { task: Task; scale: number }) {
  const fontSizeFS = 10 * scale;
  // Lines that don't apply to this task come back undefined and are dropped here, before the rest
  // are drawn in this order.
  const lines = [getGlossLine(task), ...getOptionLines(task), getSequenceLine(task)].filter(
    (line) => line !== undefined,
  );
  return (
    <Div onPress={() => openOverlay({ popupLearnContent: task })} label={`Inspect ${task.getHash()}`}>
      <Div text={getHeaderOfTask(task)} fontSizeFS={fontSizeFS} />
      <Div text={task.getTaskType()} makeBoldest fontSizeFS={fontSizeFS} />
      {getUnits(task).map(([name, lu]) => (
        <LabelledLu key={name} name={name} lu={lu} fontSize={fs(fontSizeFS)} />
      ))}
      {lines.map((line) => (
        <Div key={line} text={line} fontSizeFS={fontSizeFS} marginTopCW={4} />
      ))}
    </Div>
  );
}

/** Where the task comes from, as far as the makers of its lesson noted it. */
export function getHeaderOfTask(task: Task): string {
  const { isInstructionTask, isHardTask, isFallback, answerCount, placementCount, isStatic } = task.extraParams;
  // Instruction tasks end here, without notes or hash.
  if (isInstructionTask) return '🧑‍🏫-task';
  // Each note brings its own separator, so they are joined without one. A hard task with 3 answers
  // and 1 placement reads "Task (hard), answ.-cnt 3, 1 placement" and then its hash. The counts
  // are compared with undefined so that a 0 is still written.
  const notes = [
    isHardTask ? 'Task (hard)' : 'Task',
    isFallback && ' [fallback]',
    answerCount !== undefined && `, answ.-cnt ${answerCount}`,
    placementCount !== undefined && `, ${placementCount} ${placementCount === 1 ? 'placement' : 'placements'}`,
    isStatic && ', ✋-crafted',
  ];
  return `${notes.filter(Boolean).join('')} ${task.getHash()}`;
}

/**
 * Pairs each unit with its role, the main one first. When a sign is picked from four options, the
 * wrong options take the place of the secondary and sign units.
 */
function getUnits(task: Task): [name: string, unit: LanguageUnit][] {
  const main = task.getMainLu();
  const sign = 'getSignLu' in task ? task.getSignLu() : undefined;
  const others: [string, LanguageUnit | undefined][] =
    task.getTaskType() === 'SEE_TRANSLATION_PICK_FROM_4_SIGN_OPTIONS'
      ? getWrongUnits(task).map((unit, i) => [`Wrong option ${i + 1}`, unit])
      : [
          ['Secondary LU', task.getSecondaryLu()],
          ['Sign LU', sign === main ? undefined : sign],
        ];
  // Returning an empty list for a missing unit removes the pair and also narrows the type to pairs
  // that have a unit.
  return [['Main LU', main] as const, ...others].flatMap(([name, unit]) => (unit ? [[name, unit]] : []));
}

const getOptions = (task: Task): TaskOption[] => ('getOptions' in task ? task.getOptions() : []);

/**
 * Options without a unit are left out as well, so the numbers in "Wrong option 1" count only those
 * that remain, not places on the screen.
 */
const getWrongUnits = (task: Task) => getOptions(task).flatMap(({ lu }) => (lu && lu !== task.getMainLu() ? [lu] : []));

function getGlossLine(task: Task): string | undefined {
  if (!('getGlossTextWithHole' in task)) return undefined;
  // The empty brackets mark the hole: "I [] tea" with the correct option "drink" becomes "I
  // [drink] tea". The function keeps a "$" in the option literal.
  return task.getGlossTextWithHole().replace('[]', () => `[${task.getCorrectOption().getText()}]`);
}

function getOptionLines(task: Task): string[] {
  const rows = 'getOptionRows' in task ? task.getOptionRows() : undefined;
  const write = (options: TaskOption[]) => `[${options.map((option) => option.getText()).join(', ')}]`;
  // A task without rows has all its options written as one row, such as "[Tea, Milk]". Empty rows
  // are dropped, so a task without options gives no line.
  return (rows ?? [getOptions(task)]).filter((options) => options.length).map(write);
}

const getSequenceLine = (task: Task) =>
  task.getTaskType() === 'SEE_SIGN_SENTENCE_SPECIFY_SIGN_SEQUENCE'
    ? `LU gloss: ${task.getMainLu().getCustomGloss()}`
    : undefined;
