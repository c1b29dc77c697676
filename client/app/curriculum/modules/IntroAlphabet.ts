/*
 * Introduces fingerspelling with a short chat on when to use it, then goes through the alphabet in
 * four word lists. Each list has its own clip, so the times start again at 2s. Together they hold
 * 29 entries: seven, seven, seven, and eight with the umlauts.
 */
import { answer, chat, normal, type WrittenModule } from '../writtenLesson';

export const IntroAlphabet: WrittenModule = {
  title: 'Alphabet',
  englishTitle: 'Alphabet',
  icon: 'alphabet',
  needsLogIn: true,
  lessons: [
    chat('CHAT_Fingerspelling', 'Wozu ein Fingeralphabet?', [
      'Heute zeige ich dir, wie man mit den Fingern buchstabiert.',
      answer('Wofür brauche ich das?'),
      'Für Namen, Orte und Wörter, die keine eigene Gebärde haben. Oder wenn dir eine Gebärde nicht einfällt.',
      answer('Dann buchstabiere ich einfach alles!'),
      'Lieber nicht, dabei schläft dein Gegenüber ein. 😄 Eine Gebärde sagt viel schneller, was du meinst.',
      answer('Brauche ich beide Hände?'),
      'In Deutschland reicht eine. In Großbritannien buchstabiert man mit beiden Händen.',
    ]),
    normal(
      'NORMAL_Letters_A_to_G',
      'Von A bis G',
      'abc_g1_lk',
      `
      2s A | #letters letter
      6s B | #letters letter
      10s C | #letters letter
      14s D | #letters letter
      18s E | #letters letter
      22s F | #letters letter
      26s G | #letters letter
      `,
    ),
    normal(
      'NORMAL_Letters_H_to_N',
      'Von H bis N',
      'abc_g2_lk',
      `
      2s H | #letters letter
      6s I (letter) | I | #letters letter
      10s J | #letters letter
      14s K | #letters letter
      18s L | #letters letter
      22s M | #letters letter
      26s N | #letters letter
      `,
    ),
    normal(
      'NORMAL_Letters_O_to_U',
      'Von O bis U',
      'abc_g3_lk',
      `
      2s O | #letters letter
      6s P | #letters letter
      10s Q | #letters letter
      14s R | #letters letter
      18s S | #letters letter
      22s T | #letters letter
      26s U | #letters letter
      `,
    ),
    normal(
      'NORMAL_Letters_V_to_Z',
      'Von V bis Z und die Umlaute',
      'abc_g4_lk',
      `
      2s V | #letters letter
      6s W | #letters letter
      10s X | #letters letter
      14s Y | #letters letter
      18s Z | #letters letter
      22s Ä | #letters letter
      26s Ö | #letters letter
      30s Ü | #letters letter
      `,
    ),
  ],
};
