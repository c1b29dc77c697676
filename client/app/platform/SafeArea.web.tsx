import { View } from 'react-native';
import type { SafeAreaView, UnsafeHeight } from './SafeArea.types';

/** The browser keeps pages clear of them by itself. */
export const SafeArea: SafeAreaView = (props) => <View {...props} />;
export const unsafeHeight: UnsafeHeight = 0;
