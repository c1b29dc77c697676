/*
 * Which answers appear depends on gState.activeQuestionaireStep, not on anything in this class.
 */
import { JoyPage } from './JoyPage';
import { JoyQuestionaireStepScreen } from './JoyQuestionaireStepScreen';

export default class JoyAskWhyHerePage extends JoyPage {
  constructor(props: object) {
    super(props, 'JoyAskWhyHerePage');
  }

  override render() {
    return <JoyQuestionaireStepScreen />;
  }
}
