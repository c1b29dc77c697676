import { buildTransObj } from './buildTransObj';
import { clientTranslations, overwrittenSections, type TranslationEntry } from './clientTranslations';

/** Takes over whole sections of texts from the server, until the app is closed. What isn't a table of texts is left out. */
export function applyTransOverwrites(overwrites: unknown): void {
  for (const [name, section] of getRows(overwrites)) {
    if (name === '__proto__') continue;
    overwrittenSections.add(name);
    clientTranslations[name] = Object.fromEntries(
      getRows(section).map(([id, entry]) => [
        id,
        Object.fromEntries(getRows(entry).filter(isText)) as TranslationEntry,
      ]),
    );
  }
  buildTransObj();
}

const getRows = (value: unknown) => (value && typeof value === 'object' ? Object.entries(value) : []);
const isText = ([, value]: [string, unknown]) => typeof value === 'string';
