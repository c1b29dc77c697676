import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { Div } from '@/view/Div';
import { IconStatRow } from './IconStatRow';
import { StatsBoxLabel } from './StatsBoxLabel';
import { StreakFlameRow } from './StreakFlameRow';
import { StreakIconCurrentRecordOrStreak } from './StreakIconCurrentRecordOrStreak';

/** What the learner has reached, and how steadily. */
export const ProfileStatsBox = () => (
  <Div
    makeStandardWidth
    alignItems="center"
    backgroundColor="#FFF8EE"
    borderRadiusCW={20}
    paddingVerticalCW={20}
    marginVerticalCW={24}
  >
    <StatsBoxLabel textId="Your progress" makeDarker marginBottom={cw(8)} />
    <IconStatRow width={0.78 * getStandardWidth()} />
    <StatsBoxLabel textId="Recent activity" marginTop={cw(20)} />
    <StreakFlameRow width={0.85 * getStandardWidth()} look="PROFILE" marginTop={cw(4)} />
    <View
      style={{
        width: getStandardWidth() - cw(48),
        height: 1,
        marginVertical: cw(20),
        backgroundColor: '#FFEACD',
      }}
    />
    <Div makeStandardWidth flexDirection>
      <StreakIconCurrentRecordOrStreak type="CURRENT" />
      <StreakIconCurrentRecordOrStreak type="RECORD" />
    </Div>
  </Div>
);
