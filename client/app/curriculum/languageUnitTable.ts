import { spareLessons } from './spareLessons';
import { unitTable } from './unitTable';
import { writtenCollections } from './writtenCollections';
import { writtenLessons } from './writtenModules';

/** All signs and sentences, in the order in which the course brings them. */
export const languageUnitTable = unitTable([
  ...writtenLessons.flatMap((lesson) => lesson.units),
  ...writtenCollections.flatMap((collection) => collection.units),
  ...spareLessons.flatMap((lesson) => lesson.units),
]);
