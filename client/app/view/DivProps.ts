import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType, ScrollView, ScrollViewProps, ViewProps, ViewStyle } from 'react-native';
import type { TextId } from '@/texts/TextId';
import type { FontFamily, TextValue } from '@/texts/TextValue';
import type { LocateSelfProps } from './LocateSelf';

type Side = '' | 'Vertical' | 'Horizontal' | 'Left' | 'Right' | 'Top' | 'Bottom';
type Corner = '' | 'TopLeft' | 'TopRight' | 'BottomLeft' | 'BottomRight' | 'Top' | 'Bottom';

/** Each of them in units of the design ("widthCW"), which wins, or in pixels ("widthNum"). */
export type LengthName =
  | `${'' | 'max' | 'min'}${'Width' | 'Height'}`
  | 'width'
  | 'height'
  | 'size'
  | 'heightAndWidth'
  | `margin${Side}`
  | `padding${Side}`
  | 'borderWidth'
  | `borderRadius${Corner}`;
type Lengths = { [Name in LengthName as `${Name}CW` | `${Name}Num`]?: number };

/** Where the content stands in the box. */
export type Placement =
  | `putContent${'Center' | 'Left' | 'Right' | 'Top' | 'Bottom'}`
  | `putContent${'Top' | 'Bottom'}${'Left' | 'Right'}`
  | 'putContentTopAndBottom'
  | 'putContentLeftAndRight';

export interface DivProps
  extends Lengths,
    Partial<Record<Placement, boolean>>,
    Omit<ViewProps, 'style' | 'children'>,
    LocateSelfProps {
  children?: ReactNode;
  text?: TextValue | null;
  /** An English source text, shown in the app's language. */
  textId?: TextId;
  source?: ImageSourcePropType | (() => ImageSourcePropType);
  /** A picture or animation of the app by its id. */
  sourceId?: string;
  putImageAsBackground?: boolean;
  shadowType?: 'DROP-UP';
  makeScrollable?: boolean;
  hide?: boolean;

  color?: string;
  fontSizeNum?: number;
  fontSizeFS?: number;
  lineHeightFS?: number;
  fontFamily?: FontFamily;
  makeBold?: boolean;
  makeBolder?: boolean;
  makeBoldest?: boolean;
  textAlignCenter?: boolean;

  /** A share of the usable screen height. */
  heightFraction?: number;
  makeScreenSize?: boolean;
  makeNonNavbarSize?: boolean;
  makeNonTopBarSize?: boolean;
  makeNonKeyboardSize?: boolean;
  /** A number is a share of the screen width. */
  makeScreenWidth?: boolean | number;
  makeStandardWidth?: boolean;
  standardWidthFraction?: number;
  makeMainIllustrationSize?: boolean;
  illustrationSizeFraction?: number;
  makeButtonWidth?: boolean;
  /** The side that isn't given follows from the other. */
  widthToHeight?: number;
  heightToWidth?: number;
  makeRound?: boolean;

  flexDirection?: true | ViewStyle['flexDirection'];
  flexWrap?: true | ViewStyle['flexWrap'];
  flexGrow?: boolean | number;
  alignItems?: ViewStyle['alignItems'];
  justifyContent?: ViewStyle['justifyContent'];
  putSelfCenterHorizontal?: boolean;
  putSelfCenter?: boolean;
  /** Pushes the element to the far end of its row. */
  putSelfLeft?: boolean;
  /** Keeps the element at the start of its row. */
  putSelfRight?: boolean;
  putSelfTop?: boolean;
  putSelfBottom?: boolean;
  putSelfFlexGrowSandwitch?: boolean;

  backgroundColor?: string;
  makeYellow?: boolean;
  makeBlue?: boolean;
  makeGreen?: boolean;
  makeWhite?: boolean;
  /** Tells boxes apart while a screen is being laid out. */
  makeRandomColor?: boolean;
  borderColor?: string;
  borderBottomWidthCW?: number;
  includeLeftBorder?: boolean;
  includeRightBorder?: boolean;
  includeTopBorder?: boolean;
  includeBottomBorder?: boolean;

  boxShadow?: string;
  zIndex?: number;
  position?: ViewStyle['position'];
  overflow?: ViewStyle['overflow'];
  extraStyleParams?: Record<string, unknown>;

  onPress?: (() => void) | null;
  /** The name under which play-through and tests find the press action. */
  label?: string;
  cantBeUndone?: boolean;
  onMouseEnter?: () => void;
  onMouseLeave?: () => void;

  onScroll?: ScrollViewProps['onScroll'];
  scrollEventThrottle?: number;
  horizontallyScrollable?: boolean;
  ref?: Ref<ScrollView>;

  /** Prints each drawing to the console in developer mode. */
  consoleId?: string;
}
