/*
 * Draws one search hit, a sign or a collection, told apart by objectType. Pressing a collection
 * goes to pressCollection; pressing a sign puts its text into the search field, runs the search
 * for it, stores the sign in gState and then notifies the page. On the edit page a sign also gets
 * two pills, for adding and for seeing it, whose handlers come from the caller.
 */
import { Keyboard } from 'react-native';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import type { Collection } from '@/course/Collection';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { getActiveInputField } from '@/fields/getActiveInputField';
import { getInputFieldValue } from '@/fields/getInputFieldValue';
import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import { forFingers } from '@/view/forFingers';
import { StyledText } from '@/view/StyledText';
import { doSearch } from './doSearch';
import { getIfPrefixWordMatch } from './getIfPrefixMatch';
import { pressCollection } from './pressCollection';

interface Props {
  luOrStr: LanguageUnit | Collection;
  /**
   * Called after a sign was pressed; a press on a collection does not reach it.
   */
  onPress?: () => void;
  /** On the edit page. */
  onPressAddSign?: () => void;
  onPressSeeSign?: () => void;
}

/** A sign or a collection that was found. */
export function SearchRow({ luOrStr: thing, onPress, onPressAddSign, onPressSeeSign }: Props) {
  const isOnEditPage = gState.activePage === 'CollectionEditPage';
  const text = getRowText(thing);
  const press = () => {
    if (thing.objectType === 'Collection') pressCollection('SearchRow', thing);
    else {
      // The text shown in the row is passed on, so the field receives the same translation the
      // learner pressed. The caller's onPress comes last and finds activeSearchFieldSign already
      // set.
      pressSign(thing, text);
      onPress?.();
    }
  };
  return (
    <Div flexDirection alignItems="center" makeStandardWidth heightCW={52}>
      <Div
        label={`SearchRow ${thing.getId()}`}
        aria-label={text}
        onPress={press}
        flexDirection
        alignItems="center"
        heightCW={52}
        extraStyleParams={{ flex: 1 }}
      >
        <Div sourceId="UpRightOrangeArrow" sizeCW={24} marginRightCW={8} />
        <StyledText text={text} numberOfLines={2} style={{ flexShrink: 1, fontSize: fs(13), color: '#011E2B' }} />
      </Div>
      {isOnEditPage && thing.objectType === 'LanguageUnit' && (
        <EditButtons sign={thing} onPressAddSign={onPressAddSign} onPressSeeSign={onPressSeeSign} />
      )}
    </Div>
  );
}

/** Of a sign, the translation that the learner seems to be typing. */
function getRowText(thing: LanguageUnit | Collection): string {
  if (thing.objectType === 'Collection') return thing.getTitle();
  // A missing or blank field gives "". Every text starts with that, so the first translation is
  // then chosen.
  const typed = getInputFieldValue('search', true)?.trim() ?? '';
  // The tries run from strict to loose: a translation that starts with the typed text, one that
  // passes getIfPrefixWordMatch, the sign's main translation, and at last an empty text. With "Ice
  // cream" and "Gelato", typing "Ge" shows "Gelato"; "ge" fails the first test, which minds upper
  // and lower case, and goes on to the second.
  const translations = thing.getTranslations() ?? [];
  return (
    translations.find((text) => text.startsWith(typed)) ??
    translations.find((text) => getIfPrefixWordMatch(text, typed)) ??
    thing.getTranslation() ??
    ''
  );
}

/** Shows the sign alone. */
function pressSign(sign: LanguageUnit, text: string): void {
  gState.buttonPressHistory.push(`SearchRow ${sign.getId()} <${gState.activePage}>`);
  // It would cover the sign.
  if (gState.activePage === 'BrowsePage') Keyboard.dismiss();
  // Fills the first of the two fields that is found. If neither is there, the text is written
  // nowhere and the search below still runs.
  (getActiveInputField('search') ?? getActiveInputField('add-lu-search'))?.setValue(text);
  // The search is told not to redraw. The redraw is asked for by notify at the end, once the sign
  // is stored; asked for earlier, it could draw the page without it.
  doSearch({ queryStr: text, forCaching: false, dontRerender: true, fromResultRow: true });
  gState.activeSearchFieldSign = sign;
  notify('Page update');
}

interface EditButtonsProps extends Pick<Props, 'onPressAddSign' | 'onPressSeeSign'> {
  sign: LanguageUnit;
}

/**
 * The row around the pills has the same handler as the second pill, so a press that just misses a
 * pill counts as seeing the sign.
 */
function EditButtons({ sign, onPressAddSign, onPressSeeSign }: EditButtonsProps) {
  // Without an active collection this is false, and the sign is offered for adding. The first pill
  // keeps its handler even when the sign is already added, so onPressAddSign has to expect such
  // signs.
  const isAdded = !!gState.activeCollection?.getIfLuIdIsAdded(sign);
  return (
    <Div flexDirection alignItems="center" heightCW={52} paddingLeftCW={8} onPress={onPressSeeSign} {...forFingers}>
      <Pill
        textId={isAdded ? 'Already added' : 'Add sign [search row]'}
        isPlain={isAdded}
        sign={sign}
        onPress={onPressAddSign}
      />
      <Pill textId="See sign [search row]" sign={sign} onPress={onPressSeeSign} />
    </Div>
  );
}

interface PillProps {
  textId: TextId;
  sign: LanguageUnit;
  isPlain?: boolean;
  onPress?: () => void;
}

/**
 * The aria-label adds the sign's translation to the pill's text, so that the same pills in
 * different rows can be told apart when read out.
 */
const Pill = ({ textId, sign, isPlain, onPress }: PillProps) => (
  <Div
    label={`${textId} ${sign.getId()}`}
    aria-label={`${transText(textId)}: ${sign.getTranslation()}`}
    onPress={onPress}
    backgroundColor={isPlain ? undefined : '#FFCC87'}
    borderRadiusCW={14}
    paddingHorizontalCW={8}
    heightCW={28}
    marginLeftCW={4}
    justifyContent="center"
  >
    <Div textId={textId} fontFamily="bolder" fontSizeFS={10} color="#011E2B" />
  </Div>
);
