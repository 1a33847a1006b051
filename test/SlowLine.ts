import type { Page } from 'playwright';

/** A line on which the game server's messages can be held back; `prepare` lays it for a page. */
export class SlowLine {
  private held: (() => void)[] | undefined;

  readonly prepare = (page: Page): Promise<void> =>
    page.routeWebSocket(/:\d+\/$/, (client) => {
      client.connectToServer().onMessage((frame) => {
        const send = () => client.send(frame);
        if (this.held) this.held.push(send);
        else send();
      });
    });

  hold(): void {
    this.held = [];
  }

  /** Lets through what was held back; the last message first where it has overtaken the others. */
  release(isLastFirst = false): void {
    const held = this.held ?? [];
    this.held = undefined;
    for (const send of isLastFirst ? held.reverse() : held) send();
  }
}
