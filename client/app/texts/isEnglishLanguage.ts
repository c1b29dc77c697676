import { type InterfaceLanguage, isInterfaceLanguage } from '@/core/interfaceLanguages';
import { settings } from '@/core/settings';

const englishVariants: readonly InterfaceLanguage[] = [
  'English',
  'IndianEnglish',
  'British',
  'American',
  'Australian',
  'PakistaniEnglish',
];

/** Whether a language, else the app's own, is a variant of English. */
export function isEnglishLanguage(language?: string | null): boolean {
  const key = language || settings.language;
  if (!isInterfaceLanguage(key)) throw new Error(`b70d5f3a1c, ${key}`);
  return englishVariants.includes(key);
}
