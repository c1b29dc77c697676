/*
 * Runs the web app for development behind one address: the project's server takes the requests and
 * passes pages on to the Expo bundler, its child process. Ordinary requests go through passOn,
 * while upgraded connections are joined socket to socket.
 */
import { spawn } from 'node:child_process';
import { request } from 'node:http';
import { connect } from 'node:net';
import { startServer } from '../server/startServer.mjs';
import { drawPictures, root } from './buildWeb.mjs';

const { PORT = '8080', DATA_DIR = 'data' } = process.env;
/**
 * The bundler takes the next port: 8081 beside the default 8080.
 */
const bundlerPort = Number(PORT) + 1;

drawPictures();
const bundler = spawn('npx', ['expo', 'start', '--port', String(bundlerPort)], { cwd: root, stdio: 'inherit' });
// Without the bundler there is nothing to serve, so both end together. The code is null if a
// signal ended it.
bundler.on('exit', (code) => process.exit(code ?? 0));

// The web app asks its own origin, so the bundler's pages come through the server too.
const server = await startServer({ port: Number(PORT), dataDir: DATA_DIR, devControls: true, serveWeb: passOn });
// Node hands upgrades, such as those of WebSockets, to this event instead of the request listener,
// so the handshake is written out again by hand.
server.on('upgrade', (req, socket, head) => {
  const bundlerSocket = connect(bundlerPort, 'localhost', () => {
    const headers = Object.entries(req.headers).map(([name, value]) => `${name}: ${value}`);
    bundlerSocket.write(`${[`GET ${req.url} HTTP/1.1`, ...headers].join('\r\n')}\r\n\r\n`);
    // These bytes arrived along with the handshake and must go ahead of whatever the pipe brings.
    bundlerSocket.write(head);
    bundlerSocket.pipe(socket).pipe(bundlerSocket);
  });
  // Each side closes the other, and an error event without a listener would end the process.
  bundlerSocket.on('error', () => socket.destroy());
  socket.on('error', () => bundlerSocket.destroy());
});
console.log(`Open http://localhost:${PORT} for the web app`);

/** @type {import('node:http').RequestListener} */
function passOn(req, res) {
  const { method, url: path, headers } = req;
  const toBundler = request({ host: 'localhost', port: bundlerPort, method, path, headers }, (reply) => {
    res.writeHead(reply.statusCode ?? 502, reply.headers);
    reply.pipe(res);
  });
  toBundler.on('error', () => res.writeHead(502).end('The bundler is starting. Reload in a moment.'));
  req.pipe(toBundler);
}
