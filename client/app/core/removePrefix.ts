/*
 * Cuts one leading `prefix` off; a text without it comes back unchanged.
 */
import { startsWithStr } from './startsWithStr';

export const removePrefix = (text: string, prefix: string): string =>
  startsWithStr(text, prefix) ? text.slice(prefix.length) : text;
