const unsafe = new Set(['__proto__', 'prototype', 'constructor']);

/** Whether a key from outside may be written to: some change what every object is. @param {string} key */
export const isSafeKey = (key) => !unsafe.has(key);
