/*
 * Defines the animal module as plain data, passing text rows to two builders. Word lists and
 * dialogues are interleaved so that a dialogue draws on animals from the list before it: dog and
 * cat before the pet talk, horse, cow and chicken before the farm visit. Moving a conversation
 * ahead of its list would use those signs before they are introduced.
 */
import { conversation, normal, type WrittenModule } from '../writtenLesson';

export const Animals: WrittenModule = {
  title: 'Tiere',
  englishTitle: 'Animals',
  icon: 'dog_and_cat',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Pets',
      'Haustiere',
      'pets_g1_ew',
      `
      2s Dog | Hund | @
      6s Cat | Katze | @
      10s Rabbit | Kaninchen | @
      14s Fish | Fisch | @
      20s I have a dog. | Ich habe einen Hund. | ICH HUND HABEN
      `,
    ),
    conversation(
      'CONVO_Do_you_have_a_dog',
      'Hast du einen Hund?',
      'havedog_g1_ew',
      'havedog_g2_jm',
      `
      < 2s Do you have a dog? | Hast du einen Hund? | DU HUND HABEN
      > 2s No, I have a cat. | Nein, ich habe eine Katze. | NEIN ICH KATZE HABEN
      < 8s What is your cat called? | Wie heißt deine Katze? | DEIN KATZE NAME WAS
      > 8s My cat is called Ida. | Meine Katze heißt Ida. | MEIN KATZE NAME I-D-A
      < 14s Look, she is sleeping! | Schau, sie schläft! | SCHAUEN KATZE SCHLAFEN
      `,
    ),
    normal(
      'NORMAL_On_the_farm',
      'Auf dem Bauernhof',
      'farm_g1_ew',
      `
      2s Cow | Kuh | @
      6s Horse | Pferd | @
      10s Pig | Schwein | @
      14s Sheep | Schaf | @Ewe
      18s Chicken | Huhn | @
      `,
    ),
    conversation(
      'CONVO_Visiting_the_farm',
      'Vorsicht, das Huhn!',
      'farmvisit_g1_jm',
      'farmvisit_g2_ew',
      `
      < 2s Look, a horse! | Schau, ein Pferd! | SCHAUEN PFERD
      > 2s Yes, it is big. | Ja, es ist groß. | JA PFERD GROSS
      < 6s Where is the cow? | Wo ist die Kuh? | KUH WO
      > 8s The cow is eating now. | Die Kuh frisst gerade. | JETZT KUH ESSEN
      < 12s Careful, the chicken is coming! | Vorsicht, das Huhn kommt! | VORSICHT HUHN KOMMEN
      `,
    ),
    normal(
      'NORMAL_Wild_animals',
      'Wilde Tiere',
      'wildanimals_g1_ew',
      `
      2s Elephant | Elefant | @
      6s Lion | Löwe | @
      10s Monkey | Affe | @
      14s Bear | Bär | @
      18s Snake | Schlange | @
      `,
    ),
    normal(
      'NORMAL_Small_animals',
      'Kleine Tiere',
      'smallanimals_g1_ew',
      `
      2s Bird | Vogel | @
      6s Mouse | Maus | @
      10s Butterfly | Schmetterling | @
      14s Bee | Biene | @Honeybee
      18s Spider | Spinne | @
      24s The bird is small. | Der Vogel ist klein. | VOGEL KLEIN
      `,
    ),
  ],
};
