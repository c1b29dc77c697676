import type { InterfaceLanguage } from '@/core/interfaceLanguages';
import type { TitleRecord } from '@/curriculum/contentTypes';
import { upperCaseFirstChar } from '@/texts/upperCaseFirstChar';

/** A title of a title table, or nothing where the table has none in this language. */
export function getTitleIn(
  titles: Record<string, TitleRecord> | undefined,
  id: string,
  language: InterfaceLanguage,
): string | undefined {
  const title = titles && Object.hasOwn(titles, id) ? titles[id]?.[language] : undefined;
  return title ? upperCaseFirstChar(title) : undefined;
}
