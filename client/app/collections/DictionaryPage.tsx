/*
 * Keeps the query and the selected flag of a dictionary lookup and passes both to the search field
 * and the result below it. The field receives the whole page as its set of handlers, the result
 * receives single callbacks. Selection exists twice, as the input's real focus and as
 * textFieldIsSelected, and the handlers and componentDidUpdate keep the two in step. While the
 * field is neither selected nor filled, a layer over the page makes a press select it.
 */
import type { TextInput } from 'react-native';
import { View } from 'react-native';
import { gState } from '@/core/gState';
import { nonKeyboardHeight } from '@/core/nonKeyboardHeight';
import { nonNavbarHeight } from '@/core/nonNavbarHeight';
import { registry } from '@/core/registry';
import { screenWidth } from '@/core/screenWidth';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { Page } from '@/navigation/Page';
import { isWebBuild } from '@/platform/os';
import { transText } from '@/texts/transText';
import { upperCaseFirstChar } from '@/texts/upperCaseFirstChar';
import { Clickable } from '@/view/Clickable';
import { DictionarySearchField } from './DictionarySearchField';
import { DictionarySearchResult } from './DictionarySearchResult';
import { getSignForQuery } from './getSignForQuery';

interface State {
  searchFieldValue: string;
  textFieldIsSelected: boolean;
}

/** One field to look a sign up. */
export default class DictionaryPage extends Page<State> {
  override state: State = { searchFieldValue: '', textFieldIsSelected: false };
  private textField?: TextInput;

  constructor(props: object) {
    super(props, 'DictionaryPage', emptyPageSettings, 'Keyboard toggle');
  }

  /**
   * Takes the real focus as the truth after an update. The comparison ends the cycle: the update
   * caused by this setState finds both values equal and sets nothing more.
   */
  override componentDidUpdate(): void {
    const isFocused = !!this.textField?.isFocused();
    if (isFocused !== this.state.textFieldIsSelected) this.setState({ textFieldIsSelected: isFocused });
  }

  /**
   * The handlers are arrow functions because they are passed on as bare callbacks and still need
   * `this`. This one must be called with a mounted input, since null throws.
   */
  addTextFieldRef = (ref: TextInput | null) => {
    if (!ref) throw new Error('fbb23e8f13');
    this.textField = ref;
  };

  selectTextField = () => {
    // First: the redraw compares the two.
    this.textField?.focus();
    // Selecting starts a new lookup, so the former query is dropped.
    this.setState({ textFieldIsSelected: true, searchFieldValue: '' });
  };

  /**
   * Leaving the field keeps the query only if it finds a sign; a half-typed word is cleared. An
   * empty query skips the lookup.
   */
  deselectTextField = () => {
    const { searchFieldValue } = this.state;
    const isFound = !!searchFieldValue && !!getSignForQuery(searchFieldValue);
    // Blurring comes before setState, as focusing does in selectTextField. Otherwise
    // componentDidUpdate could find the input still focused and set the flag back to true.
    this.textField?.blur();
    this.setState({ textFieldIsSelected: false, searchFieldValue: isFound ? searchFieldValue : '' });
  };

  selectResult = (text: string) => this.setState({ searchFieldValue: upperCaseFirstChar(text) });

  onChangeText = (text: string) => {
    // A line feed at the end is cut off and not stored: "cat\n" becomes "cat". A lone "\n" leaves
    // the query as it was, whereas "" is stored, because that means the field was emptied.
    const isLineFeed = text.endsWith('\n');
    const typed = isLineFeed ? text.slice(0, -1) : text;
    if (typed || !isLineFeed) this.setState({ searchFieldValue: typed });
    if (typed) registry.runSearchWordCommands?.(typed);
  };

  onTextKeyPress = (key: string) => {
    if (key === 'Enter') this.textField?.blur();
  };

  /** The query stays. */
  onTextFieldBlur = () => {
    // The search field also calls this on submitting, so one Enter may bring it more than once.
    // Setting false again does no harm.
    if (this.state.textFieldIsSelected) this.setState({ textFieldIsSelected: false });
  };

  onTextFieldFocus = () => {
    // In the web build the flag is not set here; componentDidUpdate picks the focus up at the next
    // update.
    if (!isWebBuild && !this.state.textFieldIsSelected) this.setState({ textFieldIsSelected: true });
  };

  override render() {
    const { searchFieldValue, textFieldIsSelected } = this.state;
    const isWaiting = !textFieldIsSelected && !searchFieldValue;
    return (
      <View style={{ width: screenWidth(), height: gState.keyboardIsOpened ? nonKeyboardHeight() : nonNavbarHeight() }}>
        <DictionarySearchField query={searchFieldValue} isSelected={textFieldIsSelected} page={this} />
        <DictionarySearchResult
          query={searchFieldValue}
          isSelected={textFieldIsSelected}
          selectResult={this.selectResult}
          selectTextField={this.selectTextField}
          deselectTextField={this.deselectTextField}
        />
        {isWaiting && (
          <Clickable
            aria-label={transText('Search for signs')}
            tabIndex={-1}
            onPress={this.selectTextField}
            style={{ position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 }}
          />
        )}
      </View>
    );
  }
}
