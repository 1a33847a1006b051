import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright';
import { bundlePage } from '../bundlePage';
import { findChromium } from '../chromium';
import { serveFiles } from '../play/serveFiles';

/** A page of the project in a real browser, with the built resources. */
export class BrowserPage {
  private constructor(
    private readonly server: Server,
    private readonly browser: Browser,
    readonly page: Page,
  ) {}

  /** `source` is the page's folder; `sharpness` the number of pixels along one stage unit. */
  static async start(source: string, sharpness = 1): Promise<BrowserPage> {
    const folder = resolve('build/cache/pages', source);
    await bundlePage(source, folder);
    const server = createServer(serveFiles(folder, 'build/res'));
    await once(server.listen(0, '127.0.0.1'), 'listening');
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

  /** Opens the page at a mark and waits until it says what it shows. */
  async open(shown: string, mark = ''): Promise<void> {
    const { port } = this.server.address() as AddressInfo;
    await this.page.goto(`http://127.0.0.1:${port}/#${encodeURIComponent(mark)}`);
    await this.page.waitForSelector(`[data-shown="${shown}"]`, { state: 'attached' });
  }

  async close(): Promise<void> {
    await this.browser.close();
    this.server.close();
  }
}
