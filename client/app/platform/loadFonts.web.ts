import type { LoadFonts } from './loadFonts.types';
import { whenLineMayBeBetter } from './whenLineMayBeBetter';

declare global {
  /** What the first page needs of the app's code. The built page fetches it ahead. */
  var partsHaveArrived: Promise<unknown> | undefined;
}

const files: Record<string, string> = {
  light: require('@fontsource/nunito/files/nunito-latin-300-normal.woff2'),
  normal: require('@fontsource/nunito/files/nunito-latin-400-normal.woff2'),
  italic: require('@fontsource/nunito/files/nunito-latin-400-italic.woff2'),
  bold: require('@fontsource/nunito/files/nunito-latin-500-normal.woff2'),
  bolder: require('@fontsource/nunito/files/nunito-latin-600-normal.woff2'),
  boldest: require('@fontsource/nunito/files/nunito-latin-700-normal.woff2'),
};

/** Every page has them. The browser fetches the others once a text is drawn in them. */
const neededAtOnce = ['normal', 'boldest'];

export const loadFonts: LoadFonts = async () => {
  // On a slow line they would hold up the first page.
  await globalThis.partsHaveArrived;
  for (const family of Object.keys(files)) addFont(family);
  for (const family of neededAtOnce) document.fonts.load(`1em ${family}`).catch(() => {});
};

/** The browser loads a font once it is drawn, and one that failed never again: a new one takes its place. */
function addFont(family: string, failures = 0): void {
  const font = new FontFace(family, `url("${files[family]}") format("woff2")`, { display: 'swap' });
  document.fonts.add(font);
  font.loaded.catch(() =>
    whenLineMayBeBetter(() => {
      document.fonts.delete(font);
      addFont(family, failures + 1);
    }, failures + 1),
  );
}
