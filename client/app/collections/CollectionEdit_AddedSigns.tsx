import { ScrollView } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { getAllVideoIdSet } from '@/course/getAllVideoIdSet';
import { getLU } from '@/course/getLU';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { LuId, VideoId } from '@/curriculum/contentTypes';
import { fitTextIntoRows } from '@/texts/fitTextIntoRows';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import { forFingers } from '@/view/forFingers';
import { atLeastReach } from '@/view/reach';
import { getListHeight } from './getListHeight';
import { LocalState_CollectionEdit as local } from './LocalState_CollectionEdit';
import { persistUserCollection } from './persistUserCollection';
import { VariantPicker } from './VariantPicker';

const FONT_SIZE = 14;

/** What is in the collection so far. */
export function CollectionEdit_AddedSigns() {
  // Two pickers of one sign at once would confuse.
  if (local.activeLU?.getVariants()) return null;
  return (
    <ScrollView style={{ height: getListHeight(), flexGrow: 0 }} contentContainerStyle={{ rowGap: cw(8) }}>
      {gState.activeCollection!.getIdArr().map((entry) => (
        <Row key={entry} entry={entry} sign={getLU(entry)!} />
      ))}
    </ScrollView>
  );
}

function Row({ entry, sign }: { entry: LuId | VideoId; sign: LanguageUnit }) {
  const hasVariants = !!sign.getVariants();
  const shownVideo = getAllVideoIdSet().has(entry) ? entry : sign.getVideoId();
  const open = () => onPressOpen(sign, hasVariants ? shownVideo : undefined);
  const title = fitTextIntoRows({
    text: sign.getTranslation() ?? '',
    maxLength: getStandardWidth() * (hasVariants ? 0.38 : 0.49),
    maxRows: 1,
    fontFamily: 'normal',
    fontSize: fs(FONT_SIZE),
  });
  return (
    <Div
      label={`Added sign ${entry}`}
      onPress={open}
      {...forFingers}
      makeStandardWidth
      flexDirection
      alignItems="center"
      minHeightNum={atLeastReach(cw(44))}
    >
      <Div text={title} fontSizeFS={FONT_SIZE} color="#011E2B" extraStyleParams={{ flex: 1 }} />
      {hasVariants && (
        <Div alignItems="center" marginRightCW={8}>
          <Div textId="Variant" fontSizeFS={10} color="#686D73" />
          <VariantPicker
            lu={sign}
            initialVariant={shownVideo}
            type="IN-LIST"
            onVariantChange={(variant) => onPressOpen(sign, variant)}
          />
        </Div>
      )}
      <Div
        aria-label={`${transText('Open [open popup]')}: ${sign.getTranslation()}`}
        onPress={open}
        backgroundColor="#FFF8EE"
        borderRadiusCW={14}
        paddingHorizontalCW={10}
        heightCW={28}
        justifyContent="center"
      >
        <Div textId="Open [open popup]" fontFamily="bolder" fontSizeFS={11} color="#011E2B" />
      </Div>
      <Div
        label={`Delete sign ${entry}`}
        aria-label={`${transText('Remove')}: ${sign.getTranslation()}`}
        onPress={() => onPressDelete(entry)}
        sizeNum={atLeastReach(cw(44))}
        putContentCenter
      >
        <Div sourceId="TopBar_ExitIcon" sizeCW={24} />
      </Div>
    </Div>
  );
}

function onPressOpen(sign: LanguageUnit, variant?: VideoId): void {
  Object.assign(local, { activeLU: sign, activeVariant: variant ?? null });
  notify('Page update');
}

function onPressDelete(entry: LuId | VideoId): void {
  const collection = gState.activeCollection!;
  collection.removeThing(entry);
  // The page behind this one goes on with a sign that is left.
  const signs = collection.getLuArr();
  if (!signs.includes(gState.activeCollectionSign!)) gState.activeCollectionSign = signs[0] ?? null;
  if (!signs.length) gState.activeCollectionState = null;
  notify('Page update');
  persistUserCollection(collection);
}
