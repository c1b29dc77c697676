import { confirm } from '@/platform/alert';
import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';

/** "do full reset" and "do full reset!" are typed within a second: what waited meanwhile counts as answered. */
const REST_MS = 1000;

let isAsking = false;

/** Resolves with whether the learner agreed. While a question is open, further ones are dropped. */
export async function askOnce(question: TextId): Promise<boolean> {
  if (isAsking) return false;
  isAsking = true;
  try {
    return await confirm(transText(question), { yes: transText('OK'), no: transText('Cancel') });
  } finally {
    setTimeout(() => {
      isAsking = false;
    }, REST_MS);
  }
}
