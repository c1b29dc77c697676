/*
 * Shows the answers of the active questionnaire step; the question itself stands above the page,
 * in JoyQuestionHeader.
 */
import { JoyPage } from './JoyPage';
import { JoyQuestionaireStepScreen } from './JoyQuestionaireStepScreen';

export default class JoyAskLearningGoalPage extends JoyPage {
  constructor(props: object) {
    super(props, 'JoyAskLearningGoalPage');
  }

  override render() {
    return <JoyQuestionaireStepScreen />;
  }
}
