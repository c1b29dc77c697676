import { perRun } from '@/course/resetCaches';

/** `perRun` for each key: a value made when it is first asked for. */
export function perKey<Key, Value>(make: (key: Key) => Value): (key: Key) => Value {
  const cache = perRun(() => new Map<Key, Value>());
  return (key) => {
    const values = cache();
    if (!values.has(key)) values.set(key, make(key));
    return values.get(key)!;
  };
}
