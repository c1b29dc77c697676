import { setGStateField } from '@/core/gState';
import { setSetting } from '@/core/settings';
import { getLesson } from '@/course/getLesson';
import { getLU } from '@/course/getLU';
import { loadLanguage } from '@/texts/loadLanguage';
import { isSafeKey } from './isSafeKey.mjs';

type Values = Record<string, unknown>;

/** Values that a reply of the server puts in place until the app is closed. */
export interface ServerOverwrites {
  settingsOverwrite?: Values;
  gStateOverwrite?: Values;
  luOverwrites?: Record<string, Values>;
  lessonOverwrites?: Record<string, Values>;
}

/** Where the app asks and whose code it runs is the build's business, who is logged in the log-in's. */
const neverOverwritten = new Set(['serverRoot', 'hookCodePublicKey', 'evalsByKey', 'authToken']);

export function applyServerOverwrites(reply: ServerOverwrites): void {
  const { settingsOverwrite, gStateOverwrite, luOverwrites, lessonOverwrites } = reply;
  for (const [name, value] of allowed(settingsOverwrite)) setSetting(name, value);
  if (settingsOverwrite?.language) loadLanguage();
  for (const [name, value] of allowed(gStateOverwrite)) setGStateField(name, value);
  for (const [id, values] of Object.entries(luOverwrites ?? {})) overwriteFields(id && getLU(id), values);
  for (const [id, values] of Object.entries(lessonOverwrites ?? {})) overwriteFields(id && getLesson(id, true), values);
}

const allowed = (values: Values | null | undefined): [string, unknown][] =>
  Object.entries(values ?? {}).filter(([name]) => isSafeKey(name) && !neverOverwritten.has(name));

function overwriteFields(target: object | '' | undefined, values: Values): void {
  if (!target) return;
  const fields = target as Values;
  for (const [name, value] of allowed(values)) if (typeof fields[name] !== 'function') fields[name] = value;
}
