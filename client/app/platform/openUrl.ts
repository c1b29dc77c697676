/*
 * Shows web pages in a browser inside the app, and leaves other addresses to the system.
 */
import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import type { OpenOutside, OpenPage } from './openUrl.types';

export const openPage = (url: string) => openBrowserAsync(url);
openPage satisfies OpenPage;

export const openOutside = (url: string) => Linking.openURL(url);
openOutside satisfies OpenOutside;
