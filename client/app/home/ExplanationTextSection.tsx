/*
 * Draws a header and a text below it, each only when given. A plain string is split into lines
 * first, for the same font size of 16 it is then drawn in, so the two numbers must change
 * together; other text values go through untouched. The gap of 5 exists only below a header.
 */
import { splitIntoLines } from '@/texts/splitIntoLines';
import type { TextValue } from '@/texts/TextValue';
import { Div } from '@/view/Div';

interface Props {
  header?: TextValue;
  text?: TextValue;
  center?: boolean;
  marginTop?: number;
}

export const ExplanationTextSection = ({ header, text, center, marginTop }: Props) => (
  <Div makeStandardWidth marginTopNum={marginTop}>
    {header && (
      <Div
        text={header}
        accessibilityRole="header"
        makeBoldest
        fontSizeFS={18}
        color="#011E2B"
        textAlignCenter={center}
      />
    )}
    {text && (
      <Div
        text={typeof text === 'string' ? splitIntoLines({ text, fontSizeFS: 16 }) : text}
        fontSizeFS={16}
        color="#686D73"
        textAlignCenter={center}
        marginTopCW={header ? 5 : 0}
      />
    )}
  </Div>
);
