import { getContentData } from './getContentData';

/** Retired unit ids and the ids that replaced them. */
export const getOldLuIds = () => getContentData().oldLuIds;
