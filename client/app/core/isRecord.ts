/** Whether JSON from outside is an object with keys. */
export const isRecord = (value: unknown): value is object =>
  !!value && typeof value === 'object' && !Array.isArray(value);
