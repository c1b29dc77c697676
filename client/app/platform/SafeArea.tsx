import { StatusBar } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import type { SafeAreaView as SafeAreaType, UnsafeHeight } from './SafeArea.types';

/** The app is light by day and night, so the clock above it must be dark. */
export const SafeArea: SafeAreaType = (props) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <StatusBar barStyle="dark-content" />
    <SafeAreaView {...props} />
  </SafeAreaProvider>
);

const { top, bottom } = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };
export const unsafeHeight: UnsafeHeight = top + bottom;
