import { settings } from '@/core/settings';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { VideoId } from '@/curriculum/contentTypes';
import type { FlowElement } from './showElement';

/** Adds what has a picture in one step of a lesson; an instruction names its unit by the video. */
export function addLuIllustrationsToPreload(element: FlowElement, units: Set<LanguageUnit | VideoId>): void {
  if (element.objectType === 'Task') {
    for (const unit of element.getLusOfLuIllustrationsToPreload()) units.add(unit);
  } else if (element.objectType === 'LanguageUnit' && !settings.newLessonAlgo) {
    const videoId = element.getVideoId();
    if (videoId) units.add(videoId);
  }
}
