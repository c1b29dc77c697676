import { View, type ViewStyle } from 'react-native';
import type { GradientProps, GradientView } from './Gradient.types';

export const Gradient = ({ colors, sideways, style, ...props }: GradientProps) => {
  const backgroundImage = `linear-gradient(to ${sideways ? 'right' : 'bottom'}, ${colors.join(', ')})`;
  return <View style={[style, { backgroundImage } as ViewStyle]} {...props} />;
};
Gradient satisfies GradientView;
