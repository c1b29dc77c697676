import type { TextArg } from './clientTranslations';
import { plainText } from './plainText';
import { trans } from './trans';

/** `trans` where only bare characters will do. */
export const transText = (id: string, ...args: TextArg[]): string => plainText(trans(id, ...args));
