/*
 * Stacks the sign, the learner's answer and the word buttons.
 */
import { getAvailableLearnContentHeight } from './getAvailableLearnContentHeight';
import { getSizeParams } from './getSizeParams';
import { MainLuBox } from './MainLuBox';
import { OptionRows } from './OptionRows';
import { UnderMainSign } from './UnderMainSign';
import { UserAnswerSection } from './UserAnswerSection';

/** Which signs does the sentence have, in their order? */
export function SeeSignSentenceSpecifySignSequence() {
  // An unset sign height counts as 0. With 600 available and a sign of 200, the section below gets
  // 0.87 × 400 = 348.
  const room = getAvailableLearnContentHeight() - (getSizeParams().getHeightMainSign() ?? 0);
  return (
    <>
      <MainLuBox />
      <UnderMainSign height={room * 0.87} putContentCenter>
        <UserAnswerSection />
        <OptionRows />
      </UnderMainSign>
    </>
  );
}
