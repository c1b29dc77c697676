/*
 * Collects the videos to load for a lesson step into a set that the caller owns, so several calls
 * can fill the same one without duplicates. The step's objectType decides where its signs come
 * from.
 */
import { isDevMode } from '@/core/isDevMode';
import type { VideoId } from '@/curriculum/contentTypes';
import type { FlowScreen } from '@/engine/FlowScreen';
import type { Task } from '@/tasks/Task';
import type { LanguageUnit } from './LanguageUnit';
import type { LessonInfoScreen } from './LessonInfoScreen';

/** Adds the videos of the signs that one step of a lesson shows. */
export function addVideoIdsToPreload(
  element: LanguageUnit | Task | LessonInfoScreen | FlowScreen | null | undefined,
  videoIds: Set<VideoId>,
): void {
  for (const unit of getSignsOf(element)) {
    const videoId = unit.getVideoId();
    // Units without a video are passed over.
    if (videoId) videoIds.add(videoId);
  }
}

function getSignsOf(element: Parameters<typeof addVideoIdsToPreload>[0]): LanguageUnit[] {
  switch (element?.objectType) {
    case 'LanguageUnit':
      return [element];
    case 'Task':
      return element.getLusOfSignsToPreload() ?? [];
    case 'LessonInfoScreen':
      return element.getSignsToShow();
    case 'FlowScreen':
    // A null element lands here too, thanks to the optional chaining.
    case undefined:
      return [];
    default:
      if (isDevMode) console.log('Not handled in addVideoIdsToPreload:', element);
      return [];
  }
}
