import type { CDPSession } from 'playwright';
import type { BrowserCommand } from 'vitest/node';

type Step = readonly [action: 'down' | 'move' | 'up' | 'cancel', x: number, y: number];

/** From one step of a touch to the next (ms), however slow the machine is. */
const stepTime = 16;

/** Plays real touches of one finger in the browser; places are CSS pixels of the page under test. */
export const touch: BrowserCommand<[steps: readonly Step[]]> = async (context, steps) => {
  const place = await toScreen(context);
  const session = await sessionOf(context);
  const types = { down: 'touchStart', move: 'touchMove', up: 'touchEnd', cancel: 'touchCancel' } as const;
  const start = Date.now();
  for (const [index, [action, x, y]] of steps.entries()) {
    const touchPoints = action === 'down' || action === 'move' ? [place(x, y)] : [];
    const timestamp = (start + index * stepTime) / 1000;
    await session.send('Input.dispatchTouchEvent', { type: types[action], touchPoints, timestamp });
  }
};

/** Plays the mouse in the same way. */
export const mouse: BrowserCommand<[steps: readonly Step[]]> = async (context, steps) => {
  const place = await toScreen(context);
  for (const [action, x, y] of steps) {
    const point = place(x, y);
    await context.page.mouse.move(point.x, point.y);
    if (action === 'down') await context.page.mouse.down();
    if (action === 'up') await context.page.mouse.up();
  }
};

const sessions = new WeakMap<Context['page'], CDPSession>();

/** A touch goes on from one call to the next only within one session. */
async function sessionOf({ context, page }: Context): Promise<CDPSession> {
  const session = sessions.get(page) ?? (await context.newCDPSession(page));
  sessions.set(page, session);
  return session;
}

type Context = Parameters<BrowserCommand<[]>>[0];
type ToScreen = (x: number, y: number) => { x: number; y: number };

/** The page under test is a frame of another page, which may show it smaller. */
async function toScreen(context: Context): Promise<ToScreen> {
  const frame = await context.frame();
  const box = await (await frame.frameElement()).boundingBox();
  const width = await frame.evaluate(() => innerWidth);
  const scale = (box?.width ?? width) / width;
  return (x, y) => ({ x: (box?.x ?? 0) + x * scale, y: (box?.y ?? 0) + y * scale });
}

declare module 'vitest/browser' {
  interface BrowserCommands {
    touch(steps: readonly Step[]): Promise<void>;
    mouse(steps: readonly Step[]): Promise<void>;
  }
}
