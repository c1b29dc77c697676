/*
 * Draws an animation, a line in capitals and a text, centred together in the content height. It
 * has neither a button nor a timer, so moving on is up to the page that renders it. Importing
 * joyTexts is for its effect alone.
 */
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { screenWidth } from '@/core/screenWidth';
import type { TextId } from '@/texts/TextId';
import { Div } from '@/view/Div';
import './joyTexts';

interface Props {
  /** What is being waited for, in capitals. */
  capsTextId?: TextId;
  /**
   * This text has the header role, so screen readers announce it as the heading, and not the line
   * in capitals.
   */
  textId: TextId;
}

/** Something good to know while the app gets ready. */
export const JoyLoadingPage = ({ capsTextId = 'LOADING...', textId }: Props) => (
  <View
    style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center', justifyContent: 'center' }}
  >
    <Div sourceId="Lottie_highFive" standardWidthFraction={0.9} marginTopCW={-80} />
    <Div textId={capsTextId} makeBoldest fontSizeFS={14} color="#686D73" marginTopCW={8} />
    <Div
      textId={textId}
      accessibilityRole="header"
      fontSizeFS={16}
      textAlignCenter
      color="#011E2B"
      marginTopCW={16}
      marginHorizontalCW={24}
    />
  </View>
);
