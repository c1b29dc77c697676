import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { loadCurriculum } from './curriculum/loadCurriculum.mjs';

/**
 * The course is written for people to edit. A slow phone's browser reads that for a tenth of a second at every start, and
 * half as long what has come out of it: that is what the web app brings along.
 *
 * @param {string} webDir the exported web app
 */
export async function readCourseAhead(webDir) {
  const dir = `${webDir}/_expo/static/js/web/`;
  const names = readdirSync(dir).filter((name) => name.endsWith('.js'));
  const fileName = names.find((name) => name.startsWith('contentData-'));
  const address = new RegExp(`"(\\d+)":"[^"]*/${fileName}"`);
  const id = names.map((name) => address.exec(readFileSync(dir + name, 'utf8'))?.[1]).find(Boolean);
  if (!id) throw new Error('Nothing loads the course');
  const { modules, ...content } = await loadCurriculum();
  // Each lesson stands in its module again.
  const briefModules = Object.entries(modules).map(([moduleId, module]) => [
    moduleId,
    { ...module, lessons: undefined },
  ]);
  const json = JSON.stringify({ ...content, modules: Object.fromEntries(briefModules) });
  const text = `'${json.replaceAll('\\', '\\\\').replaceAll("'", "\\'")}'`;
  const code = `(${addCourse})(e,JSON.parse(${text}))`;
  writeFileSync(dir + fileName, `__d(function(g,r,i,a,m,e,d){${code}},${id},[]);`);
}

/** Runs in the browser. @param {any} exports @param {any} contentData */
function addCourse(exports, contentData) {
  const { modules, lessons } = contentData;
  for (const id in modules)
    modules[id].lessons = modules[id].lessonIds.map((/** @type {string} */ name) => lessons[name]);
  Object.assign(exports, { __esModule: true, contentData });
}
