import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startServer } from '../../server/startServer.mjs';
import { buildWeb, webDir } from '../../tools/buildWeb.mjs';

/** Each test file starts a server of its own on the build made here (see `openApp`). */
export default buildWeb;

/** A server with an empty store, on any free port. */
export async function startTestServer() {
  const dataDir = mkdtempSync(join(tmpdir(), 'app-data-'));
  const server = await startServer({ port: 0, dataDir, webDir, devControls: true });
  const address = /** @type {import('node:net').AddressInfo} */ (server.address());
  return {
    url: `http://localhost:${address.port}`,
    close() {
      server.closeAllConnections();
      server.close();
      rmSync(dataDir, { recursive: true, force: true });
    },
  };
}
