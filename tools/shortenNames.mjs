import { readdirSync, readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';

/** The bundler's names hold 32 characters of hash. Eight tell one build from the next as well. */
const longHash = /([-.][0-9a-f]{8})[0-9a-f]{24}(?=\.\w+)/g;
const mayNameFiles = /\.(js|html|css)$/;

/** Half of what the app's code says of its pictures is their names. @param {string} webDir */
export function shortenNames(webDir) {
  for (const name of readdirSync(webDir, { recursive: true, encoding: 'utf8' })) {
    const path = `${webDir}/${name}`;
    if (!statSync(path).isFile()) continue;
    if (mayNameFiles.test(name)) writeFileSync(path, readFileSync(path, 'utf8').replace(longHash, '$1'));
    renameSync(path, path.replace(longHash, '$1'));
  }
}
