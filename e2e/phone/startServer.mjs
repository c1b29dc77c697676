import { startTestServer } from '../support/startApp.mjs';

/** The phones' server. Their builds read its address from the environment. */
export default async function start() {
  globalThis.testServer = await startTestServer();
  process.env.EXPO_PUBLIC_SERVER_ROOT = globalThis.testServer.url;
  // Expo's `fetch` is native code: Node's takes its place.
  process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';
}
