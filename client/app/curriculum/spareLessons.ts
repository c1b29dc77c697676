import { answer, chat, normal, type WrittenLesson } from './writtenLesson';

/** Lessons that are ready, but stand in no module yet. */
export const spareLessons: WrittenLesson[] = [
  normal(
    'NORMAL_Colors_1',
    'Bunte Farben',
    'colours_g2_ay',
    `
    2s Yellow | Gelb | #colours @Yellow_circle
    6s Orange | #colours @Orange_circle
    10s Purple | Lila | #colours @Purple_circle
    14s Pink | Rosa | #colours
    18s White | Weiß | #colours @White_circle
    `,
  ),
  normal(
    'NORMAL_Colors_2',
    'Hell, dunkel, golden',
    'colours_g3_ay',
    `
    2s Light (colour) | Hell | ~opposites
    6s Dark | Dunkel | ~opposites
    10s Gold | #colours
    14s Silver | Silber | #colours
    18s Turquoise | Türkis | #colours
    `,
  ),
  normal(
    'NORMAL_Do_Can',
    'Machen, wollen, versuchen',
    'verbs_g1_lk',
    `
    2s Do | Machen
    6s Want | Wollen
    10s Try | Versuchen
    16s What are you doing? | Was machst du? | DU MACHEN WAS
    `,
  ),
  normal(
    'NORMAL_Opposites',
    'Gegensätze',
    'opposites_g1_lk',
    `
    2s Correct | Richtig | ~opposites
    6s Wrong | Falsch | ~opposites
    10s Loud | Laut | ~opposites
    14s Quiet | Leise | ~opposites
    18s Wet | Nass | ~opposites
    22s Dry | Trocken | ~opposites
    26s Empty | Leer | ~opposites
    `,
  ),
  normal(
    'NORMAL_Patterns',
    'Streifen, Punkte, Karos',
    'patterns_g1_ay',
    `
    2s Striped | Gestreift | #patterns
    6s Dotted | Gepunktet | #patterns
    10s Checked | Kariert | #patterns
    14s Flowered | Geblümt | #patterns
    18s Plain | Einfarbig | #patterns
    `,
  ),
  normal(
    'NORMAL_School_subjects',
    'Noch mehr Schulfächer',
    'subjects_g2_lk',
    `
    History
    2s Music | Musik | #subjects @Musical_notes
    6s Physics | Physik | #subjects
    10s Chemistry | Chemie | #subjects
    14s Geography | Erdkunde | #subjects
    18s Sport | #subjects
    `,
  ),
  chat('CHAT_SOV_grammar', 'Das Verb kommt zum Schluss', [
    'Ist dir aufgefallen, wo in der DGS das Verb steht?',
    answer('Meistens am Ende!'),
    'Genau: „Ich Wasser trinken“. Erst alles aufstellen, dann sagen, was passiert. Wie auf einer Bühne.',
    answer('So merke ich es mir.'),
  ]),
  chat(
    'CHAT_Signing_spece',
    'Dein Gebärdenraum',
    [
      'Stell dir einen Rahmen um deinen Oberkörper vor: vom Kopf bis zur Hüfte, etwas breiter als die Schultern.',
      answer('Wie ein Bild im Fernsehen?'),
      'Ja, das ist deine Bühne. Dort gibst du Menschen und Dingen einen Platz und zeigst später einfach wieder dorthin.',
      answer('Praktisch!'),
    ],
    { notAvailable: true },
  ),
];
