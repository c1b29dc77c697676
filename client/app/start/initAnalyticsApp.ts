import { loadCode } from '@/core/loadCode';
import { logToDevConsole } from '@/core/logToDevConsole';
import { report } from '@/core/report';

/** Makes the analytics client, shortly after the start. */
export function initAnalyticsApp(): void {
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
