type StoredDate = Date | string | number;

/** Stored dates as dates again; a text that is no date gives an invalid one. A list with a date at its end is taken as revived. */
export function ensureDateClass(value: StoredDate): Date;
export function ensureDateClass(value: StoredDate | null | undefined): Date | null | undefined;
export function ensureDateClass(value: StoredDate[]): Date[];
export function ensureDateClass(value: StoredDate[] | null | undefined): Date[] | null | undefined;
export function ensureDateClass(value: StoredDate | StoredDate[] | null | undefined) {
  if (value === undefined || value === null || value instanceof Date) return value;
  if (!Array.isArray(value)) return new Date(value);
  const isRevived = !value.length || value.at(-1) instanceof Date;
  return isRevived ? value : value.map((element) => new Date(element));
}
