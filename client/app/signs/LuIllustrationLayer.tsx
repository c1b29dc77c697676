/*
 * Fills a box with the meaning of a unit as a plain colour, a word or a picture, and leaves the
 * cutting at the edges to InsetFrame. The choice is made on each draw from the props, the unit's
 * colour and the active task. A picture that fails to load sets hasFailed and causes one redraw,
 * in which the source is chosen again. The functions below the class work out font size, scale and
 * resize mode without touching the component.
 */
import { View } from 'react-native';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { SubComponent } from '@/core/SubComponent';
import { settings } from '@/core/settings';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { isPhoneApp } from '@/platform/os';
import { Picture } from '@/platform/Picture';
import { luIllustrationDisplayParams } from '@/tasks/luIllustrationDisplayParams';
import { getStrLengthEstimation } from '@/texts/getStrLengthEstimation';
import type { LayerProps } from './BoxProps';
import { getFileUri } from './getFilePath';
import { getFileURL } from './getFileURL';
import { getIfOnDevice } from './getIfAssetIsLoaded';
import { getPreloadedAssetFun } from './getPreloadedAssetFun';
import { gtAstDldStObj } from './gtAstDldStObj';
import { InsetFrame } from './InsetFrame';
import { SplitIntoLines } from './SplitIntoLines';

const CATEGORY = 'LU-ILLUSTRATION-PNG-IMAGE';

/** The meaning of a unit: its picture, its colour, or a word where there is no picture. */
export class LuIllustrationLayer extends SubComponent<LayerProps> {
  hasFailed = false;

  override render() {
    return <InsetFrame box={this.props}>{this.imageOrText()}</InsetFrame>;
  }

  imageOrText() {
    const { languageUnit, width, height, replaceIllustrationWithText } = this.props;
    const color = languageUnit.getIllustrationColor();
    // A unit with a colour shows it in place of a word, and also in place of its picture if the
    // whole task is about colours. A unit without one goes on to the text or the picture.
    if (color && (replaceIllustrationWithText || getIfTaskIsAboutColors())) {
      return <View style={{ width, height, backgroundColor: color }} />;
    }
    return replaceIllustrationWithText ? this.text() : this.image();
  }

  text() {
    const { caption, width, height, lengthOfLongestIllustrationText, longestIllustrationText } = this.props;
    const text = caption || this.props.languageUnit.getIllustrationReplacementText();
    if (!text) throw new Error('5dbadef6e6');
    // Whoever sets replaceIllustrationWithText must also pass the longest text and its length,
    // because the font size depends on them. A length of 0 counts as missing.
    if (!lengthOfLongestIllustrationText) throw new Error('0f404546ef');
    if (!longestIllustrationText) throw new Error('371a40cffe');
    return (
      <View style={{ width, height, backgroundColor: '#EDEFF2', alignItems: 'center', justifyContent: 'center' }}>
        <SplitIntoLines
          text={text}
          fontSize={getIllustrationFontSize(longestIllustrationText, lengthOfLongestIllustrationText, width)}
          maxWidth={LINE_SHARE * width}
          textAlign="center"
          color="#011E2B"
        />
      </View>
    );
  }

  image() {
    const { languageUnit, width, height } = this.props;
    // A factor above 1 makes the picture larger than the box, and InsetFrame cuts off what sticks
    // out.
    const factor = getLuIllustrationScaleFactor(languageUnit) ?? 1;
    return (
      <Picture
        source={this.getImageSource()}
        resizeMode={getLuIllustrationResizeMode(languageUnit) ?? 'contain'}
        onError={({ nativeEvent }) => this.onError(nativeEvent)}
        style={{ width: width * factor, height: height * factor }}
      />
    );
  }

  getImageSource() {
    const { languageUnit } = this.props;
    if (isPhoneApp) {
      // A preloaded asset wins, even after a failure. Without one the file on the device is tried,
      // and once that has failed the redraw falls through to the URL.
      const loader = getPreloadedAssetFun(CATEGORY, languageUnit);
      if (loader) return loader();
      report('LuIllustrationLayer missing preloaded fun');
      if (!this.hasFailed) {
        if (getIfOnDevice(CATEGORY, languageUnit)) return { uri: getFileUri(CATEGORY, languageUnit) };
        report('LuIllustrationLayer missing loaded asset');
      }
    }
    return { uri: getFileURL(CATEGORY, languageUnit) };
  }

  onError(event: unknown): void {
    // Only the first error is reported and registered. Later ones end here, so a source that goes
    // on failing can't cause redraw after redraw.
    if (this.hasFailed) return;
    this.hasFailed = true;
    report('LuIllustrationLayer #1', event);
    gtAstDldStObj(CATEGORY, this.props.languageUnit)?.registerPlayError();
    this.forceUpdate();
  }
}

/** A swatch beside a picture would give the answer away. */
function getIfTaskIsAboutColors(): boolean {
  const task = gState.activeTask;
  // Without an active task the answer is yes. If the task has no second unit it is no, since a
  // missing unit has no colour.
  return !task || [task.getMainLu(), task.getSecondaryLu()].every((unit) => unit?.getIllustrationColor());
}

const LINE_SHARE = 0.75;

/** The same for all boxes side by side, since it goes by the longest of their texts. */
export function getIllustrationFontSize(longest: string, length: number, boxWidth: number): number {
  const fontSize = fs(length === 1 ? 50 : length >= 8 ? 20 : 24);
  const lineWidth = LINE_SHARE * boxWidth;
  const twoLines = 2 * lineWidth;
  const textWidth = getStrLengthEstimation(longest, 'normal', fontSize);
  // Take a font size of 24 and a box width of 200, so a line is 150 wide. Text of 180 is less than
  // 1.3 lines and shrinks to 19 to fit on one. Text of 250 keeps 24 and takes two lines. Text of
  // 400 exceeds two lines and shrinks to 24 * 300 / 400 = 18.
  if (textWidth > lineWidth && textWidth < 1.3 * lineWidth) return (fontSize * 0.95 * lineWidth) / textWidth;
  return textWidth > twoLines ? (fontSize * twoLines) / textWidth : fontSize;
}

function getDisplayParams(languageUnit: LanguageUnit) {
  // With hasOwn, an id that happens to equal an inherited name such as toString finds no entry.
  const conceptId = languageUnit.getConceptId();
  return conceptId && Object.hasOwn(luIllustrationDisplayParams, conceptId)
    ? luIllustrationDisplayParams[conceptId]
    : undefined;
}

export const getLuIllustrationScaleFactor = (languageUnit: LanguageUnit) => getDisplayParams(languageUnit)?.sf;

/**
 * With isUS set, a unit without an entry gives undefined here, which image() turns into 'contain'.
 */
export const getLuIllustrationResizeMode = (languageUnit: LanguageUnit) =>
  settings.isUS ? getDisplayParams(languageUnit)?.resizeMode : 'cover';
