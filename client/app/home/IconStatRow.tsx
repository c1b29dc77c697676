/*
 * Lays out the counters in a row whose icons scale with the given width, unlike the texts, which
 * follow the font scale.
 */
import { fs } from '@/core/fs';
import { Div } from '@/view/Div';
import { getCounters } from './getCounters';

const SCALE = 0.003;
const LARGER_SCALE = 0.00345;

/** The learner's three figures side by side, the streak a little larger. */
export function IconStatRow({ width }: { width: number }) {
  return (
    <Div widthNum={width - 25} flexDirection justifyContent="space-between" alignItems="flex-end">
      {getCounters().map(({ textId, iconId, value }) => {
        const isLarger = textId === 'Streak';
        // At a width of 300 the unit is 0.9, making an icon 43.2 wide; for the streak it is 1.035,
        // making it 49.68.
        const unit = width * (isLarger ? LARGER_SCALE : SCALE);
        const growth = isLarger ? 1.1 : 1;
        // At least 1 above `fs(12)`: if that is 12, the streak gets 13.2 and the others 13. Up to
        // 10 both come out the same.
        const text = { fontSizeNum: Math.max(fs(12) * growth, fs(12) + 1), lineHeightFS: 18 };
        return (
          <Div key={textId} alignItems="center" marginTopNum={isLarger ? 7 : 0}>
            <Div sourceId={iconId} widthNum={48 * unit} heightNum={32 * unit} />
            <Div textId={textId} {...text} color="#686D73" />
            <Div text={`${value ?? ''}`} {...text} makeBoldest color="#011E2B" />
          </Div>
        );
      })}
    </Div>
  );
}
