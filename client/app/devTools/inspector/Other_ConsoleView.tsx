/*
 * Turns a single value into text and passes that text through hideToken before it is drawn.
 */
import { Div } from '@/view/Div';
import { hideToken } from '../toDevJson';

/** What holds nothing else. */
export const Other_ConsoleView = ({ value, scale }: { value: unknown; scale: number }) => (
  <Div text={hideToken(getText(value))} fontSizeFS={10 * scale} />
);

/**
 * Numbers, booleans, undefined and null go through String, so null reads "null"; symbols and
 * bigints throw.
 */
function getText(value: unknown): string {
  switch (typeof value) {
    case 'string':
      return value;
    case 'function':
      return 'function';
    case 'symbol':
    case 'bigint':
      throw new Error(`R5hume, ${typeof value}`);
    default:
      return String(value);
  }
}
