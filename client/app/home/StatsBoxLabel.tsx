/*
 * Small label for the stats box; makeDarker sets more than the colour, since it also announces the
 * label as a header to screen readers.
 */
import type { TextId } from '@/texts/TextId';
import { Div } from '@/view/Div';

interface Props {
  textId: TextId;
  makeDarker?: boolean;
  marginTop?: number;
  marginBottom?: number;
}

export const StatsBoxLabel = ({ textId, makeDarker, marginTop, marginBottom }: Props) => (
  <Div
    textId={textId}
    fontSizeFS={12}
    accessibilityRole={makeDarker ? 'header' : undefined}
    color={makeDarker ? '#011E2B' : '#686D73'}
    marginTopNum={marginTop}
    marginBottomNum={marginBottom}
  />
);
