/*
 * Teaches the beach, packing and flying, then uses the words in a dialogue about a trip to the
 * sea. One entry is only a lesson id, standing between the flying lesson and the dialogue. The
 * dialogue reuses "When are you flying?" by its id alone, which adds a clip at 6s to the one
 * defined at 16s.
 */
import { conversation, normal, type WrittenModule } from '../writtenLesson';

/**
 * Camera takes its picture name from the id and accepts Fotografieren too, the text of the unit
 * Take photos. An entry has one alsoDeemedCorrect, and a bracketed note in the German text fills
 * it as well, so a line can use + or a note, not both. Sand has =SAND so that its line counts as a
 * definition.
 */
export const Vacation: WrittenModule = {
  title: 'Urlaub',
  englishTitle: 'Holidays',
  icon: 'travel_suitcase',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_On_the_beach',
      'Am Strand',
      'beach_g1_ew',
      `
      2s Beach | Strand | @Beach_with_umbrella
      6s Island | Insel | @Desert_island
      10s Sand | =SAND
      14s Lie | Liegen
      20s I like the sea. | Ich mag das Meer. | ICH MEER MÖGEN
      `,
    ),
    normal(
      'NORMAL_Packing_the_suitcase',
      'Koffer packen',
      'packing_g1_ew',
      `
      2s Pack | Packen
      6s Sunglasses | Sonnenbrille | @
      10s Towel | Handtuch
      14s Camera | Kamera | @ +Fotografieren
      18s Tent | Zelt | @
      24s Where is my suitcase? | Wo ist mein Koffer? | MEIN KOFFER WO
      `,
    ),
    normal(
      'NORMAL_Flying_away',
      'Wohin fliegst du?',
      'flying_g1_ew',
      `
      2s Fly | Fliegen
      6s Plan | Planen
      10s Next week | Nächste Woche
      16s When are you flying? | Wann fliegst du? | DU FLIEGEN WANN
      22s I am flying next week. | Nächste Woche fliege ich. | NÄCHSTE-WOCHE ICH FLIEGEN
      `,
    ),
    'STATICS_Vacation_plans',
    conversation(
      'CONVO_Off_to_the_sea',
      'Ab ans Meer!',
      'offtosea_g1_jm',
      'offtosea_g2_ew',
      `
      < 2s Are you going on holiday? | Fährst du in den Urlaub? | DU URLAUB FAHREN
      > 2s Yes, I am flying to Spain. | Ja, ich fliege nach Spanien. | JA ICH SPANIEN FLIEGEN
      < 6s When are you flying?
      > 8s I am flying on Sunday. | Am Sonntag fliege ich. | SONNTAG ICH FLIEGEN
      < 12s Is your hotel near the sea? | Ist dein Hotel nah am Meer? | DEIN HOTEL MEER NAH
      > 14s Yes, and the beach is beautiful. | Ja, und der Strand ist schön. | JA STRAND SCHÖN
      < 18s Please write to me. | Bitte schreib mir. | SCHREIBEN BITTE
      `,
    ),
  ],
};
