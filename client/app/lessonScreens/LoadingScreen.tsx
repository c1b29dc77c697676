import { ActivityIndicator, View } from 'react-native';
import { transText } from '@/texts/transText';

/** Fills the space it is given and shows that something is on its way. */
export const LoadingScreen = () => (
  <View style={{ flexGrow: 1, justifyContent: 'center', alignItems: 'center' }}>
    <ActivityIndicator aria-label={transText('Loading...')} size={44} color="rgb(18, 24, 28)" />
  </View>
);
