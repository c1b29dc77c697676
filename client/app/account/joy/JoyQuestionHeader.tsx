/*
 * Draws the mascot next to a bubble with the words that suit the active page. The text is looked
 * up by the page's name first, and otherwise comes from the active questionnaire step. It is read
 * from gState at each render, so nothing has to be passed in.
 */
import { View } from 'react-native';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { formatStarBold } from '@/texts/formatStarBold';
import type { TextId } from '@/texts/TextId';
import { trans } from '@/texts/trans';
import { Div } from '@/view/Div';
import { BUBBLE_WIDTH_CW, getMascotHeight } from './getSpeechBubbleSectionHeight';
import { SpeechBubble } from './SpeechBubble';

const PROFILE = 'Create a profile to save your progress!';

/**
 * Pages with a fixed text. An entry here wins over the questionnaire step, so a page that asks a
 * question must not be listed.
 */
const textIds = new Map<string, TextId>([
  ['JoyNotificationsPage', "I'll remind you to practice,\nso it becomes a habit!"],
  ['JoyWhatYouAchievePage', 'Here is what you can achieve in 3 months!'],
  ['JoyNamePage', PROFILE],
  ['JoyEmailPage', PROFILE],
]);

/**
 * Throws if there is neither an entry nor a step with a text: a new page below the mascot needs
 * one of them.
 */
function getTextId(): TextId {
  const textId = textIds.get(gState.activePage) ?? gState.activeQuestionaireStep?.getSpeechBubbleTextId();
  if (!textId) throw new Error('KtfiYv');
  return textId;
}

/** The mascot asks the page's question and has a word for each answer. */
export class JoyQuestionHeader extends SubComponent {
  /**
   * The step may have another text once an answer is chosen. Changes of page are followed by
   * JoyTopSection, which contains this header.
   */
  override subTo: Events = 'Option was clicked';

  override render() {
    return (
      <View style={{ flexDirection: 'row', justifyContent: 'center', alignItems: 'center' }}>
        <Div sourceId="Lottie_dogReading" widthCW={110} heightNum={getMascotHeight()} />
        <SpeechBubble
          sourceId="SpeechBouble1"
          widthCW={BUBBLE_WIDTH_CW}
          text={formatStarBold(trans(getTextId()))}
          fontSizeFS={gState.activePage === 'JoyNotificationsPage' ? 13 : 15}
        />
      </View>
    );
  }
}
