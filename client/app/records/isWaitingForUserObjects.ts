import { gState } from '@/core/gState';

/** While a signed-in learner's records are on their way, screens that need them show that they load. */
export const isWaitingForUserObjects = (): boolean =>
  !!gState.authToken && !gState.userObjectsHaveBeenFetched && !gState.lastObjectFetchFailed;
