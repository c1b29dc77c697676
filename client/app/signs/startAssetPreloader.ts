import { getMountedSignStates } from '@/core/getMountedSignStates';
import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import { subscribe } from '@/core/notify';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { trackObj } from '@/core/trackObj';
import { files } from '@/platform/files';
import type { AssetCategory } from './AssetCategory';
import { fetchAhead } from './fetchAhead';
import { type AssetToPreload, findAssetToPreload } from './findAssetToPreload';
import { type AssetOwner, getAssetStateKey } from './getAssetKey';
import { getIfStorable } from './getFilePath';
import { getFileURL } from './getFileURL';
import { getIfAssetIsLoaded } from './getIfAssetIsLoaded';
import { prepareForLuAssetLoading } from './prepareForLuAssetLoading';
import { getIfWarm } from './warmBrowserCache';

const NOTHING_TO_DO_MS = 30_000;

/** Fetches the media of the lessons to come, from now to the end of the run. */
export async function startAssetPreloader(): Promise<void> {
  try {
    await prepareForLuAssetLoading();
  } catch {
    // Reported already. Without its folders nothing can be kept.
    return;
  }
  // On phones the lesson asks for its media itself.
  if (!files) subscribe('Entered lesson', lookAgain);
  await loadNextThing();
}

let nextRun: ReturnType<typeof setTimeout> | undefined;

/** The wrong answers are chosen as the lesson begins, and their media are needed now. */
function lookAgain(): void {
  const id = gState.activeLesson!.getId();
  for (const lessons of Object.values(gState.lessonsWhereAssetLoadingIsFinished)) delete lessons[id];
  if (!nextRun) return;
  clearTimeout(nextRun);
  loadNextThing();
}

/** Fetches one medium and plans the next run. After a failure there is none: later requests still try. */
export async function loadNextThing(): Promise<void> {
  trackObj.IN('ldNxtThng');
  nextRun = undefined;
  try {
    const isBusy = thereAreActiveSigns();
    const asset = findAssetToPreload(getIfAbsent);
    if (asset) await fetchAsset(asset);
    else log('No more videos to load right now');
    const ms = asset ? getPauseAfter(asset, isBusy) : NOTHING_TO_DO_MS;
    log(`Will wait ${ms} ms before next run`);
    nextRun = setTimeout(loadNextThing, ms);
  } catch (error) {
    report('loadLuAsset', error);
  } finally {
    trackObj.OUT('ldNxtThng');
  }
}

export const thereAreActiveSigns = () => getMountedSignStates().length > 0;

const getIfAbsent = (assetType: AssetCategory, owner: AssetOwner): boolean =>
  files
    ? !getIfAssetIsLoaded(assetType, owner) && getIfStorable(assetType, owner)
    : !getIfWarm(getFileURL(assetType, owner));

async function fetchAsset({ assetType, owner }: AssetToPreload): Promise<void> {
  const key = getAssetStateKey(assetType, owner);
  log(`About to download ${key} ${assetType}`);
  await fetchAhead(assetType, owner);
  if (!getIfAbsent(assetType, owner)) gState.preloadedLuAssets[assetType]![key] = getFileURL(assetType, owner);
}

/** Signs that play on screen come before those of later. */
function getPauseAfter({ assetType, owner, urgency }: AssetToPreload, isBusy: boolean): number {
  // The browser is offline, or a file failed to play right after it came: asking again at once would change nothing.
  if (getIfAbsent(assetType, owner)) return NOTHING_TO_DO_MS;
  const isVideo = assetType === 'SIGN-MP4-VIDEO';
  if (urgency === 'ACTIVE' || (urgency === 'NEXT' && !isBusy)) return 0;
  if (urgency === 'NEXT') return isVideo ? 500 : 100;
  if (isBusy) return isVideo ? 10_000 : 5000;
  return isVideo ? 400 : 200;
}

function log(text: string): void {
  if (settings.clSignLoad) logToDevConsole(text);
}
