/*
 * Lists the signs of the active collection as rows in a scroll area of limited height; a press on
 * a row opens its sign. An empty list gives a button to the edit page if the collection is
 * self-made, and otherwise nothing. The ids come as a prop, while the title and the page state
 * behind the height come from gState, so both must belong to the same collection and
 * activeCollection must be set.
 */
import { ScrollView, View } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw, getStandardWidth } from '@/core/cw';
import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { getLU } from '@/course/getLU';
import { goPage } from '@/navigation/goPage';
import { Gradient } from '@/platform/Gradient';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { atLeastReach } from '@/view/reach';
import { openCollectionSign } from './openCollectionSign';

/**
 * The gradient is pulled up by its own height and so lies over the bottom edge of the scroll area,
 * where rows fade into white. It takes no pointer events, which keeps the rows beneath it
 * pressable. A spacer of the same height follows it.
 */
const FADE = 14;

/** All signs of the open collection. */
export function SignListRows({ idArr }: { idArr: string[] }) {
  if (!idArr.length) return <EmptyList />;
  return (
    <View style={{ flexShrink: 1 }}>
      <Div
        textId="Signs in collection"
        accessibilityRole="header"
        aria-level={2}
        makeBoldest
        fontSizeFS={14}
        color="#011E2B"
        marginBottomCW={8}
      />
      <ScrollView style={{ width: getStandardWidth(), maxHeight: getMaxHeight() }}>
        {idArr.map((id, i) => (
          <SignListRowsRow key={id} id={id} isLast={i === idArr.length - 1} />
        ))}
      </ScrollView>
      <Gradient
        colors={['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 1)']}
        style={{ height: cw(FADE), marginTop: -cw(FADE), pointerEvents: 'none' }}
      />
      <View style={{ height: cw(FADE) }} />
    </View>
  );
}

const LONGEST_ONE_LINE_TITLE = 24;

/** What the rest of the page leaves. */
function getMaxHeight(): number {
  const { activeCollection, activeCollectionState } = gState;
  const forRest = activeCollectionState === 'DROP-UP-OPEN' ? 460 : 406;
  // A title of 24 characters still counts as one line. One of 30 with the drop-up open takes 460 +
  // 36 = 496 units from the content height; a short one otherwise takes 406.
  const forTitle = activeCollection!.getTitle().length > LONGEST_ONE_LINE_TITLE ? 36 : 0;
  const height = androidContentHeight() - cw(forRest + forTitle);
  // If doEval gives 0 or nothing, the computed height is used.
  return doEval<number>('SignListRows maxHeight', height) || height;
}

const EmptyList = () =>
  gState.activeCollection!.getIfSelfMade() ? (
    <Button
      textId="Add signs"
      widthCW={170}
      horizontalPaddingCW={18}
      marginTop={cw(150)}
      onPress={() => goPage('CollectionEditPage')}
    />
  ) : null;

/**
 * An id without a sign is reported and leaves no row, while the others stay. The list uses the id
 * as the row's key, so an id should occur once. The last row has no line beneath it, and last
 * means the position in the id list, not the last row that was drawn.
 */
export function SignListRowsRow({ id, isLast }: { id: string; isLast: boolean }) {
  const sign = getLU(id);
  if (!sign) {
    report('SignListRowsRow !lu');
    return null;
  }
  const press = () => {
    gState.buttonPressHistory.push(`SignListRowsRow ${id} <${gState.activePage}>`);
    openCollectionSign(sign);
  };
  return (
    <Div
      label={`SignListRowsRow ${id}`}
      onPress={press}
      flexDirection
      alignItems="center"
      justifyContent="space-between"
      minHeightNum={atLeastReach(cw(42))}
      extraStyleParams={isLast ? undefined : { borderBottomWidth: 1, borderBottomColor: '#EDEFF2' }}
    >
      <Div text={sign.getTranslation()} fontSizeFS={14} color="#011E2B" extraStyleParams={{ flexShrink: 1 }} />
      <Div sourceId="AONB_CharetRight_Black" sizeCW={16} />
    </Div>
  );
}
