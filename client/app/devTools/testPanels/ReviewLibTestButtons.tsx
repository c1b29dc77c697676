/*
 * Buttons that call the Adjust library and show its answers. Its questions go through a helper
 * that loads the library, turns the callback into a promise and words the value; TestButtons then
 * shows the text, or the error if a step fails. The event buttons call the app's own logging
 * function instead.
 */
import { logEventAdjust } from '@/analytics/outsideEvents';
import { gState } from '@/core/gState';
import { logToDevConsole } from '@/core/logToDevConsole';
import { settings } from '@/core/settings';
import { loadAdjust } from '@/platform/adjust';
import { type TestButton, TestButtons } from './TestButtons';

const statusNames = ['NotDetermined', 'Restricted', 'Denied', 'Authorized'];
/**
 * The status is the index: 3 gives "ATTrackingManagerAuthorizationStatusAuthorized". A number
 * outside the list gives undefined, and then no alert appears.
 */
const getStatusName = (status: number) =>
  statusNames[status] && `ATTrackingManagerAuthorizationStatus${statusNames[status]}`;

type Adjust = NonNullable<Awaited<ReturnType<typeof loadAdjust>>>['Adjust'];

/** The service answers by a call. It is on phones only, where the edition has its token. */
const ask =
  <T,>(question: (adjust: Adjust, answer: (value: T) => void) => void, write: (value: T) => string | undefined) =>
  async () => {
    // Without a token the library isn't even loaded.
    const library = settings.adjustId ? await loadAdjust() : null;
    if (!library) return 'Adjust is off here';
    // The press is finished once the library calls back. If it never does, nothing is shown.
    return write(await new Promise<T>((answer) => question(library.Adjust, answer)));
  };

const buttons: TestButton[] = [
  [
    'Request tracking authorization',
    ask<number>((adjust, answer) => adjust.requestAppTrackingAuthorization(answer), getStatusName),
  ],
  [
    'Get tracking authorization status',
    ask<number>((adjust, answer) => adjust.getAppTrackingAuthorizationStatus(answer), getStatusName),
  ],
  ['gState.adjustId', () => String(gState.adjustId)],
  ["logEventAdjust('test_revenue_event', 10, 'EUR')", () => logEventAdjust('test_revenue_event', 10, 'EUR')],
  [
    "logEventAdjust('test_event')",
    () => {
      // The two lines enclose the call: if it throws, the second is missing from the console.
      logToDevConsole("Pre logEventAdjust('test_event')");
      logEventAdjust('test_event');
      logToDevConsole("Post logEventAdjust('test_event')");
    },
  ],
  ["logEventAdjust('account_registration')", () => logEventAdjust('account_registration')],
  [
    'Adjust.isEnabled',
    ask<boolean>(
      (adjust, answer) => adjust.isEnabled(answer),
      (isEnabled) => `SDK is ${isEnabled ? 'enabled' : 'disabled'}`,
    ),
  ],
  [
    'Adjust.getAttribution',
    ask<object>(
      (adjust, answer) => adjust.getAttribution(answer),
      (attribution) => JSON.stringify(attribution, null, 2),
    ),
  ],
];

export const ReviewLibTestButtons = () => <TestButtons buttons={buttons} />;
