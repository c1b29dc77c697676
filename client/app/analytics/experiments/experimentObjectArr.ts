import type { ExperimentObj } from './ExperimentObj';

/** None runs in this edition. */
export const experimentObjectArr: ExperimentObj[] = [];
