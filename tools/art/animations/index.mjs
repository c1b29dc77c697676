import { celebrating, highFive, loveYou, reading } from './joy.mjs';
import { document } from './lottie.mjs';
import { slides } from './slides.mjs';
import { spinner } from './spinner.mjs';

/** @type {Record<string, import('./lottie.mjs').Scene>} */
const scenes = {
  Lottie_highFive: highFive,
  Lottie_dogCelebrate: celebrating,
  Lottie_dogReading: reading,
  Lottie_loveYou: loveYou,
  ...slides,
};

/** Every animation's document by its id. */
export const animations = () => ({
  Lottie_loadingAnimation: spinner,
  ...Object.fromEntries(Object.entries(scenes).map(([name, scene]) => [name, document({ name, ...scene })])),
});
