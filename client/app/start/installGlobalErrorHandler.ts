/*
 * Passes uncaught errors on to the crash report and the server log, and shows a short message in
 * development mode. What it calls comes from the registry with optional calls, so an error that
 * comes before those functions are registered does no harm.
 */
import { getErrorJson } from '@/core/getErrorJson';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { registry } from '@/core/registry';
import { onUncaughtError } from '@/platform/onUncaughtError';

const MOST_PER_RUN = 10;
let count = 0;

export const installGlobalErrorHandler = () => onUncaughtError(globalErrorHandler);

/** Reports an error that nobody caught. The app goes on. */
export function globalErrorHandler(error: unknown, isFatal?: boolean): void {
  // Counted before anything that can fail, so failing reports use up the limit, too. Calls 1 to 10
  // are handled; the 11th returns here, without a message in development mode either.
  count += 1;
  if (count > MOST_PER_RUN) return;
  try {
    const kind = isFatal ? 'GH-F: ' : 'GH-NF: ';
    registry.report?.(kind + String(error), error);
    const { userEmail } = gState;
    registry.logToServer?.({
      type: 'Global error-handler',
      message: kind + getDescription(error),
      ...(userEmail && { userEmail }),
      params: { ...registry.getDiagnosticParams?.() },
    });
  } catch {
    // There is nobody left to tell.
  }
  if (isDevMode) {
    try {
      registry.setFlashMessage?.('Something went wrong', 4500);
    } catch {
      // As above.
    }
  }
}

/** "LessonPage L7 {}" */
function getDescription(error: unknown): string {
  const { activePage, activeLesson } = gState;
  return [activePage, activeLesson?.id, getErrorJson(error)].filter(Boolean).join(' ');
}
