import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { reportLocal } from '@/core/reportLocal';
import type { TaskResponse } from '@/tasks/TaskResponse';
import { FlashCardResponse } from './FlashCardResponse';
import { InstructionCompletion } from './InstructionCompletion';

type StoredRecord = { objectType?: string } | null | undefined;
type RecordClass<T> = new (record: never) => T;
/** What the learner did, as the histories keep it. */
export type LearnRecord = TaskResponse | InstructionCompletion | FlashCardResponse;

/**
 * Stored plain records as objects of their classes again: the class that a learner record names, else the given one. A
 * record that can't be revived is left out of its list; alone, it gives nothing.
 */
export function ensureObjectClass<T = LearnRecord>(value: readonly unknown[], Class?: RecordClass<T>): T[];
export function ensureObjectClass<T = LearnRecord>(
  value: readonly unknown[] | null | undefined,
  Class?: RecordClass<T>,
): T[] | null | undefined;
export function ensureObjectClass<T = LearnRecord>(value: unknown, Class?: RecordClass<T>): T | null | undefined;
export function ensureObjectClass(value: unknown, Class?: RecordClass<unknown>): unknown {
  if (value === undefined || value === null) return value;
  if (Array.isArray(value)) return reviveList(value, Class);
  try {
    return revive(value, Class);
  } catch (error) {
    if (error instanceof ClassNotLoadedError) throw error;
    reportLocal('ensureObjectClass', error);
    return undefined;
  }
}

function reviveList(records: StoredRecord[], Class?: RecordClass<unknown>): unknown[] {
  const FirstClass = classThatElementShouldHave(records[0], Class);
  if (!records.length || (FirstClass && records[0] instanceof FirstClass)) return records;
  return records.flatMap((record) => {
    try {
      return [revive(record, Class)];
    } catch (error) {
      if (error instanceof ClassNotLoadedError) throw error;
      report('ensureObjectClass', error);
      return [];
    }
  });
}

function revive(record: StoredRecord, Class?: RecordClass<unknown>): unknown {
  if (!record) throw new Error('ensureObjectClass, !element');
  const ItsClass = classThatElementShouldHave(record, Class);
  if (!ItsClass) throw new Error('afbabbeabc');
  return record instanceof ItsClass ? record : new ItsClass(record as never);
}

function classThatElementShouldHave(
  element: StoredRecord,
  Class?: RecordClass<unknown>,
): RecordClass<unknown> | undefined {
  const objectType = element?.objectType;
  if (objectType === 'InstructionCompletion') return InstructionCompletion;
  if (objectType === 'FlashCardResponse') return FlashCardResponse;
  if (objectType !== 'TaskResponse') return Class;
  if (!registry.TaskResponse) throw new ClassNotLoadedError('TaskResponse');
  return registry.TaskResponse;
}

/** A mistake in the order of loading, which must not cost the learner their records. */
class ClassNotLoadedError extends Error {}
