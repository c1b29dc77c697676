type StoredDate = Date | string | number;

/** The date that a stored value denotes; nothing for none and for one that can't be read. */
export function reviveDate(value: StoredDate | null | undefined): Date | undefined {
  if (value === null || value === undefined || value === '') return undefined;
  const date = value instanceof Date ? value : new Date(value);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

/** The readable dates of a stored list. */
export function reviveDates(values: readonly StoredDate[] | null | undefined): Date[] {
  return Array.isArray(values) ? values.flatMap((value) => reviveDate(value) ?? []) : [];
}
