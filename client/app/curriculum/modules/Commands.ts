import { answer, chat, conversation, normal, type WrittenModule } from '../writtenLesson';

/** React Native keeps the name "Commands" for itself. */
export const CommandsModule: WrittenModule = {
  title: 'Aufforderungen',
  englishTitle: 'Commands',
  icon: 'questions',
  needsLogIn: true,
  lessons: [
    chat('CHAT_How_to_be_polite', 'Kurz und trotzdem freundlich', [
      'Heute lernst du kurze Sätze wie „Komm!“ oder „Warte!“. Klingt das für dich unhöflich?',
      answer('Ein bisschen schon.', 'Nein, gar nicht.'),
      'In der DGS sagt dein Gesicht, wie es gemeint ist. Mit einem Lächeln wird aus „Komm!“ eine Einladung.',
      answer('Und wenn ich böse schaue?'),
      'Dann komme ich lieber nicht! 😄 Nimm „Bitte“ dazu, wenn du sichergehen willst.',
    ]),
    normal(
      'NORMAL_Come_and_look',
      'Komm, schau mal!',
      'commands_g1_jm',
      `
      2s Come | Kommen
      6s Look | Schauen | @Eyes
      10s Wait | Warten
      14s Sit | Sitzen / Sich setzen
      18s Please wait. | Bitte warte. | WARTEN BITTE
      `,
    ),
    conversation(
      'CONVO_Wait_for_me',
      'Warte auf mich!',
      'waitforme_g1_jm',
      'waitforme_g2_ew',
      `
      < 2s Come, we are going now. | Komm, wir gehen jetzt. | KOMMEN JETZT WIR GEHEN
      > 2s Please wait.
      < 6s Why should I wait? | Warum soll ich warten? | ICH WARTEN WARUM
      > 8s Where is my key? | Wo ist mein Schlüssel? | MEIN SCHLÜSSEL WO
      < 12s Your key is in the kitchen. | Dein Schlüssel ist in der Küche. | KÜCHE DEIN SCHLÜSSEL
      > 12s Thank you
      `,
    ),
    normal(
      'NORMAL_Open_and_close',
      'Auf und zu',
      'openclose_g1_jm',
      `
      2s Door | Tür | @
      6s Window | Fenster | @
      10s Open | Öffnen | ~opposites
      14s Close | Schließen | ~opposites
      20s Please close the door. | Bitte schließ die Tür. | TÜR SCHLIESSEN BITTE
      `,
    ),
    normal(
      'NORMAL_Careful_and_quick',
      'Vorsicht, nicht so schnell!',
      'commands_g2_jm',
      `
      2s Careful | Vorsicht | @Warning
      6s Stop | Stopp | @Stop_sign
      10s Fast | Schnell | ~opposites
      16s Allowed | Erlaubt / Dürfen | ~opposites =ERLAUBT =DÜRFEN
      20s Forbidden | Verboten | ~opposites
      26s Please come quickly. | Bitte komm schnell. | SCHNELL KOMMEN BITTE
      `,
    ),
  ],
};
