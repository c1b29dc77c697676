/*
 * Builds a gloss-hole task from one unit. A unit found among the sentences with references is
 * itself the sentence, and one of its replaceable signs is picked. Otherwise the unit is the
 * missing sign, and a sentence that refers to it is picked. Two maps kept per run remember the
 * uses from both sides; they are read before the pick and written only once the task's word and
 * gloss are known to exist.
 */
import { shuffleInPlace } from '@/core/shuffleInPlace';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { perRun } from '@/course/resetCaches';
import { getGlossAlternatives } from './glossAlternatives';
import { getGlossLuReferenceCacheObj, getSignsOfGloss, isReplaceable } from './glossReferences';
import { pickRandom } from './pickRandom';
import { replaceGlossWord } from './replaceGlossWord';
import { Task_GlossHole } from './Task_GlossHole';

type UsedUnits = Map<LanguageUnit, LanguageUnit[]>;

/** What was asked in this run, the oldest first, so that the sentences and signs take turns. */
const getSignsHoled = perRun((): UsedUnits => new Map());
const getSentencesUsed = perRun((): UsedUnits => new Map());

const ROW_LENGTH = 26;

/** A sentence with a hole: about the sentence given, or about a sign that is missing in one. */
export function generateFillInGlossHole(languageUnit: LanguageUnit): Task_GlossHole {
  const { referencesToSignByLuId, sentencesWithReferences } = getGlossLuReferenceCacheObj();
  const isSentence = sentencesWithReferences.has(languageUnit);
  const sentence = isSentence
    ? languageUnit
    : pickInTurn(referencesToSignByLuId.get(languageUnit.getId()) ?? [], getSentencesUsed().get(languageUnit));
  const signs = getSignsOfGloss(sentence);
  const sign = isSentence
    ? pickInTurn(
        signs.filter(isReplaceable).map((entry) => entry.sign),
        getSignsHoled().get(sentence),
      )
    : languageUnit;

  const gloss = sentence.getGloss();
  const word = signs.find((entry) => entry.sign === sign)?.word;
  if (!gloss || !word) throw new Error(`5f81d3c0ea, ${sentence.getId()}, ${sign.getId()}`);
  // The wrong words share what the right one leaves of the row: beside a word of 3 letters, 23
  // remain.
  const row = shuffleInPlace([...getGlossAlternatives(word, ROW_LENGTH - word.length), word]);
  noteUse(getSignsHoled(), sentence, sign);
  noteUse(getSentencesUsed(), sign, sentence);
  return new Task_GlossHole({
    mainLu: languageUnit,
    signLu: sentence,
    glossTextWithHole: replaceGlossWord(gloss, word, '[]'),
    correctOption: word,
    optionRows: [row],
  });
}

/** One that wasn't used lately. */
function pickInTurn(candidates: readonly LanguageUnit[], used: LanguageUnit[] = []): LanguageUnit {
  const left = new Set(candidates);
  // Strikes the latest uses first and stops at one candidate. With A, B, C all used in that order,
  // C and B fall out and A comes again.
  for (let i = used.length - 1; i >= 0 && left.size > 1; i--) left.delete(used[i]!);
  return pickRandom([...left]);
}

function noteUse(uses: UsedUnits, of: LanguageUnit, used: LanguageUnit): void {
  // A unit used again moves to the end instead of standing twice, so the list stays in order of
  // last use.
  uses.set(of, [...(uses.get(of) ?? []).filter((unit) => unit !== used), used]);
}
