/*
 * Resolves the different kinds of reference to one unit object. A unit is returned as it is, and a
 * string is tried as an id first. Only when that fails, and exactOnly is off, do the looser
 * readings follow. The function is also put on the registry, for callers that reach it there.
 */
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import type { LuId, VideoId } from '@/curriculum/contentTypes';
import { countChar } from '@/texts/countChar';
import { getAllLUs } from './getAllLUsArr';
import { getLUFromTranslation } from './getLUFromTranslation';
import { getLUFromVideoId } from './getLUFromVideoId';
import { getOldLuIds } from './getOldLuIds';
import type { LanguageUnit } from './LanguageUnit';
import { stripTrailingChar } from './stripTrailingChar';

declare module '@/core/registry' {
  interface Registry {
    getLU: typeof getLU;
  }
}

/** The unit of an id, a video id or a retired id. The same object for the whole run; a unit itself passes. */
export function getLU(
  reference: LanguageUnit | LuId | VideoId,
  exactOnly?: boolean,
  tryTranslation?: boolean,
): LanguageUnit | undefined {
  // Zero is let through so that the type check below reports it with its type.
  if (!reference && (reference as unknown) !== 0) throw new Error(`nbYOnY, ${reference}`);
  if (typeof reference === 'object' && reference.objectType === 'LanguageUnit') return reference;
  if (typeof reference !== 'string') {
    const kind = Array.isArray(reference) ? 'array' : 'not array';
    throw new Error(`Ht5u2qy, ${typeof reference}, ${kind}, ${reference}`);
  }
  const units = getAllLUs();
  const unit = units.get(reference);
  if (unit || exactOnly) return unit;
  // The order decides when a text could mean several things: translation if asked for, then
  // retired id, then video, then the id without its period. "House." has one period and finds
  // "House"; "House.." has two and finds nothing.
  return (
    (tryTranslation ? getLUFromTranslation(reference) : undefined) ??
    getLUOfRetiredId(reference) ??
    getLUFromVideoId(reference) ??
    (countChar(reference, '.') === 1 ? units.get(stripTrailingChar(reference, '.')) : undefined)
  );
}
registry.getLU = getLU;

function getLUOfRetiredId(id: LuId): LanguageUnit | undefined {
  if (settings.signLanguage !== 'Norwegian_Sign_Language') return undefined;
  const oldIds = getOldLuIds();
  // The own-key check keeps a word such as "constructor" from matching what plain objects inherit.
  return oldIds && Object.hasOwn(oldIds, id) ? getAllLUs().get(oldIds[id]!) : undefined;
}
