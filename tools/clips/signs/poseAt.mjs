import { handAt } from './handAt.mjs';
import { mienAt } from './mimic.mjs';

/** @param {import('./timeline.mjs').Timeline} timeline @param {number} time in seconds @returns {import('../signer/drawSigner.mjs').Pose} */
export const poseAt = (timeline, time) => ({
  hands: [handAt(timeline.hands[0], time, -1), handAt(timeline.hands[1], time, 1)],
  ...mienAt(timeline, time),
  breath: 0.5 - 0.5 * Math.cos((time / timeline.seconds) * 2 * Math.PI),
});
