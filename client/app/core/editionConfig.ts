import { germany } from './edition/germany';

/** The edition that this build is made for. Read directly only where later overwrites of `settings` must not count. */
export const editionConfig = germany;
