/*
 * Works out which learning elements can appear next and fetches their sign stills, sign videos and
 * illustrations ahead of time. The delay is applied before anything is looked up, so a delayed
 * call reads gState as it stands when the timer fires. Media that are already loaded are skipped,
 * and an error in the lookup or the fetching goes to report instead of the caller.
 */
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import type { ChatStep } from '@/course/ChatStep';
import type { ConversationStep } from '@/course/ConversationStep';
import type { LearnElement } from '@/engine/LearnElement';
import type { AssetCategory } from '@/signs/AssetCategory';
import { fetchAhead } from '@/signs/fetchAhead';
import type { AssetOwner } from '@/signs/getAssetKey';
import { getIfAssetIsLoaded } from '@/signs/getIfAssetIsLoaded';
import { getSignsAndIllustrationsForThing } from './getSignsAndIllustrationsForThing';
import { traced } from './traced';

/** Fetches what the next step can show, while the learner is busy with this one. */
export function loadForNextThing(delayMs?: number): void {
  if (settings.dontUpdateScreen) return;
  // A delay of 0 counts as none and loads at once.
  if (delayMs) setTimeout(load, delayMs);
  else load();
}

const load = traced('loadForNextThing', (): void => {
  try {
    const { videoIdsForSigns, lusForIllustrations } = getSignsAndIllustrationsForThing(...getThingsToCome());
    for (const videoId of videoIdsForSigns) {
      loadIfAbsent('SIGN-JPG-IMAGE', videoId);
      loadIfAbsent('SIGN-MP4-VIDEO', videoId);
    }
    // Units without a concept id are passed over, so no illustration is requested for them.
    for (const unit of lusForIllustrations) if (unit.getConceptId()) loadIfAbsent('LU-ILLUSTRATION-PNG-IMAGE', unit);
  } catch (error) {
    report('loadForNextThing', error);
  }
});

function loadIfAbsent(assetType: AssetCategory, owner: AssetOwner): void {
  if (!getIfAssetIsLoaded(assetType, owner)) fetchAhead(assetType, owner);
}

/** Normal and static lessons fetch all they need at the beginning. */
function getThingsToCome(): LearnElement[] {
  // The order matters: an explicitly set next thing wins over a flashcard, and both win over the
  // flow of a chat or conversation.
  if (gState.nextThingToShow) return [gState.nextThingToShow];
  // Its sign is on the other side.
  if (gState.activeFlashcard) return [gState.activeFlashcard];
  if (gState.isInConversationLesson) return getNextConversationStepsThatCouldFollow();
  if (gState.isInChatLesson && gState.activeChatStep)
    return getNextChatStepsThatCouldFollowCurrentOne(gState.activeChatStep);
  return [];
}

/** Up to the first step that comes in any case; those before it depend on what is said. */
export function getNextConversationStepsThatCouldFollow(): ConversationStep[] {
  const { activeConversationStep: active, activeLesson: lesson } = gState;
  if (!active || !lesson) return [];
  const later = lesson.getConversationFlow().slice(active.getIndexInFlow() + 1);
  // With later steps [conditional, free, free] this gives 1, and the slice below keeps the first
  // two. Without a free step it gives -1 and all later steps are kept.
  const first = later.findIndex((step) => !step.getIdOfLuThatMustBeShownFirst());
  return first < 0 ? later : later.slice(0, first + 1);
}

function getNextChatStepsThatCouldFollowCurrentOne(step: ChatStep): ChatStep[] {
  const ids = [
    step.getIdOfChatStepThisLeadsTo(),
    ...(step.getOptions() ?? []).map((option) => option.getIdOfChatStepThisLeadsTo()),
  ];
  // Several options may lead to the same step, so the Set keeps it from being looked up twice.
  // Missing ids drop out, which leaves an empty list at the end of a chat.
  return [...new Set(ids)].flatMap((id) => (id ? gState.activeLesson!.getChatStep(id)! : []));
}
