/*
 * Describes the face and what it expresses as a module of word lists, one exercise lesson and a
 * dialogue. The early lists introduce signs that the later exercises pick up again by their
 * English text, so a sign defined in one lesson can be the counterpart in another. Surprised is an
 * example, listed under expressions and matched against Wink afterwards.
 */
import { ask, conversation, fixed, info, isIt, match, normal, teach, type WrittenModule } from '../writtenLesson';

/**
 * The row for Face has no #face tag, so the group holds just the parts of the face and not the
 * whole. In the eyebrow lesson the info step comes before the question because it states the rule
 * being asked: raised brows for yes or no, which is why "Are you deaf?" has "Sie gehen hoch" as
 * its reply. isIt pairs Wink with Sneeze, two different names, so the expected reply is no.
 */
export const FacialFeatures: WrittenModule = {
  title: 'Gesicht',
  englishTitle: 'Face',
  icon: 'normal_women',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_The_face',
      'Auge, Nase, Mund',
      'face_g1_ay',
      `
      2s Face | Gesicht
      6s Eye | Auge | #face @
      10s Ear | Ohr | #face @
      14s Nose | Nase | #face @
      18s Mouth | Mund | #face @
      22s Tooth | Zahn | #face @
      26s Eyebrow | Augenbraue | #face
      `,
    ),
    normal(
      'NORMAL_The_senses',
      'Sehen, riechen, schmecken',
      'senses_g1_ay',
      `
      2s See | Sehen
      6s Hear | Hören
      10s Smell | Riechen
      14s Taste | Schmecken
      20s I can see you well. | Ich kann dich gut sehen. | ICH DU GUT SEHEN KÖNNEN
      `,
    ),
    normal(
      'NORMAL_Laughing_and_crying',
      'Lachen und weinen',
      'expressions_g1_ay',
      `
      2s Laugh | Lachen | @Face_with_tears_of_joy
      6s Cry | Weinen | @Loudly_crying_face
      10s Smile | Lächeln | @Slightly_smiling_face
      14s Surprised | Überrascht | @Astonished_face
      18s Serious | Ernst
      24s Why are you laughing? | Warum lachst du? | DU LACHEN WARUM
      `,
    ),
    fixed(
      'STATICS_What_eyebrows_say',
      'Was die Brauen verraten',
      'eyebrows_g1_ay',
      `
      2s Wink | Zwinkern | @Winking_face
      6s Doubt | Zweifeln
      `,
      [
        info({
          id: 'eyebrows-ask',
          headlineText: 'Fragen stellst du mit den Brauen',
          textParagraphs: [
            'Hochgezogene Brauen: Ich möchte ein Ja oder ein Nein.',
            'Zusammengezogene Brauen: Ich frage nach dem Wer, Wo oder Warum.',
          ],
          signsToShow: ['Are you deaf?', 'Where do you live?'],
        }),
        ask(
          'Was machen die Brauen bei dieser Frage?',
          'Are you deaf?',
          [['Sie gehen hoch'], ['Sie ziehen sich zusammen']],
          'Sie gehen hoch',
        ),
        teach('Wink'),
        isIt('Wink', 'Sneeze'),
        teach('Doubt'),
        ask('Glaubt sie das wirklich?', 'Doubt', [['Ja, ganz sicher'], ['Nein, sie zweifelt']], 'Nein, sie zweifelt'),
        match('Wink', 'Surprised'),
      ],
    ),
    conversation(
      'CONVO_At_the_optician',
      'Beim Optiker',
      'optician_g1_tb',
      'optician_g2_ay',
      `
      < 2s Can you see the picture? | Kannst du das Bild sehen? | DU BILD SEHEN KÖNNEN
      > 2s No, the picture is too small. | Nein, das Bild ist zu klein. | NEIN BILD KLEIN
      < 8s You need glasses. | Du brauchst eine Brille. | DU BRILLE BRAUCHEN
      > 8s Red glasses, please! | Eine rote Brille, bitte! | BRILLE ROT BITTE
      `,
    ),
  ],
};
