import { editionConfig } from '@/core/editionConfig';
import { settings } from '@/core/settings';

/** A text of the content in New Norwegian, if that is the interface language and the edition has the text. */
export function toNorwegianNNMaybe<T extends string | undefined>(text: T): T {
  if (!text || settings.language !== 'NorwegianNN') return text;
  const texts = editionConfig.contentData?.moreTranslations ?? {};
  return ((Object.hasOwn(texts, text) && texts[text]?.NorwegianNN) || text) as T;
}
