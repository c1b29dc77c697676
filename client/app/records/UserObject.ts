import type { LanguageUnitHistory } from './LanguageUnitHistory';
import type { LessonHistory } from './LessonHistory';
import type { Stats } from './Stats';
import type { Stored } from './Stored';

/** What is known of the learner, saved and uploaded record by record; `objectType` tells the kinds apart. */
export type UserObject = Stats | LessonHistory | LanguageUnitHistory;

/** Names a record without its content. */
export interface UserObjectName {
  objectType: UserObject['objectType'];
  lessonId?: string;
  languageUnitId?: string;
}

/** All records of one learner, as the device and the server keep them. */
export interface UserObjects {
  languageUnitHistoryObjects: LanguageUnitHistory[];
  lessonHistoryObjects: LessonHistory[];
  statsObject: Stats | null;
}

export interface StoredUserObjects {
  languageUnitHistoryObjects?: Stored<LanguageUnitHistory>[] | null;
  lessonHistoryObjects?: Stored<LessonHistory>[] | null;
  statsObject?: Stored<Stats> | null;
}
