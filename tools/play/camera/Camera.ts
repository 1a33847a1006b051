import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, type ConsoleMessage, chromium, type Page } from 'playwright';
import { findChromium } from '../../chromium';
import { type FreshServer, startFreshServer } from '../../freshServer';
import { Player } from '../Player';
import { ClientFiles } from './ClientFiles';
import { drawSeldom } from './drawSeldom';
import { Requests } from './Requests';
import type { Picture, Shot } from './Shot';
import { serveFiles } from './serveFiles';

/** Page pixels along a CSS pixel, as on most phones. */
const sharpness = 2;

/** The client starts in a small window: the processor draws where there is no graphics card. */
const smallWindow = { width: 39, height: 84 };

/** A browser, a server and a client that stay ready to show views. */
export class Camera {
  private readonly requests: Requests;

  private constructor(
    private readonly folder: string,
    private readonly client: ClientFiles,
    private readonly local: FreshServer,
    private readonly site: Server,
    private readonly browser: Browser,
    /** Stays the same: a browser is quickest with what it has just run. */
    private readonly page: Page,
  ) {
    this.requests = new Requests(page);
  }

  static async start(): Promise<Camera> {
    const folder = mkdtempSync(join(tmpdir(), 'vorlane-camera-'));
    const client = new ClientFiles(join(folder, 'client'));
    const local = await startFreshServer({ folder, givesFirstHero: true, givesSeats: true });
    const files = serveFiles(client.folder, 'build/res');
    const site = createServer((request, response) =>
      local.accountApi(request, response, () => files(request, response)),
    );
    await once(site.listen(0, '127.0.0.1'), 'listening');
    const args = ['--disable-gpu-compositing', '--mute-audio'];
    const browser = await chromium.launch({ executablePath: findChromium(), args });
    const phone = { deviceScaleFactor: sharpness, hasTouch: true, isMobile: true };
    const page = await browser.newPage(phone);
    await page.addInitScript(drawSeldom);
    return new Camera(folder, client, local, site, browser, page);
  }

  async take({ view, as, width, height, taps }: Shot): Promise<Picture> {
    await Promise.all([this.client.refresh(), this.local.refresh()]);
    const { page } = this;
    const errors: string[] = [];
    const onError = ({ message }: Error) => errors.push(message);
    const onLine = (line: ConsoleMessage) => line.type() === 'error' && errors.push(line.text());
    page.on('pageerror', onError).on('console', onLine);
    try {
      await page.setViewportSize(smallWindow);
      const { port } = this.site.address() as AddressInfo;
      await page.goto(`http://127.0.0.1:${port}/?as=${as}`);
      await page.evaluate(async () => void (await play));
      await page.setViewportSize({ width, height });
      await page.evaluate(async (view) => (await play).openView(view), view);
      await this.rest();
      const player = new Player(page);
      for (const thing of taps) {
        await page.evaluate(async () => (await play).goOn());
        await player.tap(thing);
        await this.rest();
      }
      const png = await page.evaluate(async () => (await play).photograph());
      return { png: png.slice(png.indexOf(',') + 1), errors };
    } catch (error) {
      return { errors: [...errors, String(error)] };
    } finally {
      page.off('pageerror', onError).off('console', onLine);
    }
  }

  /** Lets movements come to their end, and files arrive that they asked for. */
  private async rest(): Promise<void> {
    do await this.page.evaluate(async () => (await play).letPass(1000));
    while (await this.requests.end());
  }

  async close(): Promise<void> {
    await this.browser.close();
    this.site.close();
    await this.local.close();
    rmSync(this.folder, { recursive: true });
  }
}
