import { getLU } from '@/course/getLU';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { perRun } from '@/course/resetCaches';
import { getLUsWithHistories } from '@/records/getLUsWithHistories';
import { easyWrongTexts, getShownWrongText } from '@/tasks/easyWrongTexts';
import { getIfOutOfPlace } from '@/tasks/getIfOutOfPlace';
import type { EntryObj, LessonVarObj } from './LessonVarObj';
import { strLooksLikeFingerspellingContained } from './strLooksLikeFingerspellingContained';

interface Params {
  varObj: LessonVarObj;
  entryObj: EntryObj;
  learnLu: LanguageUnit;
}

/** How often each wrong text came in this run of the app. */
const getTimesChosen = perRun(() => new Map<string, number>());

/** A wrong text for the first guess of a new sign: one that the learner can rule out, and not always the same. */
export function getInstructionAlternative({ varObj, entryObj, learnLu }: Params): string {
  const known = getLUsWithHistories().flatMap((unit) =>
    unit && !getIfOutOfPlace(unit) ? (unit.getTranslation() ?? []) : [],
  );
  const points = getPoints(learnLu, [
    { texts: getEasyAlternative(learnLu), basePoints: 15 },
    { texts: easyWrongTexts, basePoints: 5 },
    { texts: getTextsIntroducedBefore(entryObj, varObj), basePoints: 10 },
    { texts: known, basePoints: 5 },
  ]);
  const timesChosen = getTimesChosen();
  const isVeryFirst = !timesChosen.size && !known.length && points.has('Hello');
  const best = [...points].reduce((a, b) => (b[1] > a[1] ? b : a), ['', Number.NEGATIVE_INFINITY])[0];
  const chosen = isVeryFirst ? 'Hello' : best;
  if (!chosen) throw new Error(`b3f80d16ce, ${learnLu.id}`);
  timesChosen.set(chosen, (timesChosen.get(chosen) ?? 0) + 1);
  entryObj.easyAlternative = chosen;
  entryObj.easyAlternativeIsLuh = known.includes(chosen);
  return chosen;
}

/** The points of each text that is no right answer. The first source of a text counts. */
function getPoints(learnLu: LanguageUnit, sources: { texts: readonly string[]; basePoints: number }[]) {
  const isSpelt = strLooksLikeFingerspellingContained(learnLu);
  const length = learnLu.getTranslation()?.length ?? 0;
  const points = new Map<string, number>();
  for (const { texts, basePoints } of sources) {
    for (const text of texts) {
      if (points.has(text) || learnLu.isDeemedCorrect(getShownWrongText(text))) continue;
      if (!isSpelt && strLooksLikeFingerspellingContained(text)) continue;
      const tooOften = 5 * Math.sqrt(getTimesChosen().get(text) ?? 0);
      points.set(text, basePoints + Math.random() * 2 - Math.abs(text.length - length) - tooOften);
    }
  }
  return points;
}

/** The content names the unit by its id. */
function getEasyAlternative(learnLu: LanguageUnit): string[] {
  const easy = learnLu.getEasyAlternative();
  const text = typeof easy === 'string' && easy ? getLU(easy)?.getTranslation() : undefined;
  return text ? [text] : [];
}

function getTextsIntroducedBefore(entryObj: EntryObj, { entryArr }: LessonVarObj): string[] {
  const before = entryArr.slice(0, entryArr.indexOf(entryObj));
  return before.flatMap(({ isInstruction, learnLu }) => (isInstruction && learnLu.getTranslation()) || []);
}
