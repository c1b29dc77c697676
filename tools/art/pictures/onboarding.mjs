/*
 * Holds the pictures of the onboarding under their keys. Each entry is a function that takes a
 * width and a height and returns SVG markup, so the caller decides the size and most places are
 * shares of it. Makers such as talk, row and world return such functions, while one-off scenes are
 * written in the table itself. Sprites used more than once, like the happy dog and the phone, are
 * built once at load. Parts are joined in painting order, later ones in front, and a loop at the
 * end adds the single learners to the table.
 */
import { alone, card, onDisc } from '../compose.mjs';
import { coral, done, green, grey, ink, orange, purple, turquoise, white, yellow } from '../palette.mjs';
import { veiled } from '../parts/recolor.mjs';
import {
  confetti,
  filled,
  handSign,
  icon,
  joy,
  joysHead,
  portrait,
  rays,
  risingFrom,
  set,
  signerIn,
  sparkle,
  thing,
  words,
} from '../parts/sprites.mjs';
import { both, box, circle, group, oval, path } from '../svg.mjs';
import { wears } from './mascots.mjs';
import { people, personPicture } from './people.mjs';

/** @typedef {import('../compose.mjs').Picture} Picture */
/** @typedef {import('../parts/sprites.mjs').Sprite} Sprite */

const happy = joy('happy', { wag: true });

/** Minutes a day, large. */
const number = (/** @type {string} */ text) =>
  /** @type {Picture} */ (
    (w, h) => words(text, w / 2, h * 0.5 + Math.min(h, w * 0.78) * 0.34, Math.min(h, w * 0.78) * 0.96, orange.deep)
  );

/** Round portraits that overlap in a row. */
const row = (/** @type {number} */ count, /** @type {number} */ first, share = 0.86) =>
  /** @type {Picture} */ (
    (w, h) => {
      // The first centre lies h / 2 from the left and the last h / 2 from the right, so the row
      // fills the width exactly. With w 1000, h 100 and 19 portraits the step is 50. A count of 1
      // would divide by zero.
      const step = (w - h) / (count - 1);
      return Array.from({ length: count }, (_, n) => {
        const x = h / 2 + n * step;
        // The white disc is 0.98 h across and the portrait 0.86 h by default. The rim that stays
        // parts each portrait from the one it overlaps.
        return circle(x, h / 2, h * 0.49, white) + set(personPicture(n + first), x, h / 2, h * share);
      }).join('');
    }
  );

/** Two who talk with each other, rising from one ground. The sizes say how large each is beside the other. */
const talk = (
  /** @type {string} */ ground,
  /** @type {[Sprite, number]} */ left,
  /** @type {[Sprite, number]} */ right,
) =>
  /** @type {Picture} */ (
    (w, h) => {
      // The tighter of width and height decides. At 400 × 300 that is min(200, 234) = 200, and
      // everything below is measured in this size.
      const size = Math.min(w * 0.5, h * 0.78);
      // The line on which both figures stand. At 400 × 300 it is 150 + 112 = 262.
      const low = h * 0.5 + size * 0.56;
      // A sprite is placed by its middle, so half its drawn height is taken off the ground line. A
      // child with share 0.76 therefore gets smaller but still stands level with the adult.
      const one = ([sprite, share] = left, x = 0, flip = false) =>
        set(sprite, x, low - (size * share * sprite.h) / sprite.w / 2, size * share, { flip });
      // The ground's lower edge meets the figures' line: its middle is 0.42 of the size above it
      // and its height is 0.84. Its width is at most 0.98 w, because the size is never more than
      // half of w.
      const field = { x: w / 2, y: low - size * 0.42, w: size * 1.96, h: size * 0.84, r: size * 0.2 };
      return (
        risingFrom(field, ground, one(left, w / 2 - size * 0.44) + one(right, w / 2 + size * 0.44, true)) +
        set(sparkle(yellow.main), w / 2 - size * 0.84, low - size * 1.0, size * 0.13) +
        set(sparkle(turquoise.main), w / 2 + size * 0.06, low - size * 1.04, size * 0.1)
      );
    }
  );
const signs = (/** @type {number} */ n, /** @type {import('../parts/person.mjs').Pose} */ pose) =>
  signerIn(pose, people[n]);

/** A phone that shows a lesson. */
const phone = {
  w: 300,
  h: 560,
  body:
    box(0, 0, 300, 560, 46, ink) +
    box(14, 14, 272, 532, 34, white) +
    box(40, 44, 220, 12, 6, grey.light) +
    box(40, 44, 120, 12, 6, yellow.main) +
    box(34, 80, 232, 210, 22, yellow.light) +
    `<svg x="34" y="80" width="232" height="210" viewBox="0 0 232 210">${set(signerIn('wave'), 116, 122, 216)}</svg>` +
    [0, 1, 2]
      .map(
        (n) =>
          card(
            34,
            312 + n * 58,
            232,
            48,
            16,
            n === 1 ? turquoise.pale : white,
            n === 1 ? turquoise.main : grey.light,
            4,
          ) + box(58, 330 + n * 58, 90 + n * 24, 12, 6, n === 1 ? turquoise.deep : grey.main),
      )
      .join('') +
    box(34, 490, 232, 40, 20, yellow.main),
};

/**
 * The stripes are drawn on a field 54 wide and scaled by the width alone. Their art must therefore
 * be at least 54 tall to fill the circle of a square picture: Canada's is 55, that of the US 7 × 8
 * = 56.
 */
const flag = (/** @type {string} */ stripes) =>
  /** @type {Picture} */ (
    (w, h) =>
      `<clipPath id="flag"><circle cx="${w / 2}" cy="${h / 2}" r="${w * 0.48}"/></clipPath><g clip-path="url(#flag)">${group(`scale(${w / 54})`, stripes)}</g>`
  );

/** Learners all over a half-shown globe. */
const world = (/** @type {string} */ globe, /** @type {number} */ first) =>
  /** @type {Picture} */ (
    (w, h) => {
      // Middles of the portraits as shares of width and height. Their order is the painting order,
      // and the number of pairs decides how many people in a row are taken, so India with first 5
      // shows 5 to 9.
      const spots = /** @type {const} */ ([
        [0.28, 0.3],
        [0.7, 0.22],
        [0.5, 0.45],
        [0.24, 0.62],
        [0.76, 0.6],
      ]);
      const map = thing(globe);
      // The globe goes down first, veiled so that the portraits stand out. Each pin's white
      // triangle has its base hidden under the disc of radius 92, and just the tip, 118 below the
      // middle, sticks out. Discs and portraits have fixed sizes, so a small picture would be
      // crowded by them.
      return (
        set({ ...map, body: veiled(map.body, 0.62) }, w / 2, h * 0.46, w * 0.98) +
        spots
          .map(
            ([x, y], n) =>
              path(`M${w * x - 40},${h * y + 60} L${w * x},${h * y + 118} L${w * x + 40},${h * y + 60} Z`, white) +
              circle(w * x, h * y, 92, white) +
              set(personPicture(first + n), w * x, h * y, 164),
          )
          .join('')
      );
    }
  );

/**
 * The same colour fills the whole picture and the portrait's own ground, so no edge shows between
 * the two.
 */
const teacher = (/** @type {number} */ n, ground = yellow.light) =>
  /** @type {Picture} */ ((w, h) => box(0, 0, w, h, 0, ground) + alone(portrait(people[n] ?? {}, ground))(w, h));
/**
 * Each star stands in the middle of its fifth of the width and takes at most 0.19 of it, so
 * neighbours keep a gap. At a width of 500 the middles are 50, 150, 250, 350 and 450.
 */
const five = (/** @type {number} */ w, /** @type {number} */ h) =>
  [0, 1, 2, 3, 4].map((n) => set(thing('star'), (w / 5) * (n + 0.5), h / 2, Math.min(h * 1.02, w * 0.19))).join('');
const laurel = (/** @type {number} */ x, /** @type {number} */ y, /** @type {number} */ size) => {
  // Transforms work from right to left: the leaf is tilted, moved 104 up from the centre, then
  // swung round it. The angles go from -128 to -32 degrees, which is the left half of the wreath.
  const leaf = (/** @type {number} */ n) =>
    group(
      `rotate(${-128 + n * 24}) translate(0 -104) rotate(66)`,
      oval(0, 0, 11, 27, n % 2 ? yellow.main : yellow.deep),
    );
  // The size is a factor, not a width: at 2 the leaves' middles lie 208 from the centre.
  return group(`translate(${x} ${y}) scale(${size})`, both([0, 1, 2, 3, 4].map(leaf).join('')));
};
/**
 * Corner, symbol and lettering follow the height, while the text's middle follows the width. A
 * narrow badge would push the words into the symbol.
 */
const store = (/** @type {number} */ w, /** @type {number} */ h) =>
  box(0, 0, w, h, h * 0.2, ink) +
  set(icon('device-mobile-speaker-fill', turquoise.main), h * 0.55, h / 2, h * 0.72) +
  words('App laden', w * 0.62, h * 0.6, h * 0.27, white);

/**
 * One share for the sprite on its disc keeps the answers of a list alike in weight.
 */
const answer = (/** @type {Sprite} */ sprite, ground = yellow.light) => onDisc(ground, sprite, 0.64);
const small = (/** @type {string} */ name, fill = yellow.main) => alone(filled(name, fill));

/** @type {Record<string, Picture>} */
export const onboardingPictures = {
  AONB_5: number('5'),
  AONB_15: number('15'),
  AONB_30: number('30'),
  AONB_60: number('60'),
  AONB_Adv1: answer(handSign('love-you-gesture'), turquoise.light),
  AONB_Adv2: answer(thing('alarm-clock')),
  AONB_Adv3: answer(thing('speech-balloon'), green.light),
  AONB_Adv4: answer(thing('graduation-cap'), coral.light),
  AONB_Adv5: answer(thing('trophy'), purple.light),
  // Bell and rays share one centre. The bell reaches about 0.21 h from it and the rays begin at
  // 0.26 h, so they don't touch; a bell that moves must take its rays along.
  AONB_AskNotifications: (w, h) =>
    confetti(w, h, { seed: 31, count: 10, size: 0.05, inner: 0.8 }) +
    set(happy, w * 0.4, h * 0.54, h * 0.72) +
    set(thing('bell'), w * 0.66, h * 0.4, h * 0.42, { turn: 12 }) +
    rays(w * 0.66, h * 0.4, { from: h * 0.26, to: h * 0.32, start: -60, end: 20, count: 3, width: 12 }),
  // With a factor of h / 300 the leaves' middles lie about 0.35 h from the centre, clear of the
  // trophy, which reaches 0.23 h to each side.
  AONB_Award: (w, h) =>
    laurel(w / 2, h * 0.5, h / 300) +
    set(thing('trophy'), w / 2, h * 0.5, h * 0.46) +
    set(sparkle(turquoise.main), w * 0.24, h * 0.3, 60) +
    set(sparkle(coral.main), w * 0.76, h * 0.3, 60),
  AONB_FatherAndDaughter: talk(turquoise.light, [signs(1, 'loveYou'), 1], [signs(7, 'wave'), 0.76]),
  AONB_MotherAndSon: talk(yellow.light, [signerIn('loveYou'), 1], [signs(14, 'wave'), 0.76]),
  // The phone's 0.48 h is its width. At 300 to 560 it becomes about 0.9 h tall, so a wider phone
  // would soon leave the picture.
  AONB_Lets_try_lesson: (w, h) =>
    circle(w / 2, h / 2, h * 0.42, yellow.pale) +
    set(phone, w * 0.44, h / 2, h * 0.48) +
    set(happy, w * 0.68, h * 0.68, h * 0.44) +
    set(sparkle(yellow.main), w * 0.2, h * 0.24, 70),
  AONB_NMinutesADay: (w, h) =>
    circle(w / 2, h * 0.52, h * 0.42, turquoise.light) +
    set(happy, w * 0.42, h * 0.54, h * 0.62) +
    set(thing('alarm-clock'), w * 0.66, h * 0.66, h * 0.38),
  AONB_WorldUsers_Flag_Canada: flag(
    box(0, 0, 54, 55, 0, white) +
      box(0, 0, 13, 55, 0, coral.deep) +
      box(41, 0, 13, 55, 0, coral.deep) +
      set(thing('maple-leaf'), 27, 27, 26),
  ),
  AONB_WorldUsers_Flag_Globe: alone(thing('globe-showing-europe-africa')),
  AONB_WorldUsers_Flag_US: flag(
    [0, 1, 2, 3, 4, 5, 6].map((n) => box(0, n * 8, 54, 8, 0, n % 2 ? white : coral.deep)).join('') +
      box(0, 0, 28, 32, 0, turquoise.dark) +
      [0, 1, 2, 3, 4, 5].map((n) => circle(10 + (n % 2) * 10, 8 + Math.floor(n / 2) * 8, 2.2, white)).join(''),
  ),
  AONB_WorldUsers_Map_Canada: world('globe-showing-americas', 0),
  AONB_WorldUsers_Map_India: world('globe-showing-asia-australia', 5),
  AONB_WorldUsers_Map_US: world('globe-showing-americas', 10),
  AONB_PeopleHeadLine: row(19, 0),
  AONB_PeopleHeadLine3: row(19, 4),
  // The order makes the depth: the two at the sides, a white disc that cuts into them, the middle
  // portrait, then the badge. The disc is 0.84 h across and the portrait 0.78 h, which leaves a
  // thin white rim.
  AONB_TrustedByTeachers: (w, h) =>
    set(personPicture(2), w * 0.26, h * 0.56, h * 0.6) +
    set(personPicture(5), w * 0.74, h * 0.56, h * 0.6) +
    circle(w / 2, h * 0.5, h * 0.42, white) +
    set(personPicture(12), w / 2, h * 0.5, h * 0.78) +
    circle(w * 0.6, h * 0.8, h * 0.1, white) +
    circle(w * 0.6, h * 0.8, h * 0.085, done) +
    set(icon('check-bold', white), w * 0.6, h * 0.8, h * 0.11),
  AONB_Welcome_A: talk(yellow.light, [signerIn('wave'), 1], [happy, 0.64]),
  AONB_Welcome_B: talk(turquoise.light, [signs(4, 'loveYou'), 1], [signs(5, 'wave'), 1]),
  AONB_Welcome_C: talk(green.light, [signs(0, 'thumb'), 1], [signs(18, 'wave'), 1]),
  AONB_TeacherCircle1: alone(personPicture(12)),
  AONB_TeacherCircle2: alone(personPicture(5)),
  AONB_TeacherCircle3: alone(personPicture(7)),
  AONB_TeacherCircle4: alone(personPicture(19)),
  AONB_Teacher_Mara: teacher(4),
  AONB_Teacher_Jonas: teacher(1, turquoise.light),
  AONB_Teacher_Mara_fake: teacher(16, coral.light),
  AONB_Teacher_Jonas_fake: teacher(14, turquoise.light),
  AONB_Teacher_Elif_fake: teacher(9),
  AONB_Teacher_Elif_fake2: teacher(17, green.light),

  Onb5YellowStars: five,
  OnbAdvantagesListChatIcon: answer(thing('speech-balloon'), green.light),
  OnbAdvantagesListWaveHand: answer(handSign('waving-hand'), turquoise.light),
  OnbAdvantagesListCredentials: answer(thing('scroll'), turquoise.light),
  OnbAdvantagesListPuzzlePiece: answer(thing('puzzle-piece'), coral.light),
  OnbAdvantagesListRockHand: answer(handSign('love-you-gesture'), purple.light),
  OnbAdvantagesListUniHat: answer(thing('graduation-cap'), orange.light),
  // The badge takes the upper 72 percent of the height and leaves the rest empty.
  OnbAppStore: (w, h) => store(w, h * 0.72),
  // The stars use the middle 76 percent of the width and the top 30 percent of the height. The
  // badge starts at 38 percent, so they can't meet.
  OnbAppStoreWithStars: (w, h) =>
    group(`translate(${w * 0.12} 0)`, five(w * 0.76, h * 0.3)) + group(`translate(0 ${h * 0.38})`, store(w, h * 0.48)),
  OnbFaceContentSmileTentedLeft: alone(joysHead('neutral'), 0.88, -14),
  OnbFaceContentSmileTentedRight: alone(joysHead('neutral'), 0.88, 14),
  OnbFaceOpenSmileTiltedRight: alone(joysHead('happy'), 0.9, 14),
  OnbTeacherCircles_UK: row(2, 6),
  OnbTeacherCircles_US: row(3, 11),
  // The card ends 2 units before each side, which leaves room for its edge.
  OnbWhiteBox1: (w, h) => card(2, 2, w - 4, h - 4, 40, white),
  OnbWhiteBox2: (w, h) => card(2, 2, w - 4, h - 4, 40, white),

  WhatYouAchieve_Hands: alone(handSign('love-you-gesture')),
  WhatYouAchieve_Clock: alone(thing('alarm-clock')),
  WhatYouAchieve_A: (w, h) =>
    box(w * 0.08, h * 0.08, w * 0.84, h * 0.84, w * 0.2, turquoise.deep) + words('A', w / 2, h * 0.73, h * 0.66, white),
  WhyHere_Connect: small('chats-circle', turquoise.main),
  WhyHere_DeafMyself: small('ear-slash'),
  WhyHere_Education: small('graduation-cap', green.main),
  WhyHere_Family: small('users-three', coral.main),
  WhyHere_Fun: small('smiley'),
  WhyHere_Work: small('briefcase', orange.main),
  ButtonOptionAppStore: answer(thing('mobile-phone'), turquoise.light),
  ButtonOptionArticleBlog: answer(thing('newspaper')),
  ButtonOptionBrowserSearch: answer(thing('magnifying-glass-tilted-left'), green.light),
  ButtonOptionChild: answer(thing('teddy-bear'), coral.light),
  ButtonOptionClass: answer(thing('school'), turquoise.light),
  ButtonOptionCurious: answer(joysHead('curious'), turquoise.light),
  // The child comes last, lower and between the adults, and so stands in front of both.
  ButtonOptionFamilyFriends: (w, h) =>
    set(personPicture(1), w * 0.32, h * 0.36, w * 0.5) +
    set(personPicture(4), w * 0.68, h * 0.36, w * 0.5) +
    set(personPicture(7), w * 0.5, h * 0.7, w * 0.52),
  ButtonOptionFamilyMember: alone(personPicture(13)),
  ButtonOptionFriendCoworker: alone(personPicture(5)),
  ButtonOptionImDeaf: answer(handSign('ear-with-hearing-aid'), turquoise.light),
  ButtonOptionOther: answer(filled('dots-three-circle', white), purple.light),
  ButtonOptionPinterest: answer(thing('pushpin'), coral.light),
  ButtonOptionSocialMedia: answer(thing('two-hearts')),
  ButtonOptionWork: answer(thing('briefcase'), orange.light),
  ButtonOptionYoutube: answer(thing('television'), coral.light),

  // Odd n goes right and n above 1 goes down, so n = 3 is at the lower right and shows person 6.
  // The sizes follow the width, which suits a square picture.
  JoinClassroom_Faces: (w, h) =>
    [0, 1, 2, 3]
      .map((n) => set(personPicture(n * 2), w * (n % 2 ? 0.7 : 0.3), h * (n > 1 ? 0.7 : 0.3), w * 0.42))
      .join('') +
    circle(w / 2, h / 2, w * 0.17, white) +
    set(joysHead('happy'), w / 2, h / 2, w * 0.3),
  // The card is added after the rising group, not inside it, so it lies in front of the dog and
  // the ground.
  ClassroomAddNamePage_MainIllustration_1232: (w, h) =>
    risingFrom(
      { x: w / 2, y: h * 0.56, w: h * 0.8, h: h * 0.8 },
      turquoise.light,
      set(joy('happy', { extra: wears.glasses }), w * 0.42, h * 0.6, h * 0.52),
    ) + set(thing('identification-card'), w * 0.7, h * 0.72, w * 0.32),
  ClassroomCreatedPage_MainIllustration_1005: (w, h) =>
    confetti(w, h, { seed: 8, count: 16, size: 0.05, inner: 0.84 }) +
    circle(w / 2, h * 0.52, w * 0.38, yellow.light) +
    set(joy('laughing', { extra: wears.graduationCap }), w / 2, h * 0.5, w * 0.56),
  ClassroomIntroPage_LowerIllustration_1128: talk(green.light, [signs(2, 'point'), 1], [signs(10, 'wave'), 1]),
  // n is the person and at the place in the row. The middles run from 0.1 to 0.9 of the width, and
  // odd places stand lower, so the heads form a zigzag.
  ClassroomIntroPage_UpperIllustration_2502: (w, h) =>
    [3, 6, 0, 9, 4, 8]
      .map((n, at) => set(personPicture(n), w * (0.1 + at * 0.16), h * (at % 2 ? 0.62 : 0.4), h * 0.5))
      .join(''),
  ClassroomInvitePage_MainIllustration_1144: (w, h) =>
    circle(w / 2, h * 0.52, w * 0.38, coral.light) +
    set(happy, w * 0.42, h * 0.54, w * 0.52) +
    set(thing('love-letter'), w * 0.74, h * 0.66, w * 0.3),
};
// Pairs of a key's ending and a person's number. This runs while the module loads, so importers
// find these keys in the table like the others.
for (const [n, look] of [
  ['Canada_1', 0],
  ['Canada_2', 3],
  ['Canada_3', 6],
  ['Canada_4', 8],
  ['India_1', 9],
  ['India_4', 17],
  ['US_1', 1],
  ['US_2', 11],
  ['US_3', 18],
  ['US_4', 20],
]) {
  // The pairs mix text and numbers, so to the type checker look may be either; Number settles it.
  onboardingPictures[`AONB_WorldUsers_Person_${n}`] = alone(personPicture(Number(look)));
}
