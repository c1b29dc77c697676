import { View } from 'react-native';
import type { GetBars, SafeAreaView } from './SafeArea.types';

/** The browser keeps pages clear of them by itself. */
export const SafeArea: SafeAreaView = ({ onBarsChange, ...props }) => <View {...props} />;

export const getBars = () => ({ top: 0, bottom: 0 });
getBars satisfies GetBars;
