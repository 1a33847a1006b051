/*
 * Runs a small socket server in this process and lets a page talk to it, then times the server's
 * own fights without a page. The page has to know the port, so the server listens before the page
 * opens.
 */
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { WebSocketServer } from 'ws';
import { type Bench, measure, usedMemory } from '../Bench';
import { measureClimb, measureFights } from './fights';

/** Head and body of the server's clock reply; the request's number goes in between. */
const [protocolId, clockBody] = [Buffer.from([0x85, 0x96, 0x98, 0]), Buffer.from([0x0a, 2, 8, 1])];

/** Messages, configuration tables and the game socket. */
export default async function measureCore(bench: Bench): Promise<void> {
  // Port 0 lets the system choose a free one.
  const server = new WebSocketServer({ host: '127.0.0.1', port: 0 });
  server.on('connection', (socket) =>
    socket.on('message', (request: Buffer) =>
      socket.send(Buffer.concat([protocolId, request.subarray(4, 8), clockBody])),
    ),
  );
  await once(server, 'listening');
  const page = await bench.open(`core/page.ts?port=${(server.address() as AddressInfo).port}`);
  await bench.compare({
    name: 'bag of 200 items there and back, to JSON',
    ours: [page, 'bagAsMessage'],
    baseline: [page, 'bagAsJson'],
  });
  await bench.compare({
    name: 'first read of 5,000 rows, to JSON.parse',
    ours: [page, 'firstRead'],
    baseline: [page, 'parse'],
  });

  // A first run fills what is kept for good, so the difference below shows only what another
  // 10,000 requests leave behind.
  await measure([page, 'requests']);
  const before = await usedMemory(page);
  await measure([page, 'requests']);
  const grown = (await usedMemory(page)) - before;
  bench.print('10,000 requests, growth of memory', `${(grown / 1024).toFixed(0)} kB`);
  server.close();
  // The fights hold up this thread, and the socket server could not answer meanwhile, so they come
  // after the requests.
  measureFights(bench);
  measureClimb(bench);
}
