/*
 * Defines the module on regional differences in signing, moving from a branching chat to word
 * lists and a dialogue about how a sign differs by place. The chat relies on the position of its
 * entries, because replies and lines can jump ahead by a number. The lists then provide the words
 * for the dialogue, such as Munich, Different and Sign, so they need to stay in front of it.
 */
import { answer, chat, conversation, normal, option, says, sign, type WrittenModule } from '../writtenLesson';

/**
 * Jumps count from the entry that holds them. At the weekday question, entry 3, the right reply
 * goes 1 ahead to entry 4, and the other goes 2 ahead to entry 5. Entry 4 then jumps 2 to the sign
 * at entry 6, so the correction at entry 5 is not shown after a correct reply. Near the end, 3
 * leads from entry 14 to 17, past the advice on which sign to learn. Inserting an entry inside
 * such a span shifts the target. "Where do you come from?" is given in English alone and has its
 * German and gloss in Countries.
 */
export const Dialect: WrittenModule = {
  title: 'Dialekte',
  englishTitle: 'Dialects',
  icon: 'questions',
  needsLogIn: true,
  lessons: [
    chat('CHAT_Dialects', 'Hamburg gebärdet anders', [
      'Sag mal, sprichst du eigentlich Dialekt?',
      answer('Na klar!', 'Höchstens ein bisschen.'),
      'Wir Gehörlosen haben auch Dialekte. Was meinst du: Welche Gebärden sind von Ort zu Ort verschieden?',
      answer(option('Die Wochentage', 1), option('„Haus“ und „Buch“', 2)),
      says('Stimmt! Bei den Wochentagen geht es richtig bunt zu.', 2),
      'Die sind so bildhaft, dass man sie überall versteht. Bunt geht es aber bei den Wochentagen zu.',
      sign('Sunday'),
      'So gebärde ich „Sonntag“. In einer anderen Stadt siehst du vielleicht etwas ganz anderes.',
      answer('Woher kommt das?'),
      'Vor allem von den Gehörlosenschulen. Viele Kinder wohnten dort, und jede Schule hatte ihre eigenen Gebärden.',
      answer('Und die sind geblieben?'),
      'Ja, viele bis heute. Für ein Wörterbuch hat die Universität Hamburg über 300 Menschen aus ganz Deutschland gefilmt.',
      answer('Verstehen sich denn alle?'),
      'Meistens schon. Das Mundbild und der Rest des Satzes helfen.',
      answer(option('Welche Gebärde soll ich denn lernen?', 1), option('Dann frage ich einfach nach.', 3)),
      'Fang mit den Gebärden hier an. Und schau, wie die Gehörlosen bei dir in der Nähe gebärden.',
      answer('Das mache ich.'),
      'Wenn du unsicher bist, frag: „Wie gebärdest du das?“ Den Satz lernst du gleich.',
      answer('Auf geht’s!'),
    ]),
    normal(
      'NORMAL_German_cities',
      'Berlin, Hamburg, München',
      'cities_g1_lk',
      `
      2s City | Stadt | @Cityscape
      6s Berlin | #cities
      10s Hamburg | #cities
      14s Munich | München | #cities
      18s Cologne | Köln | #cities
      22s Leipzig | #cities
      28s I live in Berlin. | Ich wohne in Berlin. | ICH BERLIN WOHNEN
      `,
    ),
    normal(
      'NORMAL_Same_or_different',
      'Gleich oder anders?',
      'dialect_g1_lk',
      `
      2s Sign | Gebärden / Gebärde
      6s Same | Gleich (dasselbe) | ~opposites
      10s Different | Anders | ~opposites
      14s Mean | Bedeuten
      20s How do you sign that? | Wie gebärdest du das? | DU GEBÄRDEN WIE
      `,
    ),
    conversation(
      'CONVO_How_do_you_sign_Sunday',
      'Wie gebärdest du „Sonntag“?',
      'signsunday_g1_tb',
      'signsunday_g2_ay',
      `
      < 2s Where do you come from?
      > 2s I come from Munich. | Ich komme aus München. | ICH MÜNCHEN KOMMEN
      < 8s How do you sign Sunday? | Wie gebärdest du „Sonntag“? | DU SONNTAG GEBÄRDEN WIE
      > 8s We sign it differently. | Wir gebärden es anders. | WIR ANDERS GEBÄRDEN
      < 12s Again, please.
      > 12s Sunday
      < 18s Thank you, now I understand. | Danke, jetzt verstehe ich. | DANKE JETZT ICH VERSTEHEN
      `,
    ),
    normal(
      'NORMAL_North_and_south',
      'Norden, Süden, Osten, Westen',
      'regions_g1_lk',
      `
      2s North | Norden | #regions
      6s South | Süden | #regions
      10s East | Osten | #regions
      14s West | Westen | #regions
      18s Village | Dorf
      24s Munich is in the south. | München liegt im Süden. | MÜNCHEN SÜDEN
      `,
    ),
  ],
};
