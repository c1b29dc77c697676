import { View } from 'react-native';
import { BottomBar } from '@/taskScreens/BottomBar';
import { CollectionDragUpThingie } from './CollectionDragUpThingie';
import { CollectionHeaderSection } from './CollectionHeaderSection';
import { CollectionSignSection } from './CollectionSignSection';
import { NextSignSection } from './NextSignSection';
import { Seperator } from './Seperator';

/** One sign of the collection, with the way to its neighbours. */
export const CollectionSignView = () => (
  <>
    <CollectionHeaderSection />
    <View style={{ flex: 1, justifyContent: 'center' }}>
      <CollectionSignSection />
    </View>
    <CollectionDragUpThingie type="UP" />
    <NextSignSection />
    <Seperator lineOnly />
    <BottomBar />
  </>
);
