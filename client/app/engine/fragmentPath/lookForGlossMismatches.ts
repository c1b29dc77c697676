/*
 * Parses each handwritten gloss hole again in the mode that returns a mismatch instead of
 * throwing, and collects the old and new gloss by unit. Other failures are left to
 * leaveOutUnreadable, item by item.
 */
import { getLU } from '@/course/getLU';
import { leaveOutUnreadable } from '@/course/leaveOutUnreadable';
import { toArray } from '@/course/toArray';
import type { LessonVarObj } from './LessonVarObj';
import { parseGlossHole } from './parsers/parseGlossHole';

/** For editors: sentences whose gloss has changed since a hole was written into it. */
export function lookForGlossMismatches(varObj: LessonVarObj): void {
  for (const [luId, values] of Object.entries(varObj.lesson.getHandcraftedStuff() ?? {})) {
    for (const item of toArray(values?.glossHole) ?? []) {
      leaveOutUnreadable(varObj.lesson, `glossHole, ${luId}`, () => {
        const unit = getLU(luId);
        if (!unit) throw new Error(`There is no "${luId}"`);
        const result = parseGlossHole(item, unit, true);
        if (!('glossMismatch' in result)) return;
        // With several outdated holes for one unit, the last one is kept.
        varObj.luId_glossMismatch.set(luId, `👴 ${result.correctAnswer}\n 🆕 ${result.taskLuGloss}`);
      });
    }
  }
}
