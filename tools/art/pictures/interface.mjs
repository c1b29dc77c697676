/*
 * Maps the ids of interface pictures to functions that take a width and height and return SVG
 * markup. Most entries combine a sprite with alone, for the bare drawing, or onDisc, for a
 * coloured ground; the rest draw straight from w and h. The table is built when the module loads,
 * so the helpers and the rating faces must be ready above it. The loading dots differ from the
 * rest in returning an array of frames. In index.mjs this table is spread first, so an id repeated
 * in a later table would replace the one here.
 */
import { alone, onDisc } from '../compose.mjs';
import { coral, done, green, grey, ink, orange, paper, purple, turquoise, white, yellow } from '../palette.mjs';
import { inPaperTones } from '../parts/recolor.mjs';
import { filled, flame, handSign, icon, joysHead, set, sparkle, thing, tight } from '../parts/sprites.mjs';
import { box, circle, line, path } from '../svg.mjs';

/** @typedef {import('../compose.mjs').Picture} Picture */
/** @typedef {import('../parts/sprites.mjs').Sprite} Sprite */

const quiet = (/** @type {Sprite} */ sprite) => ({ ...sprite, body: inPaperTones(sprite.body) });
/** An interface icon in one colour. */
const plain = (/** @type {string} */ name, /** @type {string} */ color, scale = 1) => alone(icon(name, color), scale);
/** A line icon with a coloured inside. */
const tinted = (/** @type {string} */ name, /** @type {string} */ fill, scale = 1) => alone(filled(name, fill), scale);

/**
 * Passes on the markup alone, without the sprite's own w and h. The same result serves the active
 * and inactive speed icons, where quiet swaps just the body, so both turtles keep one size.
 */
const turtle = tight(thing('turtle').body);
/**
 * Takes the line colour too, which tinted leaves at its default. Both states keep a white inside;
 * the line goes from ink to deep grey.
 */
const captions = (/** @type {string} */ fill, /** @type {string} */ stroke) =>
  filled('closed-captioning', fill, stroke);

/** @type {Picture} */
const toggle = (w, h) => box(0, 0, w, h, h / 2, turquoise.main) + circle(w - h / 2, h / 2, h * 0.4, white);
/** @type {Picture} */
const toggleOff = (w, h) => box(0, 0, w, h, h / 2, grey.main) + circle(h / 2, h / 2, h * 0.4, white);

/** The replay arrow of a conversation's line. */
const replay = (/** @type {string} */ color) => plain('arrow-counter-clockwise-bold', color, 1.1);

/**
 * A sprite made by hand: w and h give the field in which the body's coordinates count. The radius
 * of 92 leaves 8 units free at the edge, and the mouth must be path data for this same 200 × 200
 * field.
 */
const face = (/** @type {string} */ fill, /** @type {string} */ mouth, /** @type {string} */ stroke) => ({
  w: 200,
  h: 200,
  body: circle(100, 100, 92, fill) + circle(70, 84, 10, stroke) + circle(130, 84, 10, stroke) + line(mouth, 10, stroke),
});
/**
 * SVG's y grows downwards, so a control point below the ends makes a smile: the happy curve sinks
 * from 118 to 139 in the middle, the sad one rises from 144 to 126. The keys also become part of
 * the rating ids.
 */
const mouths = { happy: 'M62,118 Q100,160 138,118', neutral: 'M66,132 H134', sad: 'M64,144 Q100,108 136,144' };
/**
 * Needs a colour for each key of mouths. The cast in the loop keeps the type checker from noticing
 * a gap, which would leave that face with an undefined fill.
 */
const lively = { happy: green.main, neutral: yellow.main, sad: coral.main };
/**
 * Filled by the loop below and copied into interfacePictures by a spread, so entries added after
 * that point would not arrive there.
 */
const ratings = /** @type {Record<string, Picture>} */ ({});
// One pass per mood adds two ids, so a new mouth brings both its active and inactive face.
for (const [mood, mouth] of Object.entries(mouths)) {
  // Capitalises the mood for the id: 'happy' gives FlashCards_HappyFace, to which Active or
  // Inactive is added.
  const name = `FlashCards_${mood[0]?.toUpperCase()}${mood.slice(1)}Face`;
  ratings[`${name}Active`] = alone(face(lively[/** @type {keyof typeof lively} */ (mood)], mouth, ink));
  // Keeps the mouth of the active face, so the mood can still be told without its colour.
  ratings[`${name}Inactive`] = alone(face(grey.light, mouth, grey.deep));
}

/** Ring of a module's tile: how much of it is learnt. */
function ring(/** @type {number} */ share) {
  /** @type {Picture} */
  return (w, h) => {
    // Fixed, not a share of w or h. With half the stroke of 26 the ring reaches 181 from the
    // centre, so the picture must be at least 362 units each way.
    const r = 168;
    // Radians clockwise from the top: a share of 0.4 gives about 2.51, or 144 degrees.
    const angle = share * 2 * Math.PI;
    // Sine goes with x and cosine is subtracted from y because the angle starts at twelve o'clock
    // and y grows downwards. For 0.4 the end lies about 99 right of the centre and 136 below it.
    const end = `${w / 2 + Math.sin(angle) * r},${h / 2 - Math.cos(angle) * r}`;
    // A full ring needs a circle of its own, since an SVG arc that ends where it starts draws
    // nothing. Past one half the large-arc flag must be 1, or the short way round would be drawn:
    // 0.4 takes 0 and 0.7 takes 1. A share of 0 adds no arc.
    const arc = share
      ? share === 1
        ? `<circle cx="${w / 2}" cy="${h / 2}" r="${r}" fill="none" stroke="${yellow.main}" stroke-width="26"/>`
        : line(`M${w / 2},${h / 2 - r} A${r},${r} 0 ${share > 0.5 ? 1 : 0} 1 ${end}`, 26, yellow.main)
      : '';
    // The arc follows the paper ring because it has the same radius and width and must cover it.
    // The star comes last, over the finished ring.
    return [
      `<circle cx="${w / 2}" cy="${h / 2}" r="${r}" fill="${yellow.pale}" stroke="${paper}" stroke-width="26"/>`,
      arc,
      share === 1 ? set(thing('star'), w * 0.84, h * 0.16, 108) : '',
    ].join('');
  };
}

/**
 * Serves the favourite hearts with and without the Icon_ prefix, which keeps the two pairs alike.
 */
const heart = (/** @type {string} */ color) => plain('heart-fill', color);

/** @type {Record<string, Picture>} */
export const interfacePictures = {
  Navbar_HomeIconActive: tinted('house', yellow.main),
  Navbar_HomeIconInactive: plain('house', grey.dark),
  Navbar_RepetitionIconActive: tinted('cards', yellow.main),
  Navbar_RepetitionIconInactive: plain('cards', grey.dark),
  Navbar_DictionaryIconActive: tinted('hand-waving', yellow.main),
  Navbar_DictionaryIconInactive: plain('hand-waving', grey.dark),
  Navbar_ProfileIconActive: tinted('user-circle', yellow.main),
  Navbar_ProfileIconInactive: plain('user-circle', grey.dark),
  TopBar_BackIcon: plain('arrow-left-bold', ink),
  TopBar_ExitIcon: plain('x-bold', ink),
  TopBar_ExitIcon_White: plain('x-bold', white),
  TopBar_FlagIcon: plain('flag', grey.dark),

  BottomBar_SpeedIconActive: onDisc(turquoise.light, turtle, 0.64),
  BottomBar_SpeedIconInactive: onDisc(grey.pale, quiet(turtle), 0.64),
  BottomBar_CaptionIconActive: onDisc(turquoise.light, captions(white, ink), 0.62),
  BottomBar_CaptionIconInactive: onDisc(grey.pale, captions(white, grey.deep), 0.62),
  BottomBar_CheckIcon: plain('check-bold', ink),
  BottomBar_NextIcon: plain('arrow-right-bold', ink),
  TaskAsset_WordButtonCheckmark: plain('check-bold', turquoise.dark),
  TaskAsset_WordButtonCross: plain('x-bold', coral.deep),
  TaskAsset_CornerCircleCorrect: onDisc(done, icon('check-bold', white)),
  TaskAsset_CornerCircleSelected: onDisc(turquoise.main, icon('check-bold', white)),
  TaskAsset_CornerCircleWrong: onDisc(grey.deep, icon('x-bold', white)),
  BoxOption_CheckIcon: plain('check-bold', white),
  BoxOption_CrossIcon: plain('x-bold', white),
  Sign_RepeatSignIconOrange: replay(orange.deep),
  Sign_RepeatSignIconTurquoise: replay(turquoise.deep),
  TaskAsset_YesIconActive: tinted('thumbs-up', turquoise.main),
  TaskAsset_YesIconInactive: plain('thumbs-up', grey.deep),
  TaskAsset_NoIconActive: tinted('thumbs-down', turquoise.main),
  TaskAsset_NoIconInactive: plain('thumbs-down', grey.deep),

  HomePage_BoxIcon_Repetition: tinted('cards', turquoise.main),
  HomePage_BoxIcon_Repetition_3x: tinted('cards', turquoise.main),
  HomePage_BoxIcon_Share: tinted('users-three', turquoise.main),
  HomePage_BoxIcon_Share_3x: tinted('users-three', turquoise.main),
  HomePage_NotificationsIcon: tinted('bell', yellow.main),
  LessonBox_IconFinishedLesson: onDisc(done, icon('check-bold', white)),
  // The path fills the right half: sweep flag 1 takes the arc clockwise from top to bottom, and Z
  // closes it down the middle. Its ends come from h (0.06 is 0.5 less 0.44) but its radius from w,
  // so it matches the circle only in a square picture. The outline comes last to cover the edges
  // of both fills.
  LessonBox_IconPartlyFinishedLesson: (w, h) =>
    circle(w / 2, h / 2, w * 0.44, yellow.light) +
    path(`M${w / 2},${h * 0.06} A${w * 0.44},${w * 0.44} 0 0 1 ${w / 2},${h * 0.94} Z`, yellow.main) +
    `<circle cx="${w / 2}" cy="${h / 2}" r="${w * 0.44}" fill="none" stroke="${yellow.deep}" stroke-width="8"/>`,
  // Has the radius and stroke width of the partly finished icon, so at equal picture sizes the
  // circle stays the same when a lesson's state changes.
  LessonBox_IconUnopenedLesson: (w, h) =>
    `<circle cx="${w / 2}" cy="${h / 2}" r="${w * 0.44}" fill="${white}" stroke="${grey.main}" stroke-width="8"/>`,
  // The fixed insets of 6 to 8 units leave room for the stroke, which reaches 4 units to either
  // side of its path.
  LessonBox_EnterLessonIcon: (w, h) => line(`M6,8 L${w - 7},${h / 2} L6,${h - 8}`, 8, grey.deep),
  ModuleBox_0_percent: ring(0),
  ModuleBox_40_percent: ring(0.4),
  ModuleBox_70_percent: ring(0.7),
  ModuleBox_100_percent: ring(1),
  // Four curves run clockwise round an uneven blob and end at the starting point. The heights 18,
  // 6 and 30 along the top are fixed while the other points scale, so the top edge keeps its
  // distance in a taller picture. Sparkles and dots have fixed sizes as well and lie over the
  // blob.
  ModulePage_BackdropForIcon: (w, h) =>
    path(
      `M${w * 0.5},18 C${w * 0.86},6 ${w * 0.98},${h * 0.24} ${w * 0.95},${h * 0.5} C${w * 0.92},${h * 0.84} ${w * 0.74},${h * 0.98} ${w * 0.46},${h * 0.96} C${w * 0.14},${h * 0.94} ${w * 0.02},${h * 0.72} ${w * 0.05},${h * 0.44} C${w * 0.08},${h * 0.16} ${w * 0.24},30 ${w * 0.5},18 Z`,
      paper,
    ) +
    set(sparkle(yellow.main), w * 0.86, h * 0.14, 64) +
    set(sparkle(turquoise.main), w * 0.12, h * 0.84, 50) +
    circle(w * 0.13, h * 0.15, 13, coral.main) +
    circle(w * 0.9, h * 0.8, 11, orange.main),
  // Draws the empty track alone; a corner radius of half the height rounds its ends fully.
  NextLessonSection_ProgressBar: (w, h) => box(0, 0, w, h, h / 2, paper),
  UserStats_PointsIcon: alone(thing('star')),
  UserStats_StreakIcon: alone(flame(), 0.96),
  UserStats_SignNumberIcon: alone(handSign('love-you-gesture')),

  ...ratings,
  FinishedRepetitionPageArrow: plain('arrow-up-bold', green.deep, 1.3),
  FinishedRepetitionPageArrowIcon: plain('arrow-up-bold', green.main, 1.3),
  FinishedRepetitionPageHandIcon: plain('hand-fill', '#6CD4DB'),
  FinishedRepetitionPageStarIcon: plain('star-fill', orange.main, 1.2),

  AuthCodePage_HeaderIcon: onDisc(turquoise.light, filled('lock-key', white)),
  LogInPage_HeaderIcon: onDisc(yellow.light, joysHead('happy'), 0.94),
  RegisterPage_HeaderIcon: onDisc(yellow.light, filled('user-plus', white)),
  ProfilePage_HeaderIconFace: onDisc(turquoise.light, filled('user', white)),
  ProfilePage_HeaderIconClock: onDisc(yellow.light, filled('clock', white)),
  ProfilePage_HeaderIconShield: onDisc(green.light, filled('shield-check', white)),
  ProfilePage_HeaderIconLightbulb: onDisc(coral.light, filled('lightbulb', white)),
  ProfilePage_LanguageIcon: onDisc(purple.light, filled('globe-hemisphere-west', white)),
  InputField_CheckIcon: plain('check-circle-fill', done),
  InputField_ErrorIcon: plain('warning-circle-fill', coral.main),
  ProfilePage_ToggleSelected: toggle,
  ProfilePage_ToggleDeselected: toggleOff,

  Collection_AddSign: tinted('pencil-simple', yellow.main, 0.8),
  Collection_Favourite: tinted('heart', coral.light, 0.8),
  Collection_Share: tinted('share-network', turquoise.main, 0.8),
  Collection_Favourite_Active: tinted('heart', coral.main, 0.8),
  Collection_Favourite_NonActive: plain('heart', ink, 0.8),
  Collection_MySigns: alone(thing('file-folder'), 0.9),
  CollectionAddIcon: plain('plus-bold', ink),
  CollectionArrowCharot: plain('caret-right-bold', ink),
  CollectionCardFlashcardsIcon: onDisc(coral.light, filled('cards', white)),
  CollectionCardQuizIcon: onDisc(turquoise.light, filled('list-checks', white)),
  DictionaryPage_SearchIcon: plain('magnifying-glass-bold', grey.dark),

  AdvantageListCheckmark: onDisc(turquoise.main, icon('check-bold', white)),
  ArrowLeft: plain('arrow-left-bold', ink),
  ArrowRight: plain('arrow-right-bold', ink),
  BeadIconCheckmark: onDisc(done, icon('check-bold', white)),
  BeadIconBell: alone(thing('bell')),
  FavouriteHeartGrey: heart(grey.main),
  FavouriteHeartPink: heart(coral.main),
  Icon_FavouriteHeartGrey: heart(grey.main),
  Icon_FavouriteHeartPink: heart(coral.main),
  Icon_Share: plain('share-network', ink),
  ShareIconCollectionPage: plain('share-network', ink),
  ShareIcon: plain('share-network-bold', ink),
  SignsLearned_DropDownCharet: plain('caret-down-bold', grey.dark),
  UpRightOrangeArrow: plain('arrow-up-right-bold', orange.main),
  EmojiCelebrate: alone(thing('partying-face')),
  EmojiConfetti: alone(thing('party-popper')),
  EmojiHands: alone(handSign('raising-hands')),
  EmojiPresent: alone(thing('wrapped-gift')),
  Icon_Edit: plain('pencil-simple', ink),
  Icon_SortList: plain('sort-ascending', ink),
  MultiUse_HappyFace: alone(face(yellow.main, mouths.happy, ink)),
  MultiUse_SadFace: alone(face(yellow.main, mouths.sad, ink)),
  SignsLearned_CancelIcon: plain('x-bold', grey.dark),
  SignsLearned_LightningIcon: plain('lightning-fill', yellow.deep),
  // Gives twelve strings, one per frame. A thirteenth would equal the first, so the loop closes
  // without a jump.
  Loading_AmimatedLoadingDots: (w, h) =>
    Array.from({ length: 12 }, (_, frame) =>
      [0, 1, 2]
        .map((dot) => {
          // Each dot runs two frames behind the one to its left: they peak at frames 3, 5 and 7.
          // Max cuts off the negative half of the sine, so a dot rests for half the cycle and does
          // not sink below the line.
          const rise = Math.max(0, Math.sin(((frame - dot * 2) / 12) * 2 * Math.PI));
          // The rise is subtracted because y grows downwards; at its peak a dot stands 24 units
          // higher. Steps of 66 leave 28 between dots 38 wide.
          return circle(w / 2 + (dot - 1) * 66, h * 0.62 - rise * 24, 19, ink);
        })
        .join(''),
    ),

  AONB_CharetLeft_Black: plain('caret-left-bold', ink),
  AONB_CharetLeft_Grey: plain('caret-left-bold', grey.deep),
  AONB_CharetRight_Black: plain('caret-right-bold', ink),
  AONB_CharetRight_Grey: plain('caret-right-bold', grey.deep),
  AONB_CheckmarkIcon: onDisc(turquoise.main, icon('check-bold', white)),
  ClassroomCreation_DotGrey: onDisc(grey.main, icon('dot', grey.main)),
  ClassroomCreation_DotLightOrange: onDisc(orange.light, icon('dot', orange.light)),
  ClassroomCreation_DotOrange: onDisc(orange.main, icon('dot', orange.main)),
  ClassroomsSidebar_ChevronDown: plain('caret-down-bold', ink),
  ClassroomsSidebar_ChevronUp: plain('caret-up-bold', ink),
  ClassroomsSidebar_ChevronRight: plain('caret-right-bold', ink),
  ClassroomsSidebar_FourCirclesIcon: plain('circles-four', ink),
  ClassroomsSidebar_HomeIcon: plain('house', ink),
  ClassroomsSidebar_PlusCircleIcon: plain('plus-circle', ink),
  ClassroomsSidebar_SettingsIcon: plain('gear-six', ink),
};
