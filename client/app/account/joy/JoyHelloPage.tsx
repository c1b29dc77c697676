/*
 * Has the mascot introduce itself by giving JoyGreeting a text and two pictures. It extends Page
 * and not JoyPage, so its constructor doesn't call joyPageSetup.
 */
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { Page } from '@/navigation/Page';
import { trans } from '@/texts/trans';
import { JoyGreeting } from './JoyGreeting';

export default class JoyHelloPage extends Page {
  constructor(props: object) {
    super(props, 'JoyHelloPage', emptyPageSettings);
  }

  override render() {
    return (
      <JoyGreeting
        text={trans("Hi there! I'm Joy!")}
        bubble={{ sourceId: 'SpeechBouble3', widthCW: 215 }}
        mascot={{ sourceId: 'Lottie_dogCelebrate', widthCW: 250 }}
      />
    );
  }
}
