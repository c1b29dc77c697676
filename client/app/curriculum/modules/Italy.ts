/*
 * Uses Italy as a setting for food, sights and eating out, and closes with a dialogue in a
 * pizzeria. Food words come first because later lessons lean on them: the exercises in the meal
 * lesson match Pizza, Pasta and Ice cream, which its own clip list does not contain.
 */
import { arrange, ask, conversation, fixed, match, normal, teach, type WrittenModule } from '../writtenLesson';

export const Italy: WrittenModule = {
  title: 'Italien',
  englishTitle: 'Italy',
  icon: 'dinner_plate',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Italian_food',
      'Pizza, Nudeln, Eis',
      'italianfood_g1_tb',
      `
      2s Pizza | @
      6s Pasta | Nudeln | @Spaghetti
      10s Ice cream | Eis (zum Essen) | @
      14s Olive | @
      18s Wine | Wein | @Wine_glass
      24s I would like an ice cream. | Ich möchte ein Eis. | ICH EIS MÖCHTEN
      `,
    ),
    normal(
      'NORMAL_Rome_and_Venice',
      'Rom und Venedig',
      'italy_g1_tb',
      `
      2s Rome | Rom | #cities
      6s Venice | Venedig | #cities
      10s Church | Kirche | @
      14s Boat | Boot | @Motor_boat
      20s Rome is an old city. | Rom ist eine alte Stadt. | ROM STADT ALT
      `,
    ),
    normal(
      'NORMAL_In_the_restaurant',
      'Im Restaurant',
      'restaurant_g1_tb',
      `
      2s Restaurant | =RESTAURANT
      6s Menu | Speisekarte
      10s Order | Bestellen
      14s Spicy | Scharf (Essen) | @Hot_pepper
      18s Bill | Rechnung
      24s We would like to order. | Wir möchten bestellen. | WIR BESTELLEN MÖCHTEN
      `,
    ),
    fixed(
      'STATICS_Enjoy_your_meal',
      'Guten Appetit!',
      'mealtime_g1_tb',
      `
      2s Enjoy your meal | Guten Appetit | ~greetings
      6s Salt | Salz | @
      `,
      [
        teach('Salt'),
        match('Salt', 'Pizza'),
        teach('Enjoy your meal'),
        ask('Wann gebärdest du das?', 'Enjoy your meal', [['Vor dem Essen'], ['Vor dem Schlafen']], 'Vor dem Essen'),
        arrange('I would like an ice cream.', [
          ['EIS', 'PIZZA', 'ICH'],
          ['TRINKEN', 'MÖCHTEN'],
        ]),
        match('Pasta', 'Ice cream'),
      ],
    ),
    conversation(
      'CONVO_At_the_pizzeria',
      'In der Pizzeria',
      'pizzeria_g1_tb',
      'pizzeria_g2_ay',
      `
      < 2s Would you like to order? | Möchtest du bestellen? | DU BESTELLEN MÖCHTEN
      > 2s Yes, I would like a pizza. | Ja, ich möchte eine Pizza. | JA ICH PIZZA MÖCHTEN
      < 8s What would you like to drink? | Was möchtest du trinken? | DU TRINKEN MÖCHTEN WAS
      > 6s Water, please. | Wasser, bitte. | WASSER BITTE
      < 14s Is your pizza delicious? | Ist deine Pizza lecker? | DEIN PIZZA LECKER
      > 12s Yes. The bill, please. | Ja. Die Rechnung, bitte. | JA RECHNUNG BITTE
      `,
    ),
  ],
};
