import { cw } from '@/core/cw';
import { nonKeyboardHeight } from '@/core/nonKeyboardHeight';

/** What the edit page has for the signs of the collection. */
export const getListHeight = () => nonKeyboardHeight() - cw(260);
