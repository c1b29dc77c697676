/*
 * Holds the larger pictures of the app's pages, card grounds, speech bubbles and notification
 * prompts under their keys. Each is a function of width and height that returns SVG markup. Most
 * page scenes come from wide, which draws a ground with decoration and asks a second function for
 * the figures; dogIn and placed make such functions and all joins several. These measure sideways
 * from the middle in heights, so a wider picture gets more room at its sides while the scene keeps
 * its shape. The collection cards are built first, because the table copies them in.
 */
import { card } from '../compose.mjs';
import { coral, green, grey, orange, purple, turquoise, white, yellow } from '../palette.mjs';
import {
  confetti,
  filled,
  handSign,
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
import { box, circle, group, line, path } from '../svg.mjs';
import { appIcon, logo } from './app.mjs';
import { wears } from './mascots.mjs';
import { people } from './people.mjs';

/** @typedef {import('../compose.mjs').Picture} Picture */
/** @typedef {import('../parts/sprites.mjs').Sprite} Sprite */

/** A wide picture: a round ground in the middle out of which its figures rise, and sparkles left and right. */
const wide = (
  /** @type {string} */ ground,
  /** @type {(w: number, h: number) => string} */ figures,
  { party = 0 } = {},
) =>
  /** @type {Picture} */ (
    (w, h) =>
      risingFrom({ x: w / 2, y: h * 0.62, w: h * 2.3, h: h * 0.66, r: h * 0.2 }, ground, figures(w, h)) +
      (party
        ? group(
            `translate(${w / 2 - h * 1.4} 0)`,
            confetti(h * 2.8, h, { seed: party, count: 14, size: 0.08, inner: 0.82 }),
          )
        : set(sparkle(yellow.main), w / 2 - h * 1.02, h * 0.2, h * 0.16) +
          set(sparkle(turquoise.main), w / 2 + h * 1.04, h * 0.24, h * 0.12) +
          circle(w / 2 - h * 1.22, h * 0.36, h * 0.024, coral.main) +
          circle(w / 2 + h * 1.2, h * 0.4, h * 0.022, orange.main))
  );
/**
 * Returns a function that waits for the picture's size. At 1200 × 400 an x of -0.3 puts the dog's
 * middle at 600 - 120 = 480, and the size 0.7 makes it 280 wide.
 */
const dogIn =
  (/** @type {Sprite} */ dog, x = 0, size = 0.7) =>
  (/** @type {number} */ w, /** @type {number} */ h) =>
    set(dog, w / 2 + x * h, h * 0.5, h * size);
/**
 * Here x counts from the middle and may be negative, but y counts from the top: 0.5 is half the
 * height.
 */
const placed =
  (
    /** @type {Sprite} */ sprite,
    /** @type {number} */ x,
    /** @type {number} */ y,
    /** @type {number} */ size,
    turn = 0,
  ) =>
  (/** @type {number} */ w, /** @type {number} */ h) =>
    set(sprite, w / 2 + x * h, h * y, h * size, { turn });
/**
 * Later parts are painted over earlier ones, so what should stand in front comes last.
 */
const all =
  (/** @type {((w: number, h: number) => string)[]} */ ...parts) =>
  (/** @type {number} */ w, /** @type {number} */ h) =>
    parts.map((part) => part(w, h)).join('');

const happy = joy('happy', { wag: true });
/**
 * A sprite of fixed proportions, unlike the bubbles below that adapt to their picture. The content
 * sits at height 74, the middle of the body from 8 to 140, so the tail below doesn't pull it down.
 */
const speech = (/** @type {string} */ fill, /** @type {Sprite} */ says) => ({
  w: 200,
  h: 180,
  body:
    path('M36,8 H164 Q192,8 192,36 V112 Q192,140 164,140 H96 L58,172 L62,140 H36 Q8,140 8,112 V36 Q8,8 36,8 Z', fill) +
    set(says, 100, 74, 92),
});

/** A learner's cards: front and back. */
const flashcards = {
  w: 300,
  h: 260,
  body:
    group('rotate(-9 150 130)', card(30, 40, 150, 190, 24, turquoise.light, white, 8)) +
    group(
      'rotate(8 150 130)',
      card(118, 28, 156, 196, 24, yellow.light, white, 8) + set(handSign('love-you-gesture'), 196, 126, 110),
    ),
};
/**
 * The tick is drawn apart from the rows and fits the middle circle, whose centre is at 70 + 56 =
 * 126. If the rows move, its path must move too.
 */
const quiz = {
  w: 300,
  h: 260,
  body:
    card(40, 20, 220, 220, 30, white, grey.light, 8) +
    [0, 1, 2]
      .map(
        (n) =>
          circle(82, 70 + n * 56, 17, n === 1 ? turquoise.main : grey.light) +
          box(116, 60 + n * 56, 112, 20, 10, n === 1 ? turquoise.light : grey.light),
      )
      .join('') +
    line('M74,126 l6,7 l11,-13', 6, white),
};

/**
 * Each pair is the ground and its waves, in this order. The keys become part of the pictures'
 * names, so renaming one here renames its pictures.
 */
const cards = /** @type {const} */ ({
  Beige: ['#FFF1DD', yellow.light],
  Blue: [turquoise.light, turquoise.main],
  DarkOrange: [orange.light, orange.main],
  Green: [green.light, green.main],
  Orange: [yellow.light, yellow.main],
  Pink: [coral.light, '#FFB0C2'],
  Purple: [purple.light, '#D2B4F8'],
});
/** The ground of a collection's card: two soft waves, calm where the title stands. */
const cardGround = (/** @type {string} */ light, /** @type {string} */ deep) =>
  /** @type {Picture} */ (
    (w, h) =>
      box(0, 0, w, h, 0, light) +
      path(`M${w * 0.52},0 C${w * 0.5},${h * 0.3} ${w * 0.7},${h * 0.4} ${w},${h * 0.56} V0 Z`, deep).replace(
        '/>',
        ' opacity=".42"/>',
      ) +
      path(`M0,${h * 0.8} C${w * 0.2},${h * 0.7} ${w * 0.4},${h * 0.86} ${w * 0.5},${h} H0 Z`, deep).replace(
        '/>',
        ' opacity=".3"/>',
      )
  );

/** @type {Record<string, Picture>} */
const collectionCards = {};
// This must run before pagePictures is made: the spread there copies the entries that exist at
// that moment, and later ones would be missing.
for (const [name, [light, deep]] of Object.entries(cards)) {
  collectionCards[`CollectionCard${name}Large`] = cardGround(light, deep);
  // Beige has a large card but no small one, so seven colours give 13 pictures.
  if (name !== 'Beige') collectionCards[`CollectionCard${name}Small`] = cardGround(light, deep);
}

/** A bubble with its tail below or at the left. */
const bubble = (/** @type {'left' | 'below'} */ tail) =>
  /** @type {Picture} */ (
    (w, h) => {
      // The outline's stroke is 6 wide and reaches 3 beyond the path, so a margin of 5 keeps it
      // inside the picture.
      const edge = 5;
      // The body gives way on the side of the tail: it starts at 34 for a left tail, or ends 44
      // above the lower edge for one below.
      const [x, y, right, bottom] = tail === 'left' ? [34, edge, w - edge, h - edge] : [edge, edge, w - edge, h - 44];
      // Corners are at most half the body's height, or the upper and lower curves would cross.
      // With a tail below and h 120, the body is 71 high and r is 35.5.
      const r = Math.min(52, (bottom - y) / 2);
      // The path runs clockwise from the upper left, so the lower tail is drawn from right to left
      // and the left one upwards. Each must stay at its place in the list, or the outline would
      // cross itself. The left tail's root is 60 long and needs a height of 174 beside full
      // corners of 52.
      const outline = [
        `M${x + r},${y} H${right - r} Q${right},${y} ${right},${y + r} V${bottom - r} Q${right},${bottom} ${right - r},${bottom}`,
        tail === 'below'
          ? `H${w / 2 + 34} Q${w / 2 + 6},${bottom + 6} ${w / 2},${h - edge} Q${w / 2 - 6},${bottom + 6} ${w / 2 - 34},${bottom}`
          : '',
        `H${x + r} Q${x},${bottom} ${x},${bottom - r}`,
        tail === 'left'
          ? `V${h / 2 + 30} Q${x - 4},${h / 2 + 8} ${edge},${h / 2} Q${x - 4},${h / 2 - 8} ${x},${h / 2 - 30}`
          : '',
        `V${y + r} Q${x},${y} ${x + r},${y} Z`,
      ].join(' ');
      // Round joins keep the stroke from shooting out in a spike at the tail's sharp tip.
      return `<path d="${outline}" fill="${yellow.pale}" stroke="${yellow.main}" stroke-width="6" stroke-linejoin="round"/>`;
    }
  );

/** How the phone will ask whether the app may remind. */
const permission = (/** @type {string} */ question, /** @type {string} */ no, /** @type {string} */ yes) =>
  /** @type {Picture} */ (
    (w, h) =>
      card(6, 6, w - 12, h - 12, 56, white, grey.main, 4) +
      set(thing('bell'), w / 2, 108, 120) +
      words(question, w / 2, 236, 42) +
      box(150, 276, w - 300, 18, 9, grey.light) +
      box(220, 312, w - 440, 18, 9, grey.light) +
      line(`M10,${h - 142} H${w - 10} M${w / 2},${h - 142} V${h - 12}`, 3, grey.main) +
      words(no, w * 0.25, h - 62, 38, grey.dark, 'middle', 700) +
      words(yes, w * 0.75, h - 62, 38, turquoise.dark)
  );
/**
 * One picture serves three keys, so a change of wording here reaches the US, the UK and Australia
 * together.
 */
const english = permission('Allow notifications?', 'Don’t allow', 'Allow');

/** @type {Record<string, Picture>} */
export const pagePictures = {
  ...collectionCards,
  CollectionCardFlashcards: cardGround(coral.light, '#FFB0C2'),
  CollectionCardQuiz: cardGround(turquoise.light, turquoise.main),

  // The bar's corner is half its height, which makes it a pill. Quiz and flashcards stand at its
  // ends, and the dog comes last, in front of them.
  ChooseRepetitionTypePage_MainIllustration: (w, h) =>
    box(w * 0.06, h * 0.42, w * 0.88, h * 0.5, h * 0.25, yellow.pale) +
    set(quiz, w * 0.18, h * 0.5, h * 0.8) +
    set(flashcards, w * 0.82, h * 0.5, h * 0.8) +
    set(joy('happy', { extra: wears.glasses }), w / 2, h * 0.54, h * 0.6),
  DictionaryPage_MainIllustration: wide(
    turquoise.light,
    all(dogIn(joy('curious', { turn: 9 }), -0.3), placed(thing('magnifying-glass-tilted-left'), 0.42, 0.5, 0.56)),
  ),
  FinishedScreen_MainIllustration: wide(yellow.light, dogIn(joy('laughing', { wag: true }), 0, 0.76), { party: 2 }),
  FlashCards_MainIllustration: wide(coral.light, all(dogIn(happy, -0.42), placed(flashcards, 0.48, 0.52, 0.86))),
  LetsAuthenticatePage_MainIllustration: wide(
    turquoise.light,
    all(dogIn(happy, -0.38), placed(thing('identification-card'), 0.46, 0.52, 0.7)),
  ),
  ShareNudgePage_MainIllustration: wide(
    green.light,
    all(
      dogIn(happy),
      placed(speech(white, thing('red-heart')), 0.74, 0.34, 0.46),
      placed(portrait(people[0] ?? {}, white), -0.74, 0.56, 0.46),
    ),
  ),
  SuccessfullyCreatedUserPage_MainIllustration: wide(
    yellow.light,
    all(dogIn(joy('laughing', { extra: wears.partyHat }), -0.1, 0.6), placed(thing('party-popper'), 0.56, 0.58, 0.5)),
    { party: 5 },
  ),
  WelcomePage_MainIllustration: wide(
    yellow.light,
    all(placed(signerIn('wave'), -0.36, 0.5, 0.92), dogIn(happy, 0.5, 0.7)),
  ),
  MultiUse_HappyFaceAndSparkles: wide(yellow.light, placed(joysHead('laughing'), 0, 0.54, 1.02), { party: 7 }),
  MultiUse_SadFaceAndSparkles: wide(turquoise.light, placed(joysHead('sad'), 0, 0.54, 0.92)),
  ThanksForTheFeedbackDialogueScreen_MainIllustration: wide(
    coral.light,
    all(dogIn(happy, -0.3), placed(thing('two-hearts'), 0.46, 0.48, 0.58)),
  ),
  SendFeedbackDialogueScreen_MainIllustration: wide(
    turquoise.light,
    all(
      dogIn(joy('curious', { turn: 9 }), -0.34),
      placed(speech(white, filled('pencil-simple', yellow.main)), 0.5, 0.42, 0.74),
    ),
  ),
  ThankYouForSharingPage_MainIllustration: wide(
    coral.light,
    all(dogIn(happy, -0.3), placed(thing('red-heart'), 0.46, 0.5, 0.5)),
  ),
  YouHaventLearnedEnoughToRepeatPage_MainIllustration: wide(
    yellow.light,
    all(dogIn(joy('neutral', { extra: wears.glasses }), -0.34), placed(thing('books'), 0.48, 0.58, 0.62)),
  ),
  // Built without wide, since the ground is narrower and the figures are placed by shares of the
  // width. At 1424 × 718 the ground is 1077 wide and the signer and the dog stand at about 584 and
  // 897. In another format they would drift against the ground, which follows the height.
  FrontPageIllustration_1424by718: (w, h) =>
    risingFrom(
      { x: w / 2, y: h * 0.6, w: h * 1.5, h: h * 0.72, r: h * 0.18 },
      yellow.light,
      set(signerIn('loveYou'), w * 0.41, h * 0.52, h * 0.92) + set(happy, w * 0.63, h * 0.66, h * 0.54),
    ) +
    set(sparkle(yellow.main), w * 0.22, h * 0.3, 90) +
    set(sparkle(coral.main), w * 0.8, h * 0.24, 70),

  SpeechBouble1: bubble('left'),
  SpeechBouble2: bubble('below'),
  SpeechBouble3: bubble('below'),
  // The end is one step short of a full turn: 16 rays at 22.5 degrees finish at 337.5. An end of
  // 360 would lay the last ray on the first.
  ComicLine: (w, h) =>
    rays(w / 2, h / 2, {
      from: w * 0.34,
      to: w * 0.46,
      start: 0,
      end: 337.5,
      count: 16,
      color: yellow.main,
      width: 22,
    }),
  NotificationPopup: permission('Mitteilungen erlauben?', 'Nicht erlauben', 'Erlauben'),
  NotificationPopup_US: english,
  NotificationPopup_UK: english,
  NotificationPopup_Australia: english,

  // Twelve rays, 30 degrees apart, end at 330 for the same reason as in the comic lines; another
  // count needs another end.
  Kestrune_Fireworks: (w, h) =>
    confetti(w, h, { seed: 21, count: 30, size: 0.06, inner: 0.5 }) +
    rays(w / 2, h / 2, { from: h * 0.1, to: h * 0.24, start: 0, end: 330, count: 12, color: yellow.main, width: 26 }),
  iconWithPadding: appIcon,
  AONB_QuorvaneLogo: logo,
  ClassroomNavbar_WebsiteLogo: logo,
};
