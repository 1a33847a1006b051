import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { preview } from 'vite';
import { type LocalServerOptions, startLocalServer } from '../../server';
import type { Middleware } from '../../server/account/accountApi';
import { readSettings } from '../settings';

export interface ReleaseServer {
  readonly url: string;
  /** Addresses for others in the local network; none unless `host` lets them in. */
  readonly network: readonly string[];
  close(): Promise<void>;
}

/** Serves a release with servers of its own to play against, to this machine only unless `host` lets others in. */
export async function serveRelease(
  release: string,
  options: Omit<LocalServerOptions, 'signingKey'>,
): Promise<ReleaseServer> {
  const local = await startLocalServer({ ...options, signingKey: readSettings().VORLANE_SIGNING_KEY });
  const site = await preview({
    configFile: false,
    appType: 'mpa',
    logLevel: 'error',
    build: { outDir: release },
    preview: { host: options.host ?? '127.0.0.1' },
    plugins: [
      {
        name: 'kept-for-ever',
        configurePreviewServer: ({ middlewares }) => void middlewares.use(keepNamed(release)),
      },
      {
        name: 'account-api',
        configurePreviewServer: ({ middlewares }) => void middlewares.use(local.accountApi),
      },
    ],
  });
  return {
    url: site.resolvedUrls?.local[0] ?? '',
    network: site.resolvedUrls?.network ?? [],
    async close() {
      await Promise.all([site.close(), local.close()]);
    },
  };
}

/** Files whose names change with their content are never asked for again; one that is missing may come back. */
function keepNamed(release: string): Middleware {
  return (request, response, next) => {
    const path = (request.url ?? '').replace(/\?.*/, '');
    if (/-[\w-]{8}\.\w+$/.test(path) && existsSync(join(release, path)))
      response.setHeader('Cache-Control', 'max-age=31536000, immutable');
    next();
  };
}
