import { randomInt } from './randomInt';

/** For telling boxes apart while laying out a screen. */
export function randomLightColor(): string {
  const channel = () => 200 + randomInt(55);
  return `rgba(${channel()},${channel()},${channel()}, 0.9)`;
}
