/*
 * Splits a text at the requested font size, lets the number of lines pick a scale factor, and
 * splits again at the scaled size if that factor changes anything. The resulting lines then go
 * through fitFontSize, whose result is the size that all of them are drawn at.
 */
import { type TextStyle, View } from 'react-native';
import { fitFontSize } from '@/texts/fitFontSize';
import type { MeasuredFont } from '@/texts/getStrLengthEstimation';
import { splitIntoLineArr } from '@/texts/splitIntoLineArr';
import { StyledText } from '@/view/StyledText';

interface SplitIntoLinesProps {
  text: string;
  fontSize: number;
  maxWidth: number;
  fontFamily?: MeasuredFont;
  color?: string;
  textAlign?: TextStyle['textAlign'];
  lineHeight?: number;
  /**
   * When set, the right margin becomes 'auto' and the marginRight prop is ignored.
   */
  dontCenter?: boolean;
  /** How much larger or smaller the text is when it takes that many lines. */
  sf1Line?: number;
  sf2Lines?: number;
  sf3Lines?: number;
  marginTop?: number;
  marginBottom?: number;
  marginLeft?: number;
  marginRight?: number;
}

/** A text in lines that fit a width. */
export function SplitIntoLines(props: SplitIntoLinesProps) {
  const { text, maxWidth, fontFamily = 'normal', color, textAlign, dontCenter } = props;
  const { marginTop, marginBottom = 0, marginLeft, marginRight } = props;
  // Zero is refused as well, since the line height below is divided by this size.
  if (!props.fontSize) throw new Error('580e03b5e6');
  if (!text) throw new Error('c0928ac511');
  if (!maxWidth) throw new Error('a7c8870b2e');
  if (typeof text !== 'string') throw new Error('403447daea');

  const split = (fontSize: number) => splitIntoLineArr({ str1: text, fontFamily1: fontFamily, fontSize, maxWidth });
  let lines = split(props.fontSize);
  // With fontSize 20 and sf2Lines 0.8, a text of two lines is split again at 16. Four or more
  // lines, or a factor left out, give 1. The second split may yield another number of lines, but
  // the factor stays as first chosen.
  const factor = [props.sf1Line, props.sf2Lines, props.sf3Lines][lines.length - 1] ?? 1;
  if (factor !== 1) lines = split(props.fontSize * factor);
  // The splitter may have packed the lines for a smaller font.
  const fontSize = fitFontSize(lines, fontFamily, props.fontSize * factor, maxWidth);
  // Keeps the requested proportion: a lineHeight of 30 for fontSize 20 becomes 24 when the text is
  // drawn at 16.
  const lineHeight = props.lineHeight && (props.lineHeight * fontSize) / props.fontSize;

  return (
    <View
      style={{
        marginTop,
        marginBottom,
        marginLeft,
        ...(dontCenter ? { marginRight: 'auto' } : { marginRight, alignItems: 'center', justifyContent: 'center' }),
      }}
    >
      {lines.map((line, i) => (
        <StyledText key={i} text={line} style={{ fontSize, fontFamily, color, textAlign, lineHeight }} />
      ))}
    </View>
  );
}
