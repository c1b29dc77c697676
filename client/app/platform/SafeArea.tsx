import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import type { SafeAreaView as SafeAreaType, UnsafeHeight } from './SafeArea.types';

export const SafeArea: SafeAreaType = (props) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <SafeAreaView {...props} />
  </SafeAreaProvider>
);

const { top, bottom } = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };
export const unsafeHeight: UnsafeHeight = top + bottom;
