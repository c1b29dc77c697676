/*
 * Shows one side of a card and turns to the other when sideId changes. The old side stays in
 * `leaving` and is drawn by a second Face until the animation ends; both faces follow the same
 * Animated.Value from 0 to 1. Content is taken over only together with a new sideId, so children
 * that change under the same id must redraw themselves.
 */
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { cw } from '@/core/cw';
import { leadTo } from '@/platform/leadTo';
import { isPhoneApp } from '@/platform/os';
import { getStandardEdgeMargin } from '@/view/getStandardEdgeMargin';
import { outOfReach } from '@/view/outOfReach';

const TURN_MS = 380;
/** In a browser, two quick clicks would mark the sign in blue. */
const UNSELECTABLE: object = { userSelect: 'none' };
const WIDTH = 351;
const TOP_MARGIN = 8;
const BOTTOM_MARGIN = 16;
const BORDER = 2;

/** Between the borders. */
export const getCardWidth = () => cw(WIDTH - 2 * BORDER);

/** Puts a card's button where other pages have theirs. */
export const getCardButtonMargin = () => getStandardEdgeMargin() - cw(BOTTOM_MARGIN);

interface Side {
  id: string;
  content: ReactNode;
}

/** A card on the table. Another side comes up by turning it over. */
export function TurningCard({ sideId, children }: { sideId: string; children: ReactNode }) {
  const [shown, setShown] = useState<Side>({ id: sideId, content: children });
  const [leaving, setLeaving] = useState<Side | null>(null);
  // Starts at the end of a turn, so the first side lies face up without an animation.
  const [turn] = useState(() => new Animated.Value(1));
  const view = useRef<View>(null);
  useEffect(() => {
    if (!leaving) leadTo(view.current);
  }, [leaving]);
  // Setting state while rendering makes React render again at once, before anything is painted.
  // The ids then match, which ends the repetition.
  if (shown.id !== sideId) {
    setLeaving(shown);
    setShown({ id: sideId, content: children });
  }

  // A layout effect, because the value must be back at 0 before the browser or phone paints.
  // Otherwise the new side would flash up at the old value of 1.
  useLayoutEffect(() => {
    if (!leaving) return;
    turn.setValue(0);
    const turning = Animated.timing(turn, {
      toValue: 1,
      duration: TURN_MS,
      easing: Easing.inOut(Easing.cubic),
      useNativeDriver: isPhoneApp,
    });
    // A turn stopped by the cleanup reports finished as false, so it can't clear the side that the
    // next turn has just set.
    turning.start(({ finished }) => finished && setLeaving(null));
    return () => turning.stop();
  }, [leaving, turn]);

  // The keys let a side keep its mounted content, such as the dog drawn for the question, when it
  // moves from shown to leaving.
  return (
    // While it turns, a second tap would hit what is only coming up.
    <View ref={view} style={{ flex: 1 }} pointerEvents={leaving ? 'none' : 'auto'} {...outOfReach(!!leaving)}>
      {leaving && <Face key={leaving.id} turn={turn} from={0} side={leaving} />}
      <Face key={shown.id} turn={turn} from={-180} side={shown} />
    </View>
  );
}

/** Seen only while it faces the learner. */
function Face({ turn, from, side }: { turn: Animated.Value; from: 0 | -180; side: Side }) {
  // The leaving side goes from 0 to 180 degrees, the coming one from -180 to 0.
  const rotateY = turn.interpolate({ inputRange: [0, 1], outputRange: [`${from}deg`, `${from + 180}deg`] });
  const scale = turn.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.9, 1] });
  // -180 is truthy, so the coming side is hidden first and visible later. They swap just past the
  // middle, when both stand edge-on.
  const [before, after] = from ? [0, 1] : [1, 0];
  const opacity = turn.interpolate({ inputRange: [0, 0.5, 0.501, 1], outputRange: [before, before, after, after] });
  return (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        UNSELECTABLE,
        {
          width: cw(WIDTH),
          marginHorizontal: 'auto',
          marginTop: cw(TOP_MARGIN),
          marginBottom: cw(BOTTOM_MARGIN),
          borderRadius: cw(20),
          backgroundColor: 'white',
          borderWidth: cw(BORDER),
          borderColor: '#EDEFF2',
          opacity,
          transform: [{ perspective: 2400 }, { rotateY }, { scale }],
        },
      ]}
    >
      {side.content}
    </Animated.View>
  );
}
