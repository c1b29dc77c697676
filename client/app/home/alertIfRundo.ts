/*
 * Sends a prefixed flash message where getIfRundo says so, and puts the function into the shared
 * registry as the module loads.
 */
import { getIfRundo } from '@/core/getIfRundo';
import { registry } from '@/core/registry';
import { setFlashMessage } from '@/core/setFlashMessage';

declare module '@/core/registry' {
  interface Registry {
    alertIfRundo: typeof alertIfRundo;
  }
}

/** Shows a text to the lead developer alone. */
export function alertIfRundo(text: string, ms: number): void {
  if (getIfRundo()) setFlashMessage(`Rundo-msg: ${text}`, ms);
}
registry.alertIfRundo = alertIfRundo;
