import { type Browser, chromium, type Page } from 'playwright';
import { createServer, type ViteDevServer } from 'vite';
import { findChromium } from './chromium';

/** A page of the project in a real browser, with the built resources. */
export class BrowserPage {
  private constructor(
    private readonly server: ViteDevServer,
    private readonly browser: Browser,
    readonly page: Page,
  ) {}

  /** `sharpness` is the number of pixels along one stage unit. */
  static async start(sharpness = 1): Promise<BrowserPage> {
    const server = await createServer({
      configFile: false,
      logLevel: 'error',
      publicDir: 'build/res',
      cacheDir: 'node_modules/.vite/look',
      server: { host: '127.0.0.1', hmr: false, watch: null },
    });
    await server.listen();
    const browser = await chromium.launch({ executablePath: findChromium() });
    const page = await browser.newPage({
      viewport: { width: 750, height: 1334 },
      deviceScaleFactor: sharpness,
    });
    page.on('pageerror', (error) => console.error(error.message));
    page.on('console', (message) => {
      if (message.type() === 'error') console.error(message.text());
    });
    return new BrowserPage(server, browser, page);
  }

  /** Opens "tools/controls/index.html" and waits until it says what it shows. */
  async open(path: string, shown: string): Promise<void> {
    await this.page.goto(`${this.server.resolvedUrls?.local[0] ?? ''}${path}`);
    await this.page.waitForSelector(`[data-shown="${shown}"]`, { state: 'attached' });
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.server.close();
  }
}
