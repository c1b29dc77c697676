import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import { getInputFieldValue } from '@/fields/getInputFieldValue';
import { goPreviousPage } from '@/navigation/goPreviousPage';
import { BackRow } from './BackRow';
import { LocalState_CollectionEdit as local } from './LocalState_CollectionEdit';

/** Back to the list, and from there to the collection. */
export class CollectionEdit_TopBar extends SubComponent {
  override subTo: Events = 'Page update';

  override render() {
    const text = getInputFieldValue('add-lu-search', true);
    return (
      <View style={{ marginBottom: cw(26) }}>
        <BackRow label={text ? `searchMode ${text}` : undefined} onPress={press} />
      </View>
    );
  }
}

function press(): void {
  gState.buttonPressHistory.push(`CollectionEdit_TopBar <${gState.activePage}>`);
  goBackInEditing();
}

/** The phone's back key closes an open sign first. */
export function goBackInEditing(): void {
  if (local.activeLU) local.activeLU = null;
  else if (local.state === 'SEARCH') local.state = 'LIST';
  else {
    goPreviousPage();
    return;
  }
  notify('Page update');
}
