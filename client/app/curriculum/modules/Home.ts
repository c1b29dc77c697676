/*
 * Covers living space, rooms and housework, then ends with a branching chat that asks how the
 * learner likes the app. The chat is one flat array; the branches come from the numbers given to
 * option() and says(), which count how many entries to move forward from the current one.
 * Inserting or removing an entry therefore shifts the targets of jumps that pass over it.
 */
import { answer, chat, conversation, normal, option, says, type WrittenModule } from '../writtenLesson';

/**
 * Count the opening line of the chat as entry 0 and the first answer as entry 1. "Richtig gut!"
 * moves 1 to the rating question at 2, "Ganz gut." moves 4 to the sharing question at 5, "Geht
 * so." moves 8 to the request for feedback at 9, and the last option moves 10 to the farewell at
 * 11. After sharing, says() jumps of 4 from entry 7 and 3 from entry 8 also land on 11, past the
 * feedback question. In the dialogue, U-L-M is hyphenated because the name is spelled letter by
 * letter.
 */
export const Home: WrittenModule = {
  title: 'Zuhause',
  englishTitle: 'Home',
  icon: 'house',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Where_I_live',
      'Wo ich wohne',
      'live_g1_tb',
      `
      2s Live | Wohnen
      6s At home | Zu Hause
      10s Flat | Wohnung
      14s Big | Groß | ~opposites
      18s Small | Klein | ~opposites
      22s Where do you live? | Wo wohnst du? | DU WOHNEN WO
      28s My flat is small. | Meine Wohnung ist klein. | MEIN WOHNUNG KLEIN
      `,
    ),
    conversation(
      'CONVO_The_new_flat',
      'Die neue Wohnung',
      'newflat_g1_tb',
      'newflat_g2_ew',
      `
      < 2s Where do you live now? | Wo wohnst du jetzt? | JETZT DU WOHNEN WO
      > 2s I live in Ulm now. | Ich wohne jetzt in Ulm. | JETZT ICH U-L-M WOHNEN
      < 8s Is your flat big? | Ist deine Wohnung groß? | DEIN WOHNUNG GROSS
      > 8s No, it is small. | Nein, sie ist klein. | NEIN WOHNUNG KLEIN
      < 14s Do you live with your sister? | Wohnst du mit deiner Schwester zusammen? | DU SCHWESTER ZUSAMMEN WOHNEN
      > 14s Yes, we live together. | Ja, wir wohnen zusammen. | JA WIR ZUSAMMEN WOHNEN
      `,
    ),
    normal(
      'NORMAL_Rooms',
      'Küche, Bad und Garten',
      'rooms_g1_tb',
      `
      2s Kitchen | Küche
      6s Bathroom | Badezimmer
      10s Bedroom | Schlafzimmer
      14s Living room | Wohnzimmer
      18s Garden | Garten
      22s Toilet | Toilette | @
      28s Where is the toilet? | Wo ist die Toilette? | TOILETTE WO
      `,
    ),
    normal(
      'NORMAL_Housework',
      'Kannst du mir helfen?',
      'housework_g1_tb',
      `
      2s Cook | Kochen | @Cooking
      6s Clean | Putzen | @Broom
      10s Help | Helfen
      14s Can | Können
      20s Can you help me? | Kannst du mir helfen? | DU HELFEN KÖNNEN
      26s I can cook well. | Ich kann gut kochen. | ICH GUT KOCHEN KÖNNEN
      `,
    ),
    chat(
      'CHAT_Feedback_Share_Rate',
      'Wie gefällt es dir?',
      [
        'Du bist schon richtig weit gekommen! Darf ich dich etwas fragen: Wie gefällt dir das Lernen hier?',
        answer(
          option('Richtig gut!', 1),
          option('Ganz gut.', 4),
          option('Geht so.', 8),
          option('Ich will lieber weiterlernen.', 10),
        ),
        'Das freut mich riesig! Bewertest du die App im Store? So finden uns auch andere.',
        answer(option('Klar, mache ich!', 1, { opensRating: true }), option('Lieber nicht.', 2)),
        says('Tausend Dank! 💛', 1),
        'Kennst du jemanden, der gern mit dir üben würde?',
        answer(
          option('Ja, ich teile die App.', 2, { opensShare: true, addShareIcon: true }),
          option('Gerade nicht.', 1),
        ),
        says('Kein Problem. Zu zweit macht es aber doppelt so viel Spaß.', 4),
        says('Wie schön! Dann könnt ihr zusammen üben.', 3),
        'Danke, dass du ehrlich bist. Was können wir besser machen?',
        answer(option('Ich schreibe es euch.', 1, { pageToOpen: 'SendFeedbackPage' }), option('Vielleicht später.', 1)),
        'Gut, dann weiter zur nächsten Lektion. Bis bald!',
      ],
      { notAvailableWeb: true },
    ),
  ],
};
