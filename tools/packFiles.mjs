import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { extname } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import { packable } from '../server/replies.mjs';

/** Lays a packed copy beside each text file of a build, as small as it gets: `X.js.br`. @param {string} webDir */
export async function packFiles(webDir) {
  const names = readdirSync(webDir, { recursive: true, encoding: 'utf8' }).filter((name) =>
    packable.has(extname(name)),
  );
  await Promise.all(
    names.map(async (name) => {
      const path = `${webDir}/${name}`;
      writeFileSync(`${path}.br`, await promisify(brotliCompress)(readFileSync(path)));
    }),
  );
}
