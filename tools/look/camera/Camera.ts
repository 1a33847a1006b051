import { rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { type Browser, type ConsoleMessage, chromium, type Page } from 'playwright';
import { findChromium } from '../../chromium';
import { Player } from '../../play/Player';
import { PreparedClient } from '../../play/PreparedClient';
import { drawSeldom } from './drawSeldom';
import { Requests } from './Requests';
import type { Pictures, Shot } from './Shot';

/** Page pixels along a CSS pixel, as on most phones. */
const sharpness = 2;

/** The client starts in a small window: the processor draws where there is no graphics card. */
const smallWindow = { width: 39, height: 84 };

/** A browser, a server and a client that stay ready to show views. */
export class Camera {
  private readonly requests: Requests;

  private constructor(
    private readonly folder: string,
    private readonly client: PreparedClient,
    private readonly browser: Browser,
    /** Stays the same: a browser is quickest with what it has just run. */
    private readonly page: Page,
  ) {
    this.requests = new Requests(page);
  }

  static async start(): Promise<Camera> {
    const folder = `build/look/camera-${process.pid}`;
    const client = await PreparedClient.start(resolve(folder));
    const args = ['--disable-gpu-compositing', '--mute-audio'];
    const browser = await chromium.launch({ executablePath: findChromium(), args });
    const phone = { deviceScaleFactor: sharpness, hasTouch: true, isMobile: true };
    const page = await browser.newPage(phone);
    page.setDefaultTimeout(15_000);
    await page.addInitScript(drawSeldom);
    return new Camera(folder, client, browser, page);
  }

  async take({ view, as, width, height, taps }: Shot): Promise<Pictures> {
    await this.client.refresh();
    const { page } = this;
    const pngs: string[] = [];
    const errors: string[] = [];
    const onError = ({ message }: Error) => errors.push(message);
    const onLine = (line: ConsoleMessage) => line.type() === 'error' && errors.push(line.text());
    page.on('pageerror', onError).on('console', onLine);
    try {
      await page.setViewportSize(smallWindow);
      await this.client.enter(page, as);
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
    await this.client.close();
    rmSync(this.folder, { recursive: true });
  }
}
