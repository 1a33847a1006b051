import { Accounts } from './account/Accounts';
import { accountApi, type Middleware } from './account/accountApi';
import { accountRoutes } from './account/routes';
import { readTables } from './common/tables';
import { features } from './features';
import { readGiftCodes } from './features/giftCodes';
import { Game, type Rules } from './game/Game';
import { openKinds } from './game/kind';
import { openSocket } from './game/openSocket';
import { Store } from './game/Store';

export interface LocalServerOptions extends Partial<Rules> {
  /** Keeps accounts and players. */
  readonly folder: string;
  /** Signs account requests; the client has the same. */
  readonly signingKey: string;
  /** The address to listen at; "0.0.0.0" lets the local network in. Otherwise only this machine gets here. */
  readonly host?: string;
  /** 0 takes a free one. */
  readonly gamePort?: number;
  /** Lets anybody play prepared players without a password: for development and tests. */
  readonly givesSeats?: boolean;
}

export interface LocalServer {
  /** The account API, for the server that the page comes from. */
  readonly accountApi: Middleware;
  readonly gamePort: number;
  close(): Promise<void>;
}

/** Starts the servers that the client plays against. */
export async function startLocalServer({
  folder,
  signingKey,
  host = '127.0.0.1',
  gamePort = 0,
  allowsOrders = false,
  giftCodes = readGiftCodes(process.env.VORLANE_GIFT_CODES ?? 'VORLANE=30002'),
  testPayments = process.env.VORLANE_TEST_PAYMENTS !== 'off',
  givesSeats = false,
}: LocalServerOptions): Promise<LocalServer> {
  const store = new Store(folder);
  try {
    const accounts = new Accounts(store);
    const game = new Game(store, readTables(), features, { allowsOrders, giftCodes, testPayments });
    openKinds(game);
    const socket = await openSocket(game, host, gamePort);
    store.keepCopy();
    const beats = setInterval(() => game.beat(), 1000);
    const routes = accountRoutes({ accounts, game, port: socket.port, signingKey, givesSeats });
    return {
      accountApi: accountApi(routes),
      gamePort: socket.port,
      async close() {
        clearInterval(beats);
        await socket.close();
        await store.close();
      },
    };
  } catch (error) {
    // the next start would find the folder taken
    await store.close();
    throw error;
  }
}
