/*
 * Draws the tab bar, picks its tabs from the settings and opens a page when a tab is pressed.
 * Texts and icons come from one table keyed by page name, and what is selected follows
 * gState.activePage at each drawing. The practice tab can lead to a substitute page instead of its
 * own, so both the selection and the press treat it separately.
 */
import { View } from 'react-native';
import { abParams } from '@/core/abParams';
import { cw } from '@/core/cw';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { screenWidth } from '@/core/screenWidth';
import { settings } from '@/core/settings';
import { isWebBuild } from '@/platform/os';
import { isWaitingForUserObjects } from '@/records/isWaitingForUserObjects';
import type { TextId } from '@/texts/TextId';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';
import { goPage } from './goPage';

/**
 * Extends the type of the shared registry, through which other modules can reach these functions
 * without importing this one. The practice tab calls hasAtLeast5LUHs without a check, so it must
 * have been assigned before that tab is pressed.
 */
declare module '@/core/registry' {
  interface Registry {
    getNavbarHeight: () => number;
    /** Throws while the learner's records are still being fetched. */
    hasAtLeast5LUHs: () => boolean;
  }
}

export const getNavbarHeight = () => cw(64);
registry.getNavbarHeight = getNavbarHeight;

/**
 * Each page that the navbar lists needs an entry here, otherwise its icon throws. BrowsePage and
 * DictionaryPage look the same because the settings put just one of them in the bar.
 */
const tabs = new Map<string, { textId: TextId; imageId: string }>([
  ['HomePage', { textId: 'Home', imageId: 'Navbar_HomeIcon' }],
  ['ChooseRepetitionTypePage', { textId: 'Practice', imageId: 'Navbar_RepetitionIcon' }],
  ['BrowsePage', { textId: 'Signs', imageId: 'Navbar_DictionaryIcon' }],
  ['DictionaryPage', { textId: 'Signs', imageId: 'Navbar_DictionaryIcon' }],
  ['ProfilePage', { textId: 'Profile', imageId: 'Navbar_ProfileIcon' }],
]);

/** The tabs under the main pages. */
export class MobileNavbar extends SubComponent {
  override subTo: Events = 'Update navbar';

  override render() {
    const shown = [
      'HomePage',
      'ChooseRepetitionTypePage',
      settings.includeBrowsePage ? 'BrowsePage' : 'DictionaryPage',
      ...(settings.disableLogin ? [] : ['ProfilePage']),
    ];
    return (
      <View
        accessibilityRole="tablist"
        style={{ flexDirection: 'row', width: screenWidth(), height: getNavbarHeight(), justifyContent: 'center' }}
      >
        {shown.map((id) => (
          <MobileNavIcon key={id} id={id} />
        ))}
      </View>
    );
  }
}

export function MobileNavIcon({ id }: { id: string }) {
  const tab = tabs.get(id);
  if (!tab) throw new Error(`id ${id} not supported at NavigationIcon`);
  const { thickerLines, makeGlaring, semiGlaring } = abParams.bottomBar;
  const isOnItsPage = gState.activePage === id;
  // On the substitute page the practice tab gets the selected background and icon. Its text still
  // follows isOnItsPage, so there it turns black only with makeGlaring.
  const isSelected =
    isOnItsPage || (id === 'ChooseRepetitionTypePage' && gState.activePage === 'YouHaventLearnedEnoughToRepeatPage');
  // makeGlaring wins if both flags are set. It fills the selected tab with the colour that
  // otherwise marks its top border, and the border then stays grey.
  const glare = makeGlaring ? '#FFCC87' : semiGlaring ? '#FFF8EE' : 'white';
  return (
    <Clickable
      label={`Mobile navbar ${id}`}
      accessibilityRole="tab"
      aria-selected={isSelected}
      onPress={() => press(id)}
      style={{
        flex: 1,
        height: getNavbarHeight(),
        alignItems: 'center',
        justifyContent: 'center',
        paddingBottom: isWebBuild ? getNavbarHeight() / 10 : 0,
        borderTopWidth: thickerLines ? 3 : makeGlaring ? 2 : 1,
        borderTopColor: isSelected && !makeGlaring ? '#FFCC87' : '#EEF0F1',
        backgroundColor: isSelected ? glare : 'white',
      }}
    >
      <Div
        sourceId={`${tab.imageId}${isSelected ? 'Active' : 'Inactive'}`}
        heightAndWidthNum={isWebBuild ? cw(25) : cw(21)}
      />
      <Div
        textId={tab.textId}
        fontFamily="normal"
        fontSizeNum={fs(isWebBuild ? 12 : 11)}
        marginTopCW={isWebBuild ? 4 : 2}
        color={isOnItsPage || makeGlaring ? 'black' : '#686D73'}
      />
    </Clickable>
  );
}

/**
 * For the practice tab the order of the checks matters: hasAtLeast5LUHs throws while the records
 * are being fetched, so waiting is asked about first and opens the practice page as usual. Other
 * tabs skip both checks.
 */
function press(id: string): void {
  // Written before the navigation, so that the entry names the page on which the tab was pressed.
  gState.buttonPressHistory.push(`MobileNavIcon ${id} <${gState.activePage}>`);
  // The practice page shows that the records are on their way.
  const isOpen = id !== 'ChooseRepetitionTypePage' || isWaitingForUserObjects() || registry.hasAtLeast5LUHs!();
  goPage(isOpen ? id : 'YouHaventLearnedEnoughToRepeatPage');
}
