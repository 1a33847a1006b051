import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright';
import { findChromium } from '../chromium';
import { startDevServer } from '../devServer';
import { Player } from './Player';

export interface ViewShot {
  /** Key of the view, or its number in `cfg_uiview`. */
  readonly view: string;
  /** Who plays. */
  readonly as: string;
  /** CSS pixels of the phone. */
  readonly size: readonly [width: number, height: number];
  /** What to tap first, one after the other. */
  readonly taps: readonly string[];
}

/** A view as a prepared player sees it on a phone, as a PNG. */
export async function photographView({ view, as, size, taps }: ViewShot): Promise<Buffer> {
  const folder = mkdtempSync(join(tmpdir(), 'vorlane-look-'));
  const server = await startDevServer({ folder, givesFirstHero: true, givesSeats: true });
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const [width, height] = size;
    const page = await browser.newPage({ viewport: { width, height }, hasTouch: true, isMobile: true });
    page.on('pageerror', ({ message }) => console.error(message));
    await page.goto(`${server.url}?as=${as}&view=${view}`);
    await page.waitForSelector('[data-shown]', { state: 'attached', timeout: 120_000 });
    const player = new Player(page);
    for (const thing of taps) await player.tap(thing);
    return await standStill(() => page.screenshot());
  } finally {
    await browser.close();
    await server.close();
    rmSync(folder, { recursive: true });
  }
}

/** The first picture that is like the one before it, or the last of a few: some things never stop to move. */
async function standStill(shoot: () => Promise<Buffer>): Promise<Buffer> {
  let last = await shoot();
  for (let i = 0; i < 5; i++) {
    const next = await shoot();
    if (next.equals(last)) break;
    last = next;
  }
  return last;
}
