import { once } from 'node:events';
import { WebSocketServer } from 'ws';
import { Connection } from './Connection';
import type { Game } from './Game';

/** Bytes of the largest request. */
const maxPayload = 100_000;

export interface GameSocket {
  readonly port: number;
  /** Ends all connections too. */
  close(): Promise<void>;
}

/** Lets clients of this machine connect to the game; port 0 takes a free one. */
export async function openSocket(game: Game, host: string, port: number): Promise<GameSocket> {
  const sockets = new WebSocketServer({
    host,
    port,
    maxPayload,
    verifyClient: ({ origin }: { origin: string | undefined }) => isLocal(origin),
  });
  sockets.on('connection', (socket) => {
    const client = new Connection(game, socket);
    game.clients.add(client);
    socket.on('message', (message: Buffer, isBinary) => client.receive(message, isBinary));
    socket.on('error', () => socket.terminate());
    socket.on('close', () => game.leave(client));
  });
  await once(sockets, 'listening');
  const address = sockets.address();
  return {
    port: address && typeof address === 'object' ? address.port : port,
    async close() {
      sockets.close();
      const left = [...sockets.clients].map((socket) => once(socket, 'close'));
      for (const socket of sockets.clients) socket.terminate();
      await Promise.all([once(sockets, 'close'), ...left]);
    },
  };
}

/** Other websites must not reach the game through the player's browser. */
function isLocal(origin: string | undefined): boolean {
  if (!origin) return true;
  return URL.canParse(origin) && ['localhost', '127.0.0.1', '[::1]'].includes(new URL(origin).hostname);
}
