import type { TextArg } from './clientTranslations';
import { fill } from './fill';

/** "1 day", "2 days": one form for each kind of number. Of three, the second is for 2 to 4, as in Slavic languages. */
export const countForms =
  (one: string, ...others: string[]) =>
  (count: TextArg): string =>
    fill([one, ...others][getForm(Number(count) || 0, others.length)]!)(count || 0);

function getForm(count: number, otherCount: number): number {
  if (otherCount === 1) return count === 1 ? 0 : 1;
  const [lastDigit, isTeen] = [count % 10, Math.floor(count / 10) % 10 === 1];
  if (isTeen || !lastDigit || lastDigit > 4) return 2;
  return lastDigit === 1 ? 0 : 1;
}
