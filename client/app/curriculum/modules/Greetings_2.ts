/*
 * Continues from first greetings to getting acquainted: times of day, meeting someone, hobbies,
 * leaving, and a dialogue that draws these together. "Good evening" and "Nice to meet you." stand
 * in the dialogue without German because earlier lessons in this module already give it. Their
 * English wording, full stop included, has to stay the same in both places.
 */
import { ask, conversation, fixed, info, isIt, match, normal, teach, type WrittenModule } from '../writtenLesson';

/**
 * "Be glad" needs =FREUEN because its German text is "Sich freuen", while the sentence below uses
 * the bare sign name in ICH FREUEN. In the goodbye lesson the exercises need not follow the clip:
 * "See you soon" is taught first although it comes second, at 6s. isIt() gets the same sign twice
 * there, so the fitting reply is yes. The ask() step tests meaning rather than translation: for
 * "See you tomorrow" the right choice is 'Morgen', matching an option exactly.
 */
export const Greetings_2: WrittenModule = {
  title: 'Kennenlernen',
  englishTitle: 'Getting to know each other',
  icon: 'hi',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Good_morning',
      'Guten Morgen, gute Nacht',
      'greetings_g2_lk',
      `
      2s Good morning | Guten Morgen | ~greetings
      6s Good day | Guten Tag | ~greetings
      10s Good evening | Guten Abend | ~greetings
      14s Good night | Gute Nacht | ~greetings
      18s Welcome | Willkommen | ~greetings
      `,
    ),
    normal(
      'NORMAL_Nice_to_meet_you',
      'Schön, dich kennenzulernen',
      'meeting_g1_lk',
      `
      2s Get to know | Kennenlernen
      6s Be glad | Sich freuen | =FREUEN
      10s Visit | Besuchen
      14s Invite | Einladen
      20s Nice to meet you. | Schön, dich kennenzulernen. | SCHÖN KENNENLERNEN
      24s I am glad. | Ich freue mich. | ICH FREUEN
      `,
    ),
    normal(
      'NORMAL_Hobbies',
      'Was machst du gern?',
      'hobbies_g1_lk',
      `
      2s Hobby | =HOBBY
      6s Free time | Freizeit
      10s Often | Oft | ~frequency
      16s What is your hobby? | Was ist dein Hobby? | DEIN HOBBY WAS
      22s I often go swimming. | Ich gehe oft schwimmen. | ICH OFT SCHWIMMEN
      `,
    ),
    fixed(
      'STATICS_Saying_goodbye',
      'Abschied braucht Zeit',
      'goodbye_g1_lk',
      `
      2s See you tomorrow | Bis morgen | ~greetings
      6s See you soon | Bis bald | ~greetings
      `,
      [
        teach('See you soon'),
        teach('See you tomorrow'),
        isIt('See you soon', 'See you soon'),
        match('See you soon', 'See you tomorrow'),
        info({
          id: 'saying-goodbye',
          headlineText: 'Geh nicht einfach weg',
          textParagraphs: [
            'Wer gerade nicht hinschaut, bekommt dein „Tschüss“ nicht mit.',
            'Geh deshalb zu den Leuten hin oder winke, bis sie dich sehen. Dann verabschiedest du dich.',
          ],
          signToShow: 'See you soon',
        }),
        ask('Wann seht ihr euch wieder?', 'See you tomorrow', [['Morgen'], ['Nächste Woche']], 'Morgen'),
      ],
    ),
    conversation(
      'CONVO_In_the_deaf_club',
      'Im Gehörlosenverein',
      'deafclub_g1_tb',
      'deafclub_g2_ew',
      `
      < 2s Good evening
      > 2s Good evening
      < 6s Are you new? | Bist du neu? | DU NEU
      > 8s Yes, I am learning sign language. | Ja, ich lerne Gebärdensprache. | JA ICH GEBÄRDENSPRACHE LERNEN
      < 12s You sign well! | Du gebärdest gut! | DU GUT GEBÄRDEN
      > 14s Thank you, please sign slowly. | Danke, bitte gebärde langsam. | DANKE LANGSAM GEBÄRDEN BITTE
      < 16s Nice to meet you.
      `,
    ),
  ],
};
