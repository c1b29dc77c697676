/*
 * Prepares the learner for working life with an office list, a dialogue about a break, and two
 * lessons on interpreters. The word list on interpreters precedes the chat because the chat shows
 * the sign 'Interpreter' and expects it to be recognised. That chat runs straight down except for
 * one question, where the reply decides which comment follows.
 */
import { answer, chat, conversation, normal, option, says, sign, type WrittenModule } from '../writtenLesson';

/**
 * Forward counts steer the question about whom to look at. "Dich" moves 1, to the praise, and that
 * line moves 2, skipping the correction; "Die Dolmetscherin" moves 2, straight to the correction.
 * Both paths then meet at "Und rede ganz normal", so no entry may be added between these without
 * adjusting the counts. Where the German names two forms, as in "Kollege / Kollegin", two = names
 * follow, one for each form.
 */
export const Jobs: WrittenModule = {
  title: 'Arbeit',
  englishTitle: 'Work',
  icon: 'cashier',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_At_work',
      'Im Büro',
      'office_g1_tb',
      `
      2s Colleague | Kollege / Kollegin | =KOLLEGE =KOLLEGIN
      6s Boss | Chef / Chefin | =CHEF =CHEFIN
      10s Office | Büro
      14s Break | Pause
      18s Meeting | Besprechung
      22s When is the break? | Wann ist Pause? | PAUSE WANN
      `,
    ),
    conversation(
      'CONVO_The_coffee_break',
      'Zeit für eine Pause',
      'coffeebreak_g1_tb',
      'coffeebreak_g2_ay',
      `
      < 2s Are you coming for a break? | Kommst du mit in die Pause? | PAUSE DU KOMMEN
      > 2s Wait, I am writing. | Warte, ich schreibe gerade. | WARTEN JETZT ICH SCHREIBEN
      < 6s Would you like a coffee?
      > 8s No, I would like tea. | Nein, ich möchte Tee. | NEIN ICH TEE MÖCHTEN
      < 12s Good, I will wait in the kitchen. | Gut, ich warte in der Küche. | GUT KÜCHE ICH WARTEN
      `,
    ),
    normal(
      'NORMAL_Interpreter_and_appointment',
      'Termin mit Dolmetscherin',
      'appointment_g1_lk',
      `
      2s Interpreter | Dolmetscherin / Dolmetscher | =DOLMETSCHERIN =DOLMETSCHER
      6s Need | Brauchen
      10s Appointment | Termin
      14s Money | Geld | @Money_bag
      18s Earn | Verdienen (Geld)
      24s I need an interpreter. | Ich brauche eine Dolmetscherin. | ICH DOLMETSCHERIN BRAUCHEN
      30s The interpreter is coming tomorrow. | Die Dolmetscherin kommt morgen. | MORGEN DOLMETSCHERIN KOMMEN
      `,
    ),
    chat('CHAT_Interpreters', 'Dolmetschen: Wen schaue ich an?', [
      'Heute geht es um einen Beruf, ohne den mein Alltag viel schwieriger wäre.',
      sign('Interpreter'),
      answer('Dolmetscherin!'),
      'Richtig. Sie dolmetscht zwischen DGS und Deutsch: bei der Ärztin, im Amt, an der Uni oder bei der Arbeit.',
      answer('Wer bezahlt das?'),
      'Bei der Ärztin die Krankenkasse, bei Behörden das Amt. Darauf haben wir ein Recht.',
      answer('Kann das jeder, der gut gebärdet?'),
      'Nein, dafür gibt es ein eigenes Studium. Dauert ein Einsatz lange, kommen sie sogar zu zweit und wechseln sich ab.',
      'Jetzt du: Wir unterhalten uns, und eine Dolmetscherin ist dabei. Wen schaust du an?',
      answer(option('Dich', 1), option('Die Dolmetscherin', 2)),
      says('Genau! Du sprichst ja mit mir.', 2),
      'Das passiert vielen. Schau aber lieber mich an, denn du sprichst ja mit mir.',
      'Und rede ganz normal, ohne „Sag ihr bitte …“. Sie dolmetscht alles.',
      answer('Auch, was ich nur leise vor mich hin murmle?'),
      'Auch das! Dafür erzählt sie nichts weiter, denn sie hat Schweigepflicht.',
      answer('Gut zu wissen!'),
    ]),
  ],
};
