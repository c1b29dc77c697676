import type { OnUncaughtError } from './onUncaughtError.types';

declare const ErrorUtils: { setGlobalHandler: OnUncaughtError };

/** The phones' script engine. It keeps to itself what fails in a promise, unless it is asked. */
interface Engine {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled: (id: number, error: unknown) => void;
  }): void;
}

export const onUncaughtError: OnUncaughtError = (handler) => {
  ErrorUtils.setGlobalHandler(handler);
  (globalThis as { HermesInternal?: Engine }).HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, error) => handler(error, false),
  });
};
