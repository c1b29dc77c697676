import { isDevUser } from '@/core/isDevUser';
import { mayUseDevTools } from '@/core/mayUseDevTools';
import { deviceStore } from '@/platform/deviceStore';
import { askOnce } from './askOnce';

const AGREED_KEY = 'playthroughIsAgreed';

/** The player answers tasks at random in the learner's name. A link or a typed word alone must not start it. */
export async function mayPlay(): Promise<boolean> {
  if (isDevUser() || (await takeAgreement())) return true;
  return (
    mayUseDevTools() &&
    askOnce('The app will now answer tasks by itself, at random and in your name. Do you want that?')
  );
}

/** Whoever agreed to a full reset with the player after it has nothing left to lose. The app starts anew in between. */
export const agreeToNextPlaythrough = () => deviceStore.set(AGREED_KEY, 'yes');

async function takeAgreement(): Promise<boolean> {
  const isAgreed = !!(await deviceStore.get(AGREED_KEY));
  if (isAgreed) await deviceStore.remove([AGREED_KEY]);
  return isAgreed;
}
