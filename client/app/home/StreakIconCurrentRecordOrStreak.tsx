/*
 * Shows one of two day counts under its label, the running streak or the record.
 */
import { getStreakCount } from '@/course/getStreakCount';
import { trans } from '@/texts/trans';
import { Div } from '@/view/Div';
import { getStreakRecord } from './getStreakRecord';
import { StatsBoxLabel } from './StatsBoxLabel';

/** How long the streak is, or the longest was. */
export function StreakIconCurrentRecordOrStreak({ type }: { type: 'CURRENT' | 'RECORD' }) {
  const days = type === 'CURRENT' ? getStreakCount() : getStreakRecord();
  // With a basis of 0 and equal growth, two of these side by side get the same width, however long
  // their labels are.
  return (
    <Div alignItems="center" flexGrow extraStyleParams={{ flexBasis: 0 }}>
      <StatsBoxLabel textId={type === 'CURRENT' ? 'Current streak' : 'Record streak'} />
      <Div sourceId="StreakMiniIcon_Red" sizeCW={28} marginTopCW={8} marginBottomCW={4} />
      <Div text={trans('[n] days', days)} makeBoldest fontSizeFS={14} color="#011E2B" />
    </Div>
  );
}
