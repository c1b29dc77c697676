/*
 * Describes the buttons of the bottom bar as data, so that whoever draws one needs only its id and
 * `getBottomBarButton`. What depends on the state is a function, read from `gState` at each call
 * and not once when the module loads. Nothing here tells a button to redraw: the drawing side has
 * to listen to the events in `subTo`.
 */
import type { EventName } from '@/core/EventName';
import { gState } from '@/core/gState';
import { onPressCaptionIcon } from '@/engine/onPressCaptionIcon';
import { onPressCheckIcon } from '@/engine/onPressCheckIcon';
import { onPressContinueIcon } from '@/engine/onPressContinueIcon';
import { onPressQuizIcon } from '@/engine/onPressQuizIcon';
import type { TextId } from '@/texts/TextId';
import { onPressFlashcardsIcon } from './onPressFlashcardsIcon';
import { onPressSpeedIcon } from './onPressSpeedIcon';

interface BottomBarButtonData {
  textId: TextId;
  getIconId: (isActive: boolean) => string;
  /** The icon lies small in a circle. */
  hasCircle?: boolean;
  /** Stays switched on or off. */
  isToggle?: boolean;
  /** Decides the look alone: the press action knows what is missing. */
  getIfActive: () => boolean;
  getHotkeys: () => string[];
  onPress: () => void;
  /** Events to redraw on. */
  subTo?: EventName[];
}

/**
 * For buttons whose look never changes, which therefore need no `subTo`.
 */
const always = () => true;

export const bottomBarButtons = {
  Speed: {
    textId: 'Speed [bottom bar]',
    getIconId: (isActive) => `BottomBar_SpeedIcon${isActive ? 'Active' : 'Inactive'}`,
    isToggle: true,
    getIfActive: () => gState.speedButtonIsSelected,
    // A collection has flashcards, which take the F.
    getHotkeys: () => ['s', 'left', 't', ...(gState.activePage === 'CollectionPage' ? [] : ['f'])],
    onPress: onPressSpeedIcon,
    subTo: ['Speed-button was pressed'],
  },
  Caption: {
    textId: 'Translate [bottom bar]',
    getIconId: (isActive) => `BottomBar_CaptionIcon${isActive ? 'Active' : 'Inactive'}`,
    isToggle: true,
    getIfActive: () => gState.captionButtonIsSelected,
    getHotkeys: () => ['c', 'o'],
    onPress: onPressCaptionIcon,
    subTo: ['Caption-button was pressed'],
  },
  Check: {
    textId: 'Check [bottom bar]',
    getIconId: () => 'BottomBar_CheckIcon',
    hasCircle: true,
    getIfActive: () => !!gState.activeTask?.answerCanBeSubmitted(),
    getHotkeys: () => ['right'],
    onPress: onPressCheckIcon,
    subTo: ['Task answer-state was changed'],
  },
  Continue: {
    textId: 'Continue [bottom bar]',
    getIconId: () => 'BottomBar_NextIcon',
    hasCircle: true,
    getIfActive: canContinue,
    // The same key as for Check.
    getHotkeys: () => ['right'],
    onPress: onPressContinueIcon,
    subTo: [
      'Chat-step was added',
      'Start/stop waiting for chat-step',
      'User saw sign in conversation',
      'User pressed continue in conversation',
    ],
  },
  Quiz: {
    textId: 'Quiz',
    getIconId: () => 'CollectionCardQuizIcon',
    getIfActive: always,
    getHotkeys: () => ['q'],
    onPress: onPressQuizIcon,
  },
  Flashcards: {
    textId: 'Flashcards',
    getIconId: () => 'CollectionCardFlashcardsIcon',
    getIfActive: always,
    getHotkeys: () => ['f'],
    onPress: onPressFlashcardsIcon,
  },
} satisfies Record<string, BottomBarButtonData>;

/**
 * `satisfies` above checks the entries but keeps their names, so this is a union of the ids. A
 * plain Record annotation would make it any string.
 */
export type BottomBarButtonId = keyof typeof bottomBarButtons;

/**
 * Widens the entry to the common type, so that optional fields such as `hasCircle` can be read
 * whatever the id.
 */
export const getBottomBarButton = (id: BottomBarButtonId): BottomBarButtonData => bottomBarButtons[id];

/**
 * Has to stay a function declaration: the table above takes it before this line is reached, when a
 * const would not be set yet.
 */
function canContinue(): boolean {
  const { isInConversationLesson, isInChatLesson, activeFullConvoVidUrl, activeConversationStep, activeChatStep } =
    gState;
  // The full video can be left at once. Otherwise the sign of the current step must have been
  // seen, and without a step the button stays inactive.
  if (isInConversationLesson)
    return !!activeFullConvoVidUrl || !!activeConversationStep?.whetherSignHasBeenSeenByUser();
  if (!isInChatLesson) return true;
  // A step without options asks for no choice. One with options blocks until the lesson history
  // has it as completed, and a missing history counts as not completed.
  const isToChoose =
    activeChatStep?.getOptions() && !gState.activeLessonHistory?.whetherChatStepHasBeenCompleted(activeChatStep);
  return !gState.chatStepIsNotFinished && !isToChoose;
}
