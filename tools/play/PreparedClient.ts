import { once } from 'node:events';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import type { Page } from 'playwright';
import { type FreshServer, startFreshServer } from '../freshServer';
import { ClientFiles } from './ClientFiles';
import { serveFiles } from './serveFiles';

/** The client with a server of its own, on which any page can play a prepared player; `play` waits in each. */
export class PreparedClient {
  private constructor(
    private readonly files: ClientFiles,
    private readonly local: FreshServer,
    private readonly site: Server,
  ) {}

  /** Keeps its files in the folder. */
  static async start(folder: string): Promise<PreparedClient> {
    const files = new ClientFiles(join(folder, 'client'));
    const local = await startFreshServer({ folder, givesSeats: true });
    const serve = serveFiles(files.folder, 'build/res');
    const site = createServer((request, response) =>
      local.accountApi(request, response, () => serve(request, response)),
    );
    await once(site.listen(0, '127.0.0.1'), 'listening');
    return new PreparedClient(files, local, site);
  }

  /** Takes over what has changed in the code since the last time. */
  async refresh(): Promise<void> {
    await Promise.all([this.files.refresh(), this.local.refresh()]);
  }

  /** Leads a page into the game, as the player of that name. */
  async enter(page: Page, as: string): Promise<void> {
    const { port } = this.site.address() as AddressInfo;
    await page.goto(`http://127.0.0.1:${port}/?as=${as}`, { timeout: 0 });
    await page.evaluate(async () => void (await play));
  }

  async close(): Promise<void> {
    this.site.close();
    await this.local.close();
  }
}
