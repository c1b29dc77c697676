/*
 * Holds no cookies: reading gives null, writing and removing do nothing.
 */
import type { Cookies } from './cookies.types';

export const cookies: Cookies = { get: () => null, set: () => {}, remove: () => {} };
