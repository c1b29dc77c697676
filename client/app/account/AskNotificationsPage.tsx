/*
 * Shows a picture, a heading and two answers to the question of reminders. Both buttons work
 * alike: the answer is handled first, then the flow moves on with the same context, so the choice
 * doesn't change the call that leaves the page. Picture and wording are picked at render time from
 * the settings and the experiment parameters.
 */
import { View } from 'react-native';
import { abParams } from '@/core/abParams';
import { androidContentHeight } from '@/core/androidContentHeight';
import { screenWidth } from '@/core/screenWidth';
import { settings } from '@/core/settings';
import { ButtonSection } from '@/navigation/ButtonSection';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { goFurther } from '@/navigation/goFurther';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { TopBar } from '@/navigation/TopBar';
import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import { userSaidNotNowToNotifications, userSaidYesToNotifications } from './answerNotifications';
import { Heading } from './Heading';

/**
 * Builds a button that handles its answer and then leaves. Nothing is awaited, so asynchronous
 * work begun in answer may still be running when goFurther is called; if answer throws, the page
 * stays.
 */
const answerButton = (textId: TextId, answer: () => void, textOnly?: boolean) =>
  new ButtonSettings({
    textId,
    textOnly,
    onPress() {
      answer();
      goFurther('Continue from AskNotificationsPage');
    },
  });

const pageSettings = new PageSettings({
  topBar: { showExitIcon: true },
  button1: answerButton('Get reminders', userSaidYesToNotifications),
  button2: answerButton('Maybe later', userSaidNotNowToNotifications, true),
});

/** Asks whether the app may remind of learning. */
export default class AskNotificationsPage extends Page {
  constructor(props: object) {
    super(props, 'AskNotificationsPage', pageSettings);
  }

  override render() {
    // Read in render so that an experiment applied after loading still counts. In the heading,
    // text goes before textId, and because of || an empty string falls through just as undefined
    // does, down to the built-in sentence.
    const { text, textId } = abParams.AskNotificationsPage;
    // Both conditions are needed: a UK edition with newOnboarding on gets the curious dog, like
    // the other editions.
    const isOldUK = settings.isUK && !abParams.onboarding.newOnboarding;
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
        <TopBar />
        <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
          <Div
            sourceId={isOldUK ? 'Illustration_Dog_Happy1_TL' : 'Illustration_Dog_Curious_TL'}
            heightFraction={0.29}
          />
          <Heading
            text={transText(text || textId || "With reminders you're more\nlikely to make progress")}
            fontSizeFS={20}
            marginTopCW={32}
          />
        </View>
        <ButtonSection />
      </View>
    );
  }
}
