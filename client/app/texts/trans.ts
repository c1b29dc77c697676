/*
 * Looks up a source text in the built table, picks the wording for the current language, inserts
 * the values, turns starred parts into bold spans and lets a hook have the last word. Whenever a
 * step finds nothing, the source text with its values is returned instead, without bold formatting
 * or the hook.
 */
import { doEval } from '@/core/doEval';
import type { InterfaceLanguage } from '@/core/interfaceLanguages';
import { isDevMode } from '@/core/isDevMode';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { transObj } from './buildTransObj';
import type { TextArg, TranslationEntry } from './clientTranslations';
import { fill } from './fill';
import { formatStarBold } from './formatStarBold';
import { isEnglishLanguage } from './isEnglishLanguage';
import type { TextId } from './TextId';
import type { TextValue } from './TextValue';

declare module '@/core/registry' {
  interface Registry {
    trans: typeof trans;
  }
}

/** The text of an English source text in the app's language. Where there is none, the source text itself with its values. */
export function trans(id: TextId, ...args: TextArg[]): TextValue {
  if (typeof id !== 'string') throw new Error(`text !== 'string'\n${JSON.stringify(id)}`);
  const isEnglish = isEnglishLanguage(settings.language);
  const entry = transObj[id];
  const source = fillIn(id, args);
  if (!entry) {
    // In dev mode a missing row is logged and marked on screen; English needs no row, as the
    // source text is already English.
    if (!isDevMode || isEnglish) return source;
    console.log('No translation:', id);
    return `${id} [untranslated]`;
  }
  const value = valueIn(entry, settings.language, isEnglish);
  const result = typeof value === 'function' ? value(...args) : fillIn(value, args);
  // An empty string passes this check, so a row can blank out a text on purpose in languages other
  // than English.
  if (result === undefined || result === null) return source;
  const text = formatStarBold(result);
  // An empty or missing answer from the hook leaves the text as it is.
  return (doEval('trans', text) as TextValue | undefined) || text;
}
// Fills the entry declared above; before this module has run, `registry.trans` is not set by it.
registry.trans = trans;

/** Texts from the server can't be functions. */
const fillIn = <Value>(value: Value, args: TextArg[]) =>
  typeof value === 'string' && args.length ? fill(value)(...args) : value;

/**
 * An English edition without wording of its own, or with an empty one, uses the common English,
 * and NorwegianNN falls back to Norwegian in the same way. Other languages have no second choice:
 * undefined sends `trans` back to the source text.
 */
function valueIn(entry: TranslationEntry, language: InterfaceLanguage, isEnglish: boolean) {
  if (isEnglish) return entry[language] || entry.English;
  if (language === 'NorwegianNN') return entry.NorwegianNN || entry.Norwegian;
  return entry[language];
}
