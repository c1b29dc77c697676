/** The text without its trailing run of the given characters, one to four of them. */
export function stripTrailingChars(text: string, ...chars: string[]): string {
  if (chars[0]?.length !== 1) throw new Error('ec14c791c3');
  // Covers the second and third character; slice gives no element for one left out, so fewer are
  // fine.
  if (chars.slice(1, 3).some((char) => char.length !== 1)) throw new Error('6feacdbb5b');
  if (chars.length > 4 || (chars[3] !== undefined && chars[3].length !== 1)) throw new Error('0bffce8399');
  if (typeof text !== 'string') throw new Error('2d7482db33');
  return withoutTrailing(text, chars);
}

export function stripTrailingChar(text: string, char: string): string {
  // Also refuses a missing char and an empty string. Length counts UTF-16 units, so an emoji made
  // of two is refused too.
  if (char?.length !== 1) throw new Error('2fde585b26');
  if (typeof text !== 'string') throw new Error('9414a3d649');
  return withoutTrailing(text, [char]);
}

function withoutTrailing(text: string, chars: string[]): string {
  let end = text.length;
  // Moves the end back and cuts once: 'ab..' with '.' goes from 4 to 2 and gives 'ab'. A text made
  // up of such characters ends at 0 and comes back empty.
  while (end > 0 && chars.includes(text[end - 1]!)) end--;
  return text.slice(0, end);
}
