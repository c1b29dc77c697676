/*
 * Downloads the media of signs to the device, one download for all who ask at about the same time.
 * A call may first wait out a delay; then its input is checked, and a recent request for the same
 * medium hands over its promise. Otherwise the download starts, and its success is noted in the
 * medium's download state, which lives in the global state and is saved with it.
 */
import { gState } from '@/core/gState';
import { isDevUser } from '@/core/isDevUser';
import { logToDevConsole } from '@/core/logToDevConsole';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { setFlashMessage } from '@/core/setFlashMessage';
import { settings } from '@/core/settings';
import { sleep } from '@/core/sleep';
import { setStateVarsAndSaveLater } from '@/core/stateVars';
import { trackObj } from '@/core/trackObj';
import { getLU } from '@/course/getLU';
import { files } from '@/platform/files';
import type { AssetCategory } from './AssetCategory';
import { downloadFile } from './downloadFile';
import { type AssetOwner, getAssetStateKey } from './getAssetKey';
import { getFileUri, getIfStorable } from './getFilePath';
import { getFileURL } from './getFileURL';
import { getIfAssetIsLoaded } from './getIfAssetIsLoaded';
import { getOrCreateAssetDownloadState } from './getOrCreateAssetDownloadState';

declare module '@/core/registry' {
  interface Registry {
    /** Switched in the developer panel. */
    loadUpdates: boolean;
  }
}

/**
 * If a request at 0 s fails, a call at 9 s gets the same rejection, and one at 11 s tries again.
 */
const REPEAT_GUARD_MS = 10_000;

/** What was asked for last, by category and key. */
const requests = new Map<string, { ms: number; end: Promise<void> }>();

/**
 * Fetches a medium to the device unless it is there. Resolves when it is, rejects when the download failed, which is
 * reported already; most callers don't wait. In a browser there is nothing to do.
 */
export function loadLuAsset(assetType: AssetCategory, luOrVideoId: AssetOwner, delayMs?: number): Promise<void> {
  if (!files) return Promise.resolve();
  const end = delayMs ? sleep(delayMs).then(() => request(assetType, luOrVideoId)) : request(assetType, luOrVideoId);
  // Keeps a failure from surfacing as an unhandled rejection when the caller doesn't wait. Whoever
  // awaits the returned promise still gets the error.
  end.catch(() => {});
  return end;
}

/**
 * Errors thrown before the download starts become a rejection too, so callers have one way of
 * failing to deal with.
 */
function request(assetType: AssetCategory, luOrVideoId: AssetOwner): Promise<void> {
  trackObj.IN('loadLuAsset');
  let stateKey: string | undefined;
  try {
    if (!assetType) throw new Error('dc24ab263f');
    if (!luOrVideoId) throw new Error('7384k4s68b');
    stateKey = getAssetStateKey(assetType, luOrVideoId);
    const requestKey = assetType + stateKey;
    // Math.abs matters when the clock is set back: a negative distance would pass as recent until
    // the clock had caught up.
    const last = requests.get(requestKey);
    // Whoever asks again shares the outcome.
    if (last && Math.abs(Date.now() - last.ms) < REPEAT_GUARD_MS) return last.end;
    const end = load(assetType, stateKey);
    // Noted only once load has returned. If it throws, nothing is remembered and the next call may
    // try at once.
    requests.set(requestKey, { ms: Date.now(), end });
    return end;
  } catch (error) {
    report(`loadLuAst, ${stateKey ?? luOrVideoId}`, error);
    return Promise.reject(error);
  } finally {
    trackObj.OUT('loadLuAsset');
  }
}

function load(assetType: AssetCategory, key: string): Promise<void> {
  // A key that can't be stored resolves as well, without a request, so resolving alone doesn't
  // prove that there is a file.
  if (getIfAssetIsLoaded(assetType, key) || !getIfStorable(assetType, key)) return Promise.resolve();
  tellDevelopers(assetType, key);
  registry.sa = 'ldLuAst';
  const { assetDownloadStateObjects } = gState;
  const state = getOrCreateAssetDownloadState(assetDownloadStateObjects, assetType, key);
  const url = getFileURL(assetType, key);
  // Counted before the outcome is known, so failed tries are included.
  state.setDownloadTryCount((state.downloadTryCount ?? 0) + 1);
  const end = downloadFile(url, getFileUri(assetType, key)).then(
    () => state.registerDownload(),
    (error) => {
      report('AssetDownloadState, downloadAsync catch', error);
      throw error;
    },
  );
  // Runs while the download is still under way, so the raised try count is handed over for saving
  // even if the download fails.
  setStateVarsAndSaveLater({ assetDownloadStateObjects });
  return end;
}

function tellDevelopers(assetType: AssetCategory, key: string): void {
  const text = `⏳ ${assetType} ${getLU(key)?.getId() ?? key}`;
  if (settings.clSignLoad) logToDevConsole(text);
  if (registry.loadUpdates && isDevUser()) setFlashMessage(text, 2000, false, true);
}
