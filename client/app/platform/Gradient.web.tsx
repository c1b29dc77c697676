/*
 * Paints the same kind of gradient as a CSS background image on a plain view.
 */
import { View, type ViewStyle } from 'react-native';
import type { GradientProps, GradientView } from './Gradient.types';

export const Gradient = ({ colors, stops, sideways, style, ...props }: GradientProps) => {
  // A stop of 0.25 for red gives "red 25%"; without stops CSS spreads the bare colours evenly.
  const places = colors.map((color, i) => (stops ? `${color} ${stops[i]! * 100}%` : color));
  const backgroundImage = `linear-gradient(to ${sideways ? 'right' : 'bottom'}, ${places.join(', ')})`;
  return <View style={[style, { backgroundImage } as ViewStyle]} {...props} />;
};
Gradient satisfies GradientView;
