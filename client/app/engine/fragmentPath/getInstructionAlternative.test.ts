/*
 * Checks which wrong text a new sign's guess offers, by way of generateInstructionTask. The helper
 * introduce holds a small content, sets which units the learner knows, and generates one guess
 * after another over a shared entry list. Each call also checks that exactly the translation is
 * right.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { gState } from '@/core/gState';
import { getLU } from '@/course/getLU';
import { holdContent, sampleContent } from '@/course/testing/sampleContent';
import type { LanguageUnitEntry } from '@/curriculum/contentTypes';
import { LanguageUnitHistory } from '@/records/LanguageUnitHistory';
import '@/tasks/taskTypeDescriptors';
import { generateInstructionTask } from './generateInstructionTask';
import type { EntryObj, LessonVarObj } from './LessonVarObj';

// One test fixes Math.random at 0, which must not carry over to the next.
afterEach(() => void vi.restoreAllMocks());

const LUs: Record<string, LanguageUnitEntry> = {
  Tea: { videoId: 'v[1]', translation: 'Tee', easyAlternative: 'Elephant' },
  Elephant: { videoId: 'v[2]', translation: 'Uhu' },
  Hi: { videoId: 'v[3]', translations: ['Hallo', 'Hi'] },
  Anna: { videoId: 'v[4]', translation: 'A-N-N-A' },
  Sea: { videoId: 'v[5]', translation: 'See' },
};

/** The texts offered for signs that are introduced one after the other. */
function introduce(luIds: string[], { known = [] as string[], customOption = '' } = {}) {
  holdContent({ ...sampleContent, LUs, nonSignLUs: {}, lessons: {}, modules: {}, collections: {} });
  gState.languageUnitHistoryObjects = known.map((id) => new LanguageUnitHistory({ languageUnit: getLU(id)! }));
  // Repeated ids still get an object each. The position of an entry is looked up by identity, to
  // find what was introduced before it.
  const entryArr: EntryObj[] = luIds.map((id) => ({ learnLu: getLU(id)!, isInstruction: true }));
  return entryArr.map((entryObj) => {
    generateInstructionTask({
      learnLu: entryObj.learnLu,
      entryObj,
      varObj: { entryArr } as LessonVarObj,
      customOption,
    });
    const task = entryObj.task!;
    if (task.taskType !== 'SEE_CUSTOM_QUESTION_PICK_1_TEXT_OPTION') throw new Error(task.taskType);
    const right = task.getOptions().filter((option) => task.getIfRightPick(option));
    expect(right.map((option) => option.getText())).toEqual([entryObj.learnLu.getTranslation()]);
    return task.getOptions().find((option) => !right.includes(option))!;
  });
}

const textsOf = (...params: Parameters<typeof introduce>) => introduce(...params).map((option) => option.str);

test('the very first guess of a new learner is against a greeting, the next ones are chosen by points', () => {
  expect(textsOf(['Tea', 'Tea'])).toEqual(['Hello', 'Uhu']);
  // A known unit is enough to rule out the greeting. Uhu then leads with 15 points and no length
  // penalty against Tee.
  expect(textsOf(['Tea'], { known: ['Sea'] })).toEqual(['Uhu']);
});

test('no text that is right too: the greeting would read the same in the app’s language', () => {
  const options = introduce(Array(9).fill('Hi'));
  // Compares the shown text, because the option itself is the English Hello.
  expect(options.map((option) => option.getShownText())).not.toContain('Hallo');
});

test('texts wear off, so that the same one does not come each time', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const texts = textsOf(Array(8).fill('Tea'), { known: ['Sea'] });
  // Uhu scores 15 − 5√n after n uses: 15, 10, 7.9, 6.3, 5. The fifth ties with You and wins as the
  // earlier source. It then drops to 3.8, behind You and See with 5 and Me with 4.
  expect(texts).toEqual([...Array(5).fill('Uhu'), 'You', 'See', 'Me']);
});

test('a spelt word is a wrong text for spelt words only', () => {
  // A-N-N-A would start at 1 to 3 points, being four characters longer than See, so a single round
  // would prove little.
  expect(textsOf(Array(20).fill('Sea'), { known: ['Anna'] })).not.toContain('A-N-N-A');
});

test('a teacher’s wrong text goes before all others', () => {
  expect(textsOf(['Tea'], { customOption: 'Milch' })).toEqual(['Milch']);
});
