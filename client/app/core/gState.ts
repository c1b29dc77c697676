import type { ReactNode } from 'react';
import { State } from './defaultState';
import type { LogEntry } from './LogEntry';
import { registry } from './registry';

declare module './registry' {
  interface Registry {
    gState: GState;
  }
}

/**
 * All run-time state. Writers assign fields, then publish one event. Each folder declares its own fields in its `state.ts`;
 * `defaultState.ts` gives them their first value.
 */
export interface GState {
  flashMessage: string | null;
  flashMessageIsGreen: boolean | null;
  flashMessageIsBlue: boolean | null;
  dropupContent: ReactNode | null;
  keyboardHasBeenOpenedInSession: boolean;
  keyboardIsOpened?: boolean;
  keyboardHeight?: number;

  /** The press action of every labelled touchable on screen, for play-through and tests. */
  clickables: Record<string, () => void>;
  buttonPressHistory: string[];
  lastButtonPressId: string | null;
  lastButtonPressType: string | null;
  lastButtonPressPage: string | null;
  lastButtonPressPageCount: number;
  thingJustClicked: string | null;
  whatWasClickedOnOnboardingLessonPopup: 'Skip' | 'Continue' | null;
  loadingIconIsActive?: boolean;

  adjustId: string | null;
  sentryUserParams: Record<string, unknown> | null;
  loggingLog: LogEntry[];
  pageVisitLogHistory: unknown[];
  trackingObjLocal: Record<string, unknown>;
  lastMilestones: Record<string, unknown>;
  reportLog: unknown[][] | null;
  stackLog: string[];
  /** What hooks note for the developer pages. */
  localLog: Record<string, unknown>;
  isInFastTestMode: boolean;
  lastOpenMs?: number;
  firstOpenInRamMs?: number;
  lastCloseMs?: number;
}

/** The one mutable record of all run-time state. */
export const gState = new State() as GState;
registry.gState = gState;

/** Sets a field whose name comes from outside: the server, a stored record, developer code. */
export function setGStateField(name: string, value: unknown): void {
  if (name === '__proto__') return;
  (gState as unknown as Record<string, unknown>)[name] = value;
}
