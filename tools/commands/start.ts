import { relative } from 'node:path';
import { normalizePath } from 'vite';
import { playerNames } from '../../server/game/seats';
import { load, startDevServer } from '../devServer';

/** Files from which the build makes what the client loads. */
const sources = /^(content|proto|src\/Its|server)\//;

/** Runs the game on this machine; changed files show at once. */
export default async function start(): Promise<void> {
  await buildContent();
  const server = await startDevServer({
    folder: '.data',
    allowsOrders: true,
    givesFirstHero: true,
    givesSeats: true,
  });
  console.log(`\nVorlane runs at ${server.url}`);
  console.log(`Straight to a screen: ${server.url}?as=rich&view=OutpostView`);
  console.log(`  as: ${playerNames.join(', ')}; seat=2 is a second player of the same kind.`);

  let timer: NodeJS.Timeout | undefined;
  let refreshed = Promise.resolve();
  server.vite.watcher.on('all', (_event, file) => {
    if (!sources.test(normalizePath(relative('.', file)))) return;
    clearTimeout(timer);
    timer = setTimeout(() => {
      refreshed = refreshed.then(refresh).catch(console.error);
    }, 100);
  });

  async function refresh(): Promise<void> {
    await buildContent();
    await server.restartLocalServer();
    for (const { moduleGraph } of Object.values(server.vite.environments)) moduleGraph.invalidateAll();
    server.vite.ws.send({ type: 'full-reload' });
  }
}

async function buildContent(): Promise<void> {
  const { default: content } = await load<typeof import('./content')>('./tools/commands/content.ts');
  await content();
}
