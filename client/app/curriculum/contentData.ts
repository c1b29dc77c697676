/*
 * Joins the tables of the curriculum into one content object while the module loads. Lessons and
 * their titles both come from lessonTable, so a lesson that stands in no module gets neither.
 * Module titles are taken from writtenModules, because moduleTable doesn't carry the English ones.
 * The tables are used without copying, so writing into this object changes them too.
 */
import { collectionTable } from './collectionTable';
import type { ContentData, LessonId, TitleRecord } from './contentTypes';
import { lessonTable, moduleTable } from './courseModuleTable';
import { languageUnitTable } from './languageUnitTable';
import { firstSchool } from './modules/France';
import { nonSignUnitTable } from './nonSignUnitTable';
import { writtenModules } from './writtenModules';

/**
 * Hands over the key as well as the value, since a lesson's English title is made from its id
 * alone.
 */
const mapValues = <From, To>(table: Record<string, From>, change: (value: From, key: string) => To) =>
  Object.fromEntries(Object.entries(table).map(([key, value]) => [key, change(value, key)]));

/** "NORMAL_How_are_you" → "How are you" */
const inEnglish = (lessonId: LessonId) => lessonId.split('_').slice(1).join(' ');

/** The edition's own copy of the whole course. It is large: load this file by `import()` only. */
export const contentData: ContentData = {
  msUpdate: 1798063200000,
  signLanguage: 'German_Sign_Language',
  lessonTitles: mapValues(lessonTable, ({ title }, id): TitleRecord => ({ English: inEnglish(id), German: title })),
  moduleTitles: mapValues(
    writtenModules,
    ({ title, englishTitle }): TitleRecord => ({ English: englishTitle, German: title }),
  ),
  lessons: lessonTable,
  LUs: languageUnitTable,
  modules: moduleTable,
  nonSignLUs: nonSignUnitTable,
  normalsInfoScreens: { firstSchool },
  collections: collectionTable,
  oldLuIds: null,
  videoIdSizings: { '(default)': { a: 0, b: 0, c: 100, d: 0 } },
};
