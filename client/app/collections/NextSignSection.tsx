/*
 * Shows the active sign's translation between two arrows that move through the active collection.
 * Drawing and pressing each read gState for themselves, so an arrow starts from the sign that is
 * active when it is pressed. The neighbour it finds goes to openCollectionSign. If no sign is
 * active, both paths report it and stop.
 */
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import { getNextCyclic } from '@/core/getNextCyclic';
import { getPreviousCyclic } from '@/core/getPreviousCyclic';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { fitTextIntoRows } from '@/texts/fitTextIntoRows';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import { getStandardButtonWidth } from '@/view/getButtonHeight';
import { openCollectionSign } from './openCollectionSign';

/**
 * Used both for measuring the title and for drawing it. If the two sizes differed, the row breaks
 * would be worked out for letters of another size.
 */
const FONT_SIZE = 14;

/** Which sign is shown, between the arrows to the one before and the one after. */
export function NextSignSection() {
  const sign = gState.activeCollectionSign;
  if (!sign) {
    report('NextSignSection !activeCollectionSign');
    return null;
  }
  // The title may take two rows of 60% of a standard button's width, which leaves room for the
  // arrows. A sign without a translation gives an empty title.
  const title = fitTextIntoRows({
    text: sign.getTranslation() ?? '',
    maxLength: 0.6 * getStandardButtonWidth(),
    maxRows: 2,
    fontFamily: 'normal',
    fontSize: fs(FONT_SIZE),
  });
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        width: getStandardWidth(),
        minHeight: cw(64),
        marginBottom: cw(12),
      }}
    >
      <Arrow side="left" />
      <View style={{ alignItems: 'center' }}>
        <Div textId="Current sign" fontSizeFS={11} color="#686D73" />
        <Div text={title} aria-live="polite" fontSizeFS={FONT_SIZE} color="#011E2B" textAlignCenter />
      </View>
      <Arrow side="right" />
    </View>
  );
}

/**
 * The label begins with "Next sign" for both arrows and tells them apart by the side, while the
 * aria-label names the real direction.
 */
const Arrow = ({ side }: { side: 'left' | 'right' }) => (
  <Div
    label={`Next sign ${side}`}
    aria-label={transText(side === 'left' ? 'Previous sign' : 'Next sign')}
    onPress={() => openNeighbour(side)}
    sizeCW={44}
    makeRound
    backgroundColor="#FFF8EE"
    putContentCenter
  >
    <Div sourceId={side === 'left' ? 'ArrowLeft' : 'ArrowRight'} sizeCW={24} />
  </Div>
);

function openNeighbour(side: 'left' | 'right'): void {
  const { activeCollection, activeCollectionSign: sign } = gState;
  if (!sign) {
    report('NextSignSection onPress !lu');
    return;
  }
  const signs = activeCollection!.getLuArr();
  // When the helper returns no neighbour, the first sign of the collection is opened instead. The
  // collection itself must be set, as it is read without a check.
  const neighbour = side === 'left' ? getPreviousCyclic(signs, sign, true) : getNextCyclic(signs, sign);
  // The sign may have been taken out of the collection.
  openCollectionSign(neighbour ?? signs[0]);
}
