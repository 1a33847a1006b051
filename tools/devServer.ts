import { readFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { createServer, type Plugin, runnerImport, type ViteDevServer } from 'vite';
import type { LocalServer, LocalServerOptions } from '../server';
import { defineSettings, readSettings } from './settings';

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
  readonly vite: ViteDevServer;
  /** Replaces the local server by one that runs the present code. */
  restartLocalServer(): Promise<void>;
  close(): Promise<void>;
}

/** Serves the client, its files, the account API and the game socket, to this machine only. */
export async function startDevServer({ port = 5173, ...options }: DevServerOptions): Promise<DevServer> {
  const settings = readSettings();
  const loadLocalServer = async (): Promise<() => Promise<LocalServer>> => {
    const { startLocalServer } = await load<typeof import('../server')>('./server/index.ts');
    return () => startLocalServer({ ...options, signingKey: settings.VORLANE_SIGNING_KEY });
  };
  const start = await loadLocalServer();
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
    async restartLocalServer() {
      const startAgain = await loadLocalServer();
      await local.close();
      local = await startAgain();
    },
    async close() {
      await Promise.all([vite.close(), local.close()]);
    },
  };
}

/** Loads a module with everything that it imports from the project, as the files are now. */
export async function load<Module>(path: string): Promise<Module> {
  const { module } = await runnerImport<Module>(path, { configFile: false, logLevel: 'warn' });
  return module;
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
