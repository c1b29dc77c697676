/*
 * Takes the learner's rating of the card on screen from gState, puts the sign chosen beforehand in
 * its place, and writes the answer to the sign's history, the stats and the running session. The
 * rating and the next sign must be in gState before the call, or it throws. Once the session's
 * progress reaches 100, the finish page opens and the session is completed.
 */
import { gState } from '@/core/gState';
import { notify } from '@/core/notify';
import { FlashCardResponse } from '@/course/FlashCardResponse';
import { addPointsForLearnStep } from '@/engine/addPointsForLearnStep';
import { completeRepSession } from '@/engine/completeRepSession';
import { logLearnEvent } from '@/engine/logLearnEvent';
import { traced } from '@/engine/traced';
import { updateProgressPercentage } from '@/engine/updateProgressPercentage';
import { goPage } from '@/navigation/goPage';
import { dealWithObject } from '@/records/dealWithObject';
import { getLUH } from '@/records/getLUH';
import { LanguageUnitHistory } from '@/records/LanguageUnitHistory';
import { saveUserObjectsInABit } from '@/records/saveUserObjectsInABit';

/** Records how well the card was remembered and shows the next one. */
export const respondToFlashCard = traced('respondToFlashCard', (): void => {
  const { activeFlashcard: card, nextThingToShow: next, selectedFlashcardRating: selfRating } = gState;
  // The checks come before the first change, so a call without a rating leaves the card and its
  // answer side as they were.
  if (!card) throw new Error('3a1ecdd28b');
  if (!next) throw new Error('f1c3b91c9f');
  if (next.objectType !== 'LanguageUnit') throw new Error('b4e53e7918');
  if (!selfRating) throw new Error('ddc8e61429');
  gState.activeFlashcard = next;
  gState.flashcardAnswerIsBeingShown = null;
  gState.selectedFlashcardRating = null;
  notify('Changed flashcard-screen');

  const statsObject = gState.statsObject!;
  const session = gState.activeRepSession!;
  const response = new FlashCardResponse({ when: new Date(), selfRating, textWasShownFirst: true });
  // A sign practised for the first time has no history yet and gets an empty one here.
  const history = getLUH(card) ?? new LanguageUnitHistory({ languageUnit: card });
  gState.LUsRepeatedDuringSession.push(card);
  history.userRespondedToFlashCard(response);
  // At once: the choice of the next card looks for it.
  dealWithObject(history);
  statsObject.userRespondedToFlashCard();
  saveUserObjectsInABit([history, statsObject]);
  logLearnEvent({ whatUserDid: 'Answered flashcard', flashcardLu: card });

  // The response goes in before the progress is read, so the card just rated counts towards the
  // end of the session.
  session.addFlashcardResponse(response, card);
  addPointsForLearnStep({ flashcard: card });
  updateProgressPercentage();
  if (session.getPercentProgress() < 100) return;
  goPage('FinishedRepetitionPage');
  completeRepSession();
});
