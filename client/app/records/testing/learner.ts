/*
 * Plays a learner's actions on one app without its screens: the functions call the app's own
 * methods on the records in its `gState`, then hand what has changed to its saving code. The app
 * is a parameter, so tests can let several devices act in turn. It must have been started before,
 * since `statsObject` is taken to be there.
 */
import type { Collection } from '@/course/Collection';
import type { App } from './world';

export const SIGNS = ['Hello', 'Bye', 'House', 'Book', 'Tree'];
export const LESSONS = ['NORMAL_Things', 'STATICS_Hello'];
export const COLLECTIONS = ['Things', 'Feelings'];

/** Answers a task as the lesson engine does; gives the points earned. */
export function answer(app: App, sign: string, lessonId: string, isRight: boolean, mistakenFor?: string): number {
  const stats = app.gState.statsObject!;
  const before = stats.getNumberOfPoints();
  const lessonHistory = app.getOrCreateLessonHistory(app.getLesson(lessonId)!);
  // The first answer to a sign finds no history, so one is made from the language unit.
  const history = app.getLUH(sign) ?? new app.LanguageUnitHistory({ languageUnit: app.getLU(sign)! });
  app.dealWithObject(history);
  const response = { when: new Date(), taskType: 'SPELL_FROM_VIDEO', answerWasCorrect: isRight, mainLuId: sign };
  // One response goes to all the records, so that the same `when` marks the answer in the sign's
  // history and in the lesson's.
  const taskResponse = new app.TaskResponse(response);
  history.wasShownInTask();
  stats.userRespondedToTask(taskResponse);
  history.userRespondedToTask(taskResponse);
  lessonHistory.userRespondedToTask(taskResponse);
  if (mistakenFor && mistakenFor !== sign) app.getLUH(mistakenFor)?.userWronglyGaveThisLuAsAnswer();
  app.addPointsForLearnStep({ taskResponse });
  app.saveUserObjectsInABit([stats, history, lessonHistory]);
  // Counted as a difference, so that points from any of the calls above are included.
  return stats.getNumberOfPoints() - before;
}

export function finishLesson(app: App, lessonId: string): void {
  const stats = app.gState.statsObject!;
  const lesson = app.getLesson(lessonId)!;
  const history = app.getOrCreateLessonHistory(lesson);
  stats.userFinishedLesson(lesson, history);
  history.userFinishedLesson();
  app.saveUserObjectsInABit([history, stats]);
}

export function finishPractice(app: App): void {
  const now = new Date();
  app.gState.statsObject!.addRepCompletion(new app.RepSessionCompletion({ whenStarted: now, whenCompleted: now }));
  app.saveStatsObjInABit();
}

/** Marks a collection, or takes the mark back. */
export const toggleFavourite = (app: App, id: string): void => app.setOrRemoveAsFavourite(app.getCollectionBySlug(id)!);

export const isFavourite = (app: App, id: string): boolean => app.getFavouriteIds().includes(id);

/** Puts a sign into an own collection, or takes it out. */
export function toggleSign(app: App, sign: string): Collection {
  // A collection is made only if there is none yet. The time in its title tells it from one made
  // at another moment on another device, which matters because `isInCollection` searches by title.
  const collection = Object.values(app.gState.myCollections)[0] ?? app.createCollection(`Bei Oma am ${Date.now()}`);
  if (collection.getIdArr().includes(sign)) collection.removeThing(sign);
  else collection.addThing(sign);
  app.persistUserCollection(collection);
  return collection;
}

/** With another account the collection gets another id. */
export const isInCollection = ({ gState }: App, title: string, sign: string): boolean =>
  Object.values(gState.myCollections).some((one) => one.title === title && one.getIdArr().includes(sign));
