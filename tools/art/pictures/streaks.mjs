/*
 * Maps names to functions that take a width and a height and give back the markup of a picture
 * about streaks. Flames, medals and the pale flame are built where they are named, and the pale
 * one is shared by all pictures of a lost or idle streak. Within a picture, what is joined later
 * is painted over what comes before.
 */
import { alone } from '../compose.mjs';
import { coral, green, grey, white, yellow } from '../palette.mjs';
import { confetti, flame, icon, joy, medal, set } from '../parts/sprites.mjs';
import { circle } from '../svg.mjs';

/** @typedef {import('../compose.mjs').Picture} Picture */

const paleFlame = flame(grey.main, grey.light);

/** Days in a row, learnt on or missed; a line shows what still counts as one streak. */
const week = (/** @type {boolean[]} */ days) =>
  /** @type {Picture} */ (
    (w, h) => {
      // Each day gets an equal slice of the width. At w = 300, three days have centres at 50, 150
      // and 250 and circles of radius 43, with gaps of 14 between them. The height moves the row
      // but doesn't shrink it.
      const step = w / days.length;
      return days
        .map(
          (learnt, n) =>
            circle(step * (n + 0.5), h / 2, step * 0.43, learnt ? yellow.pale : grey.pale) +
            set(learnt ? flame() : paleFlame, step * (n + 0.5), h * 0.48, step * 0.42),
        )
        .join('');
    }
  );

/**
 * The white disc must come first: the coloured one covers all but its rim. At w = 100 the radii
 * are 50 and 44, which leaves a white ring of 6.
 */
const vote = (/** @type {string} */ color, /** @type {string} */ name) =>
  /** @type {Picture} */ (
    (w, h) =>
      circle(w / 2, h / 2, w / 2, white) +
      circle(w / 2, h / 2, w * 0.44, color) +
      set(icon(name, white), w / 2, h / 2, w * 0.56)
  );

/** @type {Record<string, Picture>} */
export const streakPictures = {
  StreakEndedPageIcon: alone(paleFlame),
  StreakEndedPageIcon_3x: alone(paleFlame),
  // The radius stays 6 at every size, so below a height of 37.5 the outer beads get cut off: 0.16
  // of 37.5 is 6.
  StreakExplanationBeads: (w, h) => [0.16, 0.5, 0.84].map((y) => circle(w / 2, h * y, 6, yellow.main)).join(''),
  StreakExplanationUpvote: vote(green.main, 'thumbs-up-fill'),
  StreakExplanationDownvote: vote(coral.main, 'thumbs-down-fill'),
  StreakExplanationRow1: week([true, false, true]),
  StreakExplanationRow2: week([true, false, false, true]),
  // The confetti comes first, so that the flame lies over it.
  StreakFlameIllustration_Red: (w, h) =>
    confetti(w, h, { seed: 3, count: 12, size: 0.09, inner: 0.5 }) + set(flame(), w / 2, h / 2, h * 0.68),
  StreakMilestoneIllustration_Bronze: alone(medal('#C97B4A', '#FFDCC2', '#F5BE97', flame())),
  StreakMilestoneIllustration_Silver: alone(medal(grey.deep, grey.light, grey.main, flame())),
  StreakMilestoneIllustration_Gold: alone(medal(yellow.deep, yellow.light, yellow.main, flame())),
  StreakMilestoneIllustration_Jade: alone(medal(green.deep, green.light, green.main, flame())),
  StreakMiniIcon_Red: alone(flame()),
  StreakRowFlame_Active: alone(flame()),
  StreakRowFlame_Inactive: alone(paleFlame),
  AONB_StreakIcon_Active: alone(flame()),
  AONB_StreakIcon_Inactive: alone(paleFlame),
  // The laughing figure comes last and so covers the flame where the two meet.
  AONB_StreakIllustration: (w, h) =>
    confetti(w, h, { seed: 12, count: 14, size: 0.06, inner: 0.74 }) +
    set(flame(), w * 0.37, h * 0.48, h * 0.64) +
    set(joy('laughing', { wag: true }), w * 0.66, h * 0.56, h * 0.62),
};
