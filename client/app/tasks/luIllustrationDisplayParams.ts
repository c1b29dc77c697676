/*
 * Maps concept ids to the way their pictures are drawn, and tells whether a unit's picture goes
 * without captions.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';

interface IllustrationParams {
  /** Size within the box. */
  sf?: number;
  /** The picture is the letter or number itself. */
  noCaptions?: true;
  resizeMode?: 'cover';
}

const letters = Object.fromEntries(
  [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'].map((letter) => [`Letter_${letter}_R2`, { sf: 0.88, noCaptions: true }] as const),
);

/** How some pictures are drawn, by concept id. */
export const luIllustrationDisplayParams: Record<string, IllustrationParams> = {
  Tree_R2: {},
  Jacket_R2: {},
  ...letters,
  Letter_I_R2: { sf: 0.78, noCaptions: true },
  Letter_M_R2: { sf: 0.82, noCaptions: true },
  Num_1_R2: { sf: 0.88, noCaptions: true },
  Num_2_R2: { sf: 0.88, noCaptions: true },
  Cool_R2: { sf: 0.9 },
  Vegetable_R2: { sf: 0.82 },
  Meat_R2: { sf: 0.95 },
  Lamp_R2: { resizeMode: 'cover' },
  Hello_wt_R2: { resizeMode: 'cover' },
  Meet_you_R2: { resizeMode: 'cover' },
};

export function getIfLuIllustrationHasNoCaptions(unit: LanguageUnit): true | undefined {
  const conceptId = unit.getConceptId();
  // `hasOwn` keeps an id such as `constructor` from finding what every object inherits.
  if (!conceptId || !Object.hasOwn(luIllustrationDisplayParams, conceptId)) return undefined;
  return luIllustrationDisplayParams[conceptId]?.noCaptions;
}
