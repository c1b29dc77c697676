/*
 * Supplies the lessons for a trip to France and, as a separate export, an info screen for one of
 * them. The word lists come before the dialogue, which picks up Paris and the croissant from the
 * weekend lesson. The info screen is not part of the lessons array: it is tied to its lesson by id
 * alone, so code that wants it has to import firstSchool as well.
 */
import type { ContentData } from '../contentTypes';
import { conversation, normal, type WrittenModule } from '../writtenLesson';

/**
 * The id 'NORMAL_History_and_rights' is repeated in firstSchool.addTo, so renaming the lesson
 * means changing both. That screen also shows the sign 'Paris', which is introduced one lesson
 * earlier, not in the lesson it opens. "Croissant | @" has a single text because the word is the
 * same in both languages. Brackets such as "Right (entitlement)" keep apart English words with
 * several meanings.
 */
export const France: WrittenModule = {
  title: 'Frankreich',
  englishTitle: 'France',
  icon: 'mountain',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_In_the_mountains',
      'In den Bergen',
      'mountains_g1_jm',
      `
      2s Hike | Wandern | @Hiking_boot
      6s Snow | Schnee | @Snowflake
      10s Forest | Wald
      14s Lake | See
      18s High | Hoch
      24s We are hiking in the mountains. | Wir wandern in den Bergen. | BERG WIR WANDERN
      `,
    ),
    normal(
      'NORMAL_A_weekend_in_Paris',
      'Ein Wochenende in Paris',
      'paris_g1_jm',
      `
      2s Paris | #cities
      6s Weekend | Wochenende
      10s Croissant | @
      14s Baguette | @Baguette_bread
      20s I would like to go to Paris. | Ich möchte nach Paris fahren. | ICH PARIS FAHREN MÖCHTEN
      `,
    ),
    normal(
      'NORMAL_History_and_rights',
      'Geschichte und Rechte',
      'deafhistory_g1_lk',
      `
      2s History | Geschichte (Vergangenheit)
      6s Famous | Berühmt
      10s Right (entitlement) | Recht (Anspruch)
      14s Fight (for something) | Kämpfen
      18s Important | Wichtig
      24s Sign language is important. | Gebärdensprache ist wichtig. | GEBÄRDENSPRACHE WICHTIG
      `,
    ),
    conversation(
      'CONVO_A_trip_to_Paris',
      'Eine Reise nach Paris',
      'paristrip_g1_ew',
      'paristrip_g2_jm',
      `
      < 2s Do you know Paris? | Kennst du Paris? | DU PARIS KENNEN
      > 2s Yes, the city is beautiful. | Ja, die Stadt ist schön. | JA STADT SCHÖN
      < 8s Are you going by train? | Fährst du mit dem Zug? | DU ZUG FAHREN
      > 8s No, I am flying. | Nein, ich fliege. | NEIN ICH FLIEGEN
      < 14s I would like a croissant! | Ich möchte ein Croissant! | ICH CROISSANT MÖCHTEN
      `,
    ),
  ],
};

/** Opens "Geschichte und Rechte": what that lesson has to do with France. */
export const firstSchool: NonNullable<ContentData['normalsInfoScreens']>[string] = {
  id: 'first-school',
  headlineText: 'Eine berühmte Schule in Paris',
  textParagraphs: ['Dort öffnete um 1760 die erste öffentliche Schule für gehörlose Kinder.'],
  signToShow: 'Paris',
  addTo: 'NORMAL_History_and_rights',
  showOnLessonStart: true,
};
