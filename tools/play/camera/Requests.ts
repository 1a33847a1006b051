import type { Page } from 'playwright';

/** The files that a page waits for. */
export class Requests {
  private open = 0;

  constructor(private readonly page: Page) {
    page.on('request', () => this.open++);
    page.on('requestfinished', () => this.open--);
    page.on('requestfailed', () => this.open--);
  }

  /** Waits until none is on its way; tells whether one was. */
  async end(): Promise<boolean> {
    const wereOpen = this.open > 0;
    while (this.open > 0) await this.page.waitForTimeout(20);
    return wereOpen;
  }
}
