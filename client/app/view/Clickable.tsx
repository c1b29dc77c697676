import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { gState } from '@/core/gState';
import { onHotkeys } from '@/platform/onHotkeys';
import { isSecondTap } from './isSecondTap';

export interface ClickableProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  onPress?: (() => void) | null;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** The name under which play-through and tests find the press action. */
  label?: string;
  /** Keys that press it, in the browser. */
  hotkeys?: readonly string[];
}

/** What can be pressed; without a press action a plain box. It dims at once, so that the finger feels the answer. */
export function Clickable({ label, style, onPress, hotkeys, children, ...props }: ClickableProps) {
  const view = useRef<View>(null);
  useLabel(label, onPress);
  useHotkeys(view, hotkeys, onPress);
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
      onPress={(event) => isSecondTap(event) || onPress()}
      style={({ pressed }) => [style, pressed && { opacity: 0.8 }]}
    >
      {children}
    </Pressable>
  );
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
