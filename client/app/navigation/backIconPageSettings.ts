import { PageSettings } from './PageSettings';

/** For pages that draw everything themselves but the way back. */
export const backIconPageSettings = new PageSettings({ topBar: { showBackIcon: true } });
