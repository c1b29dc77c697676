/*
 * Keeps the order of getLUHs, and throws with it while records load.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';
import { getLUHs } from './getLUHs';

export const getLUsWithHistories = (): (LanguageUnit | undefined)[] => getLUHs().map((history) => history.getLU());
