/** Copies the named fields that have a value, so that objects and stored records stay sparse. */
export function copyPresent<K extends string>(
  target: { [F in K]?: unknown },
  source: { [F in K]?: unknown },
  ...fields: K[]
): void {
  // A record has few fields, the list many: a start copies a thousand records.
  for (const field in source) if (source[field] && fields.includes(field)) target[field] = source[field];
}
