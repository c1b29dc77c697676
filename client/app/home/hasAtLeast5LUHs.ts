import { registry } from '@/core/registry';
import { getLUHs } from '@/records/getLUHs';

/** Whether the learner has met enough signs to practise. Throws while the records are on their way. */
export const hasAtLeast5LUHs = (): boolean => getLUHs().length >= 5;
registry.hasAtLeast5LUHs = hasAtLeast5LUHs;
