/*
 * Makes a text a link whose page opens inside the app.
 */
import { openBrowserAsync } from 'expo-web-browser';
import type { LinkProps } from './linkProps.types';

export const linkProps: LinkProps = (url) => ({
  accessibilityRole: 'link',
  onPress: () => void openBrowserAsync(url),
});
