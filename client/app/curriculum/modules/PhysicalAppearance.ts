/*
 * Collects what is needed to describe a person's looks: hair, colours, body parts, build and
 * clothes. The first entry is a plain id string instead of a helper call, so a lesson built in the
 * People module is shared, not written twice.
 */
import { normal, type WrittenModule } from '../writtenLesson';

export const PhysicalAppearance: WrittenModule = {
  title: 'Aussehen',
  englishTitle: 'Appearance',
  icon: 'normal_women',
  needsLogIn: true,
  lessons: [
    'NORMAL_Descriptions',
    normal(
      'NORMAL_Hair',
      'Lange Haare, kurze Haare',
      'hair_g1_ay',
      `
      2s Hair | Haare
      6s Long | Lang | ~opposites
      10s Short | Kurz | ~opposites
      14s Curls | Locken
      20s She has long hair. | Sie hat lange Haare. | SIE HAARE LANG
      `,
    ),
    normal(
      'NORMAL_Hair_and_eye_colours',
      'Augen- und Haarfarben',
      'colours_g1_ay',
      `
      2s Colour | Farbe | @Crayon
      6s Black | Schwarz | #colours @Black_circle
      10s Brown | Braun | #colours @Brown_circle
      14s Red | Rot | #colours @Red_circle
      18s Grey | Grau | #colours
      22s Blue | Blau | #colours @Blue_circle
      26s Green | Grün | #colours @Green_circle
      `,
    ),
    normal(
      'NORMAL_The_body',
      'Von Kopf bis Fuß',
      'body_g1_ay',
      `
      2s Head | Kopf | #body
      6s Arm | Arm (Körper) | #body
      10s Hand | #body @Raised_hand
      14s Belly | Bauch | #body
      18s Leg | Bein | #body @
      22s Foot | Fuß | #body @
      `,
    ),
    normal(
      'NORMAL_Strong_and_slim',
      'Stark und schlank',
      'figure_g1_ay',
      `
      2s Strong | Stark | ~opposites @Flexed_biceps
      6s Weak | Schwach | ~opposites
      10s Slim | Schlank
      16s My brother is strong. | Mein Bruder ist stark. | MEIN BRUDER STARK
      `,
    ),
    normal(
      'NORMAL_What_are_you_wearing',
      'Was trägst du?',
      'wearing_g1_ay',
      `
      2s Wear | Tragen (Kleidung)
      6s Hat | Hut | @Top_hat
      10s Scarf | Schal | @
      14s Skirt | Rock (Kleidung)
      20s What are you wearing? | Was trägst du? | DU TRAGEN WAS
      26s He is wearing a black hat. | Er trägt einen schwarzen Hut. | ER HUT SCHWARZ TRAGEN
      `,
    ),
  ],
};
