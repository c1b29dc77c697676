import { add, clamp, cross, length, mixVec, rotate, scale, sub } from '../signer/geometry.mjs';
import { bendFingers, mixHands } from '../signer/handshapes.mjs';
import { axesOf, mixTurnings } from '../signer/turning.mjs';
import { glide } from './glide.mjs';
import { plays } from './plays.mjs';

/** @typedef {import('../signer/drawSigner.mjs').HandPose} HandPose */

/** Like `glide`, with the small swing past the goal that living arms have. @param {number} t */
const swing = (t) => glide(t / 0.84) + (t > 0.7 ? 0.035 * Math.sin((Math.PI * (t - 0.7)) / 0.3) ** 2 : 0);

/** @param {import('./timeline.mjs').Key[]} keys @param {number} time @param {number} side @returns {HandPose} */
export function handAt(keys, time, side) {
  const current = keys.findLastIndex((key) => key.from <= time);
  const key = keys[current];
  const before = keys[current - 1] ?? key;
  const go = key.at > key.from ? clamp((time - key.from) / (key.at - key.from), 0, 1) : 1;
  // Long ways lead around the body, not through it.
  const bow = Math.min(70, length(sub(key.wrist, before.wrist)) * 0.3) * Math.sin(Math.PI * glide(go));
  const pose = {
    wrist: add(mixVec(before.wrist, key.wrist, swing(go)), [side * bow * 0.25, 0, bow]),
    ...axesOf(mixTurnings(before.turning, key.turning, glide(go))),
    hand: mixHands(before.hand, key.hand, glide(go * 1.25)),
    elbow: mixVec(before.elbow, key.elbow, glide(go)),
  };
  if (!key.play || time < key.at || time > key.play.until) return pose;
  const { name, until, isOpposite } = key.play;
  return playOn(pose, plays[name].at((time - key.at) / (until - key.at)), side, isOpposite ? -1 : 1);
}

/** @param {HandPose} pose @param {import('./plays.mjs').Played} played @param {number} side @param {number} way -1 for the hand that moves the other way round @returns {HandPose} */
function playOn(pose, { shift = [0, 0, 0], twist = 0, sway = 0, nod = 0, slide = 0, bend }, side, way) {
  const { wrist, along, palm, hand } = pose;
  const [out, down, fore] = shift;
  const across = cross(along, palm);
  const turn = (/** @type {import('../signer/geometry.mjs').Vec} */ v) =>
    rotate(rotate(rotate(v, along, twist * side * way), palm, sway * side * way), across, nod * way);
  return {
    ...pose,
    wrist: add(add(wrist, [out * side * way, down * way, fore * way]), scale(along, slide * way)),
    along: turn(along),
    palm: turn(palm),
    hand: bend ? bendFingers(hand, bend) : hand,
  };
}
