/*
 * Extends the description of people with distinctive features, jewellery and resemblance, ending
 * in a dialogue about recognising someone at a station. The exercise lesson reaches beyond its own
 * clip list: Glasses comes from the lesson before it and Beard from the Greetings module. Such
 * references go by English text, so renaming an entry affects exercises in other modules as well.
 */
import {
  ask,
  conversation,
  fixed,
  isIt,
  match,
  normal,
  spell,
  teach,
  type WrittenModule,
  whichPicture,
} from '../writtenLesson';

/**
 * spell() gets a pattern with three places, the solution TOM and the extra letters AEN, so T, O
 * and M have to be picked out from six letters. isIt('Crown', 'Crown') names one sign twice, so
 * yes is the fitting reply. In the dialogue, "Do you wear glasses?" repeats a sentence from the
 * first lesson and "What are you wearing?" one from PhysicalAppearance, hence no German beside
 * them.
 */
export const PhysicalAppearance2: WrittenModule = {
  title: 'Merkmale',
  englishTitle: 'Distinctive features',
  icon: 'man_with_beard',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Glasses_and_hearing_aid',
      'Brille, Hörgerät, Sommersprossen',
      'features_g1_ay',
      `
      2s Glasses | Brille | @
      6s Hearing aid | Hörgerät | @Ear_with_hearing_aid
      10s Moustache | Schnurrbart
      14s Freckles | Sommersprossen
      20s Do you wear glasses? | Trägst du eine Brille? | DU BRILLE TRAGEN
      `,
    ),
    fixed(
      'STATICS_Who_is_it',
      'Wer ist gemeint?',
      'whoisit_g1_ay',
      `
      2s Bald | Glatze | @Man_bald
      6s Crown | Krone | @
      10s King | König
      `,
      [
        teach('Bald'),
        teach('Crown'),
        match('Bald', 'Crown'),
        whichPicture('Woran erkennst du ihn?', 'Beard', 'Glasses'),
        teach('King'),
        isIt('Crown', 'Crown'),
        ask(
          'Wer ist gemeint?',
          'King',
          [
            ['Bäcker', 'König'],
            ['Lehrerin', 'Oma'],
          ],
          'König',
        ),
        spell('Tom (fingerspelled)', '*-*-*', 'TOM', 'AEN'),
      ],
    ),
    normal(
      'NORMAL_Ring_and_necklace',
      'Ring, Kette, Ohrring',
      'jewellery_g1_ay',
      `
      2s Ring | @
      6s Necklace | Kette (Schmuck)
      10s Earring | Ohrring
      14s Wristwatch | Armbanduhr | @Watch
      18s Tattoo | =TATTOO
      `,
    ),
    normal(
      'NORMAL_Who_do_you_look_like',
      'Wem siehst du ähnlich?',
      'looklike_g1_ay',
      `
      2s Look (appear) | Aussehen
      6s Similar | Ähnlich
      10s Elegant | Schick
      16s You look good! | Du siehst gut aus! | DU GUT AUSSEHEN
      22s He looks like his father. | Er sieht seinem Vater ähnlich. | ER SEIN VATER ÄHNLICH
      `,
    ),
    conversation(
      'CONVO_How_will_I_recognise_you',
      'Woran erkenne ich dich?',
      'recognise_g1_ew',
      'recognise_g2_tb',
      `
      < 2s Where are you? | Wo bist du? | DU WO
      > 2s I am at the station. | Ich bin am Bahnhof. | ICH BAHNHOF
      < 6s What are you wearing?
      > 8s I am wearing a red hat. | Ich trage einen roten Hut. | ICH HUT ROT TRAGEN
      < 10s Do you wear glasses?
      > 14s Yes, and I have a moustache too. | Ja, und ich habe auch einen Schnurrbart. | JA ICH SCHNURRBART AUCH HABEN
      `,
    ),
  ],
};
