import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { registry } from '@/core/registry';
import { ensureObjectClass } from './ensureObjectClass';
import { FlashCardResponse } from './FlashCardResponse';
import { InstructionCompletion } from './InstructionCompletion';

/**
 * vi.mock is lifted above the imports, so the function its factory uses must be created just as
 * early.
 */
const report = vi.hoisted(() => vi.fn());
vi.mock('@/core/report', () => ({ report }));

class TaskResponse {
  objectType = 'TaskResponse';
  constructor(record: { taskType?: string }) {
    if (!record.taskType) throw new Error('no type');
    Object.assign(this, record);
  }
}

beforeEach(() => {
  registry.TaskResponse = TaskResponse as never;
  report.mockClear();
});
afterEach(() => {
  registry.TaskResponse = undefined;
});

const when = '2026-01-02T03:04:05.678Z';
const instruction = { objectType: 'InstructionCompletion', when, languageUnitId: 'Hello' };
const answer = { objectType: 'TaskResponse', when, taskType: 'FILL_IN_GLOSS_HOLE' };
const rating = { objectType: 'FlashCardResponse', when, userRatingOfOwnComprehension: 2 };

test('a stored list comes back as objects, each of its own class', () => {
  const revived = ensureObjectClass([instruction, answer, rating], TaskResponse);
  // Each record names its class, so the class handed in as the second argument decides nothing
  // here.
  expect(revived.map((record) => record.constructor)).toEqual([InstructionCompletion, TaskResponse, FlashCardResponse]);
  expect(revived[0]).toMatchObject({ when: new Date(when), languageUnitId: 'Hello' });
  expect(revived[2]).toMatchObject({ selfRating: 2 });
  // Turned into JSON again, the object equals the stored record, so saving it changes nothing.
  expect(JSON.parse(JSON.stringify(revived[0]))).toEqual(instruction);
});

test('one unreadable record costs that one, and is reported', () => {
  // With the null at the front, four of the six entries fail, each with its own report, and two
  // remain.
  const unreadable = [{ ...rating, userRatingOfOwnComprehension: 4 }, { ...rating, when: null }, { objectType: '?' }];
  expect(ensureObjectClass([null, instruction, ...unreadable, answer])).toHaveLength(2);
  expect(report).toHaveBeenCalledTimes(4);
});

test('what needs no reviving is returned as it is', () => {
  // Only the first element is looked at: as it is an object already, the plain record behind it
  // stays plain.
  const list = [new InstructionCompletion(instruction), instruction];
  const empty: unknown[] = [];
  expect(ensureObjectClass(list)).toBe(list);
  expect(ensureObjectClass(list[0])).toBe(list[0]);
  expect(ensureObjectClass(empty)).toBe(empty);
  expect(ensureObjectClass(null)).toBeNull();
});

test('a single record that can not be revived gives nothing', () => {
  expect(ensureObjectClass({ ...instruction, when: undefined })).toBeUndefined();
  expect(ensureObjectClass({ objectType: '?' })).toBeUndefined();
});

test('answers are not lost because their class has not loaded', () => {
  // The missing class is an error of its own kind, passed on instead of dropping the answer.
  registry.TaskResponse = undefined;
  expect(() => ensureObjectClass([instruction, answer])).toThrow('TaskResponse');
});
