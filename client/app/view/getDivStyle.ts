/*
 * Turns the props of a Div into one flat style object. A table maps prop names to functions that
 * each return a piece of style, and the order of the table, not the order in which the props were
 * written, decides which piece wins. getDivStyle sorts the given props by their place in the table
 * and merges the pieces one by one, so a function can read what earlier entries have put into the
 * style. Moving an entry can therefore change how screens look.
 */
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw, getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import { nonKeyboardHeight } from '@/core/nonKeyboardHeight';
import { nonNavbarHeight } from '@/core/nonNavbarHeight';
import { nonTopBarHeight } from '@/core/nonTopBarHeight';
import { randomLightColor } from '@/core/randomLightColor';
import { screenWidth } from '@/core/screenWidth';
import { settings } from '@/core/settings';
import type { DivProps, LengthName } from './DivProps';
import { getStandardButtonWidth } from './getButtonHeight';

/** Style keys by name. Numbers where `Div` works on with them. */
export interface DivStyle {
  [key: string]: unknown;
  width?: number;
  height?: number;
  maxWidth?: number;
  maxHeight?: number;
}

/** What a prop says about the style. */
type Word<Value> = (value: NonNullable<Value>, style: DivStyle, props: DivProps) => DivStyle | undefined;
/**
 * Props that describe no style, such as onPress, have no entry and are passed over.
 */
type Words = { [Name in keyof DivProps]?: Word<DivProps[Name]> };

/** A length in units of the design, which win, or in pixels. */
const length = (name: LengthName, toStyle: (pixels: number) => DivStyle = (pixels) => ({ [name]: pixels })): Words => ({
  [`${name}Num`]: toStyle,
  // Stands after the pixel key, since objects keep the order of insertion: widthNum 50 with
  // widthCW 100 ends as cw(100).
  [`${name}CW`]: (units: number) => toStyle(cw(units)),
});

const flag = (getStyle: () => DivStyle) => (isOn: boolean | number) => (isOn ? getStyle() : undefined);

/**
 * The names hold for a column, where alignItems runs across: Left is alignItems "flex-start". Only
 * the two placements with "space-between" set a direction themselves.
 */
const place = (justifyContent: string, alignItems: string, flexDirection?: string) =>
  flag(() => ({ justifyContent, alignItems, ...(flexDirection && { flexDirection }) }));

const square = (side: number) => ({ width: side, height: side });

/** Where two speak of the same key, the later one wins. */
const words: Words = {
  color: (color) => ({ color }),
  fontSizeFS: (size) => ({ fontSize: fs(size) }),
  fontSizeNum: (fontSize) => ({ fontSize }),
  lineHeightFS: (size) => ({ lineHeight: fs(size) }),
  makeBoldest: flag(() => ({ fontFamily: 'boldest' })),
  makeBolder: flag(() => ({ fontFamily: 'bolder' })),
  makeBold: flag(() => ({ fontFamily: 'bold' })),
  fontFamily: (fontFamily) => ({ fontFamily }),
  textAlignCenter: flag(() => ({ textAlign: 'center' })),

  backgroundColor: (backgroundColor) => ({ backgroundColor }),
  makeRandomColor: flag(() => ({ backgroundColor: randomLightColor() })),
  makeWhite: flag(() => ({ backgroundColor: 'white' })),
  makeGreen: flag(() => ({ backgroundColor: '#e0ffe1' })),
  makeBlue: flag(() => ({ backgroundColor: '#e0f8ff' })),
  makeYellow: flag(() => ({ backgroundColor: '#fffde0' })),

  // From here sizes run from weak to strong: single sides, named widths, screen sizes, squares. So
  // sizeCW 40 beats widthCW 100 and gives 40 by 40.
  heightFraction: (fraction) => ({ height: fraction * androidContentHeight() }),
  ...length('height'),
  ...length('width'),
  makeButtonWidth: flag(() => ({ width: getStandardButtonWidth() })),
  // Apart from its unit twin on purpose of order: an illustration's own limit replaces this one,
  // while maxHeightCW below replaces the illustration's.
  maxHeightNum: (maxHeight) => ({ maxHeight }),
  makeMainIllustrationSize: flag(() => getIllustrationSize(1)),
  illustrationSizeFraction: (fraction) => getIllustrationSize(fraction),
  maxHeightCW: (units) => ({ maxHeight: cw(units) }),
  standardWidthFraction: (fraction) => ({ width: getStandardWidth() * fraction }),
  makeStandardWidth: flag(() => ({ width: getStandardWidth() })),
  // Number(true) is 1, the full width; 0.5 of a 375 pixel screen is 187.5. False and 0 leave the
  // width alone.
  makeScreenWidth: (share) => (share ? { width: screenWidth() * Number(share) } : undefined),
  makeNonKeyboardSize: flag(() => ({ height: nonKeyboardHeight(), width: screenWidth() })),
  makeNonTopBarSize: flag(() => ({ height: nonTopBarHeight(), width: screenWidth() })),
  makeNonNavbarSize: flag(() => ({ height: nonNavbarHeight(), width: screenWidth() })),
  makeScreenSize: flag(() => ({ height: androidContentHeight(), width: screenWidth() })),
  ...length('heightAndWidth', square),
  ...length('size', square),
  ...length('maxWidth'),
  ...length('minWidth'),
  ...length('minHeight'),
  // Both ratios read the size collected so far, so they must follow the size entries. A
  // heightToWidth of 2 becomes 0.5 here, and a height of 100 gives a width of 50.
  heightToWidth: (ratio, size) => keepRatio(1 / ratio, size),
  widthToHeight: (ratio, size) => keepRatio(ratio, size),

  ...length('margin'),
  ...length('marginVertical'),
  ...length('marginHorizontal'),
  ...length('marginLeft'),
  ...length('marginRight'),
  ...length('marginTop'),
  ...length('marginBottom'),
  ...length('padding'),
  ...length('paddingVertical'),
  ...length('paddingHorizontal'),
  ...length('paddingLeft'),
  ...length('paddingRight'),
  ...length('paddingTop'),
  ...length('paddingBottom'),
  putSelfCenterHorizontal: flag(() => ({ marginLeft: 'auto', marginRight: 'auto' })),
  putSelfCenter: flag(() => ({ justifySelf: 'center' })),

  // Before the placements, so that the two with a direction of their own override it.
  flexDirection: (direction) => ({ flexDirection: direction === true ? 'row' : direction }),
  flexWrap: (wrap) => ({ flexWrap: wrap === true ? 'wrap' : wrap }),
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

  ...length('borderRadius'),
  ...length('borderRadiusTopLeft', (radius) => ({ borderTopLeftRadius: radius })),
  ...length('borderRadiusTopRight', (radius) => ({ borderTopRightRadius: radius })),
  ...length('borderRadiusBottomLeft', (radius) => ({ borderBottomLeftRadius: radius })),
  ...length('borderRadiusBottomRight', (radius) => ({ borderBottomRightRadius: radius })),
  ...length('borderRadiusTop', (radius) => ({ borderTopLeftRadius: radius, borderTopRightRadius: radius })),
  ...length('borderRadiusBottom', (radius) => ({ borderBottomLeftRadius: radius, borderBottomRightRadius: radius })),
  // Needs the width from the entries above: 68 gives a radius of 34. When switched off it asks for
  // none.
  makeRound: (isOn, { width }) => {
    if (isOn && !width) throw new Error('2c9be07f41');
    return isOn ? { borderRadius: width! / 2 } : undefined;
  },
  borderColor: (borderColor) => ({ borderColor }),
  borderWidthNum: (borderWidth) => ({ borderWidth }),
  borderWidthCW: (units) => ({ borderWidth: atLeastOne(units) }),
  // Gives way to a border width for all sides, which is why it follows both of those entries.
  borderBottomWidthCW: (units, { borderWidth }) =>
    borderWidth == null ? { borderBottomWidth: atLeastOne(units) } : undefined,
  includeLeftBorder: chooseSides,
  includeRightBorder: chooseSides,
  includeTopBorder: chooseSides,
  includeBottomBorder: chooseSides,

  // Raw keys beat everything above and lose to the entries below: a width in here wins over
  // widthCW, a zIndex in here doesn't win over the zIndex prop.
  extraStyleParams: (style) => style,
  flexGrow: (share) => (share ? { flexGrow: Number(share) } : undefined),
  alignItems: (alignItems) => ({ alignItems }),
  justifyContent: (justifyContent) => ({ justifyContent }),
  boxShadow: (boxShadow) => ({ boxShadow }),
  zIndex: (zIndex) => ({ zIndex }),
  position: (position) => ({ position }),
  overflow: (overflow) => ({ overflow }),
};

const wordList = Object.entries(words) as [keyof DivProps, Word<unknown>][];
const places = new Map<string, number>(wordList.map(([name], i) => [name, i]));

/** The style that a Div's props describe. Looks only at those given: every screen is made of Divs, and they have a hundred. */
export function getDivStyle(props: DivProps, isText: boolean): DivStyle {
  const style: DivStyle = isText ? { fontSize: fs(14), fontFamily: 'normal' } : {};
  // The empty array drops names without an entry. Place 0 is kept, as ?? replaces only null and
  // undefined.
  const given = Object.keys(props).flatMap((name) => places.get(name) ?? []);
  // Without the comparison, sort would order the numbers as text, 10 before 9.
  for (const place of given.sort((a, b) => a - b)) {
    const [name, say] = wordList[place]!;
    const value = props[name];
    // False and 0 do reach the entry. One that returns undefined changes nothing, because
    // Object.assign skips it.
    if (value != null) Object.assign(style, say(value, style, props));
  }
  return style;
}

function getIllustrationSize(fraction: number): DivStyle {
  // The fraction scales only this limit, never the width.
  const maxHeight = fraction * androidContentHeight() * settings.mainIllustration_maxHeightFraction;
  return { width: cw(settings.mainIllustration_widthCW), maxHeight };
}

/**
 * The width leads: if both sides are known, the height is worked out anew from it. With neither,
 * nothing is added.
 */
function keepRatio(widthToHeight: number, { width, height }: DivStyle): DivStyle | undefined {
  if (!widthToHeight) throw new Error('a4d1f08e63');
  if (width) return { height: width / widthToHeight };
  return height ? { width: height * widthToHeight } : undefined;
}

const atLeastOne = (units: number) => Math.max(1, cw(units));

const borderSides = ['Left', 'Right', 'Top', 'Bottom'] as const;

/**
 * Each of the four props works out all four sides, so repeated calls agree. A side not switched on
 * gets 0. One that is on gets 1, unless some side is explicitly false: then it keeps the general
 * border width. With borderWidthNum 2, left true and top false, the left stays 2 and the others
 * become 0.
 */
function chooseSides(_isShown: boolean, _style: DivStyle, props: DivProps): DivStyle {
  const flags = borderSides.map((side) => props[`include${side}Border`]);
  const someOff = flags.includes(false);
  const borders: DivStyle = {};
  borderSides.forEach((side, i) => {
    if (!flags[i]) borders[`border${side}Width`] = 0;
    else if (!someOff) borders[`border${side}Width`] = 1;
  });
  return borders;
}
