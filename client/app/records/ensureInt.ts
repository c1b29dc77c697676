import { report } from '@/core/report';

type Parsed = number | null | undefined;

/** Stored numbers as numbers again; a text counts by its leading digits. */
export function ensureInt(value: unknown[]): number[];
export function ensureInt(value: unknown): Parsed;
export function ensureInt(value: unknown): unknown {
  try {
    if (value === null || value === undefined || typeof value === 'number') return value;
    if (!Array.isArray(value)) return Number.parseInt(String(value), 10);
    const isParsed = !value.length || typeof value.at(-1) === 'number';
    return isParsed ? value : value.map((element) => Number.parseInt(String(element), 10));
  } catch (error) {
    report('ensureInt', error);
    return undefined;
  }
}
