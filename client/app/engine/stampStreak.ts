import { secondaryStorage } from '@/core/secondaryStorage';

const MINUTE_MS = 60_000;

/** Marks now, to the minute, as a time of learning: streaks are counted from these marks. */
export const stampStreak = (): void =>
  secondaryStorage.addVal('STREAK_MS', Math.round(Date.now() / MINUTE_MS) * MINUTE_MS);
