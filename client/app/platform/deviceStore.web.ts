import { createStore, delMany, get, keys, promisifyRequest } from 'idb-keyval';
import type { DeviceStore } from './deviceStore.types';

const store = createStore('keyval-store', 'keyval');

/** Some versions of Safari never answer at the start. A slow phone does, if late. */
const LONGEST_WAIT_MS = 10_000;
/** Until an answer comes after all, everything fails at once: nobody waits again, and nothing old is written late. */
let isSilent = false;
const noAnswer = () => new Error('The browser’s store does not answer');

async function unlessSilent<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  if (isSilent) throw noAnswer();
  return ask();
}

const read = <Answer>(ask: () => Promise<Answer>): Promise<Answer> =>
  unlessSilent(
    () =>
      new Promise((done, failed) => {
        const timer = setTimeout(() => {
          isSilent = true;
          failed(noAnswer());
        }, LONGEST_WAIT_MS);
        ask()
          .finally(() => {
            clearTimeout(timer);
            isSilent = false;
          })
          .then(done, failed);
      }),
  );

export const deviceStore: DeviceStore = {
  get: async (key) => (await read(() => get<string>(key, store))) ?? null,
  set: (key, value) =>
    unlessSilent(() =>
      store('readwrite', (texts) => {
        texts.put(value, key);
        // A page that is being left drops what isn't committed yet.
        texts.transaction.commit();
        return promisifyRequest(texts.transaction);
      }),
    ),
  remove: (names) => unlessSilent(() => delMany([...names], store)),
  keys: async () => (await read(() => keys(store))).map(String),
};
