import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import type { Collection } from '@/course/Collection';
import { fitTextIntoRows } from '@/texts/fitTextIntoRows';
import { Div } from '@/view/Div';
import { pressCollection } from './pressCollection';

const FONT_SIZE = 11;

/** A small round collection. */
export function CollectionBead({ obj }: { obj: Collection }) {
  const title = fitTextIntoRows({
    text: obj.getTitle(),
    maxLength: cw(66),
    maxRows: 2,
    fontFamily: 'bold',
    fontSize: fs(FONT_SIZE),
  });
  return (
    <Div
      label={`Collection-bead, ${obj.getId()}`}
      aria-label={obj.getTitle()}
      onPress={() => pressCollection('CollectionBead', obj)}
      widthCW={68}
      marginRightCW={8}
    >
      <Div sizeCW={68} makeRound backgroundColor={obj.getColor()} putContentCenter>
        <Div source={obj.getIconSource()} sizeCW={36} />
      </Div>
      <Div
        text={title}
        makeBold
        fontSizeFS={FONT_SIZE}
        lineHeightFS={13}
        color="#011E2B"
        textAlignCenter
        marginTopCW={6}
        widthCW={68}
        minHeightCW={26}
      />
    </Div>
  );
}
