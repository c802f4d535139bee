import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { ROOT } from './processes.mjs';
import { PREVIEW_PORT } from './settings.mjs';

const FOLDER = join(ROOT, 'dist', process.argv[2] ?? 'preview');
const TYPES = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.wasm': 'application/wasm',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
};

/** Serves the built preview; all other addresses return the page itself. */
createServer((request, response) => {
  const path = normalize(decodeURIComponent(new URL(request.url, 'http://localhost').pathname));
  const wanted = join(FOLDER, path);
  const isFile = wanted.startsWith(FOLDER) && existsSync(wanted) && statSync(wanted).isFile();
  const file = isFile ? wanted : join(FOLDER, 'index.html');
  response.writeHead(200, { 'content-type': TYPES[extname(file)] ?? 'application/octet-stream' });
  createReadStream(file).pipe(response);
}).listen(PREVIEW_PORT, 'localhost');
