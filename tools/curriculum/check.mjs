/*
 * Loads the curriculum, prints the size of its tables to stdout and each fault to stderr.
 */
import { findFaults } from './findFaults.mjs';
import { loadCurriculum } from './loadCurriculum.mjs';

const content = await loadCurriculum();
const faults = findFaults(content);
const sizes = {
  modules: content.modules,
  lessons: content.lessons,
  units: content.LUs,
  collections: content.collections,
};
for (const [name, table] of Object.entries(sizes)) console.log(`${Object.keys(table).length} ${name}`);
for (const fault of faults) console.error(fault);
// A single fault is enough for exit code 1, which a calling script sees as failure.
process.exit(faults.length ? 1 : 0);
