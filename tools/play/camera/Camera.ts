import { once } from 'node:events';
import { rmSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import { type Browser, type ConsoleMessage, chromium, type Page } from 'playwright';
import { findChromium } from '../../chromium';
import { type FreshServer, startFreshServer } from '../../freshServer';
import { Player } from '../Player';
import { ClientFiles } from './ClientFiles';
import { drawSeldom } from './drawSeldom';
import { Requests } from './Requests';
import type { Pictures, Shot } from './Shot';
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
    const folder = `build/look/camera-${process.pid}`;
    const client = new ClientFiles(resolve(folder, 'client'));
    const local = await startFreshServer({ folder, givesSeats: true });
    const files = serveFiles(client.folder, 'build/res');
    const site = createServer((request, response) =>
      local.accountApi(request, response, () => files(request, response)),
    );
    await once(site.listen(0, '127.0.0.1'), 'listening');
    const args = ['--disable-gpu-compositing', '--mute-audio'];
    const browser = await chromium.launch({ executablePath: findChromium(), args });
    const phone = { deviceScaleFactor: sharpness, hasTouch: true, isMobile: true };
    const page = await browser.newPage(phone);
    page.setDefaultTimeout(15_000);
    await page.addInitScript(drawSeldom);
    return new Camera(folder, client, local, site, browser, page);
  }

  async take({ view, as, width, height, taps }: Shot): Promise<Pictures> {
    await Promise.all([this.client.refresh(), this.local.refresh()]);
    const { page } = this;
    const pngs: string[] = [];
    const errors: string[] = [];
    const onError = ({ message }: Error) => errors.push(message);
    const onLine = (line: ConsoleMessage) => line.type() === 'error' && errors.push(line.text());
    page.on('pageerror', onError).on('console', onLine);
    try {
      await this.enter(as);
      await page.setViewportSize({ width, height });
      await page.evaluate(async (view) => (await play).openView(view), view);
      await this.rest();
      for (const things of taps) {
        for (const thing of things) await this.tap(thing);
        pngs.push(await this.photograph());
      }
    } catch (error) {
      errors.push(String(error));
      pngs.push(await this.photograph().catch(() => ''));
    } finally {
      page.off('pageerror', onError).off('console', onLine);
      // a client that nobody looks at would go on drawing
      await page.goto('about:blank').catch(() => {});
    }
    return { pngs: pngs.filter(Boolean), errors };
  }

  private async enter(as: string): Promise<void> {
    await this.page.setViewportSize(smallWindow);
    const { port } = this.site.address() as AddressInfo;
    await this.page.goto(`http://127.0.0.1:${port}/?as=${as}`, { timeout: 0 });
    await this.page.evaluate(async () => void (await play));
  }

  private async tap(thing: string): Promise<void> {
    await this.page.evaluate(async () => (await play).goOn());
    await new Player(this.page, 15_000).tap(thing);
    await this.rest();
  }

  private async photograph(): Promise<string> {
    const address = await this.page.evaluate(async () => (await play).photograph());
    return address.slice(address.indexOf(',') + 1);
  }

  /** Lets movements come to their end, and files arrive that they asked for. */
  private async rest(): Promise<void> {
    do await this.page.evaluate(async () => (await play).letPass(1000));
    while (await this.requests.end());
  }

  /** Tells when the browser is gone or broken. */
  onceLost(tell: () => void): void {
    this.browser.once('disconnected', tell);
    this.page.once('crash', tell);
  }

  async close(): Promise<void> {
    await this.browser.close();
    this.site.close();
    await this.local.close();
    rmSync(this.folder, { recursive: true });
  }
}
