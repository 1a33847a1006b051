import { serveRelease } from '../release/serveRelease';
import release, { releaseFolder } from './build';

/** Writes the release and plays it here, with a server of its own, whose day is China's unless `TZ` says otherwise. */
export default async function serve(args: readonly string[] = []): Promise<void> {
  process.env.TZ ||= 'Asia/Shanghai';
  await release();
  const { url } = await serveRelease(releaseFolder, {
    folder: '.data',
    allowsOrders: args.includes('orders'),
  });
  console.log(`\nThe release runs at ${url}`);
}
