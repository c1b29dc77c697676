/*
 * Writes text through expo-clipboard and hands its promise to the caller.
 */
import { setStringAsync } from 'expo-clipboard';
import type { CopyToClipboard } from './clipboard.types';

export const copyToClipboard = (text: string) => setStringAsync(text);
copyToClipboard satisfies CopyToClipboard;
