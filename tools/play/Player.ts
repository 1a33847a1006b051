import { setTimeout as wait } from 'node:timers/promises';
import type { Page } from 'playwright';
import { locate } from './locate';
import { listenToTips } from './tips';

/** ms from one tap to the next; sooner, it would be the second half of a double tap. */
const betweenTaps = 450;

/**
 * Plays with one finger: finds things by what is written on them, or by their names in the layouts. Of several alike
 * it takes the uppermost; "itemBox#3" is the third of them, "goodsList#3" the third cell of a list.
 */
export class Player {
  /** Settles when the finger may tap again. */
  private rested = Promise.resolve();

  constructor(
    readonly page: Page,
    /** How long to wait for each thing, in ms. */
    private readonly patience = 120_000,
  ) {}

  /** Taps a thing as soon as it stands still and the touch reaches it; a hasty finger does so several `times` at once. */
  async tap(thing: string, times = 1): Promise<void> {
    let isMissed = true;
    while (isMissed) {
      await this.rested;
      const { x, y } = await this.reach(thing);
      await this.page.evaluate(listenToTips);
      await Promise.all(Array.from({ length: times }, () => this.page.touchscreen.tap(x, y)));
      this.rested = wait(betweenTaps);
      isMissed = await this.inPage(() =>
        this.page.evaluate(() => Reflect.get(globalThis, 'isReached') === false),
      );
    }
  }

  async type(field: string, text: string): Promise<void> {
    await this.tap(field);
    await this.page.keyboard.insertText(text);
  }

  /** Waits until a thing shows; the result is its place on the page. */
  find(thing: string): Promise<{ x: number; y: number }> {
    return this.locate(thing, false);
  }

  /** Waits until a touch reaches a thing; the result is its place on the page. */
  reach(thing: string): Promise<{ x: number; y: number }> {
    return this.locate(thing, true);
  }

  /** Waits until a tip has said something since the last tap, however soon it has gone. */
  async hear(text: string): Promise<void> {
    const said = this.page.waitForFunction(
      (text) => [Reflect.get(globalThis, 'said')].flat().includes(text),
      text,
      { timeout: this.patience },
    );
    await said.catch(async () => {
      const others = await this.page.evaluate(() => [Reflect.get(globalThis, 'said')].flat());
      throw new Error(`No tip says "${text}", only: ${others.filter(Boolean).join(', ')}`);
    });
  }

  private async locate(thing: string, isTouched: boolean): Promise<{ x: number; y: number }> {
    const [, name = thing, place = 0] = /^(.+)#(\d+)$/.exec(thing) ?? [];
    const wanted = { name, place: Number(place), isTouched, patience: this.patience };
    const found = await this.inPage(() => this.page.evaluate(locate, wanted));
    if (typeof found === 'string') {
      throw new Error(`"${thing}" ${isTouched ? "can't be tapped" : "doesn't show"}: ${found}.`);
    }
    return found;
  }

  /** Asks the page anew when it was loaded anew meanwhile. */
  private async inPage<T>(ask: () => Promise<T>): Promise<T> {
    for (;;) {
      try {
        return await ask();
      } catch (error) {
        if (!/context was destroyed|navigation/i.test(String(error))) throw error;
      }
    }
  }
}
