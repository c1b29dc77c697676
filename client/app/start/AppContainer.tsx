/*
 * Hosts the pages of the app and decides on each draw whether the screen shows a page, the loading
 * screen or a start error. Drawing notes in fields which page was drawn or whether its code is
 * still missing. After the draw these fields lead the learner to a new page or start loading the
 * missing one, and a finished load draws again. Page changes, size changes and system bars also
 * cause a draw.
 */
import { Component, type ComponentType, createRef, type ReactNode } from 'react';
import { View } from 'react-native';
import { measureAndroidHeight } from '@/core/androidContentHeight';
import { gState } from '@/core/gState';
import { subscribe } from '@/core/notify';
import { pageHasNavbar } from '@/core/pageHasNavbar';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { setFlashMessage } from '@/core/setFlashMessage';
import { settings } from '@/core/settings';
import { LoadingScreen } from '@/lessonScreens/LoadingScreen';
import { getLinkOfPage } from '@/navigation/getLinkOfPage';
import { logInPages } from '@/navigation/goPreviousPage';
import { leaveMissingPage } from '@/navigation/leaveMissingPage';
import { MobileNavbar } from '@/navigation/MobileNavbar';
import { PageLoader } from '@/navigation/PageLoader';
import { pageWasDrawn } from '@/navigation/pageChangeFollowUp';
import { pageExists } from '@/navigation/pageRegistry';
import { findNewerBuild } from '@/platform/findNewerBuild';
import { leadTo } from '@/platform/leadTo';
import { forgetPath } from '@/platform/links';
import { SafeArea } from '@/platform/SafeArea';
import { onDimensionsChange } from '@/platform/screen';
import { transText } from '@/texts/transText';
import { ErrorWrapper } from '@/view/ErrorWrapper';
import { FlashMessage } from '@/view/FlashMessage';
import { DropupBox } from './DropupBox';
import { joyPages } from './joyPages';
import { PageArea } from './PageArea';
import { PopupLayer } from './PopupLayer';
import './pages';

declare module '@/core/registry' {
  interface Registry {
    /** Builds the shown page afresh. */
    forceUpdateDevPurposes: () => void;
    /** What editions with the mascot's questionnaire show above its pages. */
    JoyTopSection: ComponentType;
    /** The way to the developers' panel. */
    DevUserDropUpButton: ComponentType;
  }
}

/** They tell what was earned, and only once. */
const resultPages = new Set(['FinishedLessonPage', 'FinishedRepetitionPage', 'StreakWasExtendedPage']);
/**
 * Failures 0 to 4 lead to another try of the same page; at the sixth failed load the way home
 * opens.
 */
const MOST_WAITS_FOR_RESULT = 5;

/**
 * Undefined instead of a rejection, so that the caller can simply test whether the home page could
 * be loaded.
 */
const isHomePageThere = () => PageLoader.loadPage('HomePage').catch(() => undefined);

/** The page host: decides what fills the screen. */
export class AppContainer extends Component<{ startError?: unknown }> {
  showNothing = false;
  /**
   * A new key makes React mount the page afresh instead of updating it. It stays undefined until a
   * rebuild is forced.
   */
  pageKey?: number;
  /**
   * Written while drawing and read after it; it tells seeIfPageShouldBeLoaded that the page's code
   * was not there.
   */
  LoadingScreenWasReturned = false;
  resizeToken?: number;
  pageArea = createRef<View>();
  /** Nothing while the loading screen stands in for it. */
  drawnPage?: string;
  /** The page that the learner was led to. */
  reachedPage?: string;

  /**
   * The first draw has already happened here, so a page that was missing in it starts loading now.
   */
  override componentDidMount() {
    this.seeIfPageShouldBeLoaded();
    subscribe('Page was changed', () => this.forceUpdate());
    // Browsers are resized, phones unfolded.
    onDimensionsChange(this.handleSizeChange);
  }

  /**
   * Runs after each later draw. With the loading screen up drawnPage is undefined, and neither
   * focus nor follow-up work may happen for a page that isn't visible yet.
   */
  override componentDidUpdate() {
    this.seeIfPageShouldBeLoaded();
    if (!this.drawnPage) return;
    this.leadToNewPage(this.drawnPage);
    pageWasDrawn(this.drawnPage);
  }

  /**
   * The page from the settings wins over the active one, for as long as it is set.
   */
  getShownPage = () => settings.permanentAppContainerPage || gState.activePage;

  override render() {
    registry.forceUpdateDevPurposes = this.forceUpdateDevPurposes;
    if (this.showNothing) return <View />;
    return (
      <SafeArea style={{ flex: 1, backgroundColor: 'white', overflow: 'hidden' }} onBarsChange={this.handleBarsChange}>
        <ErrorWrapper>
          {this.mainContent()}
          {this.devButton()}
          {this.dropupBox()}
          <PopupLayer />
        </ErrorWrapper>
      </SafeArea>
    );
  }

  mainContent(): ReactNode {
    const { startError } = this.props;
    // The start error is thrown from a component inside ErrorWrapper, because an error boundary
    // catches only what its children throw. Once a page is shown, startError no longer matters.
    if (!this.getShownPage()) return startError ? <Failure error={startError} /> : <LoadingScreen />;
    return (
      <PageArea view={this.pageArea}>
        {this.joyTopSection()}
        {this.page()}
        {pageHasNavbar(this.getShownPage()) && <MobileNavbar />}
        <FlashMessage />
      </PageArea>
    );
  }

  /**
   * Sets both fields that the steps after drawing rely on, so it has to run in each draw that
   * shows a page.
   */
  page(): ReactNode {
    const name = this.getShownPage();
    const Page = PageLoader.getPage(name);
    this.LoadingScreenWasReturned = !Page;
    this.drawnPage = Page && name;
    if (!Page) return <LoadingScreen />;
    // Has no wrapper of its own: an error here goes up to the outer ErrorWrapper.
    if (name === 'HomePage') return <Page key={this.pageKey} />;
    // By name: the error screen of one page must not stay over the next.
    return (
      <ErrorWrapper key={name} wrapsPage>
        <Page key={this.pageKey} />
      </ErrorWrapper>
    );
  }

  joyTopSection(): ReactNode {
    const { JoyTopSection } = registry;
    const name = this.getShownPage();
    return JoyTopSection && joyPages.has(name) && pageExists(name) && <JoyTopSection />;
  }

  devButton(): ReactNode {
    const { DevUserDropUpButton } = registry;
    // Without height, so that the button takes no room from the page.
    return <View style={{ height: 0 }}>{DevUserDropUpButton && <DevUserDropUpButton />}</View>;
  }

  dropupBox = () => <DropupBox />;

  /**
   * Acts once per change of page; redraws of the same page return at once. The first page reached
   * is only noted, since there is none before it to lead away from.
   */
  leadToNewPage(name: string): void {
    if (name === this.reachedPage) return;
    if (this.reachedPage) leadTo(this.pageArea.current);
    this.reachedPage = name;
    // Loaded anew, the app opens the page of its link only for who is there, or logs in to get there.
    if (name !== gState.pageHistoryReal[0] && !logInPages.has(name)) forgetPath();
  }

  /**
   * Loads the code of the shown page if the last draw lacked it, and calls itself with a raised
   * count after a failure. The page may change during each wait, so the name is compared again
   * before anything is done for it.
   */
  async seeIfPageShouldBeLoaded(failures = 0): Promise<void> {
    const name = this.getShownPage();
    if (!this.LoadingScreenWasReturned || !name) return;
    try {
      await PageLoader.loadPage(name);
      // The redraw leads back here through componentDidUpdate, where LoadingScreenWasReturned is
      // now false and ends it.
      this.forceUpdate();
    } catch (error) {
      const startNewerBuild = await findNewerBuild();
      // The learner has gone elsewhere meanwhile; the draw of that page has started its own
      // loading.
      if (name !== this.getShownPage()) return;
      // A newer build may no longer have the files this one asks for, so it is started at the same
      // page instead of trying again.
      if (startNewerBuild) return startNewerBuild(getLinkOfPage(name));
      // Only the first failure is reported, not the repeats.
      if (!failures) report(`Page ${name} could not be loaded`, error);
      if (!pageExists(name)) return leaveMissingPage();
      // The timer of the last one would cut this one short.
      if (!gState.flashMessage) setFlashMessage(transText('This page could not be loaded. Are you online?'), 5000);
      // A result page would be lost by going home, so it gets further tries first.
      const isWorthWaiting = failures < MOST_WAITS_FOR_RESULT && resultPages.has(name);
      // Nothing stands in for the home page.
      const canGoHome = name !== 'HomePage' && !isWorthWaiting && (await isHomePageThere());
      // Checked once more, because loading the home page took time as well.
      if (name !== this.getShownPage()) return;
      if (canGoHome) leaveMissingPage();
      else await this.seeIfPageShouldBeLoaded(failures + 1);
    }
  }

  /**
   * Draws twice: first an empty view, which unmounts everything, then the page under a new key.
   * The second draw waits for the callback, as otherwise React could merge both and unmount
   * nothing.
   */
  forceUpdateDevPurposes = () => {
    this.showNothing = true;
    this.pageKey = Math.random();
    this.forceUpdate(() => {
      this.showNothing = false;
      this.pageKey = Math.random();
      this.forceUpdate();
    });
  };

  /**
   * Measures first, so that the redraw can use the new height.
   */
  handleBarsChange = () => {
    measureAndroidHeight();
    this.forceUpdate();
  };

  /**
   * Draws at once and again 50 ms after the last change. With changes at 0, 20 and 40 ms, the
   * timers at 50 and 70 find a newer token and do nothing; the one at 90 draws.
   */
  handleSizeChange = () => {
    this.forceUpdate();
    const token = Math.random();
    this.resizeToken = token;
    setTimeout(() => this.seeIfWeShouldForceUpdateAgain(token), 50);
  };

  seeIfWeShouldForceUpdateAgain(token: number) {
    if (this.resizeToken === token) this.forceUpdate();
  }
}

/** Hands a failure outside of drawing to the error boundary. */
function Failure({ error }: { error: unknown }): ReactNode {
  throw error;
}
