/*
 * Lets a learner complain about what is on screen. A press on the flag goes to the page's own
 * handler if it has one, otherwise to a menu whose entries depend on the diagnostic values of that
 * moment. Choosing an entry reads those values afresh, sends an event and a server record,
 * confirms with a flash message and closes the menu.
 */
import { logEventSegment } from '@/analytics/logEventSegment';
import { logToServer } from '@/analytics/logToServer';
import { getLogStrParams } from '@/core/getLogStrParams';
import { gState } from '@/core/gState';
import { setFlashMessage } from '@/core/setFlashMessage';
import { plainText } from '@/texts/plainText';
import type { TextId } from '@/texts/TextId';
import { trans } from '@/texts/trans';
import { type DiagnosticParams, getDiagnosticParams } from './getDiagnosticParams';
import { ModalOptionsObj } from './ModalOptionsObj';
import { openOverlay } from './overlays';

export function handleFlagIconPress(): void {
  const ownHandler = gState.activePageSettings?.getOnPressFlagIcon();
  if (ownHandler) ownHandler();
  else openReportMenu();
}

/** Offers the complaints that fit what is on screen. */
export function openReportMenu(): void {
  const options = getComplaints(getDiagnosticParams()).map(([textId, message]) => ({
    text: trans(textId),
    // The fixed message is sent, not the translated text, so reports read the same in every
    // language.
    fun: () => sendAutomatedComplaint(message),
  }));
  openOverlay({ modalOptionObj: new ModalOptionsObj(options) });
}

type Complaint = [textId: TextId, message: string];

function getComplaints(shown: DiagnosticParams): Complaint[] {
  const complaints: Complaint[] = [];
  // Several signs take precedence over one: a luId with a luFlowCount of 2 gets the first pair,
  // with a count of 1 the second.
  if (shown.luIdArr || (shown.luFlowCount ?? 0) >= 2) {
    complaints.push(
      ['There is a wrong sign.', 'Wrong sign (among multiple)'],
      ['A sign is not quite right.', 'Sign not quite right (among multiple)'],
    );
  } else if (shown.luId) {
    complaints.push(['The sign is wrong.', 'Wrong sign'], ['The sign is not quite right.', 'Sign not quite right']);
  }
  if (shown.taskWasSubmitted && shown.answerNotCorrect)
    complaints.push(['My answer should have been accepted.', 'Answer should be accepted']);
  // Added in every case, so the menu is never empty.
  complaints.push(['Something else is wrong.', 'Something else']);
  return complaints;
}

/**
 * Only these fields go into the event; the server record gets all diagnostic values.
 */
const eventFields = [
  'fromWhere',
  'typeOfThingShown',
  'taskWasSubmitted',
  'answerNotCorrect',
  'lessonId',
  'lessonTitle',
  'lessonType',
  'collectionId',
  'collectionTitle',
  'taskType',
  'luId',
  'luIds',
] as const;

export function sendAutomatedComplaint(chosenMessage: string): void {
  const shown = getDiagnosticParams();
  // The event takes the ids as one string under luIds, while luIdArr stays in the server record.
  const diagnosticParams = { ...shown, chosenMessage, ...(shown.luIdArr && { luIds: shown.luIdArr.join(' ♢ ') }) };
  // Tests for presence, not truth, so an answerNotCorrect of false is still sent.
  const known = eventFields.filter((name) => name in diagnosticParams);
  logEventSegment('Automated complaint', {
    ...Object.fromEntries(known.map((name) => [name, diagnosticParams[name as keyof typeof diagnosticParams]])),
    chosenMessage,
    ...getLogStrParams(),
  });
  logToServer({ type: 'Automated complaint', id: chosenMessage, diagnosticParams });
  setFlashMessage(plainText(trans('Issue successfully reported!')), 4000, true);
  // Clears the menu alone; a popup beneath it stays open.
  openOverlay({ modalOptionObj: null });
}
