/*
 * Brings in the texts of further languages on demand, each through a dynamic import that runs when
 * its loader is called. A call picks the loader, adds the fetched texts to the translations,
 * rebuilds the table that `trans` reads and only then notifies the app. The set of loaded
 * languages is shared between calls and keeps a finished language from being fetched again.
 */
import type { InterfaceLanguage } from '@/core/interfaceLanguages';
import { loadCode } from '@/core/loadCode';
import { notify } from '@/core/notify';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { buildTransObj } from './buildTransObj';
import { addLanguage, type LanguageTexts } from './clientTranslations';

/**
 * Returns a loader and imports nothing yet. The English editions share one module, and `sign`
 * picks the texts from it.
 */
const loadEdition = (sign: string) => async () => (await import('./languages/englishEditions')).englishEdition(sign);

/** The languages beside those that are always there. */
const loaders: { [L in InterfaceLanguage]?: () => Promise<LanguageTexts> } = {
  Norwegian: async () => (await import('./languages/norwegian')).norwegian,
  NorwegianNN: async () => (await import('./languages/norwegianNN')).norwegianNN,
  French: async () => (await import('./languages/french')).french,
  Italian: async () => (await import('./languages/italian')).italian,
  Brazilian: async () => (await import('./languages/brazilian')).brazilian,
  Russian: async () => (await import('./languages/russian')).russian,
  Ukrainian: async () => (await import('./languages/ukrainian')).ukrainian,
  American: loadEdition('ASL'),
  British: loadEdition('BSL'),
  Australian: loadEdition('Auslan'),
  IndianEnglish: loadEdition('ISL'),
  PakistaniEnglish: loadEdition('PSL'),
};
const loaded = new Set<InterfaceLanguage>();

/** Fetches the texts of the app's language. Without them, source texts stand in until the next call. */
export async function loadLanguage(language: InterfaceLanguage = settings.language): Promise<void> {
  const load = loaders[language];
  // A language without a loader needs no fetch, so the call ends here without a report.
  if (!load || loaded.has(language)) return;
  try {
    // It only says where it differs.
    if (language === 'NorwegianNN') await loadLanguage('Norwegian');
    addLanguage(language, await loadCode(load));
    // Marked only once its texts are in: after a failed load the language stays out of the set,
    // and the next call tries again.
    loaded.add(language);
    // Has to come before the notification, or whoever redraws on it would still read the old
    // table.
    buildTransObj();
    notify('ALL_FIELDS');
  } catch (error) {
    report(`The texts in ${language} could not be loaded`, error);
  }
}
