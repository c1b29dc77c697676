/** A value as it comes back from JSON: dates are texts, any field of a record may be missing. */
export type StoredValue<T> = T extends Date
  ? Date | string | number
  : T extends readonly (infer Element)[]
    ? StoredValue<Element>[]
    : T extends object
      ? Stored<T>
      : T;

export type Stored<T> = {
  // biome-ignore lint/suspicious/noExplicitAny: matches every method, which a stored record lacks
  [Field in keyof T as T[Field] extends (...args: any[]) => unknown ? never : Field]?: StoredValue<T[Field]> | null;
};
