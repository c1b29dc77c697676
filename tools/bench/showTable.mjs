/** What was measured, with a value for each time. @typedef {Record<string, number[]>} Results */

/** In the order of the table, with the unit and what we want to keep to. */
const rows = /** @type {const} */ ([
  ['First text', 'ms', '1.5 times the empty page'],
  ['First page', 'ms', ''],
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

/** @param {Results} app @param {Results} empty */
export function showTable(app, empty) {
  showRow('', 'app', 'empty page', 'ratio', 'at most');
  for (const [what, unit, goal] of rows) {
    const value = getMedian(app[what] ?? []);
    const other = empty[what] && getMedian(empty[what]);
    const inUnit = (/** @type {number | undefined} */ number) => (number ? `${number.toFixed(0)} ${unit}` : '');
    showRow(what, inUnit(value), inUnit(other), other ? (value / other).toFixed(2) : '', goal);
  }
}

/** @param {string} what @param {string[]} cells */
function showRow(what, ...cells) {
  const [app = '', empty = '', ratio = '', goal = ''] = cells;
  console.log(`${what.padEnd(32)}${app.padStart(8)}${empty.padStart(13)}${ratio.padStart(8)}   ${goal}`.trimEnd());
}
