const units = { second: 1000, minute: 60_000, hour: 3_600_000, day: 86_400_000 };
const allUnits = { ...units, week: 7 * units.day, month: 30 * units.day, year: 365 * units.day };

const counts: [unit: keyof typeof allUnits, counts: number[]][] = [
  ['second', [30]],
  ['minute', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 15, 20, 25, 30, 45]],
  ['hour', [1, 1.5, 2, 3, 4, 5, 6, 7, 8, 9, 10, 15, 20]],
  ['day', [1, 1.5, 2, 3, 4, 5, 6]],
  ['week', [1, 1.5, 2, 3]],
  ['month', [1, 1.5, 2, 3, 4, 5, 6]],
  ['year', [1]],
];

/** Times worth telling the statistics: "30 seconds", "1.5 hours" and so on, with their length in ms. */
export const getMilestones = (): Record<string, number> =>
  Object.fromEntries(
    counts.flatMap(([unit, numbers]) => numbers.map((n) => [`${n} ${unit}${n === 1 ? '' : 's'}`, n * allUnits[unit]])),
  );
