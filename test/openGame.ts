import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from 'playwright';
import { inject } from 'vitest';
import type { LocalServerOptions } from '../server';
import { findChromium } from '../tools/chromium';
import { serveRelease } from '../tools/release/serveRelease';

export interface Game {
  /** The client in a phone's browser. */
  readonly page: Page;
  /** Where the server keeps accounts and players. */
  readonly folder: string;
  /** The client on another phone; `prepare` runs before it starts. */
  openPage(prepare?: (page: Page) => Promise<unknown>): Promise<Page>;
  close(): Promise<void>;
}

/** The real client against a server of its own, which knows nobody yet. */
export async function openGame(rules: Partial<LocalServerOptions> = {}): Promise<Game> {
  const folder = mkdtempSync(join(tmpdir(), 'vorlane-'));
  const server = await serveRelease(inject('release'), { ...rules, folder });
  // without a graphics card, only the game's own canvas should take its time
  const args = ['--disable-gpu-compositing'];
  const browser = await chromium.launch({ executablePath: findChromium(), args });
  const openPage: Game['openPage'] = async (prepare) => {
    const phone = {
      viewport: { width: 375, height: 667 },
      // few pixels are quickly drawn
      deviceScaleFactor: 0.5,
      hasTouch: true,
      isMobile: true,
    };
    const page = await browser.newPage(phone);
    // the time limit of the test holds
    page.setDefaultTimeout(0);
    await prepare?.(page);
    await page.goto(server.url);
    return page;
  };
  return {
    page: await openPage(),
    folder,
    openPage,
    async close() {
      await browser.close();
      await server.close();
      rmSync(folder, { recursive: true });
    },
  };
}
