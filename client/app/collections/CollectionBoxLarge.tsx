import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import type { Collection } from '@/course/Collection';
import { fitTextIntoRows } from '@/texts/fitTextIntoRows';
import { Div } from '@/view/Div';
import { pressCollection } from './pressCollection';

const WIDTH = 155.5;
const FONT_SIZE = 13;

/** A collection as a card. */
export function CollectionBoxLarge({ obj, marginLeft }: { obj: Collection; marginLeft?: number }) {
  const title = fitTextIntoRows({
    text: obj.getTitle(),
    maxLength: cw(WIDTH - 1.15 * 44),
    maxRows: 2,
    fontFamily: 'bold',
    fontSize: fs(FONT_SIZE),
  });
  return (
    <Div
      label={`Collection-box, large, ${obj.getId()}`}
      aria-label={obj.getTitle()}
      onPress={() => pressCollection('CollectionBoxLarge', obj)}
      sourceId={obj.getSourceIdBackgroundImageLargeCard()}
      putImageAsBackground
      widthCW={WIDTH}
      heightCW={120}
      borderRadiusCW={12}
      overflow="hidden"
      marginLeftNum={marginLeft}
      paddingCW={10}
      justifyContent="space-between"
    >
      <Div source={obj.getIconSource()} sizeCW={48} extraStyleParams={{ alignSelf: 'flex-end' }} />
      <Div
        extraStyleParams={{ alignSelf: 'flex-start' }}
        backgroundColor="white"
        borderRadiusCW={6}
        paddingHorizontalCW={8}
        paddingVerticalCW={3}
      >
        <Div text={title} makeBold fontSizeFS={FONT_SIZE} lineHeightFS={16} color="#011E2B" />
      </Div>
    </Div>
  );
}
