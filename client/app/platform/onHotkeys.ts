import type { OnHotkeys } from './onHotkeys.types';

/** Phones have none. */
export const onHotkeys: OnHotkeys = () => () => {};
