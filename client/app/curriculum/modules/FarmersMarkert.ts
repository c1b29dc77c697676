/*
 * Creates a module about shopping at a market, leading from weather and produce through an
 * exercise lesson and a chat to a dialogue at a stall. Signs from the lists are reused by English
 * text in the exercises, and by gloss in the dialogue. The basket lesson depends on the earlier
 * market lists, both for the sign Fruit and for the wrong choices honey and mushrooms.
 */
import {
  answer,
  askAll,
  chat,
  conversation,
  fixed,
  isIt,
  match,
  normal,
  teach,
  type WrittenModule,
} from '../writtenLesson';

/**
 * askAll differs from ask in taking an array of correct replies: of four options for Fruit,
 * Kirschen and Trauben count. These strings must match the option texts, not the rows, which have
 * the singular Kirsche. "Kilo | =KILO" skips the German column and fixes the gloss that KILO
 * KOSTEN WIE-VIEL uses later. The hyphen in WIE-VIEL joins one sign, unlike the single letters of
 * a spelled name.
 */
export const FarmersMarkert: WrittenModule = {
  title: 'Wochenmarkt',
  englishTitle: "Farmers' market",
  icon: 'sun_with_cloud',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_The_weather',
      'Marktwetter',
      'weather_g1_ew',
      `
      2s Weather | Wetter
      6s Rain | Regen | @Cloud_with_rain
      10s Cloud | Wolke | @
      14s Wind | @Wind_face
      18s Warm | ~opposites
      22s Cold | Kalt | ~opposites
      28s It is raining today. | Heute regnet es. | HEUTE REGEN
      `,
    ),
    normal(
      'NORMAL_At_the_market',
      'Frisch vom Markt',
      'market_g1_ew',
      `
      2s Market | Markt
      6s Fruit | Obst
      10s Vegetables | Gemüse
      14s Fresh | Frisch
      18s Kilo | =KILO
      24s The vegetables are fresh. | Das Gemüse ist frisch. | GEMÜSE FRISCH
      `,
    ),
    normal(
      'NORMAL_Flowers_and_honey',
      'Blumen, Honig, Pilze',
      'market_g2_ew',
      `
      2s Flower | Blume | @Tulip
      6s Honey | Honig | @Honey_pot
      10s Mushroom | Pilz | @
      14s Nut | Nuss | @Chestnut
      18s Pumpkin | Kürbis | @Jack_o_lantern
      `,
    ),
    fixed(
      'STATICS_The_shopping_basket',
      'Ein Korb voll Obst',
      'market_g3_ew',
      `
      2s Basket | Korb | @
      6s Cherry | Kirsche | @Cherries
      10s Grapes | Trauben | @
      `,
      [
        teach('Basket'),
        teach('Cherry'),
        match('Basket', 'Cherry'),
        teach('Grapes'),
        isIt('Cherry', 'Cherry'),
        askAll(
          'Was passt zu dieser Gebärde?',
          'Fruit',
          [['Kirschen'], ['Honig'], ['Trauben'], ['Pilze']],
          ['Kirschen', 'Trauben'],
        ),
        match('Grapes', 'Cherry'),
      ],
    ),
    chat('CHAT_Shopping_without_voice', 'Einkaufen ohne Stimme', [
      'Auf dem Markt bin ich jeden Samstag. Rate mal, wie ich dort Kirschen kaufe!',
      answer('Du gebärdest?', 'Du schreibst einen Zettel?'),
      'Mal so, mal so. Meistens zeige ich auf die Kirschen und dann die Menge mit den Fingern. Das klappt fast überall.',
      answer('Liest du auch von den Lippen ab?'),
      'Ein bisschen. Nur etwa ein Drittel der Laute ist zu sehen, der Rest ist Raten. Aufschreiben ist sicherer.',
      answer('Gut, dass jeder ein Handy dabeihat!'),
    ]),
    conversation(
      'CONVO_Three_apples_please',
      'Drei Äpfel, bitte!',
      'marketstall_g1_jm',
      'marketstall_g2_ew',
      `
      < 2s What would you like? | Was möchtest du? | DU MÖCHTEN WAS
      > 2s Three apples, please. | Drei Äpfel, bitte. | DREI APFEL BITTE
      < 8s Would you like cherries too? | Möchtest du auch Kirschen? | DU KIRSCHE AUCH MÖCHTEN
      > 8s How much does a kilo cost? | Wie viel kostet ein Kilo? | KILO KOSTEN WIE-VIEL
      < 12s Five euros. | Fünf Euro. | FÜNF EURO
      `,
    ),
  ],
};
