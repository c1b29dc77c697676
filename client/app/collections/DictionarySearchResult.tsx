/*
 * Chooses one of four views for the query, in a fixed order: an illustration for an empty query,
 * the sign if one is found, a list of matching words, or a message that nothing was found. A query
 * that has a sign therefore does not reach the list. Choosing a word calls selectResult, through
 * which the dictionary page makes it the new query, and the choice runs again. Presses in the
 * other views select or deselect the search field through the callbacks of the page.
 */
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { getStandardWidth } from '@/core/cw';
import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { Box } from '@/signs/Box';
import { getFileURL } from '@/signs/getFileURL';
import { trans } from '@/texts/trans';
import { upperCaseFirstChar } from '@/texts/upperCaseFirstChar';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { forFingers } from '@/view/forFingers';
import { getDictionaryMatchList } from './getDictionaryMatchList';
import { getLargestSignWidth } from './getLargestSignWidth';
import { getSignForQuery } from './getSignForQuery';

interface Props {
  query: string;
  /** The search field. */
  isSelected: boolean;
  selectResult: (text: string) => void;
  selectTextField: () => void;
  deselectTextField: () => void;
}

/** The sign for a query, else the words that it may become, else a word of regret. */
export function DictionarySearchResult({ query, selectResult, ...field }: Props) {
  useEffect(prepareIndexes, []);
  if (!query) return <DSResWriteToSearch {...field} />;
  const sign = getSignForQuery(query);
  // The key joins the sign's id and the selection, so a change in either mounts the view anew
  // instead of updating it.
  if (sign) return <DSResSign key={`${sign.getId()} ${field.isSelected}`} sign={sign} {...field} />;
  const matches = getDictionaryMatchList(query);
  if (!matches.length) return <DSResNotFound query={query} {...field} />;
  return <DSearchMatchList matches={matches} selectResult={selectResult} />;
}

/**
 * The results are dropped, as the calls are made for their effects alone. The dictionary page
 * starts with an empty query, so this runs before the first real lookup.
 */
function prepareIndexes(): void {
  getDictionaryMatchList('A');
  getSignForQuery('A');
}

/**
 * These are the props that DictionarySearchResult gathers as `field` and spreads over its views.
 */
type FieldProps = Pick<Props, 'isSelected' | 'selectTextField' | 'deselectTextField'>;

const Illustration = () => <Div sourceId="DictionaryPage_MainIllustration" widthCW={327} heightCW={110} />;

/**
 * Without onPress the area only centres its content. DSResSign uses it that way and leaves the
 * press to the box inside.
 */
function Area({ label, onPress, children }: { label?: string; onPress?: () => void; children: ReactNode }) {
  return (
    <Clickable
      label={label}
      onPress={onPress}
      {...forFingers}
      style={{ flex: 1, justifyContent: 'center', alignItems: 'center' }}
    >
      {children}
    </Clickable>
  );
}

/**
 * On the dictionary page an empty, unselected field is covered by the page's own layer. A press
 * gets here while the field is selected, so deselecting is the right answer.
 */
const DSResWriteToSearch = ({ deselectTextField }: FieldProps) => (
  <Area label="8736164ec6" onPress={deselectTextField}>
    <Illustration />
  </Area>
);

const DSResNotFound = ({ query, deselectTextField }: FieldProps & { query: string }) => (
  <Area label="2aa4e4455c" onPress={deselectTextField}>
    <Illustration />
    <Div
      text={trans('[word/sentence] was not found', query.trimEnd())}
      fontSizeFS={24}
      color="#011E2B"
      textAlignCenter
      marginTopCW={24}
    />
  </Area>
);

const HIGHEST_SHARE = 0.73;

function DSResSign({ sign, isSelected, selectTextField, deselectTextField }: FieldProps & { sign: LanguageUnit }) {
  // Without a dependency list this logs after every render. The video id is taken as present.
  useEffect(() => logToDevConsole(getFileURL('SIGN-MP4-VIDEO', sign.getVideoId()!)));
  // Switches the selection of the search field. The box gets this handler only if the sign has no
  // sign sequence.
  const press = () => {
    gState.buttonPressHistory.push(`DSResSign <${gState.activePage}>`);
    if (isSelected) deselectTextField();
    else selectTextField();
  };
  return (
    <Area>
      <Box
        languageUnit={sign}
        width={getLargestSignWidth(HIGHEST_SHARE)}
        showCaption
        captionsAreInGloss
        onPress={sign.getSignSequence() ? undefined : press}
      />
    </Area>
  );
}

/**
 * The cut comes after sorting, so of nine matches the two longest are left out. The list is copied
 * first because sort works in place and would reorder the array that getDictionaryMatchList
 * returned.
 */
const MOST_MATCHES = 7;

/** The shortest first. */
const DSearchMatchList = ({ matches, selectResult }: { matches: string[]; selectResult: Props['selectResult'] }) => (
  <View style={{ alignSelf: 'center', width: getStandardWidth() }}>
    {[...matches]
      .sort((a, b) => a.length - b.length)
      .slice(0, MOST_MATCHES)
      .map((text) => (
        <Div
          key={text}
          label={`DSearchMatch ${text}`}
          onPress={() => selectResult(text)}
          minHeightCW={48}
          justifyContent="center"
          alignItems="center"
        >
          <Div text={upperCaseFirstChar(text)} fontSizeFS={16} color="#011E2B" />
        </Div>
      ))}
  </View>
);
