/*
 * Teaches basic replies, names and question words, and mixes in two chats about how signing works.
 * Unlike Time or Travel, the module sets needsLogIn to false. Glosses in other modules rest on its
 * units: WANN, WO, WAS, NICHT, BITTE and MEIN are defined here, so changing one of these German
 * texts also changes which sentences find their signs.
 */
import { answer, chat, normal, option, says, sign, type WrittenModule } from '../writtenLesson';

/**
 * The numbers in the body language chat fit steps forward: Hochziehen with 1 leads to the next
 * message, "Genau!", whose own 2 skips "Fast!", and Zusammenziehen with 2 leads straight to
 * "Fast!". Both ways meet at the question about saying no, so a message added in between means
 * counting again. In the chat on sign names, two answers without numbers share the message that
 * follows. "My name is" loses its … in alsoDeemedCorrect and counts as a sentence through its
 * gloss MEIN NAME.
 */
export const UsefulSigns: WrittenModule = {
  title: 'Nützliches',
  englishTitle: 'Useful signs',
  icon: 'questions',
  needsLogIn: false,
  lessons: [
    normal(
      'NORMAL_Yes_and_no',
      'Ja, nein, bitte',
      'yesno_g1_lk',
      `
      2s Yes | Ja | ~opposites
      6s No | Nein | ~opposites
      10s Please | Bitte | ~greetings
      14s Sorry | Entschuldigung
      18s Maybe | Vielleicht
      `,
    ),
    normal(
      'NORMAL_I_do_not_understand',
      'Noch einmal, bitte',
      'understand_g1_lk',
      `
      2s Understand | Verstehen
      6s Not | Nicht
      12s I do not understand. | Ich verstehe nicht. | ICH VERSTEHEN NICHT
      16s Again | Noch einmal
      20s Slow | Langsam | ~opposites
      26s Again, please. | Bitte noch einmal. | NOCH-EINMAL BITTE
      `,
    ),
    chat('CHAT_Body_language', 'Der ganze Körper spricht', [
      'Hallo, da bin ich wieder! Heute geht es um alles, was keine Hand ist.',
      answer('Was denn noch?'),
      'Brauen, Mund, Kopf und Oberkörper. Sie gehören zur Grammatik der DGS. Was mache ich wohl bei „Kommst du?“ mit den Brauen?',
      answer(option('Hochziehen', 1), option('Zusammenziehen', 2)),
      says('Genau! So weiß mein Gegenüber, dass ich ein Ja oder Nein hören möchte.', 2),
      'Fast! Bei Ja-Nein-Fragen gehen sie hoch. Zusammen gehen sie bei Fragen mit „wer“, „wo“ oder „warum“.',
      answer('Und wenn ich nein sagen will?'),
      'Dann schüttelst du beim Gebärden den Kopf. Das allein kann einen Satz schon verneinen.',
      answer('Dann übe ich vor dem Spiegel.'),
      'Gute Idee, das machen viele am Anfang. Viel Spaß!',
    ]),
    normal(
      'NORMAL_What_is_your_name',
      'Wie heißt du?',
      'name_g1_lk',
      `
      2s Name | =NAME
      6s My | Mein | ~pronouns
      10s Your | Dein | ~pronouns
      14s What | Was
      18s What is your name? | Wie heißt du? | DEIN NAME WAS
      22s My name is | Mein Name ist … | MEIN NAME
      `,
    ),
    chat('CHAT_Sign_names', 'Ein Name aus einer Gebärde', [
      'Diese Gebärde kennst du schon:',
      sign('Name'),
      answer('Klar, „Name“!'),
      'Genau. Deinen könntest du mit den Fingern buchstabieren, aber das dauert. Deshalb haben wir Gebärdennamen.',
      answer('Wie sehen die aus?'),
      'Sie passen zu etwas, das jemand hat oder oft tut: Locken, ein Grübchen, ein lautes Lachen. Meiner ist „Lächeln“.',
      answer('Ich suche mir gleich einen aus!', 'Wie bekomme ich einen?'),
      'Gebärdennamen gibt man sich meist nicht selbst. Andere Gehörlose schenken dir einen, wenn sie dich besser kennen.',
      answer('Dann bin ich gespannt.'),
    ]),
    normal(
      'NORMAL_Question_words',
      'Wer, wo, wann, warum?',
      'questions_g1_lk',
      `
      2s Who | Wer
      6s Where | Wo
      10s When | Wann
      14s Why | Warum
      18s How | Wie
      22s Who are you? | Wer bist du? | DU WER
      `,
    ),
  ],
};
