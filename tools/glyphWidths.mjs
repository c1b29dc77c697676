/**
 * Measures how wide each character is in the app's typeface and writes client/app/texts/glyphWidths.json.
 * Run it after a change of the font files: node tools/glyphWidths.mjs
 */
import { readFileSync, writeFileSync } from 'node:fs';

const fonts = { normal: '400Regular', bold: '500Medium', bolder: '600SemiBold', boldest: '700Bold' };

const characters = [
  ...' !"%&\'()*,-./:;?[\\]_{}~@0123456789',
  ...'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyzÄÖÜßäöü‘’“”',
];

/** Layouts rely on these widths; they stay as they are whatever the font says. */
const fixed = {
  normal: { ' ': 0.26, i: 0.232, l: 0.296, a: 0.532, m: 0.856, W: 1.1, "'": 0.22, ß: 0.616 },
  bold: { W: 1.02, l: 0.244, '-': 0.328 },
  bolder: {},
  boldest: { ' ': 0.272, i: 0.256, l: 0.32, a: 0.548, m: 0.876, W: 1.11, "'": 0.244, ß: 0.652 },
};
const digits = Object.fromEntries([...'0123456789'].map((digit) => [digit, 0.6]));

/** Returns a function from a character to its width in em. */
function readFont(path) {
  const file = readFileSync(path);
  const tables = new Map();
  for (let i = 0; i < file.readUInt16BE(4); i++) {
    const record = 12 + 16 * i;
    tables.set(file.toString('latin1', record, record + 4), file.readUInt32BE(record + 8));
  }
  const unitsPerEm = file.readUInt16BE(tables.get('head') + 18);
  const lastMetric = file.readUInt16BE(tables.get('hhea') + 34) - 1;
  const getGlyph = readCharacterMap(file, tables.get('cmap'));
  return (character) => {
    const metric = Math.min(getGlyph(character.charCodeAt(0)), lastMetric);
    return file.readUInt16BE(tables.get('hmtx') + 4 * metric) / unitsPerEm;
  };
}

/** Reads the map of the basic plane (format 4), which every font has. */
function readCharacterMap(file, cmap) {
  const offsets = Array.from({ length: file.readUInt16BE(cmap + 2) }, (_, i) => file.readUInt32BE(cmap + 8 + 8 * i));
  const table = cmap + offsets.find((offset) => file.readUInt16BE(cmap + offset) === 4);
  const doubleCount = file.readUInt16BE(table + 6);
  return (code) => {
    for (let end = table + 14; end < table + 14 + doubleCount; end += 2) {
      if (file.readUInt16BE(end) < code) continue;
      const start = end + 2 + doubleCount;
      const rangeAt = start + 2 * doubleCount;
      const first = file.readUInt16BE(start);
      if (first > code) break;
      const range = file.readUInt16BE(rangeAt);
      const glyph = range ? file.readUInt16BE(rangeAt + range + 2 * (code - first)) : code;
      return glyph && (glyph + file.readUInt16BE(start + doubleCount)) & 0xffff;
    }
    throw new Error(`The font has no glyph for code ${code}`);
  };
}

const widths = Object.entries(fonts).map(([weight, folder]) => {
  const measure = readFont(`node_modules/@expo-google-fonts/nunito/${folder}/Nunito_${folder}.ttf`);
  const measured = characters.map((character) => [character, Number(measure(character).toPrecision(3))]);
  return [weight, { ...Object.fromEntries(measured), ...digits, ...fixed[weight] }];
});

writeFileSync('client/app/texts/glyphWidths.json', `${JSON.stringify(Object.fromEntries(widths), null, 2)}\n`);
