/*
 * Collects every picture into one flat list whose entries share a form: file, size and a list of
 * bodies, one for each frame. It only calls the drawing functions and writes nothing itself. A
 * screen id without a drawing stops the whole run with an error.
 */
import { conceptIds } from './curriculum.mjs';
import { collectionIconNames, headCount, moduleIconNames, otherKinds, pictureSizes } from './ids.mjs';
import { appPictures } from './pictures/app.mjs';
import { collectionIcon } from './pictures/collectionIcons.mjs';
import { pictures } from './pictures/index.mjs';
import { meaningPicture, meaningSize } from './pictures/meanings.mjs';
import { moduleIcon } from './pictures/moduleIcons.mjs';
import { learnerHead } from './pictures/people.mjs';

/** Two ids state their ratio only. */
const unitSize = 240;
/**
 * The functions that draw icons and heads aren't given this number, so they have to be changed
 * along with it.
 */
const iconSize = 200;

/** Everything to be drawn: the file under the folder of drawn pictures, its size and, for a moving one, each frame. */
export function drawings() {
  // A first number of 1 marks a mere ratio and gives 240 by 240. `flat` turns a single drawing
  // into a list of one and leaves a list of frames as it is.
  const screens = Object.entries(pictureSizes).map(([id, size]) => {
    const [w, h] = size[0] === 1 ? [unitSize, unitSize] : size;
    const picture = pictures[id];
    if (!picture) throw new Error(`Nothing draws ${id}`);
    return { file: `screenAssets/${id}.${otherKinds[id] ?? 'png'}`, w, h, bodies: [picture(w, h)].flat() };
  });
  const icon = (/** @type {string} */ file, /** @type {string} */ body) => ({
    file,
    w: iconSize,
    h: iconSize,
    bodies: [body],
  });
  // Head files count from 1 but drawings from 0: `head1.png` shows `learnerHead(0)`.
  return [
    ...screens,
    ...moduleIconNames.flatMap((name) => [
      icon(`moduleIcons/${name}_active.png`, moduleIcon(name, true)),
      icon(`moduleIcons/${name}_default.png`, moduleIcon(name, false)),
    ]),
    ...collectionIconNames.map((name) => icon(`collectionIcons/${name}.png`, collectionIcon(name))),
    ...conceptIds.map((id) => ({
      file: `meanings/${id}.png`,
      w: meaningSize[0],
      h: meaningSize[1],
      bodies: [meaningPicture(id)],
    })),
    ...appPictures.map(({ name, size, picture }) => ({
      file: `app/${name}.png`,
      w: size,
      h: size,
      bodies: [picture(size)],
    })),
    ...Array.from({ length: headCount }, (_, n) => icon(`headBeads/head${n + 1}.png`, learnerHead(n))),
  ];
}
