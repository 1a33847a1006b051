import type { WebSocket, WebSocketServer } from 'ws';

/** ms between two pings, which browsers answer by themselves. */
const pause = 30_000;

/** Pings in a row that may stay without an answer: phones come back from a tunnel, or from their owner's pocket. */
const patience = 3;

/** Ends connections whose other side has gone without closing them; what it returns ends the watch. */
export function endSilent(sockets: WebSocketServer): () => void {
  const unanswered = new WeakMap<WebSocket, number>();
  sockets.on('connection', (socket) => socket.on('pong', () => unanswered.delete(socket)));
  const watch = setInterval(() => {
    for (const socket of sockets.clients) {
      const pings = unanswered.get(socket) ?? 0;
      if (pings === patience) socket.terminate();
      else socket.ping();
      unanswered.set(socket, pings + 1);
    }
  }, pause);
  return () => clearInterval(watch);
}
