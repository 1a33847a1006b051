import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from 'playwright';
import { inject } from 'vitest';
import type { LocalServerOptions } from '../server';
import type { PlayerData } from '../server/game/Players';
import type { PlayerName } from '../server/game/playerNames';
import { findChromium } from '../tools/chromium';
import { drawSeldom } from '../tools/look/camera/drawSeldom';
import { enterAs } from '../tools/play/enterAs';
import { serveRelease } from '../tools/release/serveRelease';
import { setPatience, stepLimit } from './patience';

type As = PlayerName | PlayerData;
/** Runs before the client starts. */
type Prepare = (page: Page) => Promise<unknown>;

export interface Game {
  /** The client in a phone's browser. */
  readonly page: Page;
  /** Where the server keeps accounts and players. */
  readonly folder: string;
  /** The client on another phone. */
  openPage(prepare?: Prepare): Promise<Page>;
  /** The same, as a player who is in the game already: one with a name, or what he has over a new one. */
  openSeat(as: As, seat?: number, prepare?: Prepare): Promise<Page>;
  close(): Promise<void>;
}

/** The real client against a server of its own. The first page is at the login, or plays who is named by `as`. */
export async function openGame({
  as,
  prepare,
  ...rules
}: Partial<LocalServerOptions & { as: As; prepare: Prepare }> = {}): Promise<Game> {
  const folder = mkdtempSync(join(tmpdir(), 'vorlane-'));
  const server = await serveRelease(inject('release'), { givesSeats: true, ...rules, folder });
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
    page.setDefaultTimeout(stepLimit);
    await prepare?.(page);
    // each picture that the processor draws keeps files and answers waiting
    await page.addInitScript(drawSeldom);
    await page.goto(server.url);
    return page;
  };
  const openSeat: Game['openSeat'] = async (as, seat, prepare) => {
    const page = await openPage(prepare);
    await setPatience(page);
    await page.evaluate(enterAs, { as, seat });
    return page;
  };
  return {
    page: await (as ? openSeat(as, undefined, prepare) : openPage(prepare)),
    folder,
    openPage,
    openSeat,
    async close() {
      await browser.close();
      await server.close();
      rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
    },
  };
}
