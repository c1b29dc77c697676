import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';

/** Smaller groups are repeated in each part that needs them: a request costs more than they do. */
const LEAST_GROUP_SIZE = 20_000;
/**
 * What a newcomer's first lesson asks for one after the other. The browser fetches it at once, and what it shares with
 * other parts as one file: whoever comes back needs nearly all of that, too.
 */
const FIRST_PARTS = ['initNonAuthenticatedUser', 'contentData', 'LessonPage'];
/** Chromium then compiles a file while the page is still busy, not piece by piece as its code runs. */
const COMPILE_AT_ONCE = '//# allFunctionsCalledOnLoad\n';
const BUNDLE_FOLDER = '/_expo/static/js/web';

/**
 * The bundler puts whatever two pages share into one file that every visit loads first, in the end most of the app. This
 * takes it apart, so that each part brings just what it needs: code with the same users becomes a file of its own.
 *
 * @param {string} webDir the exported web app
 */
export function splitSharedCode(webDir) {
  const dir = webDir + BUNDLE_FOLDER;
  const names = readdirSync(dir).filter((name) => name.endsWith('.js'));
  const commonName = names.find((name) => name.startsWith('__common-'));
  if (!commonName) return;
  const html = readFileSync(`${webDir}/index.html`, 'utf8');
  const entryName = /** @type {string} */ (html.match(/[^/"]+\.js/g)?.at(-1));
  const sources = new Map(names.map((name) => [name, readFileSync(`${dir}/${name}`, 'utf8')]));

  const shared = parseModules(/** @type {string} */ (sources.get(commonName)));
  nameLostParts(sources, entryName, shared);
  const partNames = [...sources.keys()].filter((name) => !name.startsWith('__') && name !== entryName);
  const parts = new Map(partNames.map((name) => [name, parseModules(/** @type {string} */ (sources.get(name)))]));
  const all = [...sources.values()].flatMap((source) => [...parseModules(source).values()]);
  const startsOfParts = new Set(all.flatMap(({ loads }) => loads.map(([id]) => id)));

  /** @type {Map<string, { users: Set<string>, modules: Module[] }>} */
  const groups = new Map();
  const needs = new Map([...parts].map(([name, modules]) => [name, reach(modules, shared, all, name)]));
  for (const [id, module] of shared) {
    const users = partNames.filter((name) => needs.get(name)?.has(id));
    const isNeededFirst = users.some((name) => FIRST_PARTS.some((part) => isPart(name, part)));
    // What is asked for by itself must come last, with all it needs in place: it stays with its users.
    const key = startsOfParts.has(id) ? `start ${id}` : isNeededFirst ? 'first' : users.join();
    const group = groups.get(key) ?? { users: new Set(), modules: [] };
    for (const user of users) group.users.add(user);
    group.modules.push(module);
    groups.set(key, group);
  }

  /** @type {Record<string, string[]>} */
  const filesBefore = {};
  for (const [key, { users, modules }] of groups) {
    const source = modules.map(({ text }) => text).join('\n');
    const isOwnFile = source.length >= LEAST_GROUP_SIZE && !key.startsWith('start ');
    const fileName = `shared-${digest(source)}.js`;
    if (isOwnFile) sources.set(fileName, source);
    for (const user of users) {
      if (isOwnFile) (filesBefore[`${BUNDLE_FOLDER}/${user}`] ??= []).push(`${BUNDLE_FOLDER}/${fileName}`);
      else sources.set(user, `${source}\n${sources.get(user)}`);
    }
  }
  sources.delete(commonName);
  rmSync(`${dir}/${commonName}`);
  const entry = /** @type {string} */ (sources.get(entryName));
  const start = (/** @type {string} */ calls) =>
    `(${runAfterDrawing})(() => {\n${calls}(${loadInOrder})(${JSON.stringify(filesBefore)});\n});\n`;
  sources.set(entryName, entry.replace(/(^__r\(\d+\);\n?)+/m, start));

  const [libraryName, library] = takeLargest(sources, entryName);
  sources.set(libraryName, library);

  // The names were made from what the files held before, so the folder gets a new one.
  const folder = BUNDLE_FOLDER.replace('web', digest([...sources.values()].join('\n')).slice(0, 12));
  for (const [name, source] of sources)
    writeFileSync(`${dir}/${name}`, COMPILE_AT_ONCE + source.replaceAll(BUNDLE_FOLDER, folder));
  renameSync(dir, webDir + folder);
  const firstFiles = FIRST_PARTS.flatMap((part) => partNames.filter((name) => isPart(name, part)))
    .map((name) => `${BUNDLE_FOLDER}/${name}`)
    .flatMap((path) => [...(filesBefore[path] ?? []), path]);
  const tagOf = (/** @type {string} */ name) => `<script src="${BUNDLE_FOLDER}/${name}" defer></script>`;
  const turns = `<script>(${noteDrawing})();(${fetchInTurns})(${JSON.stringify([...new Set(firstFiles)])});</script>`;
  const page = html
    .replace(tagOf(commonName), () => tagOf(libraryName) + turns)
    // Chromium would hold back all but two of them until it has read the page.
    .replaceAll(' defer>', ' defer fetchpriority="high">');
  writeFileSync(`${webDir}/index.html`, page.replaceAll(BUNDLE_FOLDER, folder));
}

/**
 * Takes the largest library out of the entry, for a file that the browser reads at the same time.
 * @param {Map<string, string>} sources @param {string} entryName @returns {[name: string, source: string]}
 */
function takeLargest(sources, entryName) {
  const modules = /** @type {string} */ (sources.get(entryName)).split(/\n(?=__d\()/);
  const largest = modules.reduce((one, other) => (other.length > one.length ? other : one));
  sources.set(entryName, modules.filter((module) => module !== largest).join('\n'));
  return [`library-${digest(largest)}.js`, largest];
}

/**
 * The bundler names no file for what the start-up code asks for by `import()` and several parts import, too. It gets one
 * here, still empty.
 * @param {Map<string, string>} sources @param {string} entryName @param {Map<number, Module>} shared
 */
function nameLostParts(sources, entryName, shared) {
  let entry = /** @type {string} */ (sources.get(entryName));
  for (const { list, needs } of parseModules(entry).values()) {
    const lost = needs.filter((id) => shared.has(id));
    if (!lost.length) continue;
    const { paths, ...byIndex } = JSON.parse(list);
    for (const id of lost) {
      sources.set(`part${id}.js`, '');
      paths[id] = `${BUNDLE_FOLDER}/part${id}.js`;
    }
    entry = entry.replace(list, JSON.stringify({ ...byIndex, paths }));
  }
  sources.set(entryName, entry);
}

/** File names hold the part's name and a hash. @param {string} fileName @param {string} part */
const isPart = (fileName, part) => fileName.startsWith(`${part}-`);

/** @typedef {{ text: string, list: string, needs: number[], loads: [id: number, path: string][] }} Module */

/** @param {string} source @returns {Map<number, Module>} */
function parseModules(source) {
  const modules = new Map();
  for (const piece of source.split(/\n(?=__d\()/)) {
    const [text, id, list] =
      /^__d\([\s\S]*?,(\d+),(\[[^[\]]*\]|\{"[\s\S]*\})\);(?=\s*(?:__r\(|\/\/|$))/.exec(piece) ?? [];
    if (!text || !list) continue;
    const { paths = {}, ...byIndex } = JSON.parse(list);
    const ids = /** @type {number[]} */ (Object.values(byIndex));
    // A module may be imported and, by `import()`, loaded as well.
    const needs = ids.filter((need) => !(need in paths) || ids.filter((other) => other === need).length > 1);
    const loads = Object.entries(paths).map(([key, path]) => [Number(key), path]);
    modules.set(Number(id), { text, list, needs, loads });
  }
  return modules;
}

/**
 * The shared modules that a part needs.
 * @param {Map<number, Module>} own @param {Map<number, Module>} shared @param {Module[]} all @param {string} name
 */
function reach(own, shared, all, name) {
  const starts = all.flatMap(({ loads }) => loads.filter(([, path]) => path.endsWith(`/${name}`)).map(([id]) => id));
  const waiting = [...starts, ...own.keys()];
  const found = new Set();
  for (let id = waiting.pop(); id !== undefined; id = waiting.pop()) {
    if (found.has(id)) continue;
    found.add(id);
    waiting.push(...((own.get(id) ?? shared.get(id))?.needs ?? []));
  }
  return found;
}

/** @param {string} text */
const digest = (text) => createHash('md5').update(text).digest('hex');

/** Runs in the browser, before it first draws the page. */
function noteDrawing() {
  /** @type {any} */ (globalThis).pageIsDrawn = new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
}

/**
 * Runs in the browser. A slow one is busy with the app's code for a second; the loading sign comes first.
 * @param {() => void} startApp
 */
function runAfterDrawing(startApp) {
  const { pageIsDrawn } = /** @type {any} */ (globalThis);
  if (document.hidden) startApp();
  else pageIsDrawn.then(startApp);
}

/**
 * Runs in the browser, behind the tag of the first file. A slow line shares itself among all that was asked for: the other
 * parts wait until the entry has nearly arrived, and what they show waits for `partsHaveArrived`.
 * @param {string[]} parts
 */
function fetchInTurns(parts) {
  const arrival = (/** @type {Element | null | undefined} */ file) =>
    new Promise((done) => {
      for (const event of ['load', 'error']) file?.addEventListener(event, done);
    });
  const fetchPart = (/** @type {string} */ href) => {
    const hint = { rel: 'preload', as: 'script', fetchPriority: 'low', href };
    const link = Object.assign(document.createElement('link'), hint);
    document.head.append(link);
    return arrival(link);
  };
  /** @type {any} */ (globalThis).partsHaveArrived = arrival(document.currentScript?.previousElementSibling).then(() =>
    Promise.all(parts.map(fetchPart)),
  );
}

/**
 * Runs in the browser. A part that ran before what it needs could never be used; so it is fetched at once, but runs last.
 * @param {Record<string, string[]>} filesBefore
 */
function loadInOrder(filesBefore) {
  const page = /** @type {any} */ (globalThis);
  const load = page.__loadBundleAsync;
  const hinted = new Set();
  page.__loadBundleAsync = async (/** @type {string} */ path) => {
    const before = filesBefore[path];
    if (before) {
      const hint = Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: path });
      // A lost file is asked for under another address.
      if (!hinted.has(path)) document.head.append(hint);
      hinted.add(path);
      await Promise.all(before.map(load));
    }
    return load(path);
  };
}
