import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { getInputFieldValue } from '@/fields/getInputFieldValue';
import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';
import { getFavouriteIds } from './getFavouriteCollections';
import { Tabs } from './Tabs';

/** The tabs by the name that the state keeps, with their labels. */
const tabs: { name: string; textId: TextId }[] = [
  { name: 'Public', textId: 'Public' },
  { name: 'My collections', textId: 'My collections' },
  { name: 'Favourites', textId: 'Favorites' },
];

/** Whose collections are shown. */
export class BrowsePageTabs extends SubComponent {
  override subTo: Events = 'Page update';

  override render() {
    if (getInputFieldValue('search', true)) return null;
    const chosen = gState.browsePageTab ?? 'Public';
    const hasFavourites = getFavouriteIds().length > 0;
    return (
      <Tabs
        selectedAtFirst={transText(tabs.find(({ name }) => name === chosen)?.textId ?? 'Public')}
        tabs={tabs.map(({ name, textId }) => ({
          label: transText(textId),
          onPress: () => choose(name),
          hide: name === 'Favourites' && !hasFavourites && chosen !== name,
        }))}
      />
    );
  }
}

function choose(name: string): void {
  gState.browsePageTab = name;
  notify('Page update');
}
