/** What was measured, with a value for each time. @typedef {Record<string, number[]>} Results */

/** The app's and the empty page's. @typedef {{ app: Results, empty: Results }} Comparison */

/** In the order of the table, with the unit and what we want to keep to. */
const rows = /** @type {const} */ ([
  ['First text', 'ms', '1.5 times the empty page'],
  ['First page', 'ms', '2.4 times the empty page, 2.6 times over the line'],
  ['First sign moves', 'ms', ''],
  ['Code before the first drawing', 'KB', '120 KB more than the empty page'],
  ['Code until a sign moves', 'KB', ''],
  ['Check to verdict', 'ms', '50 ms'],
  ['Continue to next step', 'ms', '150 ms'],
  ['Finish to home', 'ms', ''],
  ['Entering a lesson', 'ms', ''],
  ['Between loaded pages', 'ms', '50 ms'],
  ['Longest task on the way', 'ms', '200 ms'],
]);

/** @param {number[]} values */
const getMedian = (values) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? Number.NaN;

/** @param {Comparison} byProcessor @param {Comparison} byLine */
export function showTable(byProcessor, byLine) {
  showRow('', ['slow processor', 'empty page', 'ratio', 'and slow line', 'empty page', 'ratio'], 'at most');
  for (const [what, unit, goal] of rows) {
    showRow(
      what,
      [byProcessor, byLine].flatMap((results) => getCells(results, what, unit)),
      goal,
    );
  }
}

/** @param {Comparison} results @param {string} what @param {string} unit */
function getCells({ app, empty }, what, unit) {
  if (!app[what]) return ['', '', ''];
  const value = getMedian(app[what]);
  // A sign moves on our page only: it is set against the other's first text.
  const other = getMedian(empty[what] ?? (what === 'First sign moves' ? (empty['First page'] ?? []) : []));
  const inUnit = (/** @type {number} */ number) => (number ? `${number.toFixed(0)} ${unit}` : '');
  return [inUnit(value), inUnit(other), other ? (value / other).toFixed(2) : ''];
}

/** @param {string} what @param {string[]} cells @param {string} goal */
function showRow(what, cells, goal) {
  const widths = [16, 12, 7];
  console.log(
    `${what.padEnd(30)}${cells.map((cell, i) => cell.padStart(widths[i % 3] ?? 0)).join('')}   ${goal}`.trimEnd(),
  );
}
