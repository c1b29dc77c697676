/**
 * Works out a duller, darker shade of a colour: the text is read into red, green and blue, turned
 * into hue, saturation and lightness, scaled and written as hex. Missing or unreadable input,
 * which includes colour names other than white, gives this constant.
 */
const FALLBACK = '#CF9D59';

/** The colour of the ledge under a button: its background, duller and darker. */
export function getShadowColor(color?: string | null): string {
  const rgb = color && readColor(color);
  if (!rgb) return FALLBACK;
  const { hue, saturation, lightness } = toHsl(rgb);
  return toHex(hue, saturation * 0.55, lightness * 0.76);
}

type Rgb = [red: number, green: number, blue: number];

function readColor(color: string): Rgb | undefined {
  if (color === 'white') return [255, 255, 255];
  if (color.startsWith('rgb')) {
    // Keeps the first three numbers, so the alpha of an rgba colour is dropped.
    const numbers = color.match(/\d+/g)?.slice(0, 3).map(Number);
    return numbers?.length === 3 ? (numbers as Rgb) : undefined;
  }
  const digits = /^#([\da-f]{6}|[\da-f]{3})$/i.exec(color)?.[1];
  if (!digits) return undefined;
  const channels = digits.length === 3 ? [...digits].map((digit) => digit + digit) : digits.match(/../g)!;
  return channels.map((channel) => Number.parseInt(channel, 16)) as Rgb;
}

function toHsl(rgb: Rgb) {
  const [red, green, blue] = rgb.map((channel) => channel / 255) as Rgb;
  const max = Math.max(red, green, blue);
  const min = Math.min(red, green, blue);
  const range = max - min;
  const lightness = (max + min) / 2;
  // Greys have no hue, and a zero range can't be divided by. White keeps lightness 1, which scales
  // to 0.76 and comes out as #c2c2c2.
  if (!range) return { hue: 0, saturation: 0, lightness };
  const sixth =
    max === red
      ? ((green - blue) / range + 6) % 6
      : max === green
        ? (blue - red) / range + 2
        : (red - green) / range + 4;
  return { hue: sixth / 6, saturation: range / (1 - Math.abs(2 * lightness - 1)), lightness };
}

function toHex(hue: number, saturation: number, lightness: number): string {
  const channel = (offset: number) => {
    const k = (offset + hue * 12) % 12;
    const value = lightness - saturation * Math.min(lightness, 1 - lightness) * Math.max(-1, Math.min(k - 3, 9 - k, 1));
    // Values below 16 give a single hex digit and need the leading zero.
    return Math.round(value * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${channel(0)}${channel(8)}${channel(4)}`;
}
