import type { TextArg } from './clientTranslations';
import { fill } from './fill';

/** "1 day", "2 days": one form for each kind of number. Ukrainian and Russian have three (see `getSlavicForm`). */
export const countForms =
  (one: string, ...others: string[]) =>
  (count: TextArg): string =>
    fill([one, ...others][getForm(Number(count) || 0, others.length)]!)(count || 0);

function getForm(count: number, otherCount: number): number {
  return otherCount === 1 ? Number(count !== 1) : getSlavicForm(count);
}

/** The last digit decides: 1, 21 and 31 день, 2 to 4 and 22 дні, all others днів, 11 to 14 among them. */
function getSlavicForm(count: number): number {
  const [lastDigit, isTeen] = [count % 10, Math.floor(count / 10) % 10 === 1];
  if (isTeen || !lastDigit || lastDigit > 4) return 2;
  return lastDigit === 1 ? 0 : 1;
}
