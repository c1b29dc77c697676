import type { LanguageUnit } from '@/course/LanguageUnit';
import type { StaticTaskParams } from '@/curriculum/contentTypes';

const HARD = ' | hard';

/**
 * Further letter keys alone, "mbe", for a text whose letters stand between hyphens, or after a pattern with a "*" for
 * each hole: "K**fee | ou". Either can end in " | hard".
 */
export function parseSpell(value: unknown, taskLu: LanguageUnit): StaticTaskParams {
  if (!value || typeof value !== 'string') throw new Error('c1e4807da9');
  const translation = taskLu.getTranslation() ?? '';
  const text = value.replaceAll(HARD, '');
  const [first = '', second] = text.split(' | ');
  const [holesString, keyStrings] = second === undefined ? [getHolesAtHyphens(translation), first] : [first, second];
  if (holesString.length !== translation.length) throw new Error(`7f29d6be03, ${holesString}, ${translation}`);
  return {
    taskType: 'SPELL_FROM_VIDEO',
    mainLu: taskLu.getId(),
    holesString,
    correctAnswer: [...holesString].map((character, i) => (character === '*' ? translation[i] : '')).join(''),
    keyStrings,
    extraParams: { isHardTask: value.includes(HARD) },
  };
}

/** "A-N-N-A" to "*-*-*-*" */
const getHolesAtHyphens = (text: string): string =>
  text.replace(/[^-]/g, (letter, at: number) => (text[at - 1] === '-' || text[at + 1] === '-' ? '*' : letter));
