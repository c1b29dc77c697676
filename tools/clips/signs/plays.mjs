const { sin, cos, PI } = Math;

/**
 * What a movement on the spot adds to a hand, `go` running from 0 to 1.
 * @typedef {object} Played
 * @property {[number, number, number]} [shift] outwards, down and forwards, in pixels
 * @property {number} [twist] turn about the forearm, in radians
 * @property {number} [sway] turn towards the hand's own side
 * @property {number} [nod] turn towards the palm
 * @property {number} [slide] along the fingers, in pixels
 * @property {(finger: number) => number} [bend] how far each finger closes
 */

/** Comes in and dies away softly. @param {number} go */
const swell = (go) => Math.min(1, go * 6, (1 - go) * 6);
/** Away and back, twice. @param {number} go */
const twice = (go) => sin(go * 2 * PI) ** 2;

/** @type {Record<string, { seconds: number, at: (go: number) => Played }>} */
export const plays = {
  hold: { seconds: 0.5, at: () => ({}) },
  tap: { seconds: 0.7, at: (go) => ({ shift: [9 * twice(go), 0, 18 * twice(go)] }) },
  knock: { seconds: 0.7, at: (go) => ({ shift: [0, -20 * twice(go), 0] }) },
  circle: { seconds: 1, at: (go) => ({ shift: [22 * sin(go * 4 * PI), 20 * (1 - cos(go * 4 * PI)), 0] }) },
  stir: {
    seconds: 1,
    at: (go) => ({ shift: [24 * sin(go * 4 * PI), 9 * (1 - cos(go * 4 * PI)), 18 * sin(go * 4 * PI)] }),
  },
  wheel: { seconds: 1, at: (go) => ({ shift: [0, 20 * (1 - cos(go * 4 * PI)), 24 * sin(go * 4 * PI)] }) },
  twist: { seconds: 0.85, at: (go) => ({ twist: 0.75 * sin(go * 4 * PI) * swell(go) }) },
  shake: {
    seconds: 0.85,
    at: (go) => ({ shift: [16 * sin(go * 4 * PI) * swell(go), 0, 0], sway: 0.18 * sin(go * 4 * PI) }),
  },
  wave: {
    seconds: 0.95,
    at: (go) => ({ shift: [8 * sin(go * 4 * PI), 0, 0], sway: 0.42 * sin(go * 4 * PI) * swell(go) }),
  },
  nod: { seconds: 0.8, at: (go) => ({ nod: 0.6 * twice(go), shift: [0, 7 * twice(go), 0] }) },
  wiggle: {
    seconds: 1,
    at: (go) => ({ bend: (finger) => 0.68 * swell(go) * (0.5 + 0.5 * sin(go * 6 * PI + finger * 1.5)) }),
  },
  crook: { seconds: 1.3, at: (go) => ({ bend: () => twice(go) }) },
  tremble: { seconds: 0.8, at: (go) => ({ shift: [3.5 * sin(go * 14 * PI) * swell(go), 0, 0] }) },
  saw: { seconds: 0.9, at: (go) => ({ slide: 22 * sin(go * 4 * PI) * swell(go) }) },
};
