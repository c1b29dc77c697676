import { useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { leadTo } from '@/platform/leadTo';

/** A view that comes in place of another: whoever uses keys or a screen reader is led to it. */
export function NextView(props: ViewProps) {
  const view = useRef<View>(null);
  useEffect(() => leadTo(view.current), []);
  return <View ref={view} {...props} />;
}
