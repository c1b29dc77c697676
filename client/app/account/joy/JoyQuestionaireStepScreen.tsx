/*
 * Shows the answers of the active questionnaire step with a button below them. Choosing an answer
 * sends 'Option was clicked', on which the screen is drawn again and the button's state is worked
 * out anew. A press then logs the answer and leads on in the onboarding.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { goFurther } from '@/navigation/goFurther';
import type { TextId } from '@/texts/TextId';
import { Button } from '@/view/Button';
import { logQuestionInteraction } from '../logQuestionInteraction';
import { QuestionaireStepOptions } from '../QuestionaireStepOptions';
import { getJoyPageHeight } from './getSpeechBubbleSectionHeight';

/**
 * Needs an active step: without one this throws, in render as well as on a press.
 */
const isAnswered = () => gState.activeQuestionaireStep!.getIfAnswered();

/**
 * Checks again for itself, so without an answer nothing is logged and the page stays. Logging
 * comes before goFurther, while the answered step is still the active one.
 */
function goOn(): void {
  if (!isAnswered()) return;
  logQuestionInteraction();
  goFurther('Onboarding-flow continue');
}

/** The answers to what the mascot asks. One of them must be chosen. */
export class JoyQuestionaireStepScreen extends SubComponent<{ buttonTextId?: TextId }> {
  /**
   * The button gets inactive as a plain boolean from render, so without this event it would stay
   * inactive after a choice.
   */
  override subTo: Events = 'Option was clicked';

  override render() {
    return (
      <View style={{ width: screenWidth(), height: getJoyPageHeight(), alignItems: 'center', overflow: 'hidden' }}>
        <QuestionaireStepOptions marginTopCW={24} />
        <Button
          textId={this.props.buttonTextId ?? 'Continue'}
          inactive={!isAnswered()}
          marginTop={cw(16)}
          setScreenBottomMargin
          onPress={goOn}
        />
      </View>
    );
  }
}
