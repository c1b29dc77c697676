import { getSizeParams } from './getSizeParams';
import { MainLuBox } from './MainLuBox';
import { OptionRows } from './OptionRows';
import { UnderMainSign } from './UnderMainSign';
import { UserAnswerSection } from './UserAnswerSection';

/** What does the sentence mean? It is written with word buttons. */
export const SeeSignPickFromManyTextOptions = () => (
  <>
    <MainLuBox />
    <UnderMainSign height={getSizeParams().getHeightNonMainLuSection()}>
      <UserAnswerSection />
      <OptionRows />
    </UnderMainSign>
  </>
);
