/*
 * Assembles a module about babies from word lists, one lesson with a hand-written exercise
 * sequence, and a closing dialogue. The rows introduce signs under their English text, and the
 * exercises then refer to them by exactly that text. The dialogue comes last and can repeat a
 * sentence from an earlier list by giving its English text alone.
 */
import { ask, conversation, fixed, info, match, normal, teach, type WrittenModule } from '../writtenLesson';

/**
 * In the fixed lesson each teach comes before the first match or ask on the same sign; Milk is the
 * exception, as it is used by name without a row in this module. More has no @ picture and appears
 * in teach and ask but not in match. In the dialogue, "The baby is sleeping." omits German and
 * gloss because the preceding list has them, so both spellings must stay identical. Times run
 * separately per side: "> 14s" follows "< 18s", so the rows must not be sorted by time.
 */
export const Baby: WrittenModule = {
  title: 'Baby',
  englishTitle: 'Baby',
  icon: 'family_house',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_A_baby_is_coming',
      'Ein Baby kommt',
      'baby_g1_ay',
      `
      2s Baby | @
      6s Pregnant | Schwanger | @Pregnant_woman
      10s Birth | Geburt
      14s Twins | Zwillinge
      20s My sister is pregnant. | Meine Schwester ist schwanger. | MEIN SCHWESTER SCHWANGER
      `,
    ),
    normal(
      'NORMAL_Feeding_and_changing',
      'Füttern, wickeln, baden',
      'baby_g2_ay',
      `
      2s Baby bottle | Fläschchen | @
      6s Breastfeed | Stillen | @Breast_feeding
      10s Nappy | Windel
      14s Bathe | Baden | @Bathtub
      18s Get dressed | Anziehen
      24s The baby is hungry. | Das Baby hat Hunger. | BABY HUNGER
      `,
    ),
    fixed(
      'STATICS_First_baby_signs',
      'Babys erste Gebärden',
      'baby_g3_ay',
      `
      2s More | Mehr
      6s Teddy bear | Teddy | @
      10s Full moon | Mond | @
      `,
      [
        info({
          id: 'babies-babble-with-hands',
          headlineText: 'Babys brabbeln auch mit den Händen',
          textParagraphs: [
            'Gebärden die Eltern mit ihrem Baby, probiert es bald selbst Handformen aus, so wie andere Babys Silben.',
          ],
          signToShow: 'Milk',
        }),
        teach('More'),
        ask(
          'Was möchte das Kind?',
          'More',
          [
            ['Schlafen', 'Mehr'],
            ['Nach Hause', 'Nichts'],
          ],
          'Mehr',
        ),
        teach('Teddy bear'),
        match('Teddy bear', 'Milk'),
        teach('Full moon'),
        match('Full moon', 'Teddy bear'),
        ask('Was hat das Kind entdeckt?', 'Full moon', [['Den Mond'], ['Den Teddy'], ['Die Milch']], 'Den Mond'),
      ],
    ),
    normal(
      'NORMAL_Playing_with_the_baby',
      'Mit dem Baby spielen',
      'baby_g4_ay',
      `
      2s Toy | Spielzeug
      6s Pram | Kinderwagen
      10s Dummy | Schnuller
      14s Crawl | Krabbeln
      20s The baby is sleeping. | Das Baby schläft. | BABY SCHLAFEN
      `,
    ),
    conversation(
      'CONVO_Visiting_the_baby',
      'Besuch beim Baby',
      'babyvisit_g1_ew',
      'babyvisit_g2_ay',
      `
      < 2s Hello
      > 2s The baby is sleeping.
      < 8s Good that we sign! | Gut, dass wir gebärden! | GUT WIR GEBÄRDEN
      > 8s Yes! Would you like some tea? | Ja! Möchtest du Tee? | JA DU TEE MÖCHTEN
      < 12s Yes, please.
      < 18s What is the baby called? | Wie heißt das Baby? | BABY NAME WAS
      > 14s The baby is called Anna. | Das Baby heißt Anna. | BABY NAME A-N-N-A
      < 24s Does the baby look like you? | Sieht das Baby dir ähnlich? | BABY DU ÄHNLICH
      > 20s Yes, and like my mother too. | Ja, und meiner Mutter auch. | JA MEIN MUTTER AUCH
      < 30s Look, the baby is laughing! | Schau, das Baby lacht! | SCHAUEN BABY LACHEN
      `,
    ),
  ],
};
