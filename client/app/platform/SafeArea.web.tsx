import { SafeAreaView } from 'react-native';
import type { SafeAreaView as SafeAreaType } from './SafeArea.types';

export const SafeArea: SafeAreaType = (props) => <SafeAreaView {...props} />;
