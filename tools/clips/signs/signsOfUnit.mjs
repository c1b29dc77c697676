import { deriveSign } from './deriveSign.mjs';
import { signs } from './signs.mjs';

/**
 * @typedef {import('../../../client/app/curriculum/contentTypes').LanguageUnitEntry} Unit
 * @typedef {{ sign: string, word: string }} Signed a sign as a line for `readSign`, and the German word that the mouth speaks
 */

/** Words that signing leaves out. */
const SILENT = new Set(['a', 'an', 'the', 'to', 'of', 'is', 'are', 'am', 'do', 'does', 'be', 'it', 'at', 'in', 'on']);

/** What is signed for a unit: one sign, or those of a sentence in order. @param {string} id @param {Record<string, Unit>} units @returns {Signed[]} */
export function signsOfUnit(id, units) {
  const unit = units[id] ?? {};
  // "Schwer (schwierig)": the note isn't spoken.
  const word = String(unit.translation ?? unit.translations?.[0] ?? id).split(' (')[0];
  if (unit.isLetter) return spell([word]);
  if (unit.isFingerspelled) return spell([...word]);
  const sequence = /** @type {string[]} */ (unit.signSequence ?? []).filter((part) => part !== id && part in units);
  if (sequence.length)
    return sentence(
      id,
      sequence.flatMap((part) => signsOfUnit(part, units)),
    );
  const sign = written(id);
  return sign ? [{ sign, word }] : (phrase(id, word) ?? [{ sign: deriveSign(id), word }]);
}

/** "T-O-M" as its letters @param {string[]} letters */
const spell = (letters) =>
  letters.flatMap((letter) => {
    const sign = signs.get(`letter ${letter.toLowerCase()}`);
    return sign ? { sign, word: letter } : [];
  });

/** Raised brows alone make a question of a sentence without a question word. @param {string} id @param {Signed[]} signed */
function sentence(id, signed) {
  const isAsked = id.endsWith('?') && !signed.some(({ sign }) => sign.includes(':what'));
  return isAsked ? signed.map(({ sign, word }) => ({ sign: `${sign} :ask`, word })) : signed;
}

/** "Know (a person)" is looked up with the note first, "He, she" as "he" at last. @param {string} id */
function written(id) {
  const full = id.toLowerCase().replace(/[.!?]+$/, '');
  const plain = full.replace(/\s*\(.*?\)\s*/g, '');
  return signs.get(full) ?? signs.get(plain) ?? signs.get(plain.split(', ')[0]);
}

/** The signs of a few words that stand together, when all are known. @param {string} id @param {string} german */
function phrase(id, german) {
  const words = id.toLowerCase().match(/[\p{L}'-]+/gu) ?? [];
  const parts = words.filter((word) => !SILENT.has(word)).map((word) => signs.get(word));
  if (parts.length < 2 || parts.length > 4) return null;
  const spoken = german.split(' ');
  return parts.every((sign) => sign !== undefined) ? parts.map((sign, i) => ({ sign, word: spoken[i] ?? '' })) : null;
}
