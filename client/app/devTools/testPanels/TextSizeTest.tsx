/*
 * Compares the real width of a text with the estimated one. The layout event supplies the real
 * size, stores the width per character for the table that TextLengthTesting prints, and causes a
 * redraw with the figures. Ratios of all these texts are gathered in one shared list, so the
 * average shown depends on what has been drawn so far.
 */
import { useEffect, useReducer, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { getStrLengthEstimation, type MeasuredFont } from '@/texts/getStrLengthEstimation';
import { Div } from '@/view/Div';

interface Props {
  text: string;
  fontFamily: MeasuredFont;
  fontSize: number;
}

/** Widths in em by the code of the character, as far as they were measured in this run. */
export const measuredWidths: Record<string, Record<string, string>> = {};
/** Measured by estimated width, at each drawing. */
const widthToEstimate: number[] = [];

/**
 * The average goes on changing while other texts are measured; these later redraws bring it up to
 * date.
 */
const REDRAW_MS = [5000, 10_000];
/** Characters without a picture in the typeface say nothing about the estimate. */
const LEAST_SENSIBLE = 0.75;

/** A text as it is drawn, a bar as wide as it was estimated, and both in figures. */
export function TextSizeTest({ text, fontFamily, fontSize }: Props) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    // Before the first layout there is nothing to compare. A new size clears the old timers and
    // starts them again.
    if (!size) return undefined;
    const timers = REDRAW_MS.map((ms) => setTimeout(redraw, ms));
    return () => timers.forEach(clearTimeout);
  }, [size]);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    // The table for a font is made when its first text is measured.
    const widths = (measuredWidths[fontFamily] ??= {});
    // Ten letters that are 130 wide at size 25 give 130 / 10 / 25 = "0.520". A width of zero is
    // not stored.
    if (width) widths[text.charCodeAt(0)] = (width / text.length / fontSize).toPrecision(3);
    setSize({ width, height });
  };
  const estimate = getStrLengthEstimation(text, fontFamily, fontSize);
  // Runs while rendering, so a text that is redrawn counts again; hence "average-ish" below.
  if (size) widthToEstimate.push(size.width / estimate);
  return (
    <Div marginTopNum={15} putContentCenter>
      <Div
        text={text}
        fontFamily={fontFamily}
        fontSizeNum={fontSize}
        backgroundColor="yellow"
        extraStyleParams={{ lineHeight: fontSize }}
        onLayout={measure}
      />
      <Div
        text={String(estimate)}
        color="white"
        backgroundColor="blue"
        widthNum={estimate}
        heightNum={fontSize}
        fontSizeNum={11}
        putContentCenter
      />
      <Div text={getStatistics({ text, fontFamily, fontSize }, estimate, size)} fontSizeNum={11} />
    </Div>
  );
}

function getStatistics(
  { text, fontFamily, fontSize }: Props,
  estimate: number,
  size?: { width: number; height: number },
) {
  const sensible = widthToEstimate.filter((ratio) => ratio > LEAST_SENSIBLE);
  // Reduce without a start value throws on an empty list, so the length is checked first.
  const average = sensible.length ? sensible.reduce((sum, ratio) => sum + ratio) / sensible.length : undefined;
  // Stays undefined until the text is measured; the lines that depend on it then show a name
  // without a value.
  const letterWidth = size && size.width / text.length;
  const lines: [name: string, value: string | number | undefined][] = [
    ['fontSize', fontSize],
    ['fontFamily', fontFamily],
    ['height', size?.height],
    ['width', size?.width],
    ['width/estimate', size && (size.width / estimate).toFixed(4)],
    ['average-ish width/estimate', average?.toFixed(4)],
    ['averageLetterWidth', letterWidth?.toPrecision(3)],
    ['widthToFontSizeRatio', letterWidth && (letterWidth / fontSize).toPrecision(3)],
    ['heightToFontSizeRatio', size && (size.height / fontSize).toPrecision(3)],
    ['char', text[0]],
    ['char-code', text.charCodeAt(0)],
  ];
  return lines.map(([name, value]) => `${name} ${value ?? ''}`).join('\n');
}
