import { JoyPage } from './JoyPage';
import { JoyQuestionaireStepScreen } from './JoyQuestionaireStepScreen';

export default class JoyStreakGoalPage extends JoyPage {
  constructor(props: object) {
    super(props, 'JoyStreakGoalPage');
  }

  override render() {
    return <JoyQuestionaireStepScreen buttonTextId="I'm committed" />;
  }
}
