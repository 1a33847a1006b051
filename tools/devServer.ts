import { readFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { createServer, type Plugin, type ViteDevServer } from 'vite';
import type { LocalServer, LocalServerOptions } from '../server';
import { tablesFile } from '../server/common/tables';
import { bundle, load, versionOfPath } from './load.mjs';
import { defineSettings, readSettings } from './settings';

/** The page at "/": the client itself. */
const clientPage = 'boot/index.html';

/** Takes the seat that the address names. */
const seatScript = '<script type="module" src="/tools/play/page.ts"></script>';

const serverCode = 'server/index.ts';

export interface DevServerOptions extends Omit<LocalServerOptions, 'signingKey'> {
  /** The first port to try; when it is taken, the next one. */
  readonly port?: number;
}

export interface DevServer {
  readonly url: string;
  readonly vite: ViteDevServer;
  /** Replaces the local server when its code or the tables have changed; true when they had. */
  refreshLocalServer(): Promise<boolean>;
  close(): Promise<void>;
}

/** Serves the client, its files, the account API and the game socket, to this machine only. */
export async function startDevServer({ port = 5173, ...options }: DevServerOptions): Promise<DevServer> {
  const settings = readSettings();
  const start = async (): Promise<LocalServer> => {
    const { startLocalServer } = await load<typeof import('../server')>(serverCode);
    return startLocalServer({ ...options, signingKey: settings.VORLANE_SIGNING_KEY });
  };
  let version = await versionOfServer();
  let local = await start();

  const accountApi: Plugin = {
    name: 'account-api',
    configureServer({ middlewares }) {
      middlewares.use((request, response, next) => local.accountApi(request, response, next));
    },
  };
  const vite = await createServer({
    configFile: false,
    appType: 'mpa',
    publicDir: 'build/res',
    cacheDir: 'node_modules/.vite/game',
    define: defineSettings(settings),
    plugins: [accountApi, firstPage()],
    server: {
      host: '127.0.0.1',
      port,
      watch: { ignored: ['**/.data/**', '**/build/types/**'] },
      fs: { deny: ['**/.data/**', '**/.git/**', '.env*'] },
    },
  });
  await vite.listen();

  return {
    url: vite.resolvedUrls?.local[0] ?? '',
    vite,
    async refreshLocalServer() {
      const present = await versionOfServer();
      if (present === version) return false;
      // what can't be loaded leaves the running one as it is
      await load(serverCode);
      await local.close();
      local = await start();
      version = present;
      return true;
    },
    async close() {
      await Promise.all([vite.close(), local.close()]);
    },
  };
}

/** Changes with the server's code, whatever it shares with the client, and the tables. */
async function versionOfServer(): Promise<string> {
  const { version } = await bundle(serverCode);
  return version + versionOfPath(tablesFile);
}

/** Serves the client's page at "/", with the files of `build/res/` beside it. */
function firstPage(): Plugin {
  return {
    name: 'first-page',
    configureServer(vite) {
      vite.middlewares.use(async (request, response, next) => {
        if (!/^\/(\?|$)/.test(request.url ?? '')) return next();
        let html = readFileSync(clientPage, 'utf8').replaceAll('"./', `"/${dirname(clientPage)}/`);
        if (/[?&]as=/.test(request.url ?? '')) html = html.replace('</body>', `${seatScript}</body>`);
        response.setHeader('Content-Type', 'text/html');
        response.end(await vite.transformIndexHtml('/', html));
      });
    },
  };
}
