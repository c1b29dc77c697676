import type { ChatStep } from '@/course/ChatStep';
import type { ChatStepOption } from '@/course/ChatStepOption';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { MatchOption } from '@/tasks/MatchOption';
import type { TaskOption } from '@/tasks/TaskOption';
import type { SignState } from './SignState';

/** What a sign box can be told. Lengths are in pixels. */
export interface BoxProps {
  /** The unit shown; a video id finds it as well. */
  languageUnit?: LanguageUnit;
  videoId?: string;
  /** One of the two sides is enough. */
  width?: number;
  height?: number;
  marginTop?: number;
  marginBottom?: number;
  marginLeft?: number;
  marginRight?: number;

  /** The picture of the meaning instead of the sign. */
  showLuIllustration?: boolean;
  /** Writes the meaning where there is no picture, as large as the longest text of the boxes side by side allows. */
  replaceIllustrationWithText?: boolean;
  lengthOfLongestIllustrationText?: number;
  longestIllustrationText?: string;

  /** Otherwise the sign repeats. */
  playOnce?: boolean;
  /** The sign waits for a press. */
  dontAutoplay?: boolean;
  /** In place of the normal speed. */
  videoSpeedMax?: number;

  showCaption?: boolean;
  /** Only once the task is answered. */
  showCaptionOnSubmit?: boolean;
  /** In place of the unit's text; an empty one hides the caption. */
  caption?: string;
  /** Gloss or translation; the unit decides when nobody else does. */
  captionsAreInGloss?: boolean | null;

  isOption?: boolean;
  option?: TaskOption;
  isPartOfMatchingTask?: boolean;
  matchOption?: MatchOption;
  chatStepOption?: ChatStepOption;
  chatStep?: ChatStep;

  /** Takes every press on the box. */
  onPress?: () => void;
  noOnPress?: boolean;
  /** What a screen reader calls a sign among several. It mustn't give the answer away. */
  name?: string;
  hotkeys?: readonly string[];

  /** A line of a chat or conversation, said by one of the two. */
  isUsedInConversation?: boolean;
  isSaidByOtherPerson?: boolean;
  isSaidByUser?: boolean;

  addGreyOutline?: boolean;
  largerBorderRadius?: boolean;
  makeRound?: boolean;
  /** For developers: the sign as it was filmed, without the zoom. */
  addOutlineBox?: boolean;
  dontShowSignImages?: boolean;
  dontShowSignVideos?: boolean;

  /** Scale and offsets of the sign in the box, as shares of the box's height, in place of those of the content. */
  sf?: number;
  marginTopFactor?: number;
  marginLeftFactor?: number;
}

/** What every layer of a box gets. */
export interface LayerProps extends BoxProps {
  languageUnit: LanguageUnit;
  width: number;
  height: number;
  borderRadius: number;
}

/** Of a box that shows a sign. */
export interface SignLayerProps extends LayerProps {
  videoId: string;
  /** The box's own. A lookup by video id gives the one of the latest box. */
  signState: SignState;
}

export const getIfSignLayer = (props: LayerProps & Partial<SignLayerProps>): props is SignLayerProps =>
  !!props.signState;
