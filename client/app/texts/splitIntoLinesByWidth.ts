import { splitBetween2Lines, type TextToSplit } from './splitBetween2Lines';

/** Breaks a text into lines that fit a width. The first one may have less room. */
export function splitIntoLinesByWidth({
  str,
  widthLeftLine1,
  ...room
}: TextToSplit & { widthLeftLine1?: number }): string[] {
  const { line1, line2, length2 } = splitBetween2Lines({ ...room, str, maxWidth: widthLeftLine1 || room.maxWidth });
  const lines = [line1];
  let rest = line2;
  let restWidth = length2;
  while (rest && restWidth > room.maxWidth) {
    const next = splitBetween2Lines({ ...room, str: rest });
    // A word wider than a line cannot be broken.
    if (next.line2 === rest) break;
    if (next.line1) lines.push(next.line1);
    rest = next.line2;
    restWidth = next.length2;
  }
  return rest ? [...lines, rest] : lines;
}
