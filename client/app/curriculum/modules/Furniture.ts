/*
 * Teaches furniture, tableware and positions through four word lists and one dialogue. The order
 * matters for the learner: sofa, lamp and "new" come first, the dialogue then uses them, and the
 * last list combines "under" with the sofa.
 */
import { conversation, normal, type WrittenModule } from '../writtenLesson';

/**
 * In the dialogue, < and > mark the two speakers, and the times climb separately for each: "> 6s"
 * follows "< 8s" because there are two clips with their own clocks. Position sentences put the
 * place first, then the thing, then the relation: TISCH BUCH AUF, and likewise SOFA KATZE UNTER.
 * The four position words share the ~positions tag; a new one belongs in that group too.
 */
export const Furniture: WrittenModule = {
  title: 'Möbel',
  englishTitle: 'Furniture',
  icon: 'chair',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Table_and_chair',
      'Tisch, Stuhl und Sofa',
      'furniture_g1_tb',
      `
      2s Table | Tisch
      6s Chair | Stuhl | @
      10s Bed | Bett | @
      14s Sofa | @Couch_and_lamp
      18s Lamp | Lampe | @Light_bulb
      22s New | Neu
      `,
    ),
    normal(
      'NORMAL_Setting_the_table',
      'Den Tisch decken',
      'tableware_g1_tb',
      `
      2s Plate | Teller | @Fork_and_knife_with_plate
      6s Cup | Tasse | @Teacup_without_handle
      10s Glass | Glas | @Tumbler_glass
      14s Knife | Messer | @Kitchen_knife
      18s Fork | Gabel
      22s Spoon | Löffel | @
      `,
    ),
    conversation(
      'CONVO_The_new_sofa',
      'Das neue Sofa',
      'newsofa_g1_ay',
      'newsofa_g2_tb',
      `
      < 2s Is your sofa new? | Ist dein Sofa neu? | DEIN SOFA NEU
      > 2s Yes, the lamp is new too. | Ja, die Lampe ist auch neu. | JA LAMPE AUCH NEU
      < 8s May I sit down? | Darf ich mich setzen? | ICH SITZEN DÜRFEN
      > 6s Yes, please.
      < 14s Your sofa is good! | Dein Sofa ist gut! | DEIN SOFA GUT
      `,
    ),
    normal(
      'NORMAL_On_and_under',
      'Auf, unter und neben',
      'positions_g1_tb',
      `
      2s On | Auf | ~positions
      6s Under | Unter | ~positions
      10s Next to | Neben | ~positions
      14s Behind | Hinter | ~positions
      20s The book is on the table. | Das Buch liegt auf dem Tisch. | TISCH BUCH AUF
      `,
    ),
    normal(
      'NORMAL_In_the_living_room',
      'Im Wohnzimmer',
      'livingroom_g1_tb',
      `
      2s Television | Fernseher | @
      6s Picture | Bild | @Framed_picture
      10s Shelf | Regal
      14s Carpet | Teppich
      20s The cat is under the sofa. | Die Katze liegt unter dem Sofa. | SOFA KATZE UNTER
      `,
    ),
  ],
};
