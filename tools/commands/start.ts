import { relative } from 'node:path';
import { normalizePath } from 'vite';
import { playerNames } from '../../server/game/playerNames';
import { build } from '../build/run';
import { startDevServer } from '../devServer';
import { keepZone, readGamePort } from '../settings';

/**
 * Runs the game on this machine, with `--host` for phones in the same network too; changed files show at once. With
 * "orders" players may give those of game masters.
 */
export default async function start(args: readonly string[]): Promise<void> {
  keepZone();
  const server = await startDevServer({
    folder: '.data',
    gamePort: readGamePort(),
    allowsOrders: args.includes('orders'),
    givesSeats: true,
    ...(args.includes('--host') && { host: '0.0.0.0' }),
  });
  console.log(`\nVorlane runs at ${server.url}`);
  for (const url of server.network) console.log(`For phones in this network: ${url}`);
  console.log(`Straight to a screen: ${server.url}?as=rich&view=TopFrameUIView`);
  console.log(`  as: ${playerNames.join(', ')}; seat=2 is a second player of the same kind.`);
  console.log(`Straight to a fight: ${server.url}?fight=403105&own=1,5,2@20&enemy=600803,600803`);
  console.log(`Straight to a boss: ${server.url}?boss=710001&own=1,5,2@20&others=4`);
  console.log(`Straight to waves of monsters: ${server.url}?as=rich&waves=5`);

  let timer: NodeJS.Timeout | undefined;
  let refreshed = Promise.resolve();
  server.vite.watcher.on('all', (_event, file) => {
    if (normalizePath(relative('.', file)).startsWith('build/')) return;
    clearTimeout(timer);
    timer = setTimeout(() => {
      refreshed = refreshed.then(refresh).catch(console.error);
    }, 100);
  });

  /** What the page imports, and its layouts, are renewed by Vite; all else that it loads, and the server, here. */
  async function refresh(): Promise<void> {
    const { built } = await build();
    const restarted = await server.local.refresh();
    if (built.every((name) => name === 'layouts') && !restarted) return;
    for (const { moduleGraph } of Object.values(server.vite.environments)) moduleGraph.invalidateAll();
    server.vite.ws.send({ type: 'full-reload' });
  }
}
