import { devParams } from '@/core/devParams';
import { editionConfig } from '@/core/editionConfig';
import { gState } from '@/core/gState';
import { isDevMode } from '@/core/isDevMode';
import { isRecord } from '@/core/isRecord';
import { MANY_TRIES } from '@/core/loadCode';
import { registry } from '@/core/registry';
import { report } from '@/core/report';
import { request } from '@/core/request';
import { overwriteSettings } from '@/core/settings';
import { sleep } from '@/core/sleep';
import { trackObj } from '@/core/trackObj';
import { adoptContentData } from '@/course/adoptContentData';
import { CONTENT_DATA_KEY } from '@/course/getContentData';
import type { ContentData } from '@/curriculum/contentTypes';
import { deviceStore } from '@/platform/deviceStore';
import { applyTransOverwrites } from '@/texts/applyTransOverwrites';
import { loadLanguage } from '@/texts/loadLanguage';
import { getContentAddress } from './getContentAddress';
import { loadEditionTables } from './loadEditionTables';

/** What the server changes without a new build. */
export interface ContentReply {
  contentData?: ContentData;
  transOverwrites?: Parameters<typeof applyTransOverwrites>[0];
  settingsOverwrite?: Record<string, unknown>;
  /** Code for the places that offer a hook, and the signature that proves where it comes from. */
  evalsByKey?: Record<string, string>;
  evalsSignature?: string;
}

/** The first page waits for it. */
const LONGEST_WAIT_MS = 3000;

/**
 * Puts the newest curriculum at hand in use and asks the server for a newer one. Never rejects. After a log-in or
 * log-out the learner goes on at once with what is in use.
 */
export async function fetchAndSaveContentData(): Promise<null> {
  trackObj.IN('fetchAndSaveContentData');
  if (!gState.contentDataQueryIsDone) gState.contentData = await chooseLocalCopy();
  trackObj.OUT('fetchAndSaveContentData');
  if (!(isDevMode && devParams.useBuiltInContentData)) {
    // After a failure, what is at hand stays in use.
    const asking = askServer()
      .then(handleReply)
      .catch(() => {});
    if (!gState.contentDataQueryIsDone) await Promise.race([asking, sleep(LONGEST_WAIT_MS)]);
  }
  gState.contentDataQueryIsDone = true;
  return null;
}

/** The built-in copy, unless a later one from the server is on the device. */
async function chooseLocalCopy(): Promise<ContentData | null> {
  const stored = isDevMode && devParams.useBuiltInContentData ? null : await readStoredCopy();
  // With a copy on the device nobody has to wait for lost code.
  const builtIn = await loadEditionTables(stored ? 1 : MANY_TRIES).then(
    () => editionConfig.contentData ?? null,
    (error) => {
      report('The built-in content could not be loaded', error);
      return null;
    },
  );
  const isOutdated = !stored || (builtIn && builtIn.msUpdate >= stored.msUpdate);
  return isOutdated ? builtIn : stored;
}

async function readStoredCopy(): Promise<ContentData | null> {
  try {
    const stored = JSON.parse((await deviceStore.get(CONTENT_DATA_KEY)) ?? 'null');
    if (!isRecord(stored)) return null;
    const copy = stored as unknown as ContentData;
    if (!ignoreBecauseOfCountry(copy)) return copy;
    deviceStore.remove([CONTENT_DATA_KEY]).catch(() => {});
  } catch (error) {
    report('The stored content could not be read', error);
  }
  return null;
}

/** Developers switch between editions on one device. */
export const ignoreBecauseOfCountry = (contentData?: ContentData): boolean =>
  isDevMode && !!contentData && contentData.signLanguage !== editionConfig.signLanguage;

const askServer = () => request<ContentReply>(getContentAddress(gState.contentData?.msUpdate));

async function handleReply(reply: ContentReply): Promise<void> {
  if (!isRecord(reply)) return;
  trackObj.IN('fetchAndSaveContentData reply');
  const { contentData, transOverwrites, settingsOverwrite, evalsByKey, evalsSignature } = reply;
  if (isRecord(contentData) && !ignoreBecauseOfCountry(contentData)) {
    // Building the course writes into the content.
    const text = JSON.stringify(contentData);
    // The learner may be in a lesson by now: what comes late is for the next start.
    if (adoptContentData(contentData, !!gState.contentDataQueryIsDone)) {
      runAfter5Seconds(() => deviceStore.set(CONTENT_DATA_KEY, text).catch((error) => report('5d0c1ae97b', error)));
    }
  }
  if (isRecord(transOverwrites)) applyTransOverwrites(transOverwrites);
  overwriteSettings(settingsOverwrite);
  loadLanguage();
  // Hook code may change the content. Who waits for that goes on afterwards.
  if (isRecord(evalsByKey)) {
    const { acceptHookCode } = await import('./acceptHookCode');
    await acceptHookCode(evalsByKey, evalsSignature);
  }
  registry.sa = 'fas-cndt-12';
  trackObj.OUT('fetchAndSaveContentData reply');
}

export const runAfter5Seconds = (action: () => void) => setTimeout(action, 5000);
