import type { InterfaceLanguage } from '@/core/interfaceLanguages';
import { registry } from '@/core/registry';
import { english } from './english';
import { german } from './german';
import type { TextValue } from './TextValue';
import { wordNotFound } from './wordNotFound';

declare module '@/core/registry' {
  interface Registry {
    clientTranslations: typeof clientTranslations;
  }
}

/** What a caller passes after the id, for the placeholders in its order. */
export type TextArg = string | number | null | undefined;
export type Translation = TextValue | ((...args: TextArg[]) => TextValue | undefined);
export type TranslationEntry = { [L in InterfaceLanguage]?: Translation } & { comment?: string };
/** The texts of one language: section, then source text. `null` marks a row that the language leaves out. */
export type LanguageTexts = Record<string, Record<string, Translation | null>>;

/** All texts of the app: section name, then English source text, then one value per language. */
export const clientTranslations: Record<string, Record<string, TranslationEntry>> = {};
registry.clientTranslations = clientTranslations;

/** Sections that the server has replaced: what the app brings itself no longer counts there. */
export const overwrittenSections = new Set<string>();

/** Texts that are added later count after `buildTransObj`. */
export function addLanguage(language: InterfaceLanguage, texts: LanguageTexts): void {
  for (const [section, rows] of Object.entries(texts)) {
    if (overwrittenSections.has(section)) continue;
    const entries = (clientTranslations[section] ??= {});
    for (const [id, value] of Object.entries(rows)) {
      const entry = (entries[id] ??= {});
      if (value !== null) entry[language] = value;
    }
  }
}

addLanguage('German', german);
addLanguage('English', english);
for (const [language, value] of Object.entries(wordNotFound)) {
  addLanguage(language as InterfaceLanguage, { DictionaryPage: { '[word/sentence] was not found': value } });
}
