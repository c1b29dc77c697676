import type { OnUncaughtError } from './onUncaughtError.types';

declare const ErrorUtils: { setGlobalHandler: OnUncaughtError };

export const onUncaughtError: OnUncaughtError = (handler) => ErrorUtils.setGlobalHandler(handler);
