import { beforeEach, describe, expect, test, vi } from 'vitest';
import '@/tasks/taskTypeDescriptors';
import { getLogStr } from './getLogStr';
import { getLogStrParams } from './getLogStrParams';
import { getTimeAgoStr } from './getTimeAgoStr';
import { gState } from './gState';
import { registry } from './registry';

const NOW = Date.UTC(2025, 2, 3);
beforeEach(() => void vi.useFakeTimers({ now: NOW }));
const ago = (seconds: number) => new Date(NOW - seconds * 1000);
const lu = (id: string) => ({ objectType: 'LanguageUnit', id });

const itself: { a: number; self?: unknown } = { a: 1 };
itself.self = itself;

test.each<[unknown, string]>([
  [undefined, ''],
  [0.5, '0.5'],
  [false, 'false'],
  [ago(0), '2025-03-03T00:00:00.000Z'],
  [[], '[]'],
  [[1, 2, 3, 4], '[1 2 3 4]'],
  [new Set([1, 2, 3, 4, 5]), '[1 2 (1-more..) 4 5]'],
  [{ a: 1, b: 'x', c: null, d: [1] }, '{a:1 b:x c: d:[1]}'],
  [{ a: 1, b: 2, c: 3, d: 4, e: 5 }, '{a: 1 b: 2 (1-more..) d: 4 e: 5}'],
  [itself, '{a:1 self:…}'],
])('%o is "%s"', (value, text) => expect(getLogStr(value)).toBe(text));

test('the full form leaves no field out', () => {
  expect(getLogStr({ a: 1, b: 2, c: 3, d: 4, e: 5 }, true)).toBe('{a:1 b:2 c:3 d:4 e:5}');
});

describe('a model object', () => {
  const options = [
    { objectType: 'TaskOption', lu: lu('Ball'), isSelected: true, isCorrectAnswer: () => true },
    { objectType: 'TaskOption', str: 'Haus' },
  ];
  const task = {
    objectType: 'Task',
    taskType: 'FILL_IN_GLOSS_HOLE',
    mainLu: lu('Ball'),
    signLu: lu('S1'),
    hasBeenSubmitted: true,
    optionRows: [options],
    extraParams: { isHard: true, n: 2 },
  };
  test.each<[{ objectType: string }, string]>([
    [{ ...lu('L1'), objectType: 'Lesson', getLogStr: () => 'own' } as never, 'Lsn<L1>'],
    [{ objectType: 'Module', getLogStr: () => 'own' } as never, 'own'],
    [{ objectType: 'constructor' }, ''],
    [{ objectType: 'TaskResponse', answerWasCorrect: false } as never, 'TR{❌}'],
    [
      { objectType: 'TaskResponse', taskType: 'NEW', mainLuId: 'Ball', answerWasCorrect: true } as never,
      'TR<NEW◇Ball>{✅}',
    ],
    [
      {
        objectType: 'LessonHistory',
        lessonId: 'L1',
        taskResponsesAndInstructionCompletions: [{ objectType: 'InstructionCompletion', languageUnitId: 'Ball' }],
        progressPercentage: 33.3333,
        lastTimeEntered: ago(150),
      } as never,
      'LH<L1>{tskRspAndInstCpltns [IC<Ball>] pp 33.33 ltEntrd 2.5m}',
    ],
    [task, 'Tsk-GH<Ball>{sbmtd sLu:S1 xPrms:isHard:true|n:2}'],
  ])('%#: %s', (model, text) => expect(getLogStr(model)).toBe(text));

  test('a task in full shows its options', () => {
    expect(getLogStr(task, true)).toContain('optRows:[TO<Ball>{🔘 ✅ }|TO<Haus>{}]');
  });
});

test.each([
  [0.25, '0.25s'],
  [12, '12s'],
  [59.96, '1m'],
  [150, '2.5m'],
  [5400, '1.5h'],
])('%d seconds ago is "%s"', (seconds, text) => expect(getTimeAgoStr(ago(seconds))).toBe(text));

test('the snapshot tells where the app is, and one broken part costs only itself', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  Object.assign(gState, {
    activePage: 'LessonPage',
    activeLesson: { id: 'L7' },
    progressPercentage: 33.3333,
    activeTask: {
      objectType: 'Task',
      taskType: 'X',
      getLogStr: () => {
        throw new Error();
      },
    },
    pageHistoryReal: ['HomePage', 'LessonPage'],
    pageHistoryMs: [NOW - 60_000, NOW],
    learnEventsParamsArr: [{ n: 1 }],
  });
  Object.assign(registry, { notify1: 'B', notify2: 'A' });
  const params = getLogStrParams();
  expect(params).toMatchObject({
    d_summaryStr: 'l-L7 pp-33.33 task-X LessonPage ',
    d_pageHistory: 'LessonPage<0s> HomePage<1m>',
    d_notify: 'B A',
    d_lastLearnEvent: '{"n":1}',
  });
  expect(params).not.toHaveProperty('d_activeTask');
});
