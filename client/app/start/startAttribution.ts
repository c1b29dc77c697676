/*
 * Loads the Adjust library, sets it up with callbacks that log what it reports, and starts it; a
 * second exported function shuts it down again. Both do nothing when settings turn Adjust off or
 * hold no id.
 */
import { isDevMode } from '@/core/isDevMode';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { loadAdjust } from '@/platform/adjust';
import { getAdjustId } from './getAdjustId';

/** Starts the service that tells where installations come from, when the edition has a token for it. */
export function startAttribution(): void {
  if (settings.turnOffAdjust || !settings.adjustId) return;
  start(settings.adjustId).catch((error) => report('startAttribution', error));
  // This timer runs on its own and doesn't wait for start, which may still be loading or may have
  // failed by then.
  setTimeout(() => getAdjustId().catch((error) => report('getAdjustId', error)), 5000);
}

async function start(appToken: string): Promise<void> {
  const library = await loadAdjust();
  if (!library) return;
  const { Adjust, AdjustConfig } = library;
  const comment = isDevMode ? 'EnvironmentSandbox' : 'EnvironmentProduction';
  const config = new AdjustConfig(appToken, AdjustConfig[comment]);
  // The id is fixed when the callback is set, the params come with each call. The logger is looked
  // up at call time, so one registered later is still used, and without one nothing is logged.
  const log = (id: string) => (params: object) =>
    registry.logLogEvent?.({ typeOfThing: 'Adjust, callback-listener', comment, id, params: { ...params } });
  config.setAttributionCallback(log('Attribution'));
  config.setEventTrackingSucceededCallback(log('Event Tracking Succeeded'));
  config.setEventTrackingFailedCallback(log('Event Tracking Failed'));
  config.setSessionTrackingSucceededCallback(log('Session Tracking Succeeded'));
  config.setSessionTrackingFailedCallback(log('Session Tracking Failed'));
  config.setDeferredDeeplinkCallback(log('Deferred Deeplink'));
  config.setSkanUpdatedCallback(log('Conversion Value Updated'));
  config.setLogLevel(AdjustConfig.LogLevelVerbose);
  Adjust.initSdk(config);
  Adjust.enable();
}

export function stopAttribution(): void {
  if (settings.turnOffAdjust || !settings.adjustId) return;
  loadAdjust().then(
    (library) => library?.Adjust.componentWillUnmount(),
    (error) => report('stopAttribution', error),
  );
}
