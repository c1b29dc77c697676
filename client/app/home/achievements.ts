import { getStreakMilestoneId } from '@/navigation/streakMilestone';
import type { TextId } from '@/texts/TextId';

/** An award for a long streak. */
export interface Achievement {
  days: number;
  nameTextId: TextId;
  color: string;
  illustrationId: string;
}

const createAchievement = (days: number, nameTextId: TextId, color: string, medal: string): Achievement => ({
  days,
  nameTextId,
  color,
  illustrationId: `StreakMilestoneIllustration_${medal}`,
});

export const achievements = {
  STREAK_7: createAchievement(7, 'Bronze streak', '#EB6A50', 'Bronze'),
  STREAK_14: createAchievement(14, 'Silver streak', '#8C8F91', 'Silver'),
  STREAK_30: createAchievement(30, 'Golden streak', '#C08423', 'Gold'),
  STREAK_60: createAchievement(60, 'Jade streak', '#5F9E38', 'Jade'),
  // It has no medal of its own.
  STREAK_90: createAchievement(90, 'Diamond streak', '#2497A0', 'Bronze'),
};

/** The award that the streak has just reached. */
export const getReachedAchievement = (): Achievement | undefined =>
  achievements[getStreakMilestoneId() as keyof typeof achievements];
