import { bundlePage } from '../bundlePage';
import { versionOfPath } from '../load.mjs';

const sources = ['boot', 'engine', 'src', 'tools/play', 'build/types', 'package-lock.json'];

/** The client with the page script that takes a seat. */
export class ClientFiles {
  private version = '';

  constructor(readonly folder: string) {}

  /** Bundles the client anew if its code has changed. */
  async refresh(): Promise<void> {
    const version = sources.map((path) => versionOfPath(path)).join();
    if (version === this.version) return;
    await bundlePage('boot', this.folder, {
      // the in-page console stays away
      resolve: {
        alias: {
          eruda: 'data:text/javascript,export default { init() {}, get: () => ({ config: { set() {} } }) }',
        },
      },
      plugins: [
        {
          name: 'seat',
          transformIndexHtml: {
            order: 'pre',
            handler: (html) =>
              html.replace('</body>', '<script type="module" src="../tools/play/page.ts"></script></body>'),
          },
        },
      ],
    });
    this.version = version;
  }
}
