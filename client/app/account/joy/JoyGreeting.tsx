/*
 * Draws a greeting that fills the content height: the bubble above the mascot, both centred in the
 * space that the button leaves free. The button has no onPress here, just the flowContext of the
 * onboarding. The import of joyTexts is for its effect alone, as no name is taken from it.
 */
import { View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw } from '@/core/cw';
import { screenWidth } from '@/core/screenWidth';
import type { trans } from '@/texts/trans';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { SpeechBubble } from './SpeechBubble';
import './joyTexts';

/**
 * Bubble and mascot are spread onto SpeechBubble and Div, so their keys have to be props of those
 * components.
 */
interface Props {
  text: ReturnType<typeof trans>;
  bubble: { sourceId: 'SpeechBouble2' | 'SpeechBouble3'; widthCW: number };
  mascot: { sourceId: string; widthCW: number; marginTopCW?: number };
}

/** The mascot has the screen to itself. */
export const JoyGreeting = ({ text, bubble, mascot }: Props) => (
  <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: cw(24) }}>
      <SpeechBubble {...bubble} text={text} />
      <Div {...mascot} />
    </View>
    <Button textId="Continue" setScreenBottomMargin flowContext="Onboarding-flow continue" />
  </View>
);
