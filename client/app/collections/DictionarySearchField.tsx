/*
 * Draws the search row as a controlled input between two icons: the query and the selected flag
 * come from the page, and edits, keys and focus changes go back to it. Once mounted, the input is
 * handed to the page, which from then on focuses and blurs it. The row and the icon at its end
 * share one press handler, which switches between selecting and deselecting.
 */
import { useEffect, useRef } from 'react';
import { TextInput } from 'react-native';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { screenWidth } from '@/core/screenWidth';
import { fontStack } from '@/platform/fontStack';
import { isWebBuild } from '@/platform/os';
import { transText } from '@/texts/transText';
import { upperCaseFirstChar } from '@/texts/upperCaseFirstChar';
import { Div } from '@/view/Div';

interface Props {
  query: string;
  isSelected: boolean;
  /**
   * Several of these are handed to the input as bare functions, so they must work without being
   * called on the page object.
   */
  page: {
    addTextFieldRef: (ref: TextInput | null) => void;
    selectTextField: () => void;
    deselectTextField: () => void;
    onChangeText: (text: string) => void;
    onTextKeyPress: (key: string) => void;
    onTextFieldBlur: () => void;
    onTextFieldFocus: () => void;
  };
}

/** Browsers on phones zoom into fields with smaller letters. */
const SMALLEST_WITHOUT_ZOOM = 16;

/**
 * The input shows the query with a capital, and that capital comes back with the next edit: "c" is
 * stored, "C" is shown, and typing "a" then reports "Ca". In the web build the font never falls
 * below SMALLEST_WITHOUT_ZOOM, so an fs(16) of 14 is raised to 16.
 */
export function DictionarySearchField({ query, isSelected, page }: Props) {
  const input = useRef<TextInput>(null);
  // An effect runs after mounting, when the ref is filled; during the render it would still be
  // null and addTextFieldRef would throw. It runs again only if another page object is passed.
  useEffect(() => page.addTextFieldRef(input.current), [page]);
  const press = () => {
    // The 1 or 0 records the selection before the press, so 1 stands for a press that deselects.
    gState.buttonPressHistory.push(`DictionarySearchField ${isSelected ? 1 : 0} <${gState.activePage}>`);
    if (isSelected) page.deselectTextField();
    else page.selectTextField();
  };
  return (
    <Div
      label="d97c7da437"
      // A button would take the blanks that are typed in it for presses.
      accessibilityRole="search"
      aria-label={transText('Search for signs')}
      onPress={press}
      tabIndex={-1}
      accessible={false}
      flexDirection
      alignItems="center"
      widthNum={screenWidth()}
      heightCW={60}
      paddingHorizontalCW={24}
      extraStyleParams={{ borderBottomWidth: 1, borderBottomColor: '#D5D7DA' }}
    >
      <Div sourceId="DictionaryPage_SearchIcon" sizeCW={24} marginRightCW={12} />
      <TextInput
        ref={input}
        value={upperCaseFirstChar(query)}
        placeholder={isSelected ? undefined : transText('Search for signs')}
        placeholderTextColor="#80868B"
        accessibilityLabel={transText('Search for signs')}
        testID="Dictionary search-field"
        autoCorrect={false}
        allowFontScaling={false}
        autoComplete="off"
        clearTextOnFocus
        returnKeyType="go"
        onChangeText={page.onChangeText}
        onKeyPress={({ nativeEvent }) => page.onTextKeyPress(nativeEvent.key)}
        onFocus={page.onTextFieldFocus}
        onBlur={page.onTextFieldBlur}
        onSubmitEditing={page.onTextFieldBlur}
        style={{
          flex: 1,
          minWidth: 0,
          height: '100%',
          borderWidth: 0,
          color: '#011E2B',
          fontFamily: fontStack('normal'),
          fontSize: isWebBuild ? Math.max(fs(16), SMALLEST_WITHOUT_ZOOM) : fs(16),
          marginRight: cw(12),
          ...({ outlineStyle: 'none' } as object),
        }}
      />
      <Div aria-label={transText('Clear search')} onPress={press} sourceId="TopBar_ExitIcon" sizeCW={24} />
    </Div>
  );
}
