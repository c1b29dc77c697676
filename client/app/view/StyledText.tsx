import { Text, type TextProps, type TextStyle } from 'react-native';
import { fontStack } from '@/platform/fontStack';
import { linkProps } from '@/platform/linkProps';
import { fitFontSize } from '@/texts/fitFontSize';
import { getPieces } from '@/texts/plainText';
import type { FontFamily, TextSpan, TextValue } from '@/texts/TextValue';

export interface StyledTextProps extends Omit<TextProps, 'style' | 'children'> {
  text?: TextValue | null;
  style?: TextStyle;
  /** The font shrinks until every line fits this width. */
  fitWidthNum?: number;
}

/**
 * The one element that draws text. The layouts are made for their font sizes, so the system's don't enlarge them. Text
 * without a colour would be white on phones in dark mode.
 */
export function StyledText({ text, style, fitWidthNum, ...props }: StyledTextProps) {
  const { fontFamily = 'normal', fontSize, color = '#011E2B' } = style ?? {};
  const shownStyle: TextStyle = { ...style, color, fontFamily: fontStack(fontFamily) };
  if (text && fontSize && fitWidthNum) {
    shownStyle.fontSize = fitFontSize(text, fontFamily as FontFamily, fontSize, fitWidthNum);
  }
  return (
    <Text allowFontScaling={false} textBreakStrategy="simple" {...props} style={shownStyle}>
      {text == null || typeof text === 'string' ? text : drawPieces(getPieces(text))}
    </Text>
  );
}

/** A line is too low for a thumb. In a browser links reach beyond it, where no other link stands; nothing moves for it. */
const LINK_REACH = 18;

function drawPieces(pieces: readonly (string | TextSpan)[]) {
  const isLink = (piece: string | TextSpan) => typeof piece !== 'string' && !!piece.url;
  const first = pieces.findIndex(isLink);
  const last = pieces.findLastIndex(isLink);
  return pieces.map((piece, i) =>
    drawPiece(piece, i, {
      ...(i === first && { paddingTop: LINK_REACH }),
      ...(i === last && { paddingBottom: LINK_REACH }),
    }),
  );
}

function drawPiece(piece: string | TextSpan, key: number, reach: TextStyle) {
  if (typeof piece === 'string') return piece;
  const { text, fontFamily, color, strikeThrough, underline, url } = piece;
  const style: TextStyle = {
    ...reach,
    ...(fontFamily && { fontFamily: fontStack(fontFamily) }),
    ...(color && { color }),
    ...(strikeThrough && { textDecorationLine: 'line-through' }),
    ...(underline && { textDecorationLine: 'underline' }),
  };
  return (
    <Text key={key} allowFontScaling={false} style={style} {...(url && linkProps(url))}>
      {text}
    </Text>
  );
}
