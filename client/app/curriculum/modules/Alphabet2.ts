/*
 * Builds a lesson module on spelling words by hand, as one constant that is evaluated when the
 * file loads. A scripted chat comes first, then word lists written as text rows and handed to the
 * normal builder. The rows move from spelled names to spelled short words and end with full
 * sentences, so the order of the array carries the learning path.
 */
import { answer, chat, normal, option, says, type WrittenModule } from '../writtenLesson';

/**
 * The numbers in option count entries forward from the answer that holds them. That answer is
 * entry 1, so 1 leads to entry 2, the first tip, and 7 leads to entry 8, the closing line,
 * skipping the three tips. Adding or removing a tip means changing the 7 as well. The null on the
 * closing line gives it no following entry. Spelled rows carry "(fingerspelled)" in the English
 * text, which keeps them distinct from ordinary entries.
 */
export const Alphabet2: WrittenModule = {
  title: 'Buchstabieren',
  englishTitle: 'Fingerspelling',
  icon: 'alphabet',
  needsLogIn: true,
  lessons: [
    chat('CHAT_Fingerspelling_Tips', 'Buchstabieren wie ein Profi', [
      'Du kennst jetzt die Buchstaben von A bis Z. Magst du drei Tipps von mir?',
      answer(option('Ja, her damit!', 1), option('Ich übe lieber gleich.', 7)),
      'Erstens: Halte die Hand ruhig vor der Schulter. Sie hüpft nicht von Buchstabe zu Buchstabe.',
      answer('Hüpfen verboten, verstanden.'),
      'Zweitens: Sprich mit dem Mund das ganze Wort mit, nicht die einzelnen Buchstaben.',
      answer('Und drittens?'),
      'Drittens: Lieber langsam und gleichmäßig als schnell und holprig. Wer liest, errät viele Wörter schon nach der Hälfte.',
      answer('Das probiere ich aus.'),
      says('Dann los, Übung macht den Meister!', null),
    ]),
    normal(
      'NORMAL_Short_names',
      'Kurze Namen',
      'names_g1_lk',
      `
      2s Tom (fingerspelled) | T-O-M | #names fingerspelled
      6s Lea (fingerspelled) | L-E-A | #names fingerspelled
      10s Ben (fingerspelled) | B-E-N | #names fingerspelled
      14s Ida (fingerspelled) | I-D-A | #names fingerspelled
      20s Anna (fingerspelled) | A-N-N-A | #names fingerspelled
      `,
    ),
    normal(
      'NORMAL_Spell_your_name',
      'Buchstabiere deinen Namen',
      'spell_g1_lk',
      `
      2s Letter | Buchstabe
      6s Fingerspell | Buchstabieren
      10s Write | Schreiben | @Writing_hand
      14s My name is Tom. | Ich heiße Tom. | MEIN NAME T-O-M
      20s Please spell your name. | Bitte buchstabiere deinen Namen. | DEIN NAME BUCHSTABIEREN BITTE
      `,
    ),
    normal(
      'NORMAL_Short_words',
      'Kurz und buchstabiert',
      'shortwords_g1_lk',
      `
      2s Ulm (fingerspelled) | U-L-M | #spelled fingerspelled
      8s Computer (fingerspelled) | P-C | #spelled fingerspelled
      14s Flat share (fingerspelled) | W-G | #spelled fingerspelled
      20s Truck (fingerspelled) | L-K-W | #spelled fingerspelled
      26s German Sign Language (fingerspelled) | D-G-S | #spelled fingerspelled
      `,
    ),
    normal(
      'NORMAL_I_am_learning_to_sign',
      'Ich lerne Gebärdensprache',
      'learnsign_g1_lk',
      `
      2s Deaf | Gehörlos / Taub | ~hearing
      6s Hearing | Hörend | ~hearing
      10s Sign language | Gebärdensprache
      14s Learn | Lernen
      18s Are you deaf? | Bist du gehörlos? | DU GEHÖRLOS
      24s I am learning sign language. | Ich lerne Gebärdensprache. | ICH GEBÄRDENSPRACHE LERNEN
      `,
    ),
  ],
};
