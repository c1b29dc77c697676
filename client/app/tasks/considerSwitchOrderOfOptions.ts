import type { OptionContent } from './TaskOption';
import { withoutNote } from './withoutNote';

/** Changes the second and the fourth of four options if that makes the rows (1, 2) and (3, 4) more alike in length. */
export function considerSwitchOrderOfOptions(options: OptionContent[]): void {
  const [a, b, c, d] = options.map(getLength) as [number, number, number, number];
  if (Math.abs(a + d - c - b) < Math.abs(a + b - c - d)) [options[1], options[3]] = [options[3]!, options[1]!];
}

function getLength(option: OptionContent): number {
  const text = typeof option === 'string' ? option : option.getTranslation();
  if (text === undefined) throw new Error('a58c2e0f71');
  return withoutNote(text).length;
}
