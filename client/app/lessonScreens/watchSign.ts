/*
 * Waits until the sign of a conversation line finishes, fails or exceeds a maximum time, then
 * registers the line as seen and calls back. The events and the timer share one handler, and the
 * first to arrive cancels the others.
 */
import { gState } from '@/core/gState';
import { subscribe, unsubscribe } from '@/core/notify';
import { settings } from '@/core/settings';
import type { ConversationStep } from '@/course/ConversationStep';
import { registerSignInConversationAsSeen } from '@/engine/registerSignInConversationAsSeen';
import { signEvents } from '@/signs/signEvents';

/** Notes when a line of a conversation was signed to its end. Returns how to stop watching when the line goes. */
export function watchSign(step: ConversationStep, onSeen: () => void): () => void {
  if (step.whetherSignHasBeenSeenByUser()) return () => {};
  const { finished, problem } = signEvents(step.getVideoId()!);
  const events = [finished, problem];

  const endWatch = () => {
    clearTimeout(timer);
    // Emptying the list makes a second call harmless, as when the caller stops a watch that has
    // already ended.
    for (const event of events.splice(0)) unsubscribe(event, signFinishedOrFailed);
  };
  const signFinishedOrFailed = () => {
    endWatch();
    const isSlow = step.getIfSaidByOtherPerson() && gState.speedButtonIsSelected;
    // Kept in the same variable as the first timer, so that the returned function can cancel this
    // delay too.
    if (isSlow) timer = setTimeout(noteAsSeen, settings.timeBeforeSignSeen);
    else noteAsSeen();
  };
  const noteAsSeen = () => {
    registerSignInConversationAsSeen(step);
    onSeen();
  };

  for (const event of events) subscribe(event, signFinishedOrFailed);
  // Some clips never tell.
  let timer = setTimeout(signFinishedOrFailed, settings.maxTimeBeforeConversationNextButton);
  return endWatch;
}
