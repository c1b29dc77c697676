import { getIfRundo } from '@/core/getIfRundo';
import { gState } from '@/core/gState';
import { setFlashMessage } from '@/core/setFlashMessage';
import type { LearnElement } from '@/engine/LearnElement';
import { isPhoneApp } from '@/platform/os';
import { getPreloadStatusMessage } from './getPreloadStatusMessage';

const FLASH_MS = 600;

/** Remembers for reports what the learner sees, and the list that it stands in. Called after it was drawn. */
export function registerLastThingShown(thing: LearnElement | null, flow: LearnElement[] | null = null): void {
  if (thing && isPhoneApp && getIfRundo()) setFlashMessage(getPreloadStatusMessage(thing), FLASH_MS);
  gState.lastThingShown = thing;
  gState.lastFlowShown = flow;
}
