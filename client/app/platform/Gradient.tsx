/*
 * Draws a linear gradient with Expo's native view. It starts in the top left corner, and sideways
 * decides whether the end lies to the right or below.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { GradientProps, GradientView } from './Gradient.types';

export const Gradient = ({ colors, stops, sideways, ...props }: GradientProps) => (
  <LinearGradient
    colors={colors as [string, string]}
    locations={stops as [number, number] | undefined}
    start={{ x: 0, y: 0 }}
    end={sideways ? { x: 1, y: 0 } : { x: 0, y: 1 }}
    {...props}
  />
);
Gradient satisfies GradientView;
