/*
 * Turns a record into text in two ways: field by field, with each value as JSON or as a size, or
 * as lists of keys grouped by the kind of their values. Both exported functions catch what goes
 * wrong on the way, an empty obj included, report it and return a fixed failure text, so a report
 * can use them on data of unknown shape.
 */
import { report } from '@/core/report';

interface SummaryOptions {
  obj: object;
  /** The fields to list instead of all. */
  params?: string[];
  truthyParamsOnly?: boolean;
  /** Of lists and records, only how much they hold. */
  dontShowObjInternals?: boolean;
}

/** The fields of any record as text, for reports. Never throws. */
export function getSummaryStr({ obj, params, truthyParamsOnly, dontShowObjInternals }: SummaryOptions): string {
  try {
    if (!obj) throw new Error('b6fe523ace');
    const record = obj as Record<string, unknown>;
    // Keys in params keep their given order and needn't exist: a missing one prints as undefined
    // unless truthyParamsOnly drops it.
    return (params ?? Object.keys(obj))
      .filter((key) => !truthyParamsOnly || record[key])
      .map((key) =>
        dontShowObjInternals
          ? `${key}: ${getSizeText(record[key]) ?? getValueText(record[key])}\n`
          : `${key}:\n${getValueText(record[key])}\n\n`,
      )
      .join('');
  } catch (error) {
    report('35a4c8285', error);
    return 'summary-str failed';
  }
}

/**
 * Functions are handled first because JSON.stringify gives undefined for them. It throws on
 * circular values and bigints, which ends the whole summary in the caller's catch.
 */
const getValueText = (value: unknown) =>
  typeof value === 'function' ? ' ... function' : JSON.stringify(value, null, 2);

/**
 * Undefined for null and plain values, so that the ?? of the caller falls back to the value
 * itself.
 */
function getSizeText(value: unknown): string | undefined {
  if (Array.isArray(value)) return ` ... array (${value.length} elements)`;
  return value && typeof value === 'object' ? ` ... object (${Object.keys(value).length} keys)` : undefined;
}

const kinds = [
  'TRUE',
  'FALSE',
  'FALSY',
  'NUMBER-NON-0',
  'NUMBER-0',
  'ARR-EMPTY',
  'ARR-NON-EMPTY',
  'OBJ-EMPTY',
  'OBJ-NON-EMPTY',
  'STRING-TRUTHY',
  'FUNCTION',
  'OTHER',
] as const;

/** The keys of any record, grouped by the kind of their values. Never throws. */
export function getSummaryStrType2(obj: object): string {
  try {
    if (!obj) throw new Error('b6fe523ace');
    const entries: [string, unknown][] = [];
    // Unlike Object.keys above, for...in also visits inherited enumerable keys.
    for (const key in obj) entries.push([key, obj[key as keyof typeof obj]]);
    return kinds
      .map((kind) => {
        const keys = entries.filter(([, value]) => getKind(value) === kind);
        return keys.length ? `${kind}:\n${keys.map(([key]) => `- ${key}\n`).join('')}` : '';
      })
      .join('');
  } catch (error) {
    report('9086e96cee', error);
    return 'summary-str type2 failed';
  }
}

function getKind(value: unknown): (typeof kinds)[number] {
  if (typeof value === 'boolean') return value ? 'TRUE' : 'FALSE';
  // NaN is kept out of the numbers and ends up in FALSY, as null and undefined do.
  if (typeof value === 'number' && !Number.isNaN(value)) return value ? 'NUMBER-NON-0' : 'NUMBER-0';
  // This has to precede the object check, since typeof null is 'object' and Object.keys(null)
  // throws.
  if (!value) return 'FALSY';
  if (Array.isArray(value)) return value.length ? 'ARR-NON-EMPTY' : 'ARR-EMPTY';
  if (typeof value === 'object') return Object.keys(value).length ? 'OBJ-NON-EMPTY' : 'OBJ-EMPTY';
  if (typeof value === 'string') return 'STRING-TRUTHY';
  return typeof value === 'function' ? 'FUNCTION' : 'OTHER';
}
