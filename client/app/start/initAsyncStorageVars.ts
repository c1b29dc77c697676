/*
 * Fills the shared state from the device's store at the start. Content data and state variables
 * are read side by side, each in a wrapper that reports a failure and goes on, so an unreadable
 * text doesn't keep the other from being restored. The language is loaded last, because the
 * restored variables may change the language setting.
 */
import { gState } from '@/core/gState';
import { isRecord } from '@/core/isRecord';
import { report } from '@/core/report';
import { setSetting, settings } from '@/core/settings';
import { restoreStateVars } from '@/core/stateVars';
import { trackObj } from '@/core/trackObj';
import { CONTENT_DATA_KEY } from '@/course/getContentData';
import type { ContentData } from '@/curriculum/contentTypes';
import { deviceStore } from '@/platform/deviceStore';
import { loadLanguage } from '@/texts/loadLanguage';
import { restoreDownloadStates } from './restoreDownloadStates';

/** Puts back what the device kept from the last run. Never fails. */
export async function initAsyncStorageVars(): Promise<void> {
  await Promise.all([initContentDataVars(), initStateVars()]);
  await loadLanguage();
}

export const initContentDataVars = () =>
  restore('initContentDataVars', async () => {
    // A copy that is already in the state wins, and the store isn't read at all.
    if (gState.contentData) return;
    const stored = await readRecord(CONTENT_DATA_KEY);
    // The fetch may have chosen a copy meanwhile.
    if (stored) gState.contentData ??= stored as unknown as ContentData;
  });

export const initStateVars = () =>
  restore('initStateVars', async () => {
    await restoreStateVars(restoreDownloadStates);
    const { languageChosen } = gState;
    if (settings.languageKeys?.some((language) => language === languageChosen)) setSetting('language', languageChosen);
  });

/** What can't be read counts as not stored. */
async function restore(label: string, step: () => Promise<void>): Promise<void> {
  trackObj.IN(label);
  await step().catch((error) => report(label, error));
  trackObj.OUT(label);
}

async function readRecord(key: string): Promise<Record<string, unknown> | null> {
  // A key without a text is parsed as 'null' and gives null without a report, while broken JSON
  // throws and is reported by restore.
  const stored: unknown = JSON.parse((await deviceStore.get(key)) ?? 'null');
  return isRecord(stored) ? (stored as Record<string, unknown>) : null;
}
