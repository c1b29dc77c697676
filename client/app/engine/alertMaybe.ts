import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { setFlashMessage } from '@/core/setFlashMessage';
import { settings } from '@/core/settings';
import { alert } from '@/platform/alert';
import { plainText } from '@/texts/plainText';
import type { TextValue } from '@/texts/TextValue';

declare module '@/core/registry' {
  interface Registry {
    alertMaybe: typeof alertMaybe;
  }
}

const SHORT_MS = 1500;

/** Shows a text until it is confirmed; while the app plays by itself, which nobody confirms, in passing. */
export async function alertMaybe(value: TextValue): Promise<void> {
  const text = plainText(value);
  if (gState.playthroughMode || settings.playthroughTurnedOff) setFlashMessage(`[alert] ${text}`, SHORT_MS);
  else await alert(text);
}
registry.alertMaybe = alertMaybe;
