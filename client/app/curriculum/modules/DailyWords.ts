/*
 * Puts together everyday vocabulary with advice on communicating, using nearly the full range of
 * lesson builders. Rows feed the word lists and the dialogue, whereas the fixed lessons spell out
 * their own sequence of info, teach, match, isIt and ask steps. What links these parts is the
 * English text of a sign, which acts as its key, including punctuation: "Again, please." is
 * written with its comma and full stop wherever it is used.
 */
import {
  answer,
  ask,
  chat,
  conversation,
  fixed,
  info,
  isIt,
  match,
  normal,
  teach,
  type WrittenModule,
} from '../writtenLesson';

/**
 * When an answer offers several plain strings, the replies carry no step numbers and lead to the
 * same next line, so that line has to suit each of them, as "beides ist richtig" does. An info
 * step names one sign in signToShow or a list in signsToShow. Giving isIt the same name twice, as
 * with Phone, makes the shown sign and the asked sign agree. The nested arrays in ask group the
 * options: Schlüssel sits in the first group, and the last argument repeats it exactly. In the
 * kitchen dialogue "> 6s" follows "< 8s", since each side counts its own seconds.
 */
export const DailyWords: WrittenModule = {
  title: 'Alltag',
  englishTitle: 'Daily words',
  icon: 'toaster',
  needsLogIn: true,
  lessons: [
    chat('CHAT_How_to_get_attention', 'Huhu, schau mal!', [
      'Stell dir vor, du willst mir etwas erzählen, und ich schaue gerade aus dem Fenster. Rufen hilft nicht. Was machst du?',
      answer('Ich winke.', 'Ich tippe dir auf die Schulter.'),
      'Prima, beides ist richtig! Ein leichtes Tippen auf Schulter oder Oberarm ist ganz normal und überhaupt nicht unhöflich.',
      answer('Und wenn du weit weg bist?'),
      'Dann schalte das Licht kurz aus und an. Oder stampfe auf den Holzboden, das spüre ich.',
      answer('Clever! Und woran merkst du, dass es klingelt?'),
      'Bei mir zu Hause blitzt eine Lampe, wenn jemand an der Tür ist. Mein Wecker rüttelt am Kissen.',
      answer('Das wusste ich nicht. Danke, Lena!'),
    ]),
    fixed('STATICS_Please_sign_again', 'Nicht verstanden? Kein Problem!', 'signagain_g1_lk', '', [
      info({
        id: 'ask-again',
        headlineText: 'Frag ruhig nach',
        textParagraphs: ['Niemand versteht am Anfang alles. Mit diesem Satz bittest du um eine Wiederholung.'],
        signToShow: 'Again, please.',
      }),
      info({
        id: 'ask-for-slow',
        headlineText: 'Zu schnell?',
        textParagraphs: ['Sag es einfach! Die meisten Gehörlosen gebärden gern langsamer für dich.'],
        signToShow: 'Slow',
      }),
      info({
        id: 'do-not-just-nod',
        headlineText: 'Nicke nicht einfach',
        textParagraphs: [
          'Nicken heißt: Ich habe verstanden.',
          'Wenn das nicht stimmt, zeig es lieber. So kommt ihr schneller ins Gespräch.',
        ],
        signsToShow: ['I do not understand.', 'Sorry'],
        showCaptions: true,
      }),
      ask(
        'Jemand gebärdet zu schnell. Was bedeutet diese Antwort?',
        'Again, please.',
        [['Bitte noch einmal'], ['Bitte warte']],
        'Bitte noch einmal',
      ),
    ]),
    normal(
      'NORMAL_Eat_and_drink',
      'Essen und trinken',
      'eatdrink_g1_lk',
      `
      2s Eat | Essen | @Fork_and_knife
      6s Drink | Trinken | @Cup_with_straw
      10s Would like | Möchten
      14s Water | Wasser | @Droplet
      18s Coffee | Kaffee | @Hot_beverage
      22s Bread | Brot | @
      28s I would like to drink water. | Ich möchte Wasser trinken. | ICH WASSER TRINKEN MÖCHTEN
      `,
    ),
    conversation(
      'CONVO_In_the_kitchen',
      'Ein Kaffee in der Küche',
      'kitchen_g1_tb',
      'kitchen_g2_lk',
      `
      < 2s Would you like a coffee? | Möchtest du einen Kaffee? | DU KAFFEE MÖCHTEN
      > 2s Yes, please. | Ja, bitte. | JA BITTE
      < 8s Would you like to eat some bread? | Möchtest du Brot essen? | DU BROT ESSEN MÖCHTEN
      > 6s No, thank you. | Nein, danke. | NEIN DANKE
      `,
    ),
    normal(
      'NORMAL_My_day',
      'Mein Tag',
      'myday_g1_lk',
      `
      2s Sleep | Schlafen | @Sleeping_face
      6s Get up | Aufstehen
      10s Work | Arbeiten | @Briefcase
      14s Go | Gehen
      18s Now | Jetzt
      24s I am going to sleep now. | Ich gehe jetzt schlafen. | JETZT ICH SCHLAFEN
      `,
    ),
    fixed(
      'STATICS_Things_in_your_bag',
      'Was ist in der Tasche?',
      'bag_g1_lk',
      `
      2s Bag | Tasche | @Handbag
      6s Key | Schlüssel | @
      10s Phone | Handy | @Mobile_phone
      `,
      [
        teach('Bag'),
        teach('Key'),
        match('Bag', 'Key'),
        teach('Phone'),
        isIt('Phone', 'Phone'),
        ask(
          'Was sucht sie?',
          'Key',
          [
            ['Schlüssel', 'Handy'],
            ['Tasche', 'Buch'],
          ],
          'Schlüssel',
        ),
        match('Phone', 'Bag'),
      ],
    ),
  ],
};
