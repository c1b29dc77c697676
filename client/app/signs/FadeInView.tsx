import { View } from 'react-native';
import { settings } from '@/core/settings';
import { Fading } from '@/platform/Fading';
import type { FadingProps } from '@/platform/Fading.types';

/** Comes up gently where the platform does that smoothly. */
export const FadeInView = ({ duration = settings.timeToFadeIn, ...props }: Partial<FadingProps>) =>
  settings.animateFadeIn ? <Fading duration={duration} {...props} /> : <View {...props} />;
