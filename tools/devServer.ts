import { readFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { createServer, type Plugin, type ViteDevServer } from 'vite';
import type { LocalServerOptions } from '../server';
import { type FreshServer, startFreshServer } from './freshServer';
import { hotViews } from './hotViews';
import { defineSettings } from './settings';

/** The page at "/": the client itself. */
const clientPage = 'boot/index.html';

/** Takes the seat that the address names. */
const seatScript = '<script type="module" src="/tools/play/page.ts"></script>';

export interface DevServerOptions extends Omit<LocalServerOptions, 'signingKey'> {
  /** The first port to try; when it is taken, the next one. */
  readonly port?: number;
}

export interface DevServer {
  readonly url: string;
  /** Addresses for others in the local network; none unless `host` lets them in. */
  readonly network: readonly string[];
  readonly vite: ViteDevServer;
  /** What the client plays against. */
  readonly local: FreshServer;
  close(): Promise<void>;
}

/** Serves the client, its files, the account API and the game socket, to this machine only unless `host` lets others in. */
export async function startDevServer({ port = 5173, ...options }: DevServerOptions): Promise<DevServer> {
  const local = await startFreshServer(options);
  const accountApi: Plugin = {
    name: 'account-api',
    configureServer: ({ middlewares }) => void middlewares.use(local.accountApi),
  };
  const vite = await createServer({
    configFile: false,
    appType: 'mpa',
    publicDir: 'build/res',
    cacheDir: 'node_modules/.vite/game',
    define: defineSettings(),
    plugins: [accountApi, firstPage(), hotViews()],
    server: {
      host: options.host ?? '127.0.0.1',
      port,
      watch: { ignored: ['**/.data/**', '**/build/types/*'] },
      fs: { deny: ['**/.data/**', '**/.git/**', '.env*'] },
    },
  });
  await vite.listen();
  return {
    url: vite.resolvedUrls?.local[0] ?? '',
    network: vite.resolvedUrls?.network ?? [],
    vite,
    local,
    async close() {
      await Promise.all([vite.close(), local.close()]);
    },
  };
}

/** Serves the client's page at "/", with the files of `build/res/` beside it. */
function firstPage(): Plugin {
  return {
    name: 'first-page',
    configureServer(vite) {
      vite.middlewares.use(async (request, response, next) => {
        if (!/^\/(\?|$)/.test(request.url ?? '')) return next();
        let html = readFileSync(clientPage, 'utf8').replaceAll('"./', `"/${dirname(clientPage)}/`);
        if (/[?&](as|fight|boss|waves)=/.test(request.url ?? ''))
          html = html.replace('</body>', `${seatScript}</body>`);
        response.setHeader('Content-Type', 'text/html');
        response.end(await vite.transformIndexHtml('/', html));
      });
    },
  };
}
