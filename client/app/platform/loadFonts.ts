/*
 * Loads the fonts under the family names that styles use, and resolves once they are all there.
 * The names follow the app's own steps, not the font's: `bold` is Medium (500), and the font's
 * Bold (700) is `boldest`.
 */
import { Nunito_300Light } from '@expo-google-fonts/nunito/300Light';
import { Nunito_400Regular } from '@expo-google-fonts/nunito/400Regular';
import { Nunito_400Regular_Italic } from '@expo-google-fonts/nunito/400Regular_Italic';
import { Nunito_500Medium } from '@expo-google-fonts/nunito/500Medium';
import { Nunito_600SemiBold } from '@expo-google-fonts/nunito/600SemiBold';
import { Nunito_700Bold } from '@expo-google-fonts/nunito/700Bold';
import { loadAsync } from 'expo-font';
import type { LoadFonts } from './loadFonts.types';

export const loadFonts: LoadFonts = () =>
  loadAsync({
    light: Nunito_300Light,
    normal: Nunito_400Regular,
    italic: Nunito_400Regular_Italic,
    bold: Nunito_500Medium,
    bolder: Nunito_600SemiBold,
    boldest: Nunito_700Bold,
  });
