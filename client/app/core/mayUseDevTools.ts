import { editionConfig } from './editionConfig';
import { getServerRoot } from './getServerRoot';
import { isDevUser } from './isDevUser';

/** Whether the app belongs to the server where the edition tries things out. */
export const isOnDevServer = (): boolean => getServerRoot() === editionConfig.devServerRoot;

const isOnLocalhost = () => /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:|$)/.test(getServerRoot());

/**
 * Whether typed commands, the players and the full reset are there at all: for developers everywhere, and for everyone
 * on developers' own servers. In the published app a learner who hears of them finds nothing.
 */
export const mayUseDevTools = (): boolean => isDevUser() || isOnDevServer() || isOnLocalhost();
