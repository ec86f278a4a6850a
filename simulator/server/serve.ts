import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { parseArgs } from 'node:util';
import { gatewayMiddleware } from './middleware';

/** Serves the exported browser build together with the gateway, as browser tests need it. */
const { values } = parseArgs({ options: { port: { type: 'string' }, folder: { type: 'string' } } });
const port = Number(values.port ?? 4173);
const folder = values.folder ?? join(__dirname, '../../dist/web');

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};

const findFile = async (path: string) => {
  const file = join(folder, normalize(decodeURIComponent(path === '/' ? '/index.html' : path)));
  const found = await stat(file).catch(() => undefined);
  return found?.isFile() ? file : undefined;
};

const server = createServer((request, response) => {
  gatewayMiddleware(request, response, async () => {
    const file = await findFile(new URL(request.url ?? '/', 'http://localhost').pathname).catch(() => undefined);
    if (!file) {
      response.writeHead(404).end('Not found');
      return;
    }
    response.writeHead(200, { 'Content-Type': types[extname(file)] ?? 'application/octet-stream' });
    createReadStream(file).pipe(response);
  });
});

server.listen(port, () => console.log(`Serving ${folder} and the gateway on http://localhost:${port}`));
