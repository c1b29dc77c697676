import {
  appendFileSync,
  closeSync,
  existsSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readdirSync,
  readFileSync,
  readSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { Refusal } from './replies.mjs';

/** Of each of a log's two files. Anybody can write into one. */
const LONGEST_LOG_BYTES = 50 * 2 ** 20;

/** Uploads are joined with what is there. What grows beyond this would hold up everybody each time it is read. */
const LONGEST_RECORD = 64 * 2 ** 20;

/** What was damaged, beside what has taken its place. @param {string} file */
const setAside = (file) => `${file}.damaged`;

/**
 * Records by collection and id, one JSON file each, kept across restarts. All calls are synchronous, so that nothing
 * comes between reading a record and writing it back.
 *
 * @typedef {ReturnType<typeof openStore>} Store
 * @param {string} dir
 */
export function openStore(dir) {
  /** @param {string} collection @param {string} id */
  const fileOf = (collection, id) => join(dir, collection, `${encodeURIComponent(id)}.json`);
  /** @param {string} log @returns {[now: string, before: string]} */
  const logFiles = (log) => [join(dir, `${log}.jsonl`), join(dir, `${log}.old.jsonl`)];
  /** They stay where they are, for a repair by hand, until another record takes their place. @type {Set<string>} */
  const damagedFiles = new Set();

  return {
    /**
     * A damaged file counts as none.
     * @param {string} collection @param {string} id @param {() => unknown} [restore] what takes its place
     * @returns {any} undefined when there is none
     */
    get(collection, id, restore) {
      const file = fileOf(collection, id);
      try {
        const record = readJson(file);
        damagedFiles.delete(file);
        return record;
      } catch (error) {
        if (!(error instanceof SyntaxError)) throw error;
      }
      if (!damagedFiles.has(file)) console.error(`${file} is damaged`);
      damagedFiles.add(file);
      const record = restore?.();
      if (record) this.set(collection, id, record);
      return record;
    },

    /** @param {string} collection @param {string} id @param {unknown} record @param {number} [longest] */
    set(collection, id, record, longest = LONGEST_RECORD) {
      const text = JSON.stringify(record);
      if (text.length > longest) throw new Refusal(413, 'The record is too long');
      const file = fileOf(collection, id);
      mkdirSync(join(dir, collection), { recursive: true });
      // Renaming puts the whole record in place at once, also when the server is stopped while writing.
      // Without the flush a power cut can leave an empty file under the name.
      writeFileSync(`${file}.new`, text, { flush: true });
      if (damagedFiles.delete(file) && existsSync(file)) renameSync(file, setAside(file));
      renameSync(`${file}.new`, file);
    },

    /** @param {string} collection @param {string} id */
    remove(collection, id) {
      const file = fileOf(collection, id);
      for (const path of [file, setAside(file)]) rmSync(path, { force: true });
    },

    /** Also what was being written when the server was stopped. @param {string} collection */
    removeAll(collection) {
      rmSync(join(dir, collection), { recursive: true, force: true });
    },

    /** @param {string} collection @returns {string[]} */
    ids(collection) {
      mkdirSync(join(dir, collection), { recursive: true });
      return readdirSync(join(dir, collection))
        .filter((name) => name.endsWith('.json'))
        .map((name) => decodeURIComponent(name.slice(0, -'.json'.length)));
    },

    /** Adds a line to a log. A full one takes the place of the one before. @param {string} log @param {unknown} entry */
    append(log, entry) {
      mkdirSync(dir, { recursive: true });
      const [file, older] = logFiles(log);
      if ((statSync(file, { throwIfNoEntry: false })?.size ?? 0) >= LONGEST_LOG_BYTES) renameSync(file, older);
      appendFileSync(file, `${JSON.stringify(entry)}\n`);
    },

    /** Takes lines out of a log. @param {string} log @param {(line: string) => boolean} isToGo */
    strike(log, isToGo) {
      for (const file of logFiles(log)) if (existsSync(file)) strikeLines(file, isToGo);
    },

    clear() {
      rmSync(dir, { recursive: true, force: true });
    },
  };
}

/** @param {string} file */
function readJson(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch (error) {
    if (/** @type {NodeJS.ErrnoException} */ (error).code === 'ENOENT') return undefined;
    throw error;
  }
}

/** @param {string} file @param {(line: string) => boolean} isToGo */
function strikeLines(file, isToGo) {
  const target = openSync(`${file}.new`, 'w');
  // In parts: a log grows longer than a text can be.
  const source = openSync(file, 'r');
  const part = Buffer.alloc(2 ** 20);
  let rest = Buffer.alloc(0);
  for (let length = readSync(source, part); length; length = readSync(source, part)) {
    const read = Buffer.concat([rest, part.subarray(0, length)]);
    const end = read.lastIndexOf('\n') + 1;
    const lines = read.toString('utf8', 0, end).split('\n');
    appendFileSync(target, lines.filter((line) => !isToGo(line)).join('\n'));
    rest = read.subarray(end);
  }
  closeSync(source);
  fsyncSync(target);
  closeSync(target);
  renameSync(`${file}.new`, file);
}
