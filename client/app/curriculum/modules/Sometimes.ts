/*
 * Teaches how often and in what order things happen, then forgetting and being late, and ends with
 * a dialogue built on such words. A gloss may be shorter than its German sentence: in NEIN
 * MANCHMAL nothing stands for "nur", and the sequence is No, Sometimes.
 */
import { conversation, normal, type WrittenModule } from '../writtenLesson';

/**
 * Remember needs =ERINNERN because its German text would otherwise give SICH-ERINNERN. Too late
 * and Every day rely on the default, which turns spaces into hyphens: ZU-SPÄT, JEDEN-TAG. Not yet
 * is defined at 14s in the second lesson, and its bare line in the dialogue only adds a clip.
 */
export const Sometimes: WrittenModule = {
  title: 'Manchmal',
  englishTitle: 'Sometimes',
  icon: 'clock',
  needsLogIn: true,
  lessons: [
    normal(
      'NORMAL_Always_and_never',
      'Immer, manchmal, nie',
      'frequency_g1_lk',
      `
      2s Always | Immer | ~frequency
      6s Sometimes | Manchmal | ~frequency
      10s Rarely | Selten | ~frequency
      14s Never | Nie | ~frequency
      18s Every day | Jeden Tag | ~frequency
      24s I drink coffee every day. | Ich trinke jeden Tag Kaffee. | JEDEN-TAG ICH KAFFEE TRINKEN
      `,
    ),
    normal(
      'NORMAL_First_and_then',
      'Zuerst, dann, fertig',
      'order_g1_lk',
      `
      2s First | Zuerst
      6s Then | Dann
      10s Already | Schon
      14s Not yet | Noch nicht
      18s Finished | Fertig
      22s I am finished. | Ich bin fertig. | ICH FERTIG
      `,
    ),
    normal(
      'NORMAL_Forgetting_and_remembering',
      'Vergessen und erinnern',
      'memory_g1_lk',
      `
      2s Forget | Vergessen | ~opposites
      6s Remember | Sich erinnern | ~opposites =ERINNERN
      10s Begin | Anfangen
      14s Too late | Zu spät
      20s I often forget my key. | Ich vergesse oft meinen Schlüssel. | ICH OFT MEIN SCHLÜSSEL VERGESSEN
      `,
    ),
    conversation(
      'CONVO_Late_again',
      'Schon wieder zu spät',
      'lateagain_g1_ay',
      'lateagain_g2_jm',
      `
      < 2s Are you finished? | Bist du fertig? | DU FERTIG
      > 2s Not yet
      < 8s You are always late! | Du bist immer zu spät! | DU IMMER ZU-SPÄT
      > 8s No, only sometimes. | Nein, nur manchmal. | NEIN MANCHMAL
      `,
    ),
  ],
};
