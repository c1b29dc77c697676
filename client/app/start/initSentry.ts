import { libraryLoadQueue } from '@/core/libraryLoadQueue';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { reportProblem } from '@/core/reportProblem';
import { settings } from '@/core/settings';
import { isAndroid, isIos } from '@/platform/os';

/** Starts the crash reporter where the edition has an address for it, and sends what went wrong before. */
export async function initSentry(): Promise<void> {
  const dsn = getSentryDsn();
  if (!dsn) return;
  try {
    const { CrashReporterClient } = await import('./CrashReporterClient');
    registry.sentryLibrary = new CrashReporterClient(dsn, String(settings.codeDateMs));
    for (const [problem] of libraryLoadQueue.reportProblem.splice(0)) reportProblem(problem!);
  } catch (error) {
    report('initSentry', error);
  }
}

export function getSentryDsn(): string {
  const { ios, android, web } = settings.sentryDsn;
  if (isIos) return ios;
  return isAndroid ? android : web;
}
