import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { gState } from '@/core/gState';
import { leadTo } from '@/platform/leadTo';
import { onHotkeys } from '@/platform/onHotkeys';
import { isSecondTap } from './isSecondTap';
import { SMALLEST_REACH } from './reach';

export interface ClickableProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  onPress?: (() => void) | null;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** The name under which play-through and tests find the press action. */
  label?: string;
  /** Keys that press it, in the browser. */
  hotkeys?: readonly string[];
  /** For what is meant to be tapped several times in a row. */
  isRepeatable?: boolean;
  /** It counts only after a moment, in which it can be read. */
  cantBeUndone?: boolean;
  /** It has come in place of what was pressed last. */
  isNext?: boolean;
}

/** What can be pressed; without a press action a plain box. It dims at once, so that the finger feels the answer. */
export function Clickable({
  label,
  style,
  onPress,
  hotkeys,
  isRepeatable,
  cantBeUndone,
  isNext,
  children,
  ...props
}: ClickableProps) {
  const view = useRef<View>(null);
  const [self] = useState(() => ({ shownAt: Date.now(), getPlace: () => view.current?.getBoundingClientRect() }));
  const isWaiting = useMoment(cantBeUndone);
  useLabel(label, onPress);
  useEffect(() => {
    if (isNext) leadTo(view.current);
  }, [isNext]);
  useHotkeys(view, hotkeys, isWaiting ? undefined : onPress);
  if (!onPress) {
    return (
      <View {...props} testID={label} style={style}>
        {children}
      </View>
    );
  }
  return (
    <Pressable
      ref={view}
      accessibilityRole="button"
      testID={label}
      {...SHOW_AT_ONCE}
      {...pressBySpace(props.accessibilityRole, onPress)}
      {...props}
      {...(isWaiting && { disabled: true })}
      onPress={(event) => isSecondTap(event, self, isRepeatable) || onPress()}
      style={({ pressed }) => [style, pressed && { opacity: 0.8 }, isWaiting && { opacity: 0.4 }]}
    >
      {REACH}
      {children}
    </Pressable>
  );
}

/** Lies under what looks smaller, and reaches as far to all sides. */
const REACH = (
  <View
    // Phones would do without a view that shows nothing.
    collapsable={false}
    style={{
      position: 'absolute',
      top: '50%',
      left: '50%',
      width: '100%',
      height: '100%',
      minWidth: SMALLEST_REACH,
      minHeight: SMALLEST_REACH,
      transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
    }}
  />
);

const MOMENT_MS = 1500;

/** Whether the moment after the first drawing still lasts. */
function useMoment(isAskedFor = false): boolean {
  const [isOver, setIsOver] = useState(!isAskedFor);
  useEffect(() => {
    if (isOver) return;
    const timer = setTimeout(() => setIsOver(true), MOMENT_MS);
    return () => clearTimeout(timer);
  }, [isOver]);
  return !isOver;
}

/** The browser toolkit waits a moment by default, in case the finger scrolls. */
const SHOW_AT_ONCE: object = { delayPressIn: 0 };

/** The browser toolkit lets the space bar press buttons only, but it belongs to checkboxes and radio buttons as well. */
function pressBySpace(role: ClickableProps['accessibilityRole'], press: () => void): object {
  if (role !== 'checkbox' && role !== 'radio') return {};
  return {
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== ' ') return;
      event.preventDefault();
      press();
    },
  };
}

/** Keeps the action of the moment of mounting, so actions read the current state. */
function useLabel(label: string | undefined, action: ClickableProps['onPress']) {
  const { current: atMount } = useRef(action);
  // At every drawing: where two touchables share a label, the one that stays gets it back.
  useEffect(() => {
    if (!label) return;
    gState.clickables[label] = atMount!;
    return () => {
      if (gState.clickables[label] === atMount) delete gState.clickables[label];
    };
  });
}

function useHotkeys(
  view: RefObject<View | null>,
  keys: readonly string[] | undefined,
  press: ClickableProps['onPress'],
) {
  useEffect(() => (keys && press ? onHotkeys(view.current, keys, press) : undefined));
}
