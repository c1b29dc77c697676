/** A copy down to the last field. For content only: it must be plain JSON. */
export const copyPlain = <T>(value: T): T => JSON.parse(JSON.stringify(value));
