import { StatusBar } from 'react-native';
import { type EdgeInsets, initialWindowMetrics, SafeAreaListener, SafeAreaView } from 'react-native-safe-area-context';
import type { GetBars, SafeAreaView as SafeAreaType } from './SafeArea.types';

/** Android may know them only once the first view is laid out. */
let bars: Pick<EdgeInsets, 'top' | 'bottom'> = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };

export const getBars = () => bars;
getBars satisfies GetBars;

/** The app is light by day and night, so the clock above it must be dark. */
export const SafeArea: SafeAreaType = ({ onBarsChange, ...props }) => {
  const note = (now: EdgeInsets) => {
    if (now.top === bars.top && now.bottom === bars.bottom) return;
    bars = now;
    onBarsChange();
  };
  return (
    <SafeAreaListener onChange={({ insets }) => note(insets)}>
      <StatusBar barStyle="dark-content" />
      <SafeAreaView {...props} />
    </SafeAreaListener>
  );
};
