import type { OnUncaughtError } from './onUncaughtError.types';

/** A page goes on after any error, so none is fatal. */
export const onUncaughtError: OnUncaughtError = (handler) => {
  window.addEventListener('error', (event) => handler(event.error ?? event.message, false));
  window.addEventListener('unhandledrejection', (event) => handler(event.reason, false));
};
