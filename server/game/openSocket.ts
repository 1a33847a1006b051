import { once } from 'node:events';
import type { IncomingMessage } from 'node:http';
import { WebSocketServer } from 'ws';
import { isOwnPage } from '../isOwnPage';
import { Connection } from './Connection';
import { endSilent } from './endSilent';
import type { Game } from './Game';

/** Bytes of the largest request. */
const maxPayload = 100_000;

interface GameSocket {
  readonly port: number;
  /** Ends all connections too. */
  close(): Promise<void>;
}

/** Lets clients connect to the game, those of this machine alone unless `host` lets others in; port 0 takes a free one. */
export async function openSocket(game: Game, host: string, port: number): Promise<GameSocket> {
  const sockets = new WebSocketServer({
    host,
    port,
    maxPayload,
    verifyClient: ({ req }: { req: IncomingMessage }) => isOwnPage(req),
  });
  sockets.on('connection', (socket) => {
    const client = new Connection(game, socket);
    game.clients.add(client);
    socket.on('message', (message: Buffer, isBinary) => client.receive(message, isBinary));
    socket.on('error', () => socket.terminate());
    socket.on('close', () => game.leave(client));
  });
  await once(sockets, 'listening');
  const stopWatch = endSilent(sockets);
  const address = sockets.address();
  return {
    port: address && typeof address === 'object' ? address.port : port,
    async close() {
      stopWatch();
      sockets.close();
      const left = [...sockets.clients].map((socket) => once(socket, 'close'));
      for (const socket of sockets.clients) socket.terminate();
      await Promise.all([once(sockets, 'close'), ...left]);
    },
  };
}
