/*
 * Shows a loading text in a box that is placed behind its siblings, and on Android reports the
 * box's height to updateAndroidHeight.
 */
import { View } from 'react-native';
import { updateAndroidHeight } from '@/core/androidContentHeight';
import { isAndroid } from '@/platform/os';
import { transText } from '@/texts/transText';
import { StyledText } from '@/view/StyledText';

/**
 * These are spread last into the style. FullConversationVideo passes a marginTop of minus the
 * height, which pulls the box up to where the video stands.
 */
interface Props {
  width?: number;
  height?: number;
  marginTop?: number;
}

/** Lies behind a video until its picture covers it. */
export const LoadingScreenOld = (size: Props) => (
  <View
    onLayout={isAndroid ? (event) => updateAndroidHeight(event.nativeEvent.layout.height) : undefined}
    style={{ flexGrow: 1, zIndex: -1, alignItems: 'center', justifyContent: 'center', ...size }}
  >
    <StyledText text={transText('Loading...')} style={{ fontSize: 20, color: 'rgba(0, 0.8, 0.8, 0.8)' }} />
  </View>
);
