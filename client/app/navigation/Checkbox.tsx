/*
 * Draws a square whose border colour and checkmark follow isSelected; presses are left to the
 * element around it. Its border never gets thinner than 1: where cw(2) is 0.8, minLineWidth(2)
 * takes the larger of 0.8 and 1.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { Div } from '@/view/Div';

interface Props {
  isSelected: boolean;
  marginLeft?: number;
  marginRight?: number;
}

/**
 * With both default margins it takes up 16 + 24 + 16 = 56 cw across, which callers have to allow
 * for.
 */
export function Checkbox({ isSelected, marginLeft = cw(16), marginRight = cw(16) }: Props) {
  return (
    <View
      style={{
        width: cw(24),
        height: cw(24),
        alignSelf: 'center',
        alignItems: 'center',
        justifyContent: 'center',
        marginLeft,
        marginRight,
        backgroundColor: 'white',
        borderRadius: cw(4),
        borderWidth: minLineWidth(2),
        borderColor: isSelected ? '#7CE0E7' : '#D5D7DA',
      }}
    >
      {isSelected && (
        <Div sourceId="TaskAsset_WordButtonCheckmark" heightAndWidthCW={20} marginTopCW={0.6} marginRightCW={0.5} />
      )}
    </View>
  );
}

/** The width of a line `x` units wide, which stays visible on small screens. */
export const minLineWidth = (x: number): number => Math.max(cw(x), Math.min(x, 1));
