import type { LocalServer, LocalServerOptions } from '../server';
import { tablesFile } from '../server/common/tables';
import { bundle, load, versionOfPath } from './load.mjs';
import { readSettings } from './settings';

const code = 'server/index.ts';

/** A local server that can be replaced by one that runs the present code. */
export interface FreshServer extends Pick<LocalServer, 'accountApi' | 'close'> {
  /** Replaces it when its code or the tables have changed; true when they had. */
  refresh(): Promise<boolean>;
}

export async function startFreshServer(
  options: Omit<LocalServerOptions, 'signingKey'>,
): Promise<FreshServer> {
  const signingKey = readSettings().VORLANE_SIGNING_KEY;
  const start = async (): Promise<LocalServer> => {
    const { startLocalServer } = await load<typeof import('../server')>(code);
    return startLocalServer({ ...options, signingKey });
  };
  let version = await presentVersion();
  let local = await start();
  return {
    accountApi: (request, response, next) => local.accountApi(request, response, next),
    async refresh() {
      const present = await presentVersion();
      if (present === version) return false;
      // what can't be loaded leaves the running one as it is
      await load(code);
      // until another one runs, there is none: what undoes a change that can't start is new too
      version = '';
      await local.close();
      local = await start();
      version = present;
      return true;
    },
    close: () => local.close(),
  };
}

/** Changes with the server's code, whatever it shares with the client, and the tables. */
async function presentVersion(): Promise<string> {
  const { version } = await bundle(code);
  return version + versionOfPath(tablesFile);
}
