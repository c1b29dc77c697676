import { gState } from '@/core/gState';

/** The path that opens a page again, with what it shows, when the app is loaded anew. */
export function getLinkOfPage(name: string): string {
  const { activeLesson, activePageParams } = gState;
  const { collectionId } = activePageParams ?? {};
  if (name === 'LessonPage' && activeLesson) return `lesson/${encodeURIComponent(activeLesson.getId())}`;
  if (name === 'CollectionPage' && collectionId) return `collection/${encodeURIComponent(String(collectionId))}`;
  return `page/${name}`;
}
