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
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';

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

  return {
    /** @param {string} collection @param {string} id @returns {any} undefined when there is none */
    get(collection, id) {
      return readJson(fileOf(collection, id));
    },

    /** @param {string} collection @param {string} id @param {unknown} record */
    set(collection, id, record) {
      const file = fileOf(collection, id);
      mkdirSync(join(dir, collection), { recursive: true });
      // Renaming puts the whole record in place at once, also when the server is stopped while writing.
      // Without the flush a power cut can leave an empty file under the name.
      writeFileSync(`${file}.new`, JSON.stringify(record), { flush: true });
      renameSync(`${file}.new`, file);
    },

    /** @param {string} collection @param {string} id */
    remove(collection, id) {
      rmSync(fileOf(collection, id), { force: true });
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

    /** Adds a line to a log. @param {string} log @param {unknown} entry */
    append(log, entry) {
      mkdirSync(dir, { recursive: true });
      appendFileSync(join(dir, `${log}.jsonl`), `${JSON.stringify(entry)}\n`);
    },

    /** Takes lines out of a log. @param {string} log @param {(line: string) => boolean} isToGo */
    strike(log, isToGo) {
      const file = join(dir, `${log}.jsonl`);
      if (!existsSync(file)) return;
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
