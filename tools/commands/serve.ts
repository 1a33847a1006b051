import { serveRelease } from '../release/serveRelease';
import release, { releaseFolder } from './build';

/** Writes the release and plays it here, with a server of its own. */
export default async function serve(): Promise<void> {
  await release();
  const { url } = await serveRelease(releaseFolder, {
    folder: '.data',
    allowsOrders: true,
  });
  console.log(`\nThe release runs at ${url}`);
}
