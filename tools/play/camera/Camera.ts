import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, type BrowserContext, chromium, type Page } from 'playwright';
import { findChromium } from '../../chromium';
import { type FreshServer, startFreshServer } from '../../freshServer';
import { Player } from '../Player';
import { ClientFiles } from './ClientFiles';
import { drawSeldom } from './drawSeldom';
import type { Picture, Shot } from './Shot';
import { serveFiles } from './serveFiles';

/** Page pixels along a CSS pixel, as on most phones. */
const sharpness = 2;

/** The client starts in a small window: the processor draws where there is no graphics card. */
const smallWindow = { width: 39, height: 84 };

/** A browser, a server and a client that stay ready to show views. */
export class Camera {
  private constructor(
    private readonly folder: string,
    private readonly client: ClientFiles,
    private readonly local: FreshServer,
    private readonly site: Server,
    private readonly browser: Browser,
    private readonly phone: BrowserContext,
  ) {}

  static async start(): Promise<Camera> {
    const folder = mkdtempSync(join(tmpdir(), 'vorlane-camera-'));
    const client = new ClientFiles(join(folder, 'client'));
    const local = await startFreshServer({ folder, givesFirstHero: true, givesSeats: true });
    const files = serveFiles(client.folder, 'build/res');
    const site = createServer((request, response) =>
      local.accountApi(request, response, () => files(request, response)),
    );
    await once(site.listen(0, '127.0.0.1'), 'listening');
    const args = ['--disable-gpu-compositing'];
    const browser = await chromium.launch({ executablePath: findChromium(), args });
    const phone = await browser.newContext({ deviceScaleFactor: sharpness, hasTouch: true, isMobile: true });
    await phone.addInitScript(drawSeldom);
    return new Camera(folder, client, local, site, browser, phone);
  }

  async take({ view, as, width, height, taps }: Shot): Promise<Picture> {
    await Promise.all([this.client.refresh(), this.local.refresh()]);
    const errors: string[] = [];
    const page = await this.phone.newPage();
    page.on('pageerror', ({ message }) => errors.push(message));
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    const rest = watchRequests(page);
    try {
      await page.setViewportSize(smallWindow);
      const { port } = this.site.address() as AddressInfo;
      await page.goto(`http://127.0.0.1:${port}/?as=${as}`);
      await page.waitForFunction(() => 'play' in globalThis, undefined, { polling: 50, timeout: 120_000 });
      await page.setViewportSize({ width, height });
      await page.evaluate((view) => play.openView(view), view);
      const player = new Player(page);
      for (const thing of [undefined, ...taps]) {
        if (thing) await player.tap(thing);
        do await page.evaluate(() => play.letPass(1000));
        while (await rest());
      }
      const png = await page.screenshot();
      return { png: png.toString('base64'), errors };
    } catch (error) {
      return { errors: [...errors, String(error)] };
    } finally {
      await page.close();
    }
  }

  async close(): Promise<void> {
    await this.browser.close();
    this.site.close();
    await this.local.close();
    rmSync(this.folder, { recursive: true });
  }
}

/** The result waits until no file is on its way; it tells whether one was. */
function watchRequests(page: Page): () => Promise<boolean> {
  let open = 0;
  page.on('request', () => open++);
  page.on('requestfinished', () => open--);
  page.on('requestfailed', () => open--);
  return async () => {
    const wasOpen = open > 0;
    while (open > 0) await page.waitForTimeout(20);
    return wasOpen;
  };
}
