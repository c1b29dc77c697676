/*
 * Covers buying, clothes, a dialogue in a shoe shop and paying at the till. The dialogue follows
 * the words it needs: KAUFEN, KOSTEN and SCHUH come from the first two lessons. Glosses repeat the
 * unit's word and not the form in the German sentence, so Schuhe is written SCHUH and zahlen is
 * written BEZAHLEN.
 */
import { conversation, normal, type WrittenModule } from '../writtenLesson';

/**
 * How much yields the gloss word WIE-VIEL with a hyphen, because glosses are split at spaces; WIE
 * VIEL would be looked up as two words. Of "Günstig / Billig" only GÜNSTIG becomes a gloss word,
 * so a sentence has to use that one to find Cheap. Euro has no German column, and its gloss word
 * EURO comes from the id.
 */
export const Shoping: WrittenModule = {
  title: 'Einkaufen',
  englishTitle: 'Shopping',
  icon: 'shopping_cart',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Buying_and_paying',
      'Kaufen und bezahlen',
      'buying_g1_ew',
      `
      2s Buy | Kaufen | @Shopping_cart
      6s Cost | Kosten
      10s Pay | Bezahlen
      14s Euro | @Euro_banknote
      18s Cheap | Günstig / Billig | ~opposites
      22s Expensive | Teuer | ~opposites
      26s How much | Wie viel
      `,
    ),
    normal(
      'NORMAL_Clothes',
      'Hose, Jacke, Schuhe',
      'clothes_g1_ew',
      `
      2s Trousers | Hose | @Jeans
      6s Jacket | Jacke | @Coat
      10s Dress | Kleid | @
      14s Shoe | Schuh | @Running_shoe
      18s T-shirt | T-Shirt | @T_shirt
      24s The shoes are expensive. | Die Schuhe sind teuer. | SCHUH TEUER
      `,
    ),
    conversation(
      'CONVO_In_the_shoe_shop',
      'Im Schuhladen',
      'shoeshop_g1_jm',
      'shoeshop_g2_ew',
      `
      < 2s Can I help you?
      > 2s Yes, I would like to buy shoes. | Ja, ich möchte Schuhe kaufen. | JA ICH SCHUH KAUFEN MÖCHTEN
      < 8s Look, these shoes are cheap. | Schau, diese Schuhe sind günstig. | SCHAUEN SCHUH GÜNSTIG
      > 8s How much do the shoes cost? | Wie viel kosten die Schuhe? | SCHUH KOSTEN WIE-VIEL
      < 12s Twenty euros. | Zwanzig Euro. | ZWANZIG EURO
      > 14s Good, I will buy the shoes. | Gut, ich kaufe die Schuhe. | GUT ICH SCHUH KAUFEN
      < 16s Thank you
      `,
    ),
    normal(
      'NORMAL_At_the_till',
      'An der Kasse',
      'till_g1_ew',
      `
      2s Supermarket | Supermarkt
      6s Till | Kasse
      10s Card | Karte (Bank) | @Credit_card
      14s Receipt | Kassenbon | @
      20s Can I pay by card? | Kann ich mit Karte zahlen? | ICH KARTE BEZAHLEN KÖNNEN
      `,
    ),
  ],
};
