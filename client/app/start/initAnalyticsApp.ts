import { getAnalyticsKey } from '@/analytics/getAnalyticsKey';
import { loadCode } from '@/core/loadCode';
import { logToDevConsole } from '@/core/logToDevConsole';
import { report } from '@/core/report';
import { settings } from '@/core/settings';

/** Starts the services that tell the makers how the app is used, shortly after the start. Without a key not even their code comes. */
export function initAnalyticsApp(): void {
  if (!getAnalyticsKey() && !settings.clarityIdAndroid) return;
  setTimeout(async () => {
    try {
      logToDevConsole('initAnalyticsApp start');
      const { startAnalytics } = await loadCode(() => import('@/analytics/startAnalytics'));
      await startAnalytics();
      logToDevConsole('initAnalyticsApp end');
    } catch (error) {
      report('8f1c50ad7e', error);
    }
  }, 50);
}
