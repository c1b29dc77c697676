/*
 * Builds the page three times without resetting gState in between, so an award left over from a
 * shorter streak has to give way to the newly reached one.
 */
import { expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { getStreakCount } from '@/course/getStreakCount';
import StreakAchievementPage from './StreakAchievementPage';

vi.mock('@/course/getStreakCount', () => ({ getStreakCount: vi.fn() }));

test('an app that stays open hands over each award in its turn', () => {
  const getAward = (streak: number) => {
    vi.mocked(getStreakCount).mockReturnValue(streak);
    new StreakAchievementPage({});
    return gState.activeAchievement?.nameTextId;
  };
  expect([7, 14, 30].map(getAward)).toEqual(['Bronze streak', 'Silver streak', 'Golden streak']);
});
