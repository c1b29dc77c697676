import { registry } from '@/core/registry';

/** A task that only keeps what it was made from. */
export class FakeTask {
  objectType = 'Task';
  constructor(readonly params: Record<string, unknown>) {}
  canBeAnswered = () => true;
}

const everyType = new Proxy({}, { get: () => FakeTask, getOwnPropertyDescriptor: () => ({ configurable: true }) });

/** Stands in for the task classes where only the course is tested. */
export function useFakeTasks(): void {
  registry.taskClassesByType = everyType as never;
}
