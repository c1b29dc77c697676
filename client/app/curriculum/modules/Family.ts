/*
 * Sets up the family module, alternating lists of relatives and pronouns with dialogues that use
 * them. Relatives come before the talk about siblings, and pronouns before the one about a photo,
 * so each conversation builds on signs already listed. The chat at the start needs no step
 * numbers, since its replies lead straight on to the next line.
 */
import { answer, chat, conversation, normal, type WrittenModule } from '../writtenLesson';

/**
 * German alternatives are separated by a slash, and glosses use the first one, so "Opa /
 * Großvater" appears as OPA. "Er, sie" uses a comma instead and names its glosses explicitly with
 * =ER and =SIE, which the photo dialogue needs for ER WER and SIE WER. Changing those names means
 * changing the glosses too. "Do you have children?" stands alone in the dialogue because the
 * grandparents list already gives its German and gloss, KIND staying in the singular there.
 */
export const Family: WrittenModule = {
  title: 'Familie',
  englishTitle: 'Family',
  icon: 'family_house',
  needsLogIn: true,
  lessons: [
    chat('CHAT_Deaf_and_hearing_families', 'Taube und hörende Familien', [
      'Heute wird es familiär! Was meinst du: Haben gehörlose Kinder meistens gehörlose Eltern?',
      answer('Ich glaube schon.', 'Wohl eher nicht.'),
      'Meistens nicht: Mehr als neun von zehn haben hörende Eltern. Meine Eltern sind auch hörend.',
      answer('Wie habt ihr euch verstanden?'),
      'Sie haben für mich Gebärdensprache gelernt, genau wie du gerade. Das war das schönste Geschenk.',
      answer('Und umgekehrt?'),
      'Hörende Kinder gehörloser Eltern nennen wir „Coda“. Viele wachsen mit zwei Sprachen auf.',
    ]),
    normal(
      'NORMAL_My_family',
      'Meine Familie',
      'family_g1_ay',
      `
      2s Family | Familie
      6s Mother | Mutter / Mama | #family
      10s Father | Vater / Papa | #family
      14s Brother | Bruder | #family
      18s Sister | Schwester | #family
      22s Have | Haben
      28s I have a brother. | Ich habe einen Bruder. | ICH BRUDER HABEN
      `,
    ),
    conversation(
      'CONVO_Brothers_and_sisters',
      'Hast du einen Bruder?',
      'siblings_g1_ay',
      'siblings_g2_tb',
      `
      < 2s Do you have a brother? | Hast du einen Bruder? | DU BRUDER HABEN
      > 2s No, I have a sister. | Nein, ich habe eine Schwester. | NEIN ICH SCHWESTER HABEN
      < 8s What is your sister called? | Wie heißt deine Schwester? | DEIN SCHWESTER NAME WAS
      > 8s My sister is called Lea. | Meine Schwester heißt Lea. | MEIN SCHWESTER NAME L-E-A
      < 14s Is your sister deaf? | Ist deine Schwester gehörlos? | DEIN SCHWESTER GEHÖRLOS
      > 14s No, she is hearing. | Nein, sie ist hörend. | NEIN SCHWESTER HÖREND
      `,
    ),
    normal(
      'NORMAL_Grandparents',
      'Oma, Opa und die anderen',
      'family_g2_ay',
      `
      2s Grandmother | Oma / Großmutter | #family
      6s Grandfather | Opa / Großvater | #family
      10s Aunt | Tante | #family
      14s Uncle | Onkel | #family
      18s Child | Kind | @
      24s Do you have children? | Hast du Kinder? | DU KIND HABEN
      `,
    ),
    normal(
      'NORMAL_He_she_and_we',
      'Er, sie und wir',
      'pronouns_g1_ay',
      `
      2s He, she | Er, sie | ~pronouns =ER =SIE
      6s We | Wir | ~pronouns
      10s Too | Auch
      14s His, her | Sein, ihr | =SEIN
      18s Together | Zusammen
      24s She is my sister. | Sie ist meine Schwester. | SIE MEIN SCHWESTER
      `,
    ),
    conversation(
      'CONVO_The_family_photo',
      'Das Familienfoto',
      'familyphoto_g1_tb',
      'familyphoto_g2_ay',
      `
      < 2s Who is he? | Wer ist er? | ER WER
      > 2s He is my grandfather. | Er ist mein Opa. | ER MEIN OPA
      < 6s And who is she? | Und wer ist sie? | SIE WER
      > 8s She is my aunt. | Sie ist meine Tante. | SIE MEIN TANTE
      < 10s Do you have children?
      > 14s Yes, I have two children. | Ja, ich habe zwei Kinder. | JA ICH ZWEI KIND HABEN
      `,
    ),
  ],
};
