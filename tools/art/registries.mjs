import { existsSync, readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { signsByLesson } from './curriculum.mjs';
import { animationSizes, collectionIconNames, headCount, moduleIconNames, otherKinds, pictureSizes } from './ids.mjs';
import { writeChanged } from './writeChanged.mjs';

const client = fileURLToPath(new URL('../../client/', import.meta.url));

const filesIn = (/** @type {string} */ folder) =>
  existsSync(client + folder) ? readdirSync(client + folder).sort() : [];
const withoutKind = (/** @type {string} */ file) => file.replace(/\.\w+$/, '');
const quoted = (/** @type {string} */ id) => (/^[a-z_]\w*$/i.test(id) ? id : `'${id}'`);

/** The loader's code. Metro packs only what a literal `require` names, so the tables are written out. */
const load = (/** @type {string} */ file) => `() => require('../../../${file}')`;
/** Animations are big: in the browser each one arrives when it is first played. */
const loadWhenNeeded = (/** @type {string} */ code) => code.replace('require', 'import');

/** Loaders of drawn files; a file that a designer laid into the folder under the same id wins. */
function drawn(/** @type {string} */ folder, /** @type {string[]} */ files) {
  const own = new Map(filesIn(`app/assets/${folder}`).map((file) => [withoutKind(file), file]));
  return files.map((file) => {
    const id = withoutKind(file);
    const replacement = own.get(id);
    return /** @type {const} */ ([
      id,
      load(`app/assets/${replacement ? folder : `drawn/${folder}`}/${replacement ?? file}`),
    ]);
  });
}

const sized = (/** @type {ReturnType<typeof drawn>} */ rows, /** @type {Record<string, number[]>} */ sizes) =>
  rows.map(([id, code]) => /** @type {const} */ ([id, `{ w: ${sizes[id]?.[0]}, h: ${sizes[id]?.[1]}, s: ${code} }`]));

/** How many signs the app carries itself, so that its first lessons run without a connection. */
const videoCount = 43;
const stillCount = 113;

/** The units whose meaning the first module asks for in pictures, and the concepts that name the files. */
const firstMeanings = {
  Ball: 'Ball',
  House: 'House',
  Book: 'Book',
  Beard: 'Beard',
  Tree: 'Tree',
  Happy: 'Happy2',
  Sad: 'Frowning_face',
  Tired: 'Yawning_face',
};

function writeTable(
  /** @type {string} */ name,
  /** @type {string} */ type,
  /** @type {(readonly [id: string, code: string])[]} */ rows,
) {
  const lines = [
    '// Written by `npm run art`',
    `import type { ${type} } from '../assetTypes';`,
    '',
    `export const ${name}: Record<string, ${type}> = {`,
    ...rows.map(([id, code]) => `  ${quoted(id)}: ${code},`),
    '};',
    '',
  ];
  writeChanged(`${client}app/assets/drawn/${name}.ts`, lines.join('\n'));
}

/** Writes the tables by which the app finds its pictures, animations and packaged sign media. */
export function writeRegistries() {
  const pictures = Object.keys(pictureSizes).map((id) => `${id}.${otherKinds[id] ?? 'png'}`);
  const animations = Object.keys(animationSizes).map((id) => `${id}.json`);
  const moduleIcons = moduleIconNames.flatMap((name) => [`${name}_default.png`, `${name}_active.png`]);
  const collectionIcons = collectionIconNames.map((name) => `${name}.png`);
  const heads = Array.from({ length: headCount }, (_, n) => `head${n + 1}.png`);
  writeTable('screenAssetRegistry', 'ScreenAsset', sized(drawn('screenAssets', pictures), pictureSizes));
  const animationRows = sized(drawn('animations', animations), animationSizes);
  writeTable(
    'lottieRegistry',
    'AnimationAsset',
    animationRows.map(([id, code]) => [id, loadWhenNeeded(code)]),
  );
  writeTable('moduleIconTable', 'PictureLoader', drawn('moduleIcons', moduleIcons));
  writeTable('collectionIconTable', 'PictureLoader', drawn('collectionIcons', collectionIcons));
  writeTable('headPictures', 'PictureLoader', drawn('headBeads', heads));
  const signs = signsByLesson();
  const media = (/** @type {number} */ count, /** @type {string} */ folder, /** @type {string} */ kind) =>
    signs
      .slice(0, count)
      .map(({ id, clip }) => /** @type {const} */ ([id, load(`videoAssets/Germany/${folder}/${clip}.${kind}`)]));
  writeTable('jpgSources', 'PictureLoader', media(stillCount, 'JPGs', 'jpg'));
  writeTable('mp4Sources', 'VideoLoader', media(videoCount, 'MP4s', 'mp4'));
  const meanings = drawn(
    'meanings',
    Object.values(firstMeanings).map((concept) => `${concept}.png`),
  );
  const units = Object.keys(firstMeanings);
  writeTable(
    'pngIllustrations',
    'PictureLoader',
    meanings.map(([, code], n) => [units[n] ?? '', code]),
  );
}
