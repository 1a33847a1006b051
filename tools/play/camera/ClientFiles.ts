import { build } from 'vite';
import { versionOfPath } from '../../load.mjs';
import { defineSettings } from '../../settings';

const sources = ['boot', 'engine', 'src', 'tools/play', 'build/types', 'package-lock.json'];

/** The client in a few files, which start sooner than hundreds. */
export class ClientFiles {
  private version = '';

  constructor(readonly folder: string) {}

  /** Bundles the client anew if its code has changed. */
  async refresh(): Promise<void> {
    const version = sources.map((path) => versionOfPath(path)).join();
    if (version === this.version) return;
    await build({
      configFile: false,
      root: 'boot',
      publicDir: false,
      logLevel: 'error',
      define: defineSettings(),
      // the in-page console stays away
      resolve: { alias: { eruda: 'data:text/javascript,export default { init() {} }' } },
      oxc: { target: 'es2022' },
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
      build: {
        outDir: this.folder,
        emptyOutDir: true,
        assetsDir: 'js',
        target: 'es2022',
        minify: false,
        modulePreload: { polyfill: false },
        reportCompressedSize: false,
        chunkSizeWarningLimit: 100_000,
        rolldownOptions: { output: { keepNames: true }, checks: { eval: false } },
      },
    });
    this.version = version;
  }
}
