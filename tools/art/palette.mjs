/** The house colours. Every picture is drawn with these and no others. */
export const ink = '#011E2B';
export const white = '#FFFFFF';
/** Grounds that stand on white. */
export const paper = '#FFEACD';
/** A right answer, a finished lesson. */
export const done = '#ABD78B';

export const turquoise = { pale: '#E6FDFE', light: '#BDF2F6', main: '#7CE0E7', deep: '#45BAC6', dark: '#1B7F92' };
export const orange = { pale: '#FFF1DD', light: '#FFD3B3', main: '#FFAE73', deep: '#EF8B4E', dark: '#C4622F' };
export const yellow = { pale: '#FFF8EE', light: '#FFE2BC', main: '#FFCC87', deep: '#F2AE4F', dark: '#CF9D59' };
export const green = { pale: '#EDF9E3', light: '#D4F2BD', main: '#9AD273', deep: '#6DB24A', dark: '#3F7F3A' };
export const coral = { pale: '#FFE9EE', light: '#FFD0DB', main: '#FF8068', deep: '#E45B4C', dark: '#B23B3F' };
export const purple = { pale: '#F4EBFF', light: '#E5D0FF', main: '#B48BE8', deep: '#8A5FCB', dark: '#5C3F97' };
export const grey = { pale: '#F3F3F4', light: '#EDEFF2', main: '#D5D7DA', deep: '#A1A3A4', dark: '#686D73' };
export const brown = { light: '#D9A06F', main: '#B5764A', deep: '#8A5433', dark: '#5B3626' };

/** Skin and the line that separates fingers. */
export const skins = {
  light: { base: '#FBCDA8', line: '#DE9468' },
  tan: { base: '#E9AE7E', line: '#BD7646' },
  brown: { base: '#B97C50', line: '#84502F' },
  dark: { base: '#8A5739', line: '#5B3626' },
};
