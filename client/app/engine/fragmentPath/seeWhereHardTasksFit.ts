import type { LessonVarObj } from './LessonVarObj';

/** Sentences with as many signs as the second longest make hard tasks. */
export function seeWhereHardTasksFit(varObj: LessonVarObj): void {
  const counts: number[] = [];
  for (const record of varObj.taskLuStuffArr) {
    const glossLUs = record.taskLu.getGlossLUs();
    if (!glossLUs) continue;
    record.glossLUsCount = Object.keys(glossLUs).length;
    counts.push(record.glossLUsCount);
  }
  counts.sort((a, b) => a - b);
  varObj.specifySignSequence_minLengthHard = counts.at(-2) ?? counts.at(-1) ?? 0;
}
