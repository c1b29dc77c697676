import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { resetInputFieldValue } from '@/fields/getActiveInputField';
import { getInputFieldValue } from '@/fields/getInputFieldValue';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import { forFingers } from '@/view/forFingers';

/** The page's name. While there is something to search for, it leads back to the collections. */
export class BrowsePageTopBar extends SubComponent {
  override subTo: Events = 'Page update';

  override render() {
    const text = getInputFieldValue('search', true);
    return (
      <Div
        key={text && 'search'}
        makeStandardWidth
        flexDirection
        alignItems="center"
        heightCW={48}
        marginTopCW={12}
        {...(text && { label: `searchMode ${text}`, ...forFingers, onPress: endSearch })}
      >
        {!!text && (
          <Div
            aria-label={transText('Back')}
            onPress={endSearch}
            sourceId="TopBar_BackIcon"
            sizeCW={24}
            marginRightCW={12}
          />
        )}
        <Div
          textId={text ? 'Search' : 'Explore'}
          accessibilityRole="header"
          makeBoldest
          fontSizeFS={18}
          color="#011E2B"
        />
      </Div>
    );
  }
}

function endSearch(): void {
  resetInputFieldValue('search');
  gState.activeSearchFieldSign = null;
  notify('Page update');
}
