/*
 * Draws the active info screen: its paragraphs first, then up to two signs. The paragraphs are
 * split into plain and bold pieces, and getSignProps gathers the settings of each sign by its
 * position.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import type { LessonInfoScreen } from '@/course/LessonInfoScreen';
import { getAvailableLearnContentHeight } from '@/taskScreens/getAvailableLearnContentHeight';
import { MainLuBox, SecondaryLuBox } from '@/taskScreens/MainLuBox';
import { styledTextSpan } from '@/texts/styledTextSpan';
import { Div } from '@/view/Div';

/** A few paragraphs to read, with up to two signs. */
export function LessonInfoScreenView() {
  // Must be mounted only while an info screen is active.
  const screen = gState.activeLessonInfoScreen!;
  // Splitting at asterisks leaves the bold pieces at odd indexes: "Sign *here* now" gives "Sign ",
  // "here" and " now", with index 1 bold. A text that begins with an asterisk yields an empty
  // first piece, so the count still holds. The second sign is drawn only if there is a main one.
  return (
    <View style={{ minHeight: getAvailableLearnContentHeight(), alignItems: 'center', justifyContent: 'center' }}>
      {(screen.getTextParagraphs() ?? []).map((text, i) => (
        <Div
          key={i}
          // What stands between asterisks is bold.
          text={text.split('*').map((piece, j) => styledTextSpan(piece, j % 2 ? 'boldest' : undefined))}
          fontSizeFS={14}
          lineHeightFS={18}
          color="#011E2B"
          makeStandardWidth
          marginTopNum={i ? fs(6) : 0}
        />
      ))}
      {screen.getMainLu() && (
        <View style={{ marginTop: cw(12), alignItems: 'center' }}>
          <MainLuBox {...getSignProps(screen, 0)} />
          {screen.getSecondaryLu() && <SecondaryLuBox {...getSignProps(screen, 1)} />}
        </View>
      )}
    </View>
  );
}

/**
 * Position 0 is the main sign and 1 the secondary one. Null settings become undefined, which React
 * treats like a prop that was not given when it has a default.
 */
function getSignProps(screen: LessonInfoScreen, position: 0 | 1) {
  // May be one speed for both signs or a list by position: with [0.5, 1] the second sign gets 1,
  // with a plain 0.5 both get 0.5.
  const speed = screen.getVideoSpeedMax();
  return {
    sf: screen.getVideoSF(position) ?? undefined,
    marginTopFactor: screen.getVideoMarginTopFactor(position) ?? undefined,
    marginLeftFactor: screen.getVideoMarginLeftFactor(position) ?? undefined,
    videoSpeedMax: Array.isArray(speed) ? speed[position] : speed,
    caption: screen.getCaption(position),
  };
}
