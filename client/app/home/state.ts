/*
 * Types the shared state's slot for an achievement, null when none.
 */
import type { Achievement } from './achievements';

declare module '@/core/gState' {
  interface GState {
    activeAchievement: Achievement | null;
  }
}
