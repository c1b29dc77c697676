/*
 * Turns one set of props into an element. A hook may first swap the props or the result; then draw
 * works out text and style, getKind chooses one kind, and that kind's function builds it;
 * placeSelf wraps the outcome if asked. Boxes, pictures and boxed texts meet in drawBox, which
 * adds the press handling and the place callbacks. The style is computed once and then divided by
 * split where elements are nested, so that each key lands on the element it is meant for.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, type ImageStyle, ScrollView, type TextStyle, View } from 'react-native';
import { doEval } from '@/core/doEval';
import { isDevMode } from '@/core/isDevMode';
import { registry } from '@/core/registry';
import { screenWidth } from '@/core/screenWidth';
import { Gradient } from '@/platform/Gradient';
import { Picture } from '@/platform/Picture';
import type { TextValue } from '@/texts/TextValue';
import { trans } from '@/texts/trans';
import { Clickable } from './Clickable';
import type { DivProps } from './DivProps';
import { type DivStyle, getDivStyle } from './getDivStyle';
import { LocateSelf } from './LocateSelf';
import { LottieAnimationMobile } from './LottieAnimationMobile';
import { StyledText } from './StyledText';

declare module '@/core/registry' {
  interface Registry {
    Div: typeof Div;
  }
}

/** What every screen is built from: a box, text, picture, animation or scroll area, described by one set of props. */
export function Div(given: DivProps): ReactNode {
  if (given.hide) return null;
  const replacement = doEval<(DivProps & { isPropsObj?: boolean }) | null>('Div 1', given);
  // Undefined means that the hook has nothing to say. Any other answer without isPropsObj, null
  // and false included, is the final result and skips placeSelf.
  if (replacement !== undefined && !replacement?.isPropsObj) return replacement as ReactNode;
  // The hook's props stand in for the given ones as a whole. Nothing is merged, so a key that the
  // hook leaves out is gone.
  const props = replacement ?? given;
  return placeSelf(props, draw(props));
}
// Set while this module loads, so whoever reads registry.Div needs it loaded before.
registry.Div = Div;

function draw(props: DivProps): ReactNode {
  const text = props.textId ? trans(props.textId) : props.text;
  // An empty string counts as text, here and in getKind, and so gives a text element and not a
  // box.
  const style = getDivStyle(props, text != null);
  const kind = getKind(props, text, style);
  if (isDevMode && props.consoleId) console.log(props.consoleId, kind, props);
  switch (kind) {
    case 'SCROLL-WRAPPED':
      return drawScrollArea(props, style);
    case 'TEXT':
      return drawText(props, style, text);
    case 'TEXT-INNER':
      return drawTextInBox(props, style, text);
    case 'IMAGE-BACKGROUND':
      return drawOverImage(props, style);
    case 'IMAGE':
      return drawImage(props, style);
    case 'SHADOW':
      return drawWithShadow(props, style);
    case 'VIEW':
      return drawBox(props, style);
  }
}

/**
 * The order decides when props compete: a scroll area draws its children and leaves out its text,
 * and a text leaves out a picture given with it. Aligned text needs a box around it, since the
 * alignment places the text within that box.
 */
function getKind(props: DivProps, text: TextValue | null | undefined, style: DivStyle) {
  if (props.makeScrollable) return 'SCROLL-WRAPPED';
  if (text != null) return style.justifyContent || style.alignItems ? 'TEXT-INNER' : 'TEXT';
  if (props.putImageAsBackground) return 'IMAGE-BACKGROUND';
  if (props.sourceId || props.source) return 'IMAGE';
  return props.shadowType ? 'SHADOW' : 'VIEW';
}

function drawBox(props: DivProps, style: DivStyle, children: ReactNode = props.children) {
  return (
    <Box props={props} style={style}>
      {(props.onInside || props.onOutside || props.onCheck) && <LocateSelf {...props}>{null}</LocateSelf>}
      {children}
    </Box>
  );
}

function Box({ props, style, children }: { props: DivProps; style?: DivStyle; children: ReactNode }) {
  // Without onPress a plain View is enough, which keeps such a box from being announced or focused
  // as a button.
  const Element = props.onPress ? Clickable : View;
  return (
    <Element {...getForeignProps(props)} style={style}>
      {children}
    </Element>
  );
}

/** What isn't a word of the layout: handlers, labels, names for screen readers. */
const foreign =
  /^(on[A-Z]|aria-|accessib|testID|label|hotkeys|role|pointerEvents|hitSlop|disabled|cantBeUndone|tabIndex)/;
/**
 * Matches the beginning of a name: onPress and aria-label pass, width and text don't. The given
 * props are spread last, so an aria-level of their own replaces the 1.
 */
const getForeignProps = (props: DivProps) => ({
  // The page's title, unless it says otherwise.
  ...(props.accessibilityRole === 'header' && { 'aria-level': 1 }),
  ...Object.fromEntries(Object.entries(props).filter(([name]) => foreign.test(name))),
});

function drawText(props: DivProps, style: DivStyle, text?: TextValue | null) {
  const textStyle = { overflow: 'visible', ...style } as TextStyle;
  // Text that can't be pressed carries the handlers and labels itself. Pressable text leaves them
  // to the box around it and keeps the whole style, margins included, on the text inside.
  if (!props.onPress) return <StyledText {...getForeignProps(props)} text={text} style={textStyle} />;
  return (
    <Box props={props}>
      <StyledText text={text} style={textStyle} />
    </Box>
  );
}

function drawTextInBox(props: DivProps, style: DivStyle, text?: TextValue | null) {
  // The keys that shape letters go to the text, the others to the box. lineHeight is picked out as
  // well, so that it reaches neither: the text sets it to undefined.
  const [textStyle, boxStyle] = split(style, ['color', 'fontSize', 'fontFamily', 'textAlign', 'lineHeight']);
  return drawBox(
    props,
    boxStyle,
    <StyledText text={text} style={{ ...textStyle, lineHeight: undefined, overflow: 'visible' }} />,
  );
}

function getSource({ sourceId, source }: DivProps) {
  const found = sourceId ? (registry.assets!.get(sourceId) as DivProps['source']) : source;
  // A source given as a function is called at each drawing, so it can return a different picture
  // next time.
  return typeof found === 'function' ? found() : found;
}

const picture = (source: ImageSourcePropType | undefined, style: object) => (
  <Picture source={source} style={style as ImageStyle} />
);
const radii = [
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
];

function drawImage(props: DivProps, style: DivStyle) {
  const { sourceId } = props;
  const { width, height, maxWidth, maxHeight } = style;
  const assets = registry.assets!;
  // An asset's size is worked out from its id within the given limits. A bare source has only the
  // width and height of the style; its maximum sizes stay on the box.
  const size = sourceId
    ? assets.getHeightAndWidth({ width, height, maxWidth, maxHeight, type: sourceId })
    : { width, height };
  return drawBox(
    props,
    { ...style, justifyContent: 'center', alignItems: 'center' },
    sourceId && assets.getIfLottieId(sourceId) ? (
      <LottieAnimationMobile sourceId={sourceId} widthNum={size.width!} heightNum={size.height} />
    ) : (
      picture(getSource(props), { ...split(style, radii)[0], ...size })
    ),
  );
}

function drawOverImage(props: DivProps, style: DivStyle) {
  const { width, height } = style;
  // Padding and alignment belong to the children, so they move to the inner view, while the
  // picture stretches over the whole outer box behind it.
  const paddings = Object.keys(style).filter((key) => key.startsWith('padding'));
  const [inner, outer] = split(style, [...paddings, 'justifyContent', 'alignItems', 'flexDirection']);
  return drawBox(
    props,
    outer,
    <>
      {picture(getSource(props), { ...split(style, radii)[0], position: 'absolute', width: '100%', height: '100%' })}
      <View style={{ ...inner, width, height }}>{props.children}</View>
    </>,
  );
}

/** What an outer box takes over, so that the inner one lies in the place it was given. */
const isOuterKey = (key: string) => /^(margin|(max)?(width|height)$)/i.test(key);

/**
 * Used both as the strip's height and as its negative top, so the strip ends exactly where the box
 * begins and lies above it.
 */
const SHADOW_DEPTH = 20;

function drawWithShadow(props: DivProps, style: DivStyle) {
  if (props.shadowType !== 'DROP-UP') throw new Error(`61f0a7cd35, ${props.shadowType}`);
  // With marginTop 10, width 200 and padding 5, the outer box gets the margin and the width, the
  // inner one the padding. The inner box grows to fill the outer, unless its style has a flexGrow
  // of its own.
  const [outer, inner] = split(style, Object.keys(style).filter(isOuterKey));
  return (
    <View style={outer}>
      <Gradient
        colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.05)']}
        style={{ position: 'absolute', top: -SHADOW_DEPTH, left: 0, right: 0, height: SHADOW_DEPTH }}
      />
      {drawBox(props, { flexGrow: 1, ...inner })}
    </View>
  );
}

function drawScrollArea(props: DivProps, style: DivStyle) {
  const [outer, inner] = split(style, [...Object.keys(style).filter(isOuterKey), 'flexGrow']);
  // An area that grows must be able to shrink too; otherwise it would take the full height of its
  // content and have nothing to scroll.
  return (
    <View style={outer.flexGrow ? { flexShrink: 1, ...outer } : outer}>
      <ScrollView
        ref={props.ref}
        tabIndex={props.tabIndex}
        onScroll={props.onScroll}
        scrollEventThrottle={props.scrollEventThrottle ?? 16}
        horizontal={props.horizontallyScrollable}
        keyboardShouldPersistTaps="handled"
      >
        <View style={inner}>{props.children}</View>
      </ScrollView>
    </View>
  );
}

/** The style in two: the keys named, and the others. */
function split(style: DivStyle, keys: readonly string[]): [DivStyle, DivStyle] {
  // A named key that the style lacks is left out and not set to undefined, so spreading a part
  // can't wipe out a value set before it.
  const entries = Object.entries(style);
  return [
    Object.fromEntries(entries.filter(([key]) => keys.includes(key))),
    Object.fromEntries(entries.filter(([key]) => !keys.includes(key))),
  ];
}

/** Puts the element between fillers in a row of its own, or into a column of its own. */
function placeSelf(props: DivProps, element: ReactNode): ReactNode {
  const { putSelfLeft, putSelfRight, putSelfTop, putSelfBottom, putSelfFlexGrowSandwitch: isSandwich } = props;
  // A row wins when row and column props come together. In a sandwich the row is as wide as the
  // screen and both fillers share what is left: on a screen of 400, an element of 100 gets 150 on
  // either side.
  const isRow = putSelfLeft || putSelfRight || isSandwich;
  if (!isRow && !putSelfTop && !putSelfBottom) return element;
  const filler = <View style={{ flexGrow: 1 }} />;
  return (
    <View style={{ flexDirection: isRow ? 'row' : 'column', ...(isSandwich && { width: screenWidth() }) }}>
      {(putSelfLeft || isSandwich) && filler}
      {element}
      {(putSelfRight || isSandwich) && filler}
    </View>
  );
}
