/** Copies the named fields that have a value, so that objects and stored records stay sparse. */
export function copyPresent<K extends string>(
  target: { [F in K]?: unknown },
  source: { [F in K]?: unknown },
  ...fields: K[]
): void {
  for (const field of fields) if (source[field]) target[field] = source[field];
}
