/*
 * Shows the browse page: a top bar, a search field, tabs for those signed in, and the main
 * content. The constructor sets up the shared search field and runs a search that a link asked
 * for; after that, typing starts searches through the field's callback. Collections are fetched
 * once the page is mounted, and a signed-in learner sees a loading screen until they have been.
 */
import { ScrollView, View } from 'react-native';
import { gState } from '@/core/gState';
import { nonNavbarHeight } from '@/core/nonNavbarHeight';
import { screenWidth } from '@/core/screenWidth';
import { resetActiveLessonState } from '@/engine/resetActiveLessonState';
import { InputFieldObj } from '@/fields/InputFieldObj';
import { LoadingScreen } from '@/lessonScreens/LoadingScreen';
import { decodeLinkText } from '@/navigation/decodeLinkText';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { Page } from '@/navigation/Page';
import { getStandardEdgeMargin } from '@/view/getStandardEdgeMargin';
import { BrowsePageMainContent } from './BrowsePageMainContent';
import { BrowsePageTabs } from './BrowsePageTabs';
import { BrowsePageTopBar } from './BrowsePageTopBar';
import { BrowseSearchField } from './BrowseSearchField';
import { doSearch } from './doSearch';
import { fetchCollectionsForUser } from './fetchCollectionsForUser';

/** Where the learner looks a sign up, or finds a collection to learn from. */
export default class BrowsePage extends Page {
  constructor(props: object) {
    super(props, 'BrowsePage', emptyPageSettings, 'fetchCollectionsForUser finished');
    // Taken before the field is made, so that the field opens with the linked text in it.
    const linkedText = takeLinkedText();
    const field = new InputFieldObj({
      id: 'search',
      value: linkedText,
      // The callback names `field` before it is assigned, which works as long as it runs only
      // after the constructor call has returned.
      onValueChange: () => doSearch({ isTyped: true, queryStr: field.getValue() }),
    });
    gState.activeInputFields = [field];
    // Unlike a typed search, this one goes without `isTyped`. An empty text starts none.
    if (linkedText) doSearch({ queryStr: linkedText });
    resetActiveLessonState();
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // On a bad line the last try may have failed.
    if (gState.authToken) fetchCollectionsForUser();
  }

  override render() {
    // Without a sign-in nothing is fetched here, so those visitors must not be made to wait.
    if (gState.authToken && !gState.collectionsHaveBeenFetched) return <LoadingScreen />;
    return (
      <View style={{ width: screenWidth(), height: nonNavbarHeight() }}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ alignItems: 'center', paddingBottom: getStandardEdgeMargin() }}
        >
          <BrowsePageTopBar />
          <BrowseSearchField />
          {gState.authToken && <BrowsePageTabs />}
          <BrowsePageMainContent />
        </ScrollView>
      </View>
    );
  }
}

/** What a link asks for, once; "_" stands for a blank. */
function takeLinkedText(): string {
  const text = String(gState.activePageParams?.searchStr ?? '');
  // Removed after reading, so that opening the page again with the same parameters doesn't repeat
  // the search.
  delete gState.activePageParams?.searchStr;
  // Blanks are put in before decoding: "good_morning" is handed on as "good morning".
  return decodeLinkText(text.replaceAll('_', ' '));
}
