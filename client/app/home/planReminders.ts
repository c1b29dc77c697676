import { Notification } from '@/records/Notification';
import type { LearnerFacts } from './LearnerFacts';
import { type ReminderSlot, reminderKinds } from './reminderKinds';

/** Days after the last visit; where no kind is given, the best one is chosen. */
const slots: { daysAhead: number; kind?: string }[] = [
  ...[1, 2, 3, 4, 5, 6].map((daysAhead) => ({ daysAhead })),
  { daysAhead: 7, kind: 'NOTIFICATIONS_NOT_WORKING' },
  { daysAhead: 30, kind: 'BEEN_30_DAYS' },
];

const DAY_MS = 86_400_000;
const HALF_HOUR_MS = 1_800_000;

/**
 * What to remind a learner of, should they stay away: at most once a day, and never the same twice.
 * @param shownKinds those of the reminders that this device has shown, the oldest first
 */
export function planReminders(shownKinds: readonly string[], facts: LearnerFacts, lastVisit: Date): Notification[] {
  const usedKinds = [...shownKinds];
  const plan: Notification[] = [];
  const planned = new Set<string>();
  for (const { daysAhead, kind: fixedKind } of slots) {
    const kind = fixedKind ?? chooseKind(daysAhead);
    if (!kind) continue;
    usedKinds.push(kind);
    planned.add(kind);
    plan.push(
      new Notification({
        type: kind,
        header: reminderKinds[kind]!.header(facts),
        subHeader: reminderKinds[kind]!.body(facts),
        // A little before the time of day at which the learner last came.
        when: new Date(lastVisit.getTime() + daysAhead * DAY_MS - HALF_HOUR_MS),
      }),
    );
  }
  return plan;

  function chooseKind(daysAhead: number): string | undefined {
    const slot: ReminderSlot = {
      daysAhead,
      shownBefore: shownKinds.length,
      wasUsed: (kind) => usedKinds.includes(kind),
    };
    /** What is new comes first, then what matters now, then what was shown longest ago. */
    const rank = (kind: string) => {
      const lastUse = usedKinds.lastIndexOf(kind);
      return [lastUse >= 0 ? 1 : 0, reminderKinds[kind]!.isPrioritized?.(facts, slot) ? 0 : 1, lastUse];
    };
    const compare = (a: number[], b: number[]) => a.map((x, i) => x - b[i]!).find((difference) => difference) ?? 0;
    return Object.keys(reminderKinds)
      .filter((kind) => !planned.has(kind) && reminderKinds[kind]!.canBeSent(facts, slot))
      .sort((a, b) => compare(rank(a), rank(b)))[0];
  }
}
