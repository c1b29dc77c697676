/*
 * Makes random strings of visible ASCII characters, without spaces.
 */
import { randomInt } from '@/core/randomInt';

const FIRST = '!'.charCodeAt(0);
const LAST = '~'.charCodeAt(0);

/**
 * A count of 0 also gives 5.
 */
export const randomPrintableChars = (count?: number): string =>
  Array.from({ length: count || 5 }, () => String.fromCharCode(FIRST + randomInt(LAST - FIRST))).join('');
