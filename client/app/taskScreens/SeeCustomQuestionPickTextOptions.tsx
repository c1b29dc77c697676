import { getSizeParams } from './getSizeParams';
import { OneOrTwoSigns } from './OneOrTwoSigns';
import { OptionRows } from './OptionRows';
import { UnderMainSign } from './UnderMainSign';
import { UserAnswerSection } from './UserAnswerSection';

/** A teacher's question with any number of right answers. */
export const SeeCustomQuestionPickTextOptions = () => (
  <>
    <OneOrTwoSigns />
    <UnderMainSign height={getSizeParams().getHeightNonMainLuSection() ?? 0} putContentCenter>
      <OptionRows />
      <UserAnswerSection />
    </UnderMainSign>
  </>
);
