import type { BuildResult } from '../build/run';
import { serveRelease } from '../release/serveRelease';
import { keepZone, readGamePort } from '../settings';
import release, { releaseFolder } from './build';

/**
 * Writes the release and plays it here, with a server of its own; the days of a new world begin where China's do. With
 * `--host` phones in the same network can play too.
 */
export default async function serve(args: readonly string[], content: BuildResult): Promise<void> {
  keepZone('Asia/Shanghai');
  await release(args, content);
  const { url, network } = await serveRelease(releaseFolder, {
    folder: '.data',
    gamePort: readGamePort(),
    allowsOrders: args.includes('orders'),
    ...(args.includes('--host') && { host: '0.0.0.0' }),
  });
  console.log(`\nThe release runs at ${url}`);
  for (const address of network) console.log(`For phones in this network: ${address}`);
}
