import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import { atLeastReach } from '@/view/reach';
import { setCollectionPageState } from './collectionPageState';

/** Pulls the list up over the sign, and back down. */
export function CollectionDragUpThingie({ type }: { type: 'UP' | 'DOWN' }) {
  const press = () => {
    gState.buttonPressHistory.push(`ClctDrgThngy <${gState.activePage}>`);
    setCollectionPageState(gState.activeCollectionState === 'DROP-UP-OPEN' ? 'DROP-UP-CLOSED' : 'DROP-UP-OPEN');
  };
  return (
    <Div
      label={`Drag-thingie ${type}`}
      aria-label={transText(type === 'UP' ? 'Signs in collection' : 'Current sign')}
      onPress={press}
      widthCW={120}
      heightNum={atLeastReach(cw(44))}
      putContentCenter
    >
      <Div
        sourceId="CollectionArrowCharot"
        sizeCW={24}
        extraStyleParams={{ transform: [{ rotate: type === 'UP' ? '-90deg' : '90deg' }] }}
      />
    </Div>
  );
}
