import { readFile } from 'node:fs/promises';
import type { RequestListener } from 'node:http';
import { extname, join, normalize } from 'node:path';

const types: Readonly<Record<string, string>> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.svg': 'image/svg+xml',
  '.woff2': 'font/woff2',
};

/** Answers with a file of the first folder that has it. */
export function serveFiles(...folders: readonly string[]): RequestListener {
  return async (request, response) => {
    const { pathname } = new URL(request.url ?? '', 'http://localhost');
    // what leads out of the folder is normalised to its top
    const path = normalize(pathname === '/' ? '/index.html' : decodeURIComponent(pathname));
    for (const folder of folders) {
      const content = await readFile(join(folder, path)).catch(() => null);
      if (!content) continue;
      response.setHeader('Content-Type', types[extname(path)] ?? 'application/octet-stream');
      if (path.startsWith('/js/')) response.setHeader('Cache-Control', 'max-age=86400');
      response.end(content);
      return;
    }
    response.writeHead(404).end();
  };
}
