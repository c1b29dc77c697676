import type { TextArg } from './clientTranslations';
import { getDefaultFontSize } from './getDefaultFontSize';
import { splitIntoLineArr } from './splitIntoLineArr';

/** A task's header: a few words, then the sign's name in bold, in lines that fit. */
export const leadIn = (words: string, sign: TextArg, addQuestionMark?: boolean) =>
  splitIntoLineArr({
    str1: words,
    fontFamily1: 'normal',
    str2: `${sign ?? ''}`,
    fontFamily2: 'boldest',
    color2: 'black',
    fontSize: getDefaultFontSize(),
    addQuestionMark,
  });
