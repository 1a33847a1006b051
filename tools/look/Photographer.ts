import { BrowserPage } from './BrowserPage';

/** Draws layouts by the engine in a real browser. */
export class Photographer {
  private constructor(private readonly browser: BrowserPage) {}

  static async start(): Promise<Photographer> {
    return new Photographer(await BrowserPage.start('tools/controls'));
  }

  /** A PNG of the whole stage with one layout on it: "Scenes/login/Notice.scene". */
  async photograph(path: string): Promise<Buffer> {
    await this.browser.open(path, path);
    return this.browser.page.screenshot();
  }

  close(): Promise<void> {
    return this.browser.close();
  }
}
