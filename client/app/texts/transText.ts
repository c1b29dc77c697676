import type { TextArg } from './clientTranslations';
import { plainText } from './plainText';
import type { TextId } from './TextId';
import { trans } from './trans';

/** `trans` where only bare characters will do. */
export const transText = (id: TextId, ...args: TextArg[]): string => plainText(trans(id, ...args));
