/*
 * Builds the web app before the server starts, with settings from the environment; only
 * DEV_CONTROLS=1 turns those controls on.
 */
import { startServer } from '../server/startServer.mjs';
import { buildWeb, webDir } from './buildWeb.mjs';

const { PORT = '8080', DATA_DIR = 'data', DEV_CONTROLS } = process.env;

await buildWeb();
await startServer({ port: Number(PORT), dataDir: DATA_DIR, webDir, devControls: DEV_CONTROLS === '1' });
console.log(`Open http://localhost:${PORT}`);
