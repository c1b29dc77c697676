import { androidContentHeight } from '@/core/androidContentHeight';
import { gState } from '@/core/gState';
import { screenWidth } from '@/core/screenWidth';
import { setFlashMessage } from '@/core/setFlashMessage';
import { sleep } from '@/core/sleep';
import type { Collection } from '@/course/Collection';
import { getPreMadeCollectionArr } from '@/course/getPreMadeCollectionArr';
import { LoadingScreen } from '@/lessonScreens/LoadingScreen';
import { goPage } from '@/navigation/goPage';
import { goPreviousPage } from '@/navigation/goPreviousPage';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { TopBar } from '@/navigation/TopBar';
import { transText } from '@/texts/transText';
import { NextView } from '@/view/NextView';
import { AppReccomendThingie } from './AppReccomendThingie';
import { CollectionList } from './CollectionList';
import { CollectionShareScreen } from './CollectionShareScreen';
import { CollectionSignView } from './CollectionSignView';
import { setCollectionPageState, showsOneSign } from './collectionPageState';
import { fetchCollection } from './fetchCollection';
import { getCollectionBySlug } from './getCollectionBySlug';
import { openCollectionSign } from './openCollectionSign';

const pageSettings = new PageSettings({
  topBar: { showBackIcon: true },
  onPressBackOrExitIcon: () => (showsOneSign() ? setCollectionPageState('INTRO-DROP-UP') : goPreviousPage()),
});

/** A collection: its signs one by one, or their list. */
export default class CollectionPage extends Page {
  shareScreenOpen = false;

  constructor(props: object) {
    gState.activeCollection ??= getNamedCollection() ?? (getNamedId() ? null : (getPreMadeCollectionArr()[0] ?? null));
    super(props, 'CollectionPage', pageSettings, [
      'Update collection-page',
      'Fetched collection',
      'fetchCollectionsForUser finished',
    ]);
  }

  /** Also for a collection that arrives later. */
  override extraComponentDidMount(): void {
    const firstSign = gState.activeCollection?.getLuArr()[0];
    if (firstSign && !gState.activeCollectionSign) openCollectionSign(firstSign);
  }

  override componentDidMount(): void {
    super.componentDidMount();
    fetchMissingCollection();
  }

  override componentDidUpdate(): void {
    this.extraComponentDidMount();
    fetchMissingCollection();
  }

  openShareScreen = () => this.setShareScreen(true);
  closeShareScreen = () => this.setShareScreen(false);
  private setShareScreen(isOpen: boolean): void {
    this.shareScreenOpen = isOpen;
    // The phone's back key closes it, too.
    gState.onPressExitIcon = isOpen ? this.closeShareScreen : null;
    this.forceUpdate();
  }

  override extraComponentWillUnmount(): void {
    gState.onPressExitIcon = null;
  }

  override render() {
    gState.activeCollection ??= getNamedCollection();
    return (
      <NextView
        key={this.shareScreenOpen ? 'share' : showsOneSign() ? 'sign' : 'list'}
        style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}
      >
        {this.drawContent()}
      </NextView>
    );
  }

  private drawContent() {
    if (!gState.activeCollection) {
      return (
        <>
          <TopBar />
          <LoadingScreen />
        </>
      );
    }
    if (this.shareScreenOpen) return <CollectionShareScreen onBack={this.closeShareScreen} />;
    return (
      <>
        {showsOneSign() ? <CollectionSignView /> : <CollectionList openShareScreen={this.openShareScreen} />}
        <AppReccomendThingie />
      </>
    );
  }
}

/** By a link, or from the last visit. */
const getNamedId = () => gState.activePageParams?.collectionId;

function getNamedCollection(): Collection | null {
  const id = getNamedId();
  return (typeof id === 'string' && id && getCollectionBySlug(id)) || null;
}

const RETRY_MS = 3000;

let idBeingFetched: string | null = null;

async function fetchMissingCollection(): Promise<void> {
  const id = getNamedId();
  if (gState.activeCollection || typeof id !== 'string' || id === idBeingFetched) return;
  idBeingFetched = id;
  const isAwaited = () => gState.activePage === 'CollectionPage' && getNamedId() === id && !gState.activeCollection;
  while (isAwaited() && !(await fetchCollection(id))) {
    if (isAwaited()) setFlashMessage(transText('This page could not be loaded. Are you online?'), RETRY_MS);
    await sleep(RETRY_MS);
  }
  idBeingFetched = null;
  if (!isAwaited() || getNamedCollection()) return;
  delete gState.activePageParams!.collectionId;
  setFlashMessage(transText('This collection was not found'), 4000);
  goPage('BrowsePage');
}
