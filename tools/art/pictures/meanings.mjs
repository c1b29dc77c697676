import { coral, green, grey, purple, turquoise, white, yellow } from '../palette.mjs';
import { flagOf, rawThing } from '../parts/icons.mjs';
import { person as personFigure, signer } from '../parts/person.mjs';
import { handSign, set, thing } from '../parts/sprites.mjs';
import { box, put } from '../svg.mjs';
import { people } from './people.mjs';

/** The proportions of a sign's film, beside which the picture stands. */
export const meaningSize = /** @type {const} */ ([416, 320]);

/** Meanings that aren't called like the thing that shows them. */
const things = /** @type {Record<string, string>} */ ({
  Ball: 'soccer-ball',
  Book: 'closed-book',
  Happy2: 'grinning-face-with-smiling-eyes',
  Tree: 'deciduous-tree',
});

const countries = /** @type {Record<string, string>} */ ({
  Austria: 'at',
  Belgium: 'be',
  Brazil: 'br',
  Canada: 'ca',
  China: 'cn',
  Czechia: 'cz',
  Denmark: 'dk',
  England: 'gb-eng',
  France: 'fr',
  Germany: 'de',
  Greece: 'gr',
  India: 'in',
  Italy: 'it',
  Japan: 'jp',
  Netherlands: 'nl',
  Norway: 'no',
  Poland: 'pl',
  Portugal: 'pt',
  Russia: 'ru',
  Spain: 'es',
  Sweden: 'se',
  Switzerland: 'ch',
  Turkey: 'tr',
  Ukraine: 'ua',
  United_States: 'us',
});

/** People as everywhere in the app. @type {Record<string, import('../parts/person.mjs').Look | undefined>} */
const persons = {
  Beard: people[3],
  Boy: people[14],
  Child: people[16],
  Girl: people[7],
  Man: people[1],
  Man_bald: people[19],
  Woman: { ...signer, face: 'happy' },
};

const grounds = [turquoise.light, yellow.light, green.light, coral.light, purple.light];
const withSkin =
  /person|woman|teacher|^cook$|health|hand|thumb|^leg|^foot|^ear|^nose|biceps|hugging|baby|feeding|pregnant|santa/;

/** The picture of a meaning: its thing on a calm ground, in the middle, since screens cut the edges. */
export function meaningPicture(/** @type {string} */ conceptId) {
  const [w, h] = meaningSize;
  const country = conceptId.match(/^Flag_of_(.+)/)?.[1];
  if (country) {
    const flag = flagOf(countries[country] ?? '');
    return `${box(0, 0, w, h, 0, grey.light)}<clipPath id="flag"><rect x="78" y="62" width="260" height="195" rx="22"/></clipPath><g clip-path="url(#flag)">${set(flag, w / 2, h / 2 - 0.5, 260)}</g>`;
  }
  const name = things[conceptId] ?? conceptId.toLowerCase().replaceAll('_', '-');
  // A colour is itself, not the house's idea of it.
  if (name.endsWith('-circle'))
    return box(0, 0, w, h, 0, grey.light) + set({ w: 32, h: 32, body: rawThing(name) }, w / 2, h / 2, 216);
  const letters = [...conceptId].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
  const ground = grounds[letters % grounds.length] ?? white;
  const person = persons[conceptId];
  if (person) return box(0, 0, w, h, 0, ground) + put(personFigure(person), { x: w / 2, y: 148, scale: 0.72 });
  const { body, ...size } = withSkin.test(name) ? handSign(name) : thing(name);
  // What has the ground's own colour would vanish on it.
  const shown = { ...size, body: body.replaceAll(yellow.light, yellow.pale) };
  return box(0, 0, w, h, 0, ground) + set(shown, w / 2, h / 2, 216);
}
