/*
 * Turns wrong translations into a question with the right one among them. If both texts are ids of
 * units that can stand for themselves, the options become pictures, otherwise they become buttons
 * with text. Without a translation or a wrong text it throws.
 */
import { shuffleInPlace } from '@/core/shuffleInPlace';
import { getLU } from '@/course/getLU';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { toArray } from '@/course/toArray';
import type { OneOrList, StaticTaskParams } from '@/curriculum/contentTypes';
import { considerSwitchOrderOfOptions } from '@/tasks/considerSwitchOrderOfOptions';
import { WHAT_IS_SIGNED } from '@/tasks/ownHeaders';

const LONGEST_TEXT_OF_TWO_IN_A_ROW = 14;

/** Wrong translations to choose from beside the right one. */
export function parseTextOptions(value: unknown, taskLu: LanguageUnit): StaticTaskParams {
  const translation = taskLu.getTranslation();
  const given = toArray(value as OneOrList<string>);
  // One blank or non-text item discards the whole list, which then throws below.
  const areTexts = given.every((text) => text && typeof text === 'string');
  const wrongTexts = areTexts ? given.filter((text) => !taskLu.isDeemedCorrect(text)) : [];
  if (!translation || !wrongTexts.length) throw new Error(`d90b3f71ce, ${taskLu.id}`);
  const texts = [translation, ...wrongTexts];
  const mainLu = taskLu.getId();
  if (areUnitsWithPictures(texts, taskLu)) {
    return { taskType: 'SEE_SIGN_PICK_FROM_2_IMAGE_OPTIONS', mainLu, options: texts };
  }
  return {
    taskType: 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION',
    mainLu,
    customHeader: WHAT_IS_SIGNED,
    customQuestionAnswer: translation,
    textOptionRows: getRows(texts),
  };
}

/** Another unit with the same translation in the place of this one would make the right answer a wrong one. */
function areUnitsWithPictures(texts: string[], taskLu: LanguageUnit): boolean {
  // If a unit "Dance" is translated as "Ball", looking up "Ball" finds another unit, so the texts
  // stay texts.
  const units = texts.map((text) => getLU(text));
  return units.length === 2 && units[0] === taskLu && units.every((unit) => unit && unit.getTranslation() === unit.id);
}

function getRows(texts: string[]): string[][] {
  const options = shuffleInPlace([...texts]);
  // "Kaffee trinken" has 14 characters and still counts as short; "Wasser trinken." has 15 and
  // puts all options below each other.
  const areShort = options.every((text) => text.length <= LONGEST_TEXT_OF_TWO_IN_A_ROW);
  if (options.length !== 4 || !areShort) return options.map((text) => [text]);
  // Its result isn't used, so a switch can only take effect in options itself, before the rows are
  // cut.
  considerSwitchOrderOfOptions(options);
  return [options.slice(0, 2), options.slice(2)];
}
