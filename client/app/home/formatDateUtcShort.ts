/** "05 Mar 2026"; an empty text where there is no date. */
export function formatDateUtcShort(value: Date | number | null | undefined): string {
  return value == null ? '' : new Date(value).toUTCString().slice(5, 16);
}
