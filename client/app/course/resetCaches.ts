interface Cache {
  value?: unknown;
}

const caches: Cache[] = [];

/** What is built on first use and then kept for the run. */
export function perRun<T>(build: () => T): () => T {
  const cache: Cache = {};
  caches.push(cache);
  return () => {
    if (!('value' in cache)) cache.value = build();
    return cache.value as T;
  };
}

/** Forgets everything that is kept for the run, as a new start of the app does. */
export function resetCaches(): void {
  for (const cache of caches) delete cache.value;
}

/** Runs a step as if the app had just started, then puts back what was kept before. */
export function withFreshCaches<T>(step: () => T): T {
  const before = caches.map((cache) => ({ ...cache }));
  resetCaches();
  try {
    return step();
  } finally {
    resetCaches();
    before.forEach((kept, i) => {
      Object.assign(caches[i]!, kept);
    });
  }
}
