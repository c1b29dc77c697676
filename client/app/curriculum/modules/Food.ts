/*
 * Builds the food vocabulary as one data object: a scripted chat first, then four word lists
 * handed to normal(). The helpers run once, when the module is loaded, and their results sit in
 * lessons in the order written.
 */
import { answer, chat, normal, type WrittenModule } from '../writtenLesson';

export const Food: WrittenModule = {
  title: 'Lebensmittel',
  englishTitle: 'Food',
  icon: 'dinner_plate',
  needsLogIn: true,
  lessons: [
    chat('CHAT_Signing_at_the_table', 'Mit vollem Mund gebärden', [
      'Weißt du, was beim Essen in Gebärdensprache richtig praktisch ist?',
      answer('Erzähl!'),
      'Du kannst dich mit vollem Mund unterhalten. Und quer durch ein lautes Restaurant!',
      answer('Und mit Messer und Gabel in der Hand?'),
      'Viele gebärden dann mit einer Hand weiter. Wird es wichtig, legt man das Besteck eben kurz weg.',
      answer('Worauf soll ich am Tisch achten?'),
      'Auf gutes Licht und freie Sicht. Die große Vase stellen wir deshalb zuerst auf den Boden. 😉',
      answer('Das merke ich mir!'),
    ]),
    normal(
      'NORMAL_Fruit',
      'Apfel, Birne und Co.',
      'fruit_g1_ew',
      `
      2s Apple | Apfel | @Red_apple
      6s Pear | Birne | @
      10s Banana | Banane | @
      14s Strawberry | Erdbeere | @
      18s Lemon | Zitrone | @
      `,
    ),
    normal(
      'NORMAL_Vegetables',
      'Gemüse für den Topf',
      'vegetables_g1_ew',
      `
      2s Potato | Kartoffel | @
      6s Tomato | Tomate | @
      10s Carrot | Karotte / Möhre | @
      14s Onion | Zwiebel | @
      18s Salad | Salat | @Green_salad
      `,
    ),
    normal(
      'NORMAL_Breakfast',
      'Am Frühstückstisch',
      'breakfast_g1_ew',
      `
      2s Breakfast | Frühstück
      6s Cheese | Käse | @Cheese_wedge
      10s Egg | Ei | @
      14s Milk | Milch | @Glass_of_milk
      18s Tea | Tee | @Teapot
      24s Do you drink tea? | Trinkst du Tee? | DU TEE TRINKEN
      `,
    ),
    normal(
      'NORMAL_Hungry_and_thirsty',
      'Hunger und Durst',
      'hungry_g1_ew',
      `
      2s Hungry | Hunger
      6s Thirsty | Durst
      10s Full (after eating) | Satt
      14s Delicious | Lecker | @Face_savoring_food
      18s I am hungry. | Ich habe Hunger. | ICH HUNGER
      `,
    ),
  ],
};
