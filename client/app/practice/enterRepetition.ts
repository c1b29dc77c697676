import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { registry } from '@/core/registry';
import { sleep } from '@/core/sleep';
import type { Collection } from '@/course/Collection';
import { getStreakCount } from '@/course/getStreakCount';
import { resetActiveLessonState } from '@/engine/resetActiveLessonState';
import { goPage } from '@/navigation/goPage';
import type { AssetCategory } from '@/signs/AssetCategory';
import { getIfAssetIsLoaded } from '@/signs/getIfAssetIsLoaded';
import { loadLuAsset } from '@/signs/loadLuAsset';
import { chooseRepetitionContent } from './chooseRepetitionContent';
import { RepSession, type RepSessionFields } from './RepSession';

interface Start extends RepSessionFields {
  /** Only chooses the first card, before the learner asks for it. */
  isForCaching?: boolean;
}

declare module '@/core/registry' {
  interface Registry {
    /** Nobody waits for the media. */
    enterRepetition: (start: Start) => void;
  }
}

/** Starts a quiz or a series of flashcards. Resolves when the media of the collection, if there is one, are asked for. */
export async function enterRepetition(start: Start): Promise<void> {
  if (doEval('enterRepetition: before')) return;
  const { isForCaching, collection } = start;
  if (!start.isFlashcardRepetition && !start.isTaskRepetition && !isForCaching) throw new Error('9e9e7fcafe');
  resetActiveLessonState();
  gState.isDoingFlashcardRepetition = !start.isTaskRepetition;
  gState.isDoingTaskRepetition = !gState.isDoingFlashcardRepetition;
  if (!isForCaching) gState.activeRepSession = gState.lastRepSession = new RepSession(start);

  chooseRepetitionContent();
  if (!isForCaching) goPage(gState.isDoingFlashcardRepetition ? 'RepetitionWithCardsPage' : 'RepetitionWithTasksPage');
  // Not after the media, which can take longer than the session that extends the streak.
  gState.streakCountOnEnter = getStreakCount();
  gState.streakWasJustExtended = false;
  if (collection) await loadMedia(collection);
  doEval('enterRepetition: after');
}
registry.enterRepetition = enterRepetition;

/** All stills first, since they show each sign until its video is there. */
async function loadMedia(collection: Collection): Promise<void> {
  const load = async (category: AssetCategory, pauseMs: number) => {
    for (const unit of collection.getLuArr()) {
      if (getIfAssetIsLoaded(category, unit)) continue;
      loadLuAsset(category, unit);
      await sleep(pauseMs);
    }
  };
  await load('SIGN-JPG-IMAGE', 10);
  await load('SIGN-MP4-VIDEO', 500);
}
