import { MainLuBox } from './MainLuBox';
import { TaskKeyboard } from './TaskKeyboard';
import { UnderMainSign } from './UnderMainSign';
import { UserAnswerSection } from './UserAnswerSection';

/** Which word does the hand spell? */
export const SpellFromVideo = () => (
  <>
    <MainLuBox />
    <UnderMainSign>
      <UserAnswerSection />
      <TaskKeyboard />
    </UnderMainSign>
  </>
);
