/*
 * Draws the counters in a bordered row. Growing from a basis of 0 gives the columns equal widths,
 * however long their labels are. A counter without a value keeps its icon and label above an empty
 * text, while a 0 is shown.
 */
import { Div } from '@/view/Div';
import { getCounters } from './getCounters';

export const HomePageStatsSection = () => (
  <Div
    makeStandardWidth
    heightCW={112}
    flexDirection
    alignItems="center"
    justifyContent="space-evenly"
    borderRadiusCW={20}
    borderWidthNum={1}
    borderColor="#EDEFF2"
  >
    {getCounters().map(({ textId, iconId, value }) => (
      <Div key={textId} alignItems="center" flexGrow extraStyleParams={{ flexBasis: 0 }}>
        <Div sourceId={iconId} widthCW={48} heightCW={32} />
        <Div textId={textId} fontSizeFS={12} color="#686D73" marginTopCW={4} />
        <Div text={`${value ?? ''}`} makeBoldest fontSizeFS={16} color="#011E2B" />
      </Div>
    ))}
  </Div>
);
