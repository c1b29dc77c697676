/*
 * Wraps its children in a view, measures that at an interval and tells when it changes between
 * wholly on screen and not. onCheck hears of each completed check, the other two callbacks only of
 * a change, where the first result counts as one. They receive the measuring function, so they can
 * ask for a fresh place later.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Dimensions, View } from 'react-native';

export interface Place {
  pxBelowScreenTop: number;
  pxAboveScreenBottom: number;
}
type OnLocated = (measure: () => Promise<Place>) => void;

export interface LocateSelfProps {
  onInside?: OnLocated;
  onOutside?: OnLocated;
  onCheck?: OnLocated;
  stopChecksWhenInside?: boolean;
  stopChecksWhenOutside?: boolean;
  checkIntervalMs?: number;
}

/** Tells whether its place in a scrolling view lies wholly on screen. */
export function LocateSelf({ children, ...props }: LocateSelfProps & { children?: ReactNode }) {
  const view = useRef<View>(null);
  const latest = useRef(props);
  // The effect runs once, so it reads the callbacks of the latest drawing through this ref. The
  // interval is taken only at mounting.
  latest.current = props;

  useEffect(() => {
    let wasInside: boolean | undefined;
    // Without a view the promise stays pending, and the check waiting for it goes no further.
    const measure = () =>
      new Promise<Place>((resolve) =>
        view.current?.measureInWindow((_x, y, _width, height) =>
          // The bars count as well, as in the place.
          resolve({ pxBelowScreenTop: y, pxAboveScreenBottom: Dimensions.get('window').height - y - height }),
        ),
      );
    const check = async () => {
      const { pxBelowScreenTop, pxAboveScreenBottom } = await measure();
      // The checks may have been stopped, by unmounting for one, while the measuring was under
      // way.
      if (stopped) return;
      const { onInside, onOutside, onCheck, stopChecksWhenInside, stopChecksWhenOutside } = latest.current;
      onCheck?.(measure);
      const isInside = pxBelowScreenTop >= 0 && pxAboveScreenBottom >= 0;
      if (isInside === wasInside) return;
      wasInside = isInside;
      (isInside ? onInside : onOutside)?.(measure);
      if (isInside ? stopChecksWhenInside : stopChecksWhenOutside) stop();
    };
    let stopped = false;
    const timer = setInterval(check, latest.current.checkIntervalMs ?? 250);
    const stop = () => {
      stopped = true;
      clearInterval(timer);
    };
    return stop;
  }, []);

  return (
    <View ref={view} collapsable={false} style={children ? undefined : { position: 'absolute' }}>
      {children}
    </View>
  );
}
