import type { TextLine, TextSpan, TextValue } from './TextValue';

/** The bare characters of a text: for alerts, placeholders, notifications and screen readers. */
export const plainText = (value: TextValue): string =>
  getPieces(value)
    .map((piece) => (typeof piece === 'string' ? piece : piece.text))
    .join('');

/** A text as one row of pieces, line breaks included. */
export function getPieces(value: TextValue): (string | TextSpan)[] {
  if (!isList(value)) return [value];
  return value.flatMap((part, i) => (isList(part) ? (i ? ['\n', ...part] : part) : part));
}

const isList = (value: TextValue | TextLine): value is TextLine | readonly TextLine[] => Array.isArray(value);
