/*
 * Serves the project with Vite, opens one page in Chromium and takes pictures of layouts on it.
 * start() has to finish first, and close() ends both browser and server. The page is shared by all
 * pictures, so they must be taken one after another.
 */
import { type Browser, chromium, type Page } from 'playwright';
import { createServer, type ViteDevServer } from 'vite';
import { findChromium } from '../chromium';

/** Draws layouts by the engine in a real browser. */
export class Photographer {
  private constructor(
    private readonly server: ViteDevServer,
    private readonly browser: Browser,
    private readonly page: Page,
  ) {}

  static async start(): Promise<Photographer> {
    const server = await createServer({
      configFile: false,
      logLevel: 'error',
      publicDir: 'build/res',
      cacheDir: 'node_modules/.vite/look',
      server: { host: '127.0.0.1', hmr: false, watch: null },
    });
    // Vite knows its resolved addresses only once it listens, and photograph() needs them.
    await server.listen();
    const browser = await chromium.launch({ executablePath: findChromium() });
    const page = await browser.newPage({ viewport: { width: 750, height: 1334 } });
    page.on('pageerror', (error) => console.error(error.message));
    page.on('console', (message) => {
      if (message.type() === 'error') console.error(message.text());
    });
    return new Photographer(server, browser, page);
  }

  /** A PNG of the whole stage with one layout on it: "Scenes/login/Notice.scene". */
  async photograph(path: string): Promise<Buffer> {
    const address = this.server.resolvedUrls?.local[0] ?? '';
    await this.page.goto(`${address}tools/controls/index.html#${encodeURIComponent(path)}`);
    // Only the part after # differs between two pictures, which alone doesn't load a page anew.
    // Waiting for the mark with this very path keeps the previous layout from being photographed.
    await this.page.waitForSelector(`[data-shown="${path}"]`, { state: 'attached' });
    return this.page.screenshot();
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.server.close();
  }
}
