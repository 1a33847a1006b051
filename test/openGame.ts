import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from 'playwright';
import { findChromium } from '../tools/chromium';
import { type DevServerOptions, startDevServer } from '../tools/devServer';

export interface Game {
  /** The client in a phone's browser. */
  readonly page: Page;
  /** Where the server keeps accounts and players. */
  readonly folder: string;
  close(): Promise<void>;
}

/** The real client against a server of its own, which knows nobody yet. */
export async function openGame(rules: Partial<Omit<DevServerOptions, 'folder'>> = {}): Promise<Game> {
  const folder = mkdtempSync(join(tmpdir(), 'vorlane-'));
  const server = await startDevServer({ ...rules, folder });
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage({
    viewport: { width: 375, height: 667 },
    hasTouch: true,
    isMobile: true,
  });
  await page.goto(server.url);
  return {
    page,
    folder,
    async close() {
      await browser.close();
      await server.close();
      rmSync(folder, { recursive: true });
    },
  };
}
