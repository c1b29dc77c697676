/*
 * Forms the module on emotions and health from word lists, a short exercise lesson on reading
 * faces and a final dialogue. The exercises mix their two new signs with Angry and In love from
 * the list before, so that list has to come first. The dialogue brings both themes together,
 * taking up fear, illness and pain.
 */
import { ask, conversation, fixed, isIt, match, normal, teach, type WrittenModule } from '../writtenLesson';

/**
 * English wording may vary as long as the gloss stays the same: the word is listed as Sick, but
 * "Are you ill?" still uses KRANK. Markers have no fixed order, since Sick puts its picture before
 * ~opposites while rows in other modules begin with the group. The addition in "Miss (someone)"
 * settles which meaning is intended and is part of the key. Happy serves as the contrast to Angry
 * in isIt without a row in this module.
 */
export const Feelings: WrittenModule = {
  title: 'Gefühle',
  englishTitle: 'Feelings',
  icon: 'theatre_faces',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Angry_and_afraid',
      'Wut, Angst und Herzklopfen',
      'feelings_g1_ew',
      `
      2s Angry | Wütend | @Angry_face
      6s Afraid | Angst | @Fearful_face
      10s Nervous | Nervös
      14s Proud | Stolz
      18s In love | Verliebt | @Smiling_face_with_hearts
      22s Are you afraid? | Hast du Angst? | DU ANGST
      `,
    ),
    fixed(
      'STATICS_Reading_faces',
      'Lies das Gesicht',
      'feelings_g2_ew',
      `
      2s Bored | Gelangweilt | @Unamused_face
      6s Embarrassed | Verlegen | @Flushed_face
      `,
      [
        teach('Bored'),
        ask('Wie findet sie den Film?', 'Bored', [['Spannend'], ['Langweilig']], 'Langweilig'),
        teach('Embarrassed'),
        match('Embarrassed', 'Bored'),
        isIt('Angry', 'Happy'),
        match('Angry', 'In love'),
      ],
    ),
    normal(
      'NORMAL_Sick_and_healthy',
      'Krank und wieder gesund',
      'health_g1_ew',
      `
      2s Sick | Krank | @Face_with_thermometer ~opposites
      6s Healthy | Gesund | ~opposites
      10s Pain | Schmerzen
      14s Better | Besser
      18s Are you ill? | Bist du krank? | DU KRANK
      `,
    ),
    normal(
      'NORMAL_Love_and_comfort',
      'Lieben, trösten, umarmen',
      'love_g1_ew',
      `
      2s Love | Lieben | @Red_heart
      6s Hug | Umarmen | @People_hugging
      10s Comfort | Trösten
      14s Trust | Vertrauen
      18s Miss (someone) | Vermissen
      22s I love you. | Ich liebe dich. | ICH DU LIEBEN
      `,
    ),
    conversation(
      'CONVO_What_is_wrong',
      'Was ist los?',
      'whatiswrong_g1_ay',
      'whatiswrong_g2_ew',
      `
      < 2s You look sad. | Du siehst traurig aus. | DU TRAURIG AUSSEHEN
      > 2s Yes, my child is ill. | Ja, mein Kind ist krank. | JA MEIN KIND KRANK
      < 8s Is your child in pain? | Hat dein Kind Schmerzen? | DEIN KIND SCHMERZEN
      > 8s Yes, and I am afraid. | Ja, und ich habe Angst. | JA ICH ANGST
      < 14s Come, we will go to the doctor. | Komm, wir gehen zum Arzt. | KOMMEN WIR ARZT GEHEN
      > 14s Thank you, you are a good friend. | Danke, du bist eine gute Freundin. | DANKE DU FREUNDIN GUT
      `,
    ),
  ],
};
