import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import type { SafeAreaView as SafeAreaType } from './SafeArea.types';

export const SafeArea: SafeAreaType = (props) => (
  <SafeAreaProvider>
    <SafeAreaView {...props} />
  </SafeAreaProvider>
);
