import { ActivityIndicator, View } from 'react-native';

/** Fills the space it is given and shows that something is on its way. */
export const LoadingScreen = () => (
  <View style={{ flexGrow: 1, justifyContent: 'center', alignItems: 'center' }}>
    <ActivityIndicator size={44} color="rgb(18, 24, 28)" />
  </View>
);
