import type { ViewStyle } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw, getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import { nonKeyboardHeight } from '@/core/nonKeyboardHeight';
import { nonNavbarHeight } from '@/core/nonNavbarHeight';
import { nonTopBarHeight } from '@/core/nonTopBarHeight';
import { randomLightColor } from '@/core/randomLightColor';
import { screenWidth } from '@/core/screenWidth';
import { settings } from '@/core/settings';
import type { DivProps, LengthName, Placement } from './DivProps';
import { getStandardButtonWidth } from './getButtonHeight';

/** Style keys by name. Numbers where `Div` works on with them. */
export interface DivStyle {
  [key: string]: unknown;
  width?: number;
  height?: number;
  maxWidth?: number;
  maxHeight?: number;
}

/** The style that a Div's props describe. Where two speak of the same key, the later step wins. */
export function getDivStyle(props: DivProps, isText: boolean): DivStyle {
  const style: DivStyle = {
    color: props.color,
    fontSize: props.fontSizeNum ?? (props.fontSizeFS != null ? fs(props.fontSizeFS) : isText ? fs(14) : undefined),
    lineHeight: props.lineHeightFS != null ? fs(props.lineHeightFS) : undefined,
    fontFamily: getFontFamily(props) ?? (isText ? 'normal' : undefined),
    ...getRadii(props),
    backgroundColor: getBackgroundColor(props),
    flexDirection: props.flexDirection === true ? 'row' : props.flexDirection,
    flexWrap: props.flexWrap === true ? 'wrap' : props.flexWrap,
    ...getSize(props),
    ...getSpacing(props, 'margin'),
    ...getSpacing(props, 'padding'),
  };
  if (props.textAlignCenter) style.textAlign = 'center';
  if (props.putSelfCenterHorizontal) style.marginLeft = style.marginRight = 'auto';
  if (props.putSelfCenter) style.justifySelf = 'center';
  for (const [name, placement] of placements) if (props[name]) Object.assign(style, placement);
  Object.assign(style, getBorders(props));
  if (props.makeRound) {
    if (!style.width) throw new Error('2c9be07f41');
    style.borderRadius = style.width / 2;
  }
  Object.assign(style, props.extraStyleParams);
  const { alignItems, justifyContent, boxShadow, zIndex, position, overflow } = props;
  const flexGrow = props.flexGrow === true ? 1 : props.flexGrow || undefined;
  return dropAbsent({
    ...style,
    ...dropAbsent({ flexGrow, alignItems, justifyContent, boxShadow, zIndex, position, overflow }),
  });
}

const dropAbsent = <Style extends object>(style: Style): Style =>
  Object.fromEntries(Object.entries(style).filter(([, value]) => value != null)) as Style;

/** A length in pixels, whichever way it was given. */
function length(props: DivProps, name: LengthName): number | undefined {
  const units = props[`${name}CW`];
  return units != null ? cw(units) : props[`${name}Num`];
}

const getFontFamily = (props: DivProps) =>
  props.fontFamily ??
  (props.makeBold ? 'bold' : props.makeBolder ? 'bolder' : props.makeBoldest ? 'boldest' : undefined);

function getRadii(props: DivProps) {
  const top = length(props, 'borderRadiusTop');
  const bottom = length(props, 'borderRadiusBottom');
  return {
    borderRadius: length(props, 'borderRadius'),
    borderTopLeftRadius: top ?? length(props, 'borderRadiusTopLeft'),
    borderTopRightRadius: top ?? length(props, 'borderRadiusTopRight'),
    borderBottomLeftRadius: bottom ?? length(props, 'borderRadiusBottomLeft'),
    borderBottomRightRadius: bottom ?? length(props, 'borderRadiusBottomRight'),
  };
}

function getBackgroundColor(props: DivProps): string | undefined {
  if (props.makeYellow) return '#fffde0';
  if (props.makeBlue) return '#e0f8ff';
  if (props.makeGreen) return '#e0ffe1';
  if (props.makeWhite) return 'white';
  if (props.makeRandomColor) return randomLightColor();
  return props.backgroundColor;
}

function getSize(props: DivProps): DivStyle {
  const { illustrationSizeFraction: fraction, heightFraction } = props;
  const isIllustration = props.makeMainIllustrationSize || fraction != null;
  const size: DivStyle = {
    height: length(props, 'height') ?? (heightFraction != null ? heightFraction * androidContentHeight() : undefined),
    width: length(props, 'width'),
    maxWidth: length(props, 'maxWidth'),
    minWidth: length(props, 'minWidth'),
    minHeight: length(props, 'minHeight'),
    maxHeight:
      isIllustration && props.maxHeightCW == null
        ? (fraction ?? 1) * androidContentHeight() * settings.mainIllustration_maxHeightFraction
        : length(props, 'maxHeight'),
    ...getPresetSize(props, isIllustration),
  };
  if (props.widthToHeight != null || props.heightToWidth != null) {
    const ratio = props.widthToHeight ?? 1 / props.heightToWidth!;
    if (!ratio) throw new Error('a4d1f08e63');
    if (size.width) size.height = size.width / ratio;
    else if (size.height) size.width = size.height * ratio;
  }
  return size;
}

/** The first preset given counts. */
function getPresetSize(props: DivProps, isIllustration: boolean): DivStyle {
  const side =
    [props.sizeCW ?? props.heightAndWidthCW].map((x) => (x != null ? cw(x) : x))[0] ??
    props.sizeNum ??
    props.heightAndWidthNum;
  if (side != null) return { height: side, width: side };
  if (props.makeScreenSize) return { height: androidContentHeight(), width: screenWidth() };
  if (props.makeNonNavbarSize) return { height: nonNavbarHeight(), width: screenWidth() };
  if (props.makeNonTopBarSize) return { height: nonTopBarHeight(), width: screenWidth() };
  if (props.makeNonKeyboardSize) return { height: nonKeyboardHeight(), width: screenWidth() };
  if (props.makeScreenWidth) return { width: screenWidth() * Number(props.makeScreenWidth) };
  if (props.makeStandardWidth) return { width: getStandardWidth() };
  if (props.standardWidthFraction != null) return { width: getStandardWidth() * props.standardWidthFraction };
  if (isIllustration) return { width: getStandardWidth() };
  if (props.makeButtonWidth) return { width: getStandardButtonWidth() };
  return {};
}

const getSpacing = (props: DivProps, kind: 'margin' | 'padding') =>
  Object.fromEntries(
    (['', 'Vertical', 'Horizontal', 'Left', 'Right', 'Top', 'Bottom'] as const).map((side) => [
      kind + side,
      length(props, `${kind}${side}`),
    ]),
  );

const place = (justifyContent: string, alignItems: string, flexDirection?: string) => ({
  justifyContent,
  alignItems,
  ...(flexDirection && { flexDirection }),
});
const placements: [Placement, Partial<ViewStyle>][] = Object.entries({
  putContentCenter: place('center', 'center'),
  putContentLeft: place('center', 'flex-start'),
  putContentRight: place('center', 'flex-end'),
  putContentTop: place('flex-start', 'center'),
  putContentBottom: place('flex-end', 'center'),
  putContentTopLeft: place('flex-start', 'flex-start'),
  putContentTopRight: place('flex-start', 'flex-end'),
  putContentBottomLeft: place('flex-end', 'flex-start'),
  putContentBottomRight: place('flex-end', 'flex-end'),
  putContentTopAndBottom: place('space-between', 'center', 'column'),
  putContentLeftAndRight: place('space-between', 'center', 'row'),
} satisfies Record<Placement, object>) as [Placement, Partial<ViewStyle>][];

const borderSides = ['Left', 'Right', 'Top', 'Bottom'] as const;

function getBorders(props: DivProps) {
  const atLeastOne = (units?: number) => (units != null ? Math.max(1, cw(units)) : undefined);
  const width = atLeastOne(props.borderWidthCW) ?? props.borderWidthNum;
  const borders: DivStyle = dropAbsent({
    borderColor: props.borderColor,
    borderWidth: width,
    borderBottomWidth: width == null ? atLeastOne(props.borderBottomWidthCW) : undefined,
  });
  const flags = borderSides.map((side) => props[`include${side}Border`]);
  const someOff = flags.includes(false);
  if (!someOff && !flags.includes(true)) return borders;
  borderSides.forEach((side, i) => {
    if (!flags[i]) borders[`border${side}Width`] = 0;
    else if (!someOff) borders[`border${side}Width`] = 1;
  });
  return borders;
}
