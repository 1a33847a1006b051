import { build, type InlineConfig, mergeConfig } from 'vite';
import { defineSettings } from './settings';

/** Bundles the page in a folder for a look at it: a few files start sooner than hundreds. */
export async function bundlePage(root: string, outDir: string, more: InlineConfig = {}): Promise<void> {
  const usual: InlineConfig = {
    configFile: false,
    root,
    publicDir: false,
    logLevel: 'error',
    define: defineSettings(),
    oxc: { target: 'es2022' },
    build: {
      outDir,
      emptyOutDir: true,
      assetsDir: 'js',
      target: 'es2022',
      minify: false,
      modulePreload: { polyfill: false },
      reportCompressedSize: false,
      chunkSizeWarningLimit: 100_000,
      rolldownOptions: { output: { keepNames: true }, checks: { eval: false } },
    },
  };
  await build(mergeConfig(usual, more));
}
