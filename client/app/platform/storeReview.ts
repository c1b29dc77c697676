/*
 * Asks for a store review inside the app, and opens the store's page through the system's link
 * handling.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';
import { Linking } from 'react-native';
import type { OpenStorePage, RequestStoreReview } from './storeReview.types';

export const requestStoreReview = async () => {
  // False lets the caller know that no question could be shown.
  if (!(await isAvailableAsync())) return false;
  await requestReview();
  return true;
};
requestStoreReview satisfies RequestStoreReview;

export const openStorePage = (url: string) => Linking.openURL(url);
openStorePage satisfies OpenStorePage;
