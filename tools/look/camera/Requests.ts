import type { Page } from 'playwright';

/** The files that a page waits for. */
export class Requests {
  private open = 0;
  /** Asked for since the last time that all had come. */
  private asked = 0;

  constructor(private readonly page: Page) {
    page.on('request', () => {
      this.open++;
      this.asked++;
    });
    page.on('requestfinished', () => this.open--);
    page.on('requestfailed', () => this.open--);
  }

  /** Waits until none is on its way; tells whether there were any, since more may follow from them. */
  async end(): Promise<boolean> {
    // the game server answers within this time, and its answers ask for files
    await this.page.waitForTimeout(100);
    while (this.open > 0) await this.page.waitForTimeout(20);
    const wereAsked = this.asked > 0;
    this.asked = 0;
    return wereAsked;
  }
}
