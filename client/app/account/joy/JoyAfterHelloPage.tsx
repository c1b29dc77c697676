/*
 * Has the mascot announce the questions that come before the first lesson. JoyGreeting draws the
 * screen and its button; this page supplies the sentence, with QUESTION_COUNT handed to trans for
 * the X, and the sizes of bubble and mascot.
 */
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { Page } from '@/navigation/Page';
import { trans } from '@/texts/trans';
import { JoyGreeting } from './JoyGreeting';

/** The mascot's questions before the first lesson. */
const QUESTION_COUNT = 2;

export default class JoyAfterHelloPage extends Page {
  constructor(props: object) {
    super(props, 'JoyAfterHelloPage', emptyPageSettings);
  }

  override render() {
    return (
      <JoyGreeting
        text={trans('Just X quick questions before we start your first lesson!', QUESTION_COUNT)}
        bubble={{ sourceId: 'SpeechBouble2', widthCW: 300 }}
        mascot={{ sourceId: 'Lottie_dogReading', widthCW: 180, marginTopCW: 40 }}
      />
    );
  }
}
