const letters = 'abcdefghijklmnopqrstuvwxyz';

/** Keys for the n-th choice, counted from 1: "1" and "a", "2" and "b", after the ninth the letter alone. */
export function getHotkeys(number: number | undefined): string[] | undefined {
  const letter = number && letters[number - 1];
  if (!letter) return undefined;
  return number < 10 ? [`${number}`, letter] : [letter];
}
