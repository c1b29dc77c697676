/*
 * Draws the caption of a sign as a white box near the lower edge, or an empty view of the same
 * size while no caption is due. Rendering first asks whether the caption may show now, then picks
 * its text, then lets textBoxPropeties derive font size, line breaks and box width from the text
 * and the width of the sign. CaptionBox only lays these numbers out. A caption held back until the
 * answer is in appears through the submit event, which redraws the layer.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { settings } from '@/core/settings';
import { getStrLengthEstimation } from '@/texts/getStrLengthEstimation';
import { StyledText } from '@/view/StyledText';
import type { LayerProps } from './BoxProps';
import { getTextWithLineBreaks } from './getTextWithLineBreaks';

const DARK = '#011E2B';
const BORDER = 1;

/** What a sign means, written at the lower edge of its box. */
export class CaptionLayer extends SubComponent<LayerProps> {
  override subTo: Events = this.props.showCaptionOnSubmit ? 'Task-answer was submitted' : undefined;

  override render() {
    const { width, height, showLuIllustration, makeRound } = this.props;
    if (!this.showCaptionNow()) return <View style={{ width, height }} />;
    // The root lets the inset grow more slowly than the box: a height of 100 adds about 2.6 to
    // cw(6), a height of 400 about 5.3.
    const inset = (cw(6) + Math.sqrt(0.07 * height)) * (showLuIllustration ? 0.66 : 1);
    const text = this.getTextValue();
    return (
      <View style={{ width, height, justifyContent: 'flex-end', alignItems: 'center', paddingBottom: inset }}>
        {!!text && <CaptionBox {...textBoxPropeties(text, width)} marginBottom={makeRound ? -cw(7) : 0} />}
      </View>
    );
  }

  showCaptionNow(): boolean {
    const { caption, showCaption, showCaptionOnSubmit } = this.props;
    if (caption === '') return false;
    if (showCaption) return true;
    // A caller has to ask for the caption either at once or on submit. With neither there is no
    // moment to show it, so this throws.
    if (!showCaptionOnSubmit) throw new Error('00f9f6fc45');
    return !!gState.activeTask?.answerHasBeenSubmitted();
  }

  getTextValue(): string | null | undefined {
    const { caption, languageUnit, videoId } = this.props;
    return caption || (this.getIfToShowGloss() ? languageUnit.getGloss(videoId) : languageUnit.getTranslation());
  }

  getIfToShowGloss(): boolean {
    const { showLuIllustration, captionsAreInGloss, languageUnit } = this.props;
    if (settings.dontUseGloss || showLuIllustration) return false;
    // A given captionsAreInGloss decides, even when it is false. Without it, the gloss shows for
    // units that are no single word and have a gloss of their own.
    return captionsAreInGloss ?? (!languageUnit.getIfWord() && languageUnit.hasCustomGloss());
  }
}

interface CaptionBoxProps {
  text: string;
  fontSize: number;
  maxWidth: number;
  paddingHorizontal: number;
  paddingVertical: number;
  marginBottom?: number;
}

const CaptionBox = ({ text, fontSize, ...box }: CaptionBoxProps) => (
  <View
    style={{
      ...box,
      backgroundColor: 'white',
      borderWidth: BORDER,
      borderColor: '#EDEFF2',
      borderRadius: cw(4),
      alignItems: 'center',
    }}
  >
    <StyledText
      text={text}
      fitWidthNum={box.maxWidth - 2 * (box.paddingHorizontal + BORDER)}
      style={{
        fontFamily: 'boldest',
        fontSize,
        color: DARK,
        textAlign: 'center',
        userSelect: 'none',
      }}
    />
  </View>
);

/** The size of a caption in a box of this width, and where its lines break. */
export function textBoxPropeties(str: string, width: number): CaptionBoxProps {
  const isSmallBox = 2 * width < screenWidth();
  const paddingHorizontal = width * (isSmallBox ? 0.025 : 0.015);
  const lineWidth = 0.94 * width;
  let fontSize = getFontSize(str.length, isSmallBox);
  let textWidth = getStrLengthEstimation(str, 'normal', fontSize);
  // With a width of 300 a line is 282 wide. An estimate of 300 shrinks to 270 and fits; one of 320
  // shrinks to 288 and is still too long. The estimate is scaled along with the font instead of
  // being measured again.
  if (textWidth > lineWidth) {
    fontSize *= 0.9;
    textWidth *= 0.9;
  }
  // Goes on with the 288 from above: it lies between 282 and 294, so the box allows 0.98 * 288,
  // about 282.2, plus the padding.
  const isJustTooLong = textWidth > lineWidth && textWidth < 0.98 * width;
  return {
    text: getTextWithLineBreaks(str, fontSize, 'normal', lineWidth),
    fontSize,
    maxWidth: (isJustTooLong ? 0.98 * textWidth : lineWidth) + 2 * paddingHorizontal,
    paddingHorizontal,
    paddingVertical: 0.002 * width,
  };
}

function getFontSize(length: number, isSmallBox: boolean): number {
  // A wide box gets 14 below 35 characters and 11 from there on. A small one gets 12 below 15
  // characters, 11 up to 27 and 10 from 28.
  if (!isSmallBox && length < 35) return fs(14);
  if (length < 15) return fs(12);
  return fs(isSmallBox && length >= 28 ? 10 : 11);
}
