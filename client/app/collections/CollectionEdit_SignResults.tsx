import { ScrollView } from 'react-native';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { addSignToCollection } from './addSignToCollection';
import { LocalState_CollectionEdit as local } from './LocalState_CollectionEdit';
import { SearchRow } from './SearchRow';

const MOST_ROWS = 7;

/** Signs to add. */
export class CollectionEdit_SignResults extends SubComponent {
  override subTo: Events = 'Page update';

  onPressAddSign(sign: LanguageUnit): void {
    if (local.activeVariant && !sign.getVariants()?.includes(local.activeVariant)) local.activeVariant = null;
    addSignToCollection(sign);
    local.activeVariant = null;
  }

  onPressSeeSign(sign: LanguageUnit): void {
    Object.assign(local, { activeLU: sign, activeVariant: null });
    notify('Page update');
  }

  override render() {
    if (!gState.activeSignResults) return null;
    return (
      <ScrollView keyboardShouldPersistTaps="handled" style={{ flexShrink: 1 }}>
        {[...gState.activeSignResults].slice(0, MOST_ROWS).map((sign) => (
          <SearchRow
            key={sign.getId()}
            luOrStr={sign}
            onPressAddSign={() => this.onPressAddSign(sign)}
            onPressSeeSign={() => this.onPressSeeSign(sign)}
          />
        ))}
      </ScrollView>
    );
  }
}
