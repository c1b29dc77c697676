import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { androidContentHeight } from '@/core/androidContentHeight';
import { screenWidth } from '@/core/screenWidth';
import { holdFocus } from '@/platform/leadTo';

interface Props {
  /** What a screen reader calls it. */
  name: string;
  /** It fills the screen, unless it says otherwise. */
  style: ViewStyle;
  children: ReactNode;
}

/** What opens over the page and has to be closed before the learner goes on there. */
export function Dialog({ name, style, children }: Props) {
  const view = useRef<View>(null);
  const [hold] = useState(holdFocus);
  useLayoutEffect(() => hold(view.current), [hold]);
  return (
    <View
      ref={view}
      role="dialog"
      aria-modal
      aria-label={name}
      style={{ position: 'absolute', top: 0, left: 0, width: screenWidth(), height: androidContentHeight(), ...style }}
    >
      {children}
    </View>
  );
}
