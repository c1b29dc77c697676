/*
 * Turns a task entry of the content into an object of the class registered for its taskType. The
 * header for the current language is settled first, then each key is copied, dropped or resolved
 * from unit ids to units, and the result goes to the constructor. Whatever can't be resolved
 * throws, so no half-filled task comes out.
 */
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import type { LuId, StaticTaskParams } from '@/curriculum/contentTypes';
import type { Task } from '@/tasks/Task';
import { getLU } from './getLU';
import type { LanguageUnit } from './LanguageUnit';
import type { Lesson } from './Lesson';

type Key = keyof StaticTaskParams;

/**
 * For these languages customHeader is used as it stands; Italian has a branch of its own.
 */
const LANGUAGES_WITH_PLAIN_HEADER = new Set([
  'Brazilian',
  'British',
  'American',
  'Ukrainian',
  'Russian',
  'Norwegian',
  'NorwegianNN',
  'German',
  'French',
  'IndianEnglish',
  'PakistaniEnglish',
  'Australian',
]);

const UNIT_KEYS = new Set<Key>(['mainLu', 'signLu', 'luOfText', 'lu1', 'lu2']);
/**
 * The constructor never gets these; chooseHeader has by then merged the Italian header into
 * customHeader.
 */
const DROPPED_KEYS = new Set<Key>(['typeOfThing', 'customHeaderEnglish', 'customHeaderItalian']);
const COPIED_KEYS = new Set<Key>([
  'taskType',
  'glossTextWithHole',
  'correctOption',
  'dontAutoplay',
  'customHeader',
  'customQuestionAnswer',
  'showCaptions',
  'showMainLuCaptions',
  'showMainLuCaptionsOnSubmit',
  'showOptionCaptions',
  'showOptionCaptionsOnSubmit',
  'mainLuCaptionsInGloss',
  'optionCaptionsInGloss',
  'playOnce',
  'replaceIllustrationWithText',
  'textOptionRowsEnglish',
  'customQuestionAnswerEnglish',
  'holesString',
  'correctAnswer',
  'keyStrings',
  'extraParams',
]);

/** A hand-written task of the content as a task object. Hand in a copy: the header is written into it. */
export function generateStaticTask(params: StaticTaskParams, lesson: Lesson): Task {
  const { taskType } = params;
  const where = `${lesson.getId()}, generateStaticTask`;
  if (!taskType) throw new Error(`!taskType, ${taskType}, ${where}`);
  const classes = registry.taskClassesByType;
  // An own key is required, so that a taskType such as "constructor" doesn't find something that
  // objects inherit.
  const TaskClass = classes && Object.hasOwn(classes, taskType) ? classes[taskType] : undefined;
  if (!TaskClass) throw new Error(`!ObjectClass, ${taskType}, ${where}`);

  // Has to come before the loop, which copies customHeader and drops the Italian one.
  chooseHeader(params);
  const taskParams: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(params)) addParam(taskParams, key as Key, value, lesson);
  return new TaskClass(taskParams as never);
}

function chooseHeader(params: StaticTaskParams): void {
  if (settings.language === 'Italian') {
    // With customHeaderItalian "Ciao" and customHeader "Hi" the task gets "Ciao"; without the
    // Italian one it keeps "Hi". Only an English header with neither of these throws.
    const header = params.customHeaderItalian || params.customHeader;
    if (header) params.customHeader = header;
    else if (params.customHeaderEnglish) throw new Error('!customHeaderItalian');
  } else if (!LANGUAGES_WITH_PLAIN_HEADER.has(settings.language)) {
    // An unlisted language is only reported; the task is still made with customHeader as it is.
    report(`7a2691e1ca, ${settings.language}`);
  }
}

/** Of two keys that fill the same parameter the later one wins. */
function addParam(taskParams: Record<string, unknown>, key: Key, value: unknown, lesson: Lesson): void {
  if (DROPPED_KEYS.has(key)) return;
  if (COPIED_KEYS.has(key)) taskParams[key] = value;
  else if (UNIT_KEYS.has(key)) taskParams[key] = getLuFromStr(value as LuId, lesson, key);
  else if (key === 'options') taskParams.options = getLuArrFromStrArr(value as LuId[], lesson, key);
  else if (key === 'optionRows') taskParams.optionRows = getOptionRows(value as LuId[][], lesson, key);
  else if (key === 'textOptions') taskParams.options = value;
  else if (key === 'textOptionRows') taskParams.optionRows = checkTextRows(value as string[][]);
  else throw new Error(`key ${key} not supported in generateStaticTask, ${lesson.getId()}`);
}

function getLuFromStr(id: LuId, lesson: Lesson, key: Key): LanguageUnit {
  const unit = getLU(id);
  // One unknown id fails the whole task, so a list of options never comes out shorter than it was
  // written.
  if (!unit) throw new Error(`Didn't find language-unit for ${id} in getLuFromStr(), ${lesson.getId()}, ${key}`);
  return unit;
}

function getLuArrFromStrArr(ids: LuId[], lesson: Lesson, key: Key): LanguageUnit[] {
  // Also checks each row of optionRows: a flat list of ids there fails here, since its first "row"
  // is a string.
  if (!Array.isArray(ids)) throw new Error('048247a5d2');
  return ids.map((id) => getLuFromStr(id, lesson, key));
}

function getOptionRows(rows: LuId[][], lesson: Lesson, key: Key): LanguageUnit[][] {
  if (!rows) throw new Error('9855658741');
  if (!Array.isArray(rows)) throw new Error('00e4df75aa');
  return rows.map((row) => getLuArrFromStrArr(row, lesson, key));
}

function checkTextRows(rows: string[][]): string[][] {
  // Only the first cell is examined. An empty first row has none and throws as well.
  if (typeof rows?.[0]?.[0] === 'string') return rows;
  console.log(rows);
  throw new Error('09c0e32cee');
}
