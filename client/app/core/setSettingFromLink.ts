import { isDevMode } from './isDevMode';
import { setSetting } from './settings';

/** Anyone can send a link: it may change what is practised and how it looks, no address, account or access. */
const allowedInLinks = new Set([
  'lessonLengthTarget',
  'taskType',
  'lu',
  'quizTasksPerSession',
  'flashcardsPerSession',
  'animateFadeIn',
  'timeToFadeIn',
]);

/** Applies a "settings.name=text" of an opened link for this run. */
export function setSettingFromLink(name: string, text: string): void {
  if (isDevMode || allowedInLinks.has(name)) setSetting(name, fromText(text));
}

function fromText(text: string): boolean | number | string {
  if (text === 'true' || text === 'false') return text === 'true';
  return /^[+-]?\d+(\.\d+)?$/.test(text) ? Math.trunc(Number(text)) : text;
}
