import type { LoadFonts } from './loadFonts.types';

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
  const style = document.createElement('style');
  style.textContent = Object.entries(files)
    .map(([family, url]) => `@font-face{font-family:"${family}";src:url("${url}") format("woff2");font-display:swap}`)
    .join('');
  document.head.append(style);
  for (const family of neededAtOnce) document.fonts.load(`1em ${family}`).catch(() => {});
};
