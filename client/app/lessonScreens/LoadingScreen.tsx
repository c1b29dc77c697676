import { ActivityIndicator, View } from 'react-native';
import { LottiePlayer } from '@/platform/LottiePlayer';
import { isPhoneApp } from '@/platform/os';
import { transText } from '@/texts/transText';

const loadSpinner = async () => (await import('@/assets/drawn/animations/Lottie_loadingAnimation.json')).default;

/** Fills the space it is given and shows that something is on its way. */
export const LoadingScreen = () => (
  <View style={{ flexGrow: 1, justifyContent: 'center', alignItems: 'center' }}>
    {isPhoneApp ? (
      <View accessible role="progressbar" aria-label={transText('Loading...')}>
        <LottiePlayer load={loadSpinner} width={70} height={70} />
      </View>
    ) : (
      // A browser would first have to load the animation, and its player with it.
      <ActivityIndicator aria-label={transText('Loading...')} size={44} color="rgb(18, 24, 28)" />
    )}
  </View>
);
