/*
 * Draws one sign in two boxes, the first with a width alone, the second with width, height and
 * caption.
 */
import { cw } from '@/core/cw';
import { getLU } from '@/course/getLU';
import { Box } from '@/signs/Box';
import { Div } from '@/view/Div';

export function BoxSizingText() {
  const unit = getLU('B');
  return (
    <Div makeRandomColor putContentCenter makeScreenWidth>
      <Box languageUnit={unit} width={cw(300)} addGreyOutline />
      <Box languageUnit={unit} width={cw(150)} height={cw(175)} showCaption />
    </Div>
  );
}
