/*
 * Draws the bar at the foot of a collection: sharing on the left, and on the right either editing
 * or a favourite switch. What it shows is read from `gState` on each render, and the switch
 * changes that state before asking for a new drawing.
 */
import { useReducer } from 'react';
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { screenWidth } from '@/core/screenWidth';
import { goPage } from '@/navigation/goPage';
import { bottomBarHeight } from '@/taskScreens/bottomBarHeight';
import type { TextId } from '@/texts/TextId';
import { Div } from '@/view/Div';
import { setOrRemoveAsFavourite } from './setOrRemoveAsFavourite';

/** Sharing a collection, and keeping or changing it. */
export function BottomThingie({ openShareScreen }: { openShareScreen: () => void }) {
  // React doesn't watch `gState`, so a changed counter is what makes the component render again
  // after a toggle.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const collection = gState.activeCollection!;
  // A collection listed among the learner's own but with an `iconId` still gets the favourite
  // switch, not the edit button.
  const isOwn = Object.hasOwn(gState.myCollections, collection.getId()) && !collection.iconId;
  // Without a stats object this is false rather than undefined, so the switch keeps its checkbox
  // role.
  const isFavourite = !!gState.statsObject?.getIfFavourited(collection.getId());
  const toggle = () => {
    setOrRemoveAsFavourite(collection);
    redraw();
  };
  return (
    <View
      style={{
        flexDirection: 'row',
        justifyContent: 'space-between',
        alignItems: 'center',
        width: screenWidth(),
        height: bottomBarHeight(),
        paddingHorizontal: cw(24),
        borderTopWidth: 1,
        borderTopColor: '#EDEFF2',
      }}
    >
      <Action textId="Share" iconId="Collection_Share" onPress={openShareScreen} />
      {isOwn ? (
        <Action textId="Edit" iconId="Collection_AddSign" onPress={() => goPage('CollectionEditPage')} />
      ) : (
        <Action
          textId="Favorite"
          iconId={`Collection_Favourite_${isFavourite ? 'Active' : 'NonActive'}`}
          isOn={isFavourite}
          onPress={toggle}
        />
      )}
    </View>
  );
}

interface ActionProps {
  textId: TextId;
  iconId: string;
  /** Of one that stays switched on or off. */
  isOn?: boolean;
  onPress: () => void;
}

/**
 * `isOn` has three cases: undefined makes a plain button, while true and false both make a
 * checkbox. A test for truth alone would take the role away from one that is switched off.
 */
const Action = ({ textId, iconId, isOn, onPress }: ActionProps) => (
  <Div
    label={`Collection ${textId}`}
    onPress={onPress}
    {...(isOn !== undefined && { accessibilityRole: 'checkbox', 'aria-checked': isOn })}
    alignItems="center"
    minWidthCW={72}
  >
    <Div sourceId={iconId} sizeCW={48} />
    <Div textId={textId} makeBoldest fontSizeFS={12} color="#011E2B" marginTopCW={2} />
  </Div>
);
