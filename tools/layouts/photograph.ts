/*
 * Serves the project through a temporary Vite server on the local machine and opens the controls
 * page once for each path, with the layout named in the query. One browser page takes all the
 * shots in turn, so the buffers come back in the order of the paths.
 */
import { chromium } from 'playwright';
import { createServer } from 'vite';
import { findChromium } from '../chromium';

/** Draws layouts by the engine in a real browser; gives a PNG of each. */
export async function photograph(paths: readonly string[]): Promise<Buffer[]> {
  const server = await createServer({
    configFile: false,
    logLevel: 'error',
    publicDir: 'build/res',
    server: { host: '127.0.0.1', hmr: false, watch: null },
  });
  await server.listen();
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const page = await browser.newPage({ viewport: { width: 750, height: 1334 } });
    page.on('pageerror', (error) => console.error(error.message));
    page.on('console', (message) => {
      if (['error', 'warning'].includes(message.type())) console.error(message.text());
    });
    const pictures: Buffer[] = [];
    for (const path of paths) {
      const address = server.resolvedUrls?.local[0] ?? '';
      await page.goto(`${address}tools/controls/index.html?layout=${encodeURIComponent(path)}`);
      // The marker only has to exist in the document. Playwright would otherwise wait for it to be
      // visible.
      await page.waitForSelector('[data-ready]', { state: 'attached' });
      pictures.push(await page.screenshot());
    }
    return pictures;
  } finally {
    await browser.close();
    await server.close();
  }
}
