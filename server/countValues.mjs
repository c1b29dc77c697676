/**
 * How many values a JSON text holds, or a few more. The work of reading and joining them grows with their number: millions
 * of small ones take half a minute where a learner's answers of the same length take a second.
 * @param {string} json
 */
export function countValues(json) {
  let count = 0;
  for (let i = 0; i < json.length; i++) {
    const mark = json[i];
    if (mark === ',' || mark === '[' || mark === '{') count += 1;
  }
  return count;
}
