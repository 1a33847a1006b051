import { join } from 'node:path';
import { Accounts } from './account/Accounts';
import { accountApi, type Middleware } from './account/accountApi';
import { accountRoutes } from './account/routes';
import { features } from './features';
import { Game, type Rules } from './game/Game';
import { openSocket } from './game/openSocket';
import { Players } from './game/Players';
import { SavedStates } from './game/SavedStates';

export interface LocalServerOptions extends Partial<Rules> {
  /** Keeps accounts and players. */
  readonly folder: string;
  /** Signs account requests; the client has the same. */
  readonly signingKey: string;
  /** 0 takes a free one. */
  readonly gamePort?: number;
}

export interface LocalServer {
  /** The account API, for the server that the page comes from. */
  readonly accountApi: Middleware;
  readonly gamePort: number;
  close(): Promise<void>;
}

const host = '127.0.0.1';

/** Starts the servers that the client plays against; only this machine can reach them. */
export async function startLocalServer({
  folder,
  signingKey,
  gamePort = 0,
  givesFirstHero = false,
  allowsOrders = false,
}: LocalServerOptions): Promise<LocalServer> {
  const accounts = new Accounts(join(folder, 'accounts.json'));
  const players = new Players(join(folder, 'players'));
  const savedStates = new SavedStates(join(folder, 'saved-states'));
  const game = new Game(players, savedStates, features, { givesFirstHero, allowsOrders });
  const { port, close } = await openSocket(game, host, gamePort);
  const routes = accountRoutes({ accounts, game, ip: host, port, signingKey });
  return { accountApi: accountApi(routes), gamePort: port, close };
}
