/** First and last code point of each block of characters that serve as digits. Stored hashes rest on this list. */
const DIGIT_BLOCKS: [number, number][] = [
  [0x20, 0x7e],
  [0xa0, 0xff],
  [0x100, 0x17f],
  [0x180, 0x24f],
  [0x250, 0x2af],
  [0x2b0, 0x2ff],
  [0x370, 0x3ff],
  [0x400, 0x4ff],
  [0x530, 0x58f],
  [0x590, 0x5ff],
  [0x600, 0x6ff],
  [0x900, 0x97f],
  [0xe00, 0xe7f],
  [0x1e00, 0x1eff],
  [0x2000, 0x206f],
  [0x2070, 0x209f],
  [0x20a0, 0x20cf],
  [0x2100, 0x214f],
  [0x2150, 0x218f],
  [0x2190, 0x21ff],
  [0x2200, 0x22ff],
  [0x2300, 0x23ff],
  [0x2500, 0x257f],
  [0x2580, 0x259f],
  [0x25a0, 0x25ff],
  [0x2600, 0x26ff],
  [0x2700, 0x27bf],
  [0x3040, 0x309f],
  [0x30a0, 0x30ff],
  [0x4e00, 0x9fff],
];
const BASE = DIGIT_BLOCKS.reduce((sum, [first, last]) => sum + last - first + 1, 0);

/** A short name for a text, of `length` characters: the same on every device and in every version. */
export function hashToChars(value: unknown, length: number): string {
  const text = typeof value === 'string' ? value : JSON.stringify(value);
  let rest = 0;
  for (let i = 0; i < text.length; i++) rest = (Math.imul(rest, 31) + text.charCodeAt(i)) >>> 0;
  let chars = '';
  for (let i = 0; i < length; i++) {
    chars += toChar(rest % BASE);
    rest = Math.floor(rest / BASE);
  }
  return chars;
}

function toChar(digit: number): string {
  let place = digit;
  for (const [first, last] of DIGIT_BLOCKS) {
    const size = last - first + 1;
    if (place < size) return String.fromCodePoint(first + place);
    place -= size;
  }
  throw new Error(`5d20e9c7b4, ${digit}`);
}
