import type { Page } from 'playwright';

/** How long the client waits for answers, in ms. */
export interface Patience {
  readonly http?: number;
  readonly socket?: number;
}

/** How long a step of a play-through may take, in ms: below the limit of a test, so that one which hangs is named. */
export const stepLimit = 240_000;

/** How long a fight may take, in ms: longer than any machine needs for it, and below the limit of a test. */
export const fightLimit = 500_000;

/** Sets it as soon as the client has started; a loaded page begins with the game's own again. */
export async function setPatience(
  page: Page,
  { http = fightLimit, socket = fightLimit }: Patience = {},
): Promise<void> {
  await page.waitForFunction(() => 'm' in globalThis && m.netMgr?.http);
  await page.evaluate(
    ({ http, socket }) => {
      m.netMgr.timeOut = socket;
      if (m.netMgr.http) m.netMgr.http.timeOut = http;
    },
    { http, socket },
  );
}
