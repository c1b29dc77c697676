import { gState } from '@/core/gState';
import { getStreakCount } from '@/course/getStreakCount';
import type { TextId } from '@/texts/TextId';
import { getUserPoints } from './getUserPoints';

/** The learner's three figures, as the home and the profile page show them. */
export const getCounters = (): { textId: TextId; iconId: string; value: number | null }[] => [
  { textId: 'Points', iconId: 'UserStats_PointsIcon', value: getUserPoints() },
  { textId: 'Streak', iconId: 'UserStats_StreakIcon', value: getStreakCount() },
  { textId: 'Signs', iconId: 'UserStats_SignNumberIcon', value: gState.languageUnitHistoryObjects.length },
];
