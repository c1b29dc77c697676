import { englishVariants, type InterfaceLanguage, isInterfaceLanguage } from '@/core/interfaceLanguages';
import { settings } from '@/core/settings';

/** Whether a language, else the app's own, is a variant of English. */
export function isEnglishLanguage(language?: string | null): boolean {
  const key = language || settings.language;
  if (!isInterfaceLanguage(key)) throw new Error(`b70d5f3a1c, ${key}`);
  return (englishVariants as readonly InterfaceLanguage[]).includes(key);
}
