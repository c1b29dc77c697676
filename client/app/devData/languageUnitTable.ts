import { spareLessons } from './curriculum/spareLessons';
import { unitTable } from './curriculum/unitTable';
import { writtenCollections } from './curriculum/writtenCollections';
import { writtenLessons } from './curriculum/writtenModules';

/** All signs and sentences, in the order in which the course brings them. */
export const languageUnitTable = unitTable([
  ...writtenLessons.flatMap((lesson) => lesson.units),
  ...writtenCollections.flatMap((collection) => collection.units),
  ...spareLessons.flatMap((lesson) => lesson.units),
]);
