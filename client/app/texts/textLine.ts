import type { TextSpan } from './TextValue';

/** A text that ends its line. */
export const textLine = (text = ''): TextSpan => ({ text: `${text}\n` });
