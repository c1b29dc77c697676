import { brown, green, purple, skins, turquoise, yellow } from '../../art/palette.mjs';

/**
 * The people who sign. Their clothes stand out from their hands.
 * @typedef {object} Look
 * @property {{ base: string, line: string, fingers: string }} skin `fingers` is the line around a hand: it must show on the face too
 * @property {string} hairColor
 * @property {string} [brows] where they are darker than the hair
 * @property {[string, string]} hair behind the head and in front of it, about the point between the eyes
 * @property {{ main: string, deep: string }} top
 */

/** Keyed by the initials at the end of a recording's name. @type {Record<string, Look>} */
export const looks = {
  lk: {
    skin: { base: skins.light.base, line: skins.light.line, fingers: brown.main },
    hairColor: brown.dark,
    hair: [
      'M-112,-8C-120,-100 -70,-146 0,-146C70,-146 120,-100 112,-8C112,40 122,76 106,104C84,122 50,112 0,112C-50,112 -84,122 -106,104C-122,76 -112,40 -112,-8Z',
      'M-96,14C-104,-70 -66,-126 4,-126C70,-126 102,-74 96,14C84,-10 78,-30 70,-52C30,-34 -20,-40 -44,-72C-56,-40 -84,-30 -96,14Z',
    ],
    top: turquoise,
  },
  ay: {
    skin: { base: skins.tan.base, line: skins.tan.line, fingers: brown.deep },
    hairColor: '#2E2430',
    hair: [
      'M-102,0C-112,-96 -66,-140 0,-140C66,-140 112,-96 102,0C100,40 80,60 60,66L-60,66C-80,60 -100,40 -102,0ZM-44,-136C-44,-176 44,-176 44,-136C44,-96 -44,-96 -44,-136Z',
      'M-94,6C-102,-78 -64,-126 0,-126C64,-126 102,-78 94,6C84,-34 70,-60 44,-80C10,-56 -60,-56 -94,6Z',
    ],
    top: purple,
  },
  tb: {
    skin: { base: skins.brown.base, line: skins.brown.line, fingers: brown.dark },
    hairColor: '#2B1D18',
    hair: [
      'M-100,-10C-110,-96 -66,-138 0,-138C66,-138 110,-96 100,-10C98,10 90,24 84,30L-84,30C-90,24 -98,10 -100,-10Z',
      'M-94,-4C-108,-86 -70,-140 10,-138C80,-136 108,-84 94,-4C86,-20 84,-44 74,-62C40,-52 -10,-58 -40,-80C-52,-60 -84,-40 -94,-4Z',
    ],
    top: yellow,
  },
  ew: {
    skin: { base: skins.light.base, line: skins.light.line, fingers: brown.main },
    hairColor: yellow.deep,
    brows: brown.deep,
    hair: [
      'M-110,0C-116,-100 -70,-146 0,-146C70,-146 116,-100 110,0C110,70 138,130 112,196C70,214 -70,214 -112,196C-138,130 -110,70 -110,0Z',
      'M-96,20C-104,-70 -66,-126 0,-126C66,-126 104,-70 96,20C88,-30 52,-60 0,-98C-52,-60 -88,-30 -96,20Z',
    ],
    top: green,
  },
  jm: {
    skin: { base: skins.light.base, line: skins.light.line, fingers: brown.main },
    hairColor: brown.deep,
    hair: [
      'M-60,-126C-40,-166 40,-166 60,-126C104,-136 142,-92 122,-52C140,-24 130,10 96,14L-96,14C-130,10 -140,-24 -122,-52C-142,-92 -104,-136 -60,-126Z',
      'M-92,0C-100,-30 -92,-60 -76,-74C-70,-110 -28,-122 -6,-120C20,-126 62,-110 72,-80C94,-62 100,-30 92,0C84,-22 76,-34 62,-44C44,-34 24,-40 12,-54C-8,-38 -36,-40 -46,-54C-66,-44 -84,-24 -92,0Z',
    ],
    top: { main: turquoise.dark, deep: turquoise.deep },
  },
};

export const paper = yellow.pale;
