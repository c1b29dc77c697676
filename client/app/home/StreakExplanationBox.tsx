/*
 * Draws one award with its picture, days and name, and under it the beads that lead to the next
 * box. Without an achievement it draws a smaller box with a question mark and no beads, which
 * makes it the end of the row.
 */
import { trans } from '@/texts/trans';
import { Div } from '@/view/Div';
import type { Achievement } from './achievements';

/**
 * The other measures are parts of this: an award is 2.86 × 72 = 205.92 wide, the question mark box
 * about 62 high and 59 wide.
 */
const HEIGHT = 72;
const BACKGROUND = '#FFF8EE';

/** A stop on the way through the awards; without an award, what comes after them. */
export function StreakExplanationBox({ achievement }: { achievement?: Achievement }) {
  if (!achievement) {
    return (
      <Div
        heightCW={0.86 * HEIGHT}
        widthCW={0.82 * HEIGHT}
        borderRadiusCW={10}
        backgroundColor={BACKGROUND}
        putContentCenter
      >
        <Div text="?" makeBoldest fontSizeFS={20} color="#011E2B" />
      </Div>
    );
  }
  const { days, nameTextId, illustrationId } = achievement;
  return (
    <Div alignItems="center">
      <Div
        heightCW={HEIGHT}
        widthCW={2.86 * HEIGHT}
        borderRadiusCW={10}
        backgroundColor={BACKGROUND}
        flexDirection
        alignItems="center"
        paddingHorizontalCW={16}
      >
        <Div sourceId={illustrationId} sizeCW={48} marginRightCW={16} />
        <Div>
          <Div text={trans('[n] days', days)} makeBolder fontSizeFS={14} color="#011E2B" />
          <Div textId={nameTextId} fontSizeFS={14} color="#011E2B" />
        </Div>
      </Div>
      <Div sourceId="StreakExplanationBeads" heightCW={24} />
    </Div>
  );
}
