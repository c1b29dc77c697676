/*
 * Teaches the numbers 1 to 20 in three word lists, five, five and ten long. Times rise by 4
 * seconds per number and restart at 2s with each clip, so 20, the tenth entry of its list, starts
 * at 38s.
 */
import { normal, type WrittenModule } from '../writtenLesson';

/**
 * The English key changes form after ten: 1 to 10 are keyed by the digit, 11 to 20 by the word,
 * with the digit as German text. A reference elsewhere thus needs 'Eleven', not '11'. The = name
 * spells out the sign, as in =ELF.
 */
export const Numbers: WrittenModule = {
  title: 'Zahlen',
  englishTitle: 'Numbers',
  icon: 'numbers',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_One_to_five',
      'Von 1 bis 5',
      'numbers_g1_lk',
      `
      2s 1 | #numbers number =EINS
      6s 2 | #numbers number =ZWEI
      10s 3 | #numbers number =DREI
      14s 4 | #numbers number =VIER
      18s 5 | #numbers number =FÜNF
      `,
    ),
    normal(
      'NORMAL_Six_to_ten',
      'Von 6 bis 10',
      'numbers_g2_lk',
      `
      2s 6 | #numbers number =SECHS
      6s 7 | #numbers number =SIEBEN
      10s 8 | #numbers number =ACHT
      14s 9 | #numbers number =NEUN
      18s 10 | #numbers number =ZEHN
      `,
    ),
    normal(
      'NORMAL_Eleven_to_twenty',
      'Von 11 bis 20',
      'numbers_g3_lk',
      `
      2s Eleven | 11 | #numbers number =ELF
      6s Twelve | 12 | #numbers number =ZWÖLF
      10s Thirteen | 13 | #numbers number =DREIZEHN
      14s Fourteen | 14 | #numbers number =VIERZEHN
      18s Fifteen | 15 | #numbers number =FÜNFZEHN
      22s Sixteen | 16 | #numbers number =SECHZEHN
      26s Seventeen | 17 | #numbers number =SIEBZEHN
      30s Eighteen | 18 | #numbers number =ACHTZEHN
      34s Nineteen | 19 | #numbers number =NEUNZEHN
      38s Twenty | 20 | #numbers number =ZWANZIG
      `,
    ),
  ],
};
