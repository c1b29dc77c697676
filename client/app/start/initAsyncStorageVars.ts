import { applyStateVars } from '@/core/applyStateVars';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { setSetting, settings } from '@/core/settings';
import { STATE_VARS_KEY } from '@/core/stateVars';
import { trackObj } from '@/core/trackObj';
import type { ContentData } from '@/course/ContentData';
import { deviceStore } from '@/platform/deviceStore';
import { loadLanguage } from '@/texts/loadLanguage';
import { CONTENT_DATA_KEY } from './fetchAndSaveContentData';
import { isRecord } from './isRecord';
import { restoreDownloadStates } from './restoreDownloadStates';

/** Puts back what the device kept from the last run. Never fails. */
export async function initAsyncStorageVars(): Promise<void> {
  await Promise.all([initContentDataVars(), initStateVars()]);
  await loadLanguage();
}

export const initContentDataVars = () =>
  restore('initContentDataVars', async () => {
    if (gState.contentData) return;
    const stored = await readRecord(CONTENT_DATA_KEY);
    // The fetch may have chosen a copy meanwhile.
    if (stored) gState.contentData ??= stored as unknown as ContentData;
  });

export const initStateVars = () =>
  restore('initStateVars', async () => {
    const stored = await readRecord(STATE_VARS_KEY);
    if (!stored) return;
    // The token has a store of its own; older builds had it here too.
    const { authToken, ...vars } = restoreDownloadStates(stored);
    if (settings.languageKeys?.some((language) => language === vars.languageChosen)) {
      setSetting('language', vars.languageChosen);
    }
    applyStateVars(vars);
  });

/** What can't be read counts as not stored. */
async function restore(label: string, step: () => Promise<void>): Promise<void> {
  trackObj.IN(label);
  await step().catch((error) => report(label, error));
  trackObj.OUT(label);
}

async function readRecord(key: string): Promise<Record<string, unknown> | null> {
  const stored: unknown = JSON.parse((await deviceStore.get(key)) ?? 'null');
  return isRecord(stored) ? (stored as Record<string, unknown>) : null;
}
