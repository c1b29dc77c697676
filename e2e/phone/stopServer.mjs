/**
 * Closes the server that the start left on `globalThis`.
 */
export default () => globalThis.testServer.close();
