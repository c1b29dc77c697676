/*
 * Collects the sign videos and the illustrated units that belong to some learn elements.
 * Conversation steps name their videos themselves; the other elements go through
 * addVideoIdsToPreload, which fills the set it is handed, and a chat step is represented there by
 * its unit. Only tasks contribute illustrations. As both results are sets, what several steps
 * share is in them once.
 */
import { addVideoIdsToPreload } from '@/course/addVideoIdsToPreload';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { VideoId } from '@/curriculum/contentTypes';
import type { LearnElement } from '@/engine/LearnElement';

export interface SignsAndIllustrations {
  videoIdsForSigns: Set<VideoId>;
  lusForIllustrations: Set<LanguageUnit>;
}

/** The media that steps of a lesson or session show. */
export function getSignsAndIllustrationsForThing(...things: LearnElement[]): SignsAndIllustrations {
  const videoIdsForSigns = new Set<VideoId>();
  const lusForIllustrations = new Set<LanguageUnit>();
  for (const thing of things) {
    if (thing.objectType === 'ConversationStep') {
      for (const videoId of thing.getVideoIds()) videoIdsForSigns.add(videoId);
    } else addVideoIdsToPreload(thing.objectType === 'ChatStep' ? thing.getLU() : thing, videoIdsForSigns);
    if (thing.objectType === 'Task') {
      for (const unit of thing.getLusOfLuIllustrationsToPreload()) lusForIllustrations.add(unit);
    }
  }
  return { videoIdsForSigns, lusForIllustrations };
}
