/*
 * Lays out a page title in two steps: the text is broken into lines at the wished size, then the
 * size is fitted to those lines.
 */
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { screenWidth } from '@/core/screenWidth';
import { fitFontSize } from '@/texts/fitFontSize';
import { splitIntoLines } from '@/texts/splitIntoLines';
import { Div } from '@/view/Div';

interface Props {
  text: string;
  fontSizeFS: number;
  marginTopCW?: number;
}

/** What a page says first: centred, in lines of about one length. */
export function Heading({ text, fontSizeFS, marginTopCW }: Props) {
  const fontSize = fs(fontSizeFS);
  // On narrow screens the margin decides, on wide ones the fixed limit. Splitting and fitting must
  // use this same width, or lines broken for one width would be sized for another.
  const maxWidth = Math.min(screenWidth() - cw(32), cw(343));
  const lines = splitIntoLines({ text, fontSize, fontFamily: 'boldest', maxWidth });
  return (
    <Div
      text={lines}
      accessibilityRole="header"
      fontSizeNum={fitFontSize(lines, 'boldest', fontSize, maxWidth)}
      makeBoldest
      textAlignCenter
      color="#011E2B"
      marginTopCW={marginTopCW}
    />
  );
}
