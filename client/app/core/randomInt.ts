/** A whole number from 0 to `max`; the same one each time for the same seed. */
export function randomInt(max: number, seed?: string): number {
  const drawn =
    seed === undefined
      ? Math.floor(Math.random() * (max + 1))
      : Array.from({ length: seed.length }, (_, i) => seed.charCodeAt(i)).reduce((sum, unit) => sum + unit, 0) %
        (max + 1);
  if (!(drawn >= 0 && drawn <= max)) throw new Error(`b6e1f4027c, ${max}, ${drawn}`);
  return drawn;
}
