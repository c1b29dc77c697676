import { brown, coral, grey, ink, skins, turquoise, white, yellow } from '../palette.mjs';
import { both, circle, faint, group, line, oval, path, put } from '../svg.mjs';
import { hand } from './hands.mjs';

/** @typedef {import('./hands.mjs').Skin} Skin */
/** @typedef {'neutral' | 'happy' | 'laughing' | 'sad'} Face */

/** Hair behind the head and in front of it, around the point between the eyes. @satisfies {Record<string, [string, string]>} */
const hairStyles = {
  bob: [
    'M-112,-8 C-120,-100 -70,-146 0,-146 C70,-146 120,-100 112,-8 C112,40 122,76 106,104 C84,122 50,112 0,112 C-50,112 -84,122 -106,104 C-122,76 -112,40 -112,-8 Z',
    'M-96,14 C-104,-70 -66,-126 4,-126 C70,-126 102,-74 96,14 C84,-10 78,-30 70,-52 C30,-34 -20,-40 -44,-72 C-56,-40 -84,-30 -96,14 Z',
  ],
  long: [
    'M-110,0 C-116,-100 -70,-146 0,-146 C70,-146 116,-100 110,0 C110,70 138,130 112,196 C70,214 -70,214 -112,196 C-138,130 -110,70 -110,0 Z',
    'M-96,20 C-104,-70 -66,-126 0,-126 C66,-126 104,-70 96,20 C88,-30 52,-60 0,-98 C-52,-60 -88,-30 -96,20 Z',
  ],
  bun: [
    'M-102,0 C-112,-96 -66,-140 0,-140 C66,-140 112,-96 102,0 C100,40 80,60 60,66 L-60,66 C-80,60 -100,40 -102,0 Z M-46,-158 C-46,-206 46,-206 46,-158 C46,-118 -46,-118 -46,-158 Z',
    'M-94,6 C-102,-78 -64,-126 0,-126 C64,-126 102,-78 94,6 C84,-34 70,-60 44,-80 C10,-56 -60,-56 -94,6 Z',
  ],
  short: [
    'M-100,-10 C-110,-96 -66,-138 0,-138 C66,-138 110,-96 100,-10 C98,10 90,24 84,30 L-84,30 C-90,24 -98,10 -100,-10 Z',
    'M-94,-4 C-108,-86 -70,-140 10,-138 C80,-136 108,-84 94,-4 C86,-20 84,-44 74,-62 C40,-52 -10,-58 -40,-80 C-52,-60 -84,-40 -94,-4 Z',
  ],
  curly: [
    'M-60,-126 C-40,-166 40,-166 60,-126 C104,-136 142,-92 122,-52 C152,-24 146,28 114,40 C116,84 70,100 50,80 L-50,80 C-70,100 -116,84 -114,40 C-146,28 -152,-24 -122,-52 C-142,-92 -104,-136 -60,-126 Z',
    'M-92,0 C-100,-30 -92,-60 -76,-74 C-74,-132 -28,-140 -6,-130 C20,-142 70,-132 74,-80 C94,-62 100,-30 92,0 C84,-22 76,-34 62,-44 C44,-34 24,-40 12,-54 C-8,-38 -36,-40 -46,-54 C-66,-44 -84,-24 -92,0 Z',
  ],
  ponytail: [
    'M-100,0 C-110,-96 -66,-140 0,-140 C50,-140 86,-120 98,-80 C150,-110 186,-50 168,20 C160,60 130,70 126,30 C124,0 118,-20 100,-20 C100,30 80,56 60,60 L-60,60 C-80,56 -98,40 -100,0 Z',
    'M-94,6 C-102,-78 -64,-126 0,-126 C64,-126 102,-78 94,6 C82,-40 40,-70 -10,-94 C-50,-64 -84,-40 -94,6 Z',
  ],
  bald: ['', ''],
  scarf: [
    'M-116,0 C-124,-110 -70,-148 0,-148 C70,-148 124,-110 116,0 C118,70 130,130 100,170 L-100,170 C-130,130 -118,70 -116,0 Z',
    'M-104,0 C-110,-90 -66,-138 0,-138 C66,-138 110,-90 104,0 C104,80 60,134 0,134 C-60,134 -104,80 -104,0 Z M-80,0 C-80,66 -44,112 0,112 C44,112 80,66 80,0 C80,-60 44,-84 0,-84 C-44,-84 -80,-60 -80,0 Z',
  ],
};
/** @typedef {keyof typeof hairStyles} Hair */

const eye = oval(0, 0, 9.5, 12.5, ink) + circle(3, -5, 3.6, white);
const eyes = {
  neutral: both(put(eye, { x: -36, y: 4 })),
  happy: both(put(eye, { x: -36, y: 4 })),
  laughing: both(line('M-50,8 Q-36,-10 -22,8', 7)),
  sad: both(put(eye, { x: -35, y: 8 })),
};
const browLines = {
  neutral: 'M-52,-24 Q-38,-32 -23,-26',
  happy: 'M-53,-27 Q-38,-38 -22,-30',
  laughing: 'M-53,-27 Q-38,-38 -22,-30',
  sad: 'M-54,-18 Q-38,-24 -23,-35',
};
const laugh =
  path('M-28,50 Q0,58 28,50 Q28,82 0,84 Q-28,82 -28,50 Z', coral.dark) +
  path('M-26,51 Q0,59 26,51 L24,59 Q0,66 -24,59 Z', white);
const mouths = {
  neutral: line('M-18,58 Q0,70 18,58', 6.5, coral.dark),
  happy: laugh,
  laughing: laugh,
  sad: line('M-17,70 Q0,56 17,70', 6.5, coral.dark),
};

/**
 * @typedef {{ skin?: Skin, hair?: Hair, hairColor?: string, top?: string, sleeve?: string, face?: Face, glasses?: boolean, beard?: boolean,
 *   hearingAid?: boolean }} Look
 */

/** The woman who signs. */
export const signer = /** @type {Look} */ ({ skin: 'light', hair: 'bob', hairColor: brown.dark, top: turquoise.main });

/** A face with the hair in front of it, about 220 wide and 260 high around the point between the eyes. */
function head(
  /** @type {Look} */ {
    skin = 'light',
    hair = 'bob',
    hairColor = brown.dark,
    face = 'neutral',
    glasses,
    beard,
    hearingAid,
  },
) {
  const front = hairStyles[hair][1];
  const tone = skins[skin];
  const covered = hair === 'scarf';
  return [
    covered ? path('M-108,40 C-116,140 -96,206 0,214 C96,206 116,140 108,40 Z', hairColor) : '',
    covered ? '' : both(oval(-92, 12, 17, 22, tone.base) + line('M-96,4 Q-86,8 -90,20', 5, tone.line)),
    path(
      'M0,-112 C66,-112 92,-60 90,4 C88,76 46,116 0,116 C-46,116 -88,76 -90,4 C-92,-60 -66,-112 0,-112 Z',
      tone.base,
    ),
    beard
      ? path(
          'M-90,6 C-88,80 -46,122 0,122 C46,122 88,80 90,6 C78,30 62,38 40,38 C20,36 -20,36 -40,38 C-62,38 -78,30 -90,6 Z',
          hairColor,
        )
      : '',
    both(faint(oval(-54, 38, 15, 10, coral.main), 0.35)),
    line('M0,14 Q9,30 -3,34', 6, tone.line),
    eyes[face],
    both(
      line(
        browLines[face],
        7,
        covered || hairColor === yellow.deep || hairColor === grey.main ? brown.deep : hairColor,
      ),
    ),
    mouths[face],
    glasses
      ? both(
          `<circle cx="-37" cy="5" r="27" fill="none" stroke="${ink}" stroke-width="6"/>${line('M-10,2 Q-5,-4 0,-4', 6)}`,
        )
      : '',
    `<path d="${front}" fill="${hairColor}" fill-rule="evenodd"/>`,
    hearingAid ? line('M-100,-8 Q-114,2 -104,26', 9, turquoise.main) : '',
  ].join('');
}

const bust = (/** @type {Skin} */ skin, /** @type {string} */ top) =>
  path('M-36,80 L36,80 L42,180 L-42,180 Z', skins[skin].base) +
  faint(path('M-36,104 Q0,134 36,104 L37,118 Q0,148 -37,118 Z', skins[skin].line), 0.55) +
  path(
    'M-48,146 Q0,182 48,146 C106,158 150,180 164,250 L180,340 L-180,340 L-164,250 C-150,180 -106,158 -48,146 Z',
    top,
  );

/** A person from the hair down to y = 340, around the point between the eyes. */
export const person = (/** @type {Look} */ look) =>
  path(hairStyles[look.hair ?? 'bob'][0], look.hairColor ?? brown.dark) +
  bust(look.skin ?? 'light', look.top ?? turquoise.main) +
  head(look);

/** @typedef {{ points: [[number, number], [number, number], [number, number]], shape: import('./hands.mjs').Handshape, turn?: number, flip?: boolean, other?: boolean }} Arm */

const sleeveWidth = 62;
const upperArm = (/** @type {Arm} */ { points: [shoulder, elbow] }, /** @type {string} */ sleeve) =>
  line(`M${shoulder} L${elbow}`, sleeveWidth, sleeve);

/** Forearm and hand; the hand goes on in the forearm's direction. */
export function forearm(
  /** @type {Arm} */ { points: [, elbow, wrist], shape, turn = 0, flip },
  /** @type {string} */ sleeve,
  /** @type {Skin} */ skin,
) {
  const lean = (Math.atan2(wrist[0] - elbow[0], elbow[1] - wrist[1]) * 180) / Math.PI;
  const atEnd = put(hand(shape, skin, 6), { x: wrist[0], y: wrist[1], turn: lean + turn, flip });
  return atEnd + line(`M${elbow} L${wrist}`, sleeveWidth, sleeve);
}

/** Arms of the poses: shoulder, elbow, wrist on the left as seen, and the hand at their end. */
export const poses = /** @type {const} */ ({
  wave: [
    {
      points: [
        [-120, 236],
        [-226, 344],
        [-226, 214],
      ],
      shape: 'open',
      turn: -6,
    },
  ],
  loveYou: [
    {
      points: [
        [-120, 236],
        [-226, 344],
        [-220, 214],
      ],
      shape: 'loveYou',
      flip: true,
    },
  ],
  thumb: [
    {
      points: [
        [-120, 236],
        [-216, 360],
        [-196, 262],
      ],
      shape: 'thumb',
      turn: -10,
    },
  ],
  point: [
    {
      points: [
        [-120, 236],
        [-226, 344],
        [-220, 214],
      ],
      shape: 'point',
    },
  ],
  victory: [
    {
      points: [
        [-120, 236],
        [-226, 344],
        [-220, 214],
      ],
      shape: 'victory',
    },
  ],
  ok: [
    {
      points: [
        [-120, 236],
        [-226, 344],
        [-220, 214],
      ],
      shape: 'ok',
    },
  ],
  cheer: [
    {
      points: [
        [-120, 240],
        [-234, 226],
        [-222, 92],
      ],
      shape: 'open',
      turn: -8,
    },
    {
      points: [
        [-120, 240],
        [-234, 226],
        [-222, 92],
      ],
      shape: 'open',
      turn: -8,
      other: true,
    },
  ],
  talk: [
    {
      points: [
        [-120, 236],
        [-222, 366],
        [-172, 270],
      ],
      shape: 'spread',
      turn: -24,
    },
    {
      points: [
        [-120, 236],
        [-222, 366],
        [-180, 250],
      ],
      shape: 'point',
      turn: -12,
      other: true,
    },
  ],
  calm: [],
});
/** @typedef {keyof typeof poses} Pose */

/** A person signing, from the hair down to y = 440; 660 wide around the point between the eyes. Animations move the forearms apart. */
export function signing(/** @type {Look} */ look, /** @type {Pose} */ pose = 'wave', withForearms = true) {
  const { skin = 'light', sleeve = turquoise.deep, top = turquoise.main } = look;
  const arms = /** @type {readonly Arm[]} */ (poses[pose]);
  const onSide = (/** @type {boolean} */ other, /** @type {string} */ part) =>
    other ? group('scale(-1 1)', part) : part;
  const resting = [false, true].filter((side) => !arms.some(({ other = false }) => other === side));
  return [
    ...resting.map((side) => onSide(side, line('M-130,250 L-172,440', sleeveWidth, sleeve))),
    ...arms.map((arm) => onSide(!!arm.other, upperArm(arm, sleeve))),
    person(look),
    path('M-180,336 H180 L176,440 H-176 Z', top),
    ...(withForearms ? arms.map((arm) => onSide(!!arm.other, forearm(arm, sleeve, skin))) : []),
  ].join('');
}

/** The same person standing, down to y = 1010. */
export function standing(/** @type {Look} */ look, /** @type {Pose} */ pose = 'wave') {
  const { skin = 'light', sleeve = turquoise.deep, top = turquoise.main } = look;
  const restingHand = put(hand('back', skin, 5.4), { x: 190, y: 500, turn: 176 });
  return [
    restingHand,
    line('M130,250 L188,496', sleeveWidth, sleeve),
    signing(look, pose),
    path('M-166,500 H166 L142,950 H34 L0,640 L-34,950 H-142 Z', turquoise.dark),
    both(path('M-160,1000 C-166,950 -120,936 -30,940 L-26,1000 Z', yellow.main)),
    path('M-176,428 H176 L172,540 C100,566 -100,566 -172,540 Z', top),
  ].join('');
}
