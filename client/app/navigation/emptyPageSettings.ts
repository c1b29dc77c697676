import { PageSettings } from './PageSettings';

/** For pages that draw everything themselves. */
export const emptyPageSettings = new PageSettings({});
