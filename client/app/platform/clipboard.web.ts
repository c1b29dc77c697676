/*
 * Writes through the browser's clipboard; being async, it rejects where navigator.clipboard is
 * missing.
 */
import type { CopyToClipboard } from './clipboard.types';

export const copyToClipboard = async (text: string) => navigator.clipboard.writeText(text);
copyToClipboard satisfies CopyToClipboard;
