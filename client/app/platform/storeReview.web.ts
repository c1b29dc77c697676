/*
 * In the browser no review question can be shown, so the answer is false at once; the store's page
 * opens in a new tab.
 */
import type { OpenStorePage, RequestStoreReview } from './storeReview.types';

export const requestStoreReview = async () => false;
requestStoreReview satisfies RequestStoreReview;

export const openStorePage = async (url: string) => window.open(url, '_blank', 'noopener');
openStorePage satisfies OpenStorePage;
