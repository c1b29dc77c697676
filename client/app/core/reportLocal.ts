import { getErrorJson } from './getErrorJson';
import { isDevUser } from './isDevUser';
import { logToDevConsole } from './logToDevConsole';
import { registry } from './registry';
import { setFlashMessage } from './setFlashMessage';

declare module './registry' {
  interface Registry {
    reportLocal: typeof reportLocal;
  }
}

/** Shows values to developers, on the screen itself. For everyone else it does nothing. */
export function reportLocal(...values: unknown[]): void {
  if (!isDevUser()) return;
  const text = getErrorJson(values, 2);
  logToDevConsole(text);
  setFlashMessage(text, 2000);
}
registry.reportLocal = reportLocal;
