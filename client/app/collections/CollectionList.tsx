import { View } from 'react-native';
import { gState } from '@/core/gState';
import { BottomThingie } from './BottomThingie';
import { CollectionDragUpThingie } from './CollectionDragUpThingie';
import { CollectionHeaderSection } from './CollectionHeaderSection';
import { CollectionRepetitionButtons } from './CollectionRepetitionButtons';
import { SignListRows } from './SignListRows';

/** The signs of the collection as a list, and what can be done with all of them. */
export const CollectionList = ({ openShareScreen }: { openShareScreen: () => void }) => (
  <>
    <CollectionHeaderSection />
    {gState.activeCollectionState === 'DROP-UP-OPEN' && <CollectionDragUpThingie type="DOWN" />}
    <CollectionRepetitionButtons />
    <View style={{ flex: 1 }}>
      <SignListRows idArr={gState.activeCollection!.getIdArr()} />
    </View>
    <BottomThingie openShareScreen={openShareScreen} />
  </>
);
