import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join, resolve } from 'node:path';
import { Script } from 'node:vm';
import { build } from 'vite';
import type { LayoutNode } from '../../engine/layout/LayoutFile';
import type { Report } from '../build/Step';

export const layoutFolder = 'content/layouts';

/** Authored layouts by name ("Scenes/login/Notice"), in alphabetical order. */
export type Layouts = ReadonlyMap<string, LayoutNode>;

/** Runs every layout of `content/layouts/`; one that fails is reported and left out. */
export async function loadLayouts(report: Report): Promise<Layouts> {
  const names = readdirSync(layoutFolder, { recursive: true, encoding: 'utf8' })
    .map((file) => file.replaceAll('\\', '/'))
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts') && !file.startsWith('kit/'))
    .map((file) => file.slice(0, -'.ts'.length))
    .sort();
  const modules = run(await bundle(names));
  const layouts = new Map<string, LayoutNode>();
  for (const name of names) {
    try {
      const module = await modules[name]?.();
      if (module?.default?.kind) layouts.set(name, module.default);
      else report.error(sourceOf(name), 'has no layout as its default export');
    } catch (error) {
      report.error(sourceOf(name), error instanceof Error ? error.message : String(error));
    }
  }
  return layouts;
}

/** File that a layout is written in. */
export function sourceOf(name: string): string {
  return `${layoutFolder}/${name}.ts`;
}

type Modules = Record<string, () => Promise<{ default?: LayoutNode }>>;

/** One script for all layouts: loading 300 modules one by one takes several times as long. */
async function bundle(names: readonly string[]): Promise<string> {
  const entry = '\0layouts';
  const loaders = names.map((name) => {
    const file = resolve(join(layoutFolder, `${name}.ts`));
    return `${JSON.stringify(name)}: () => import(${JSON.stringify(file)})`;
  });
  const result = await build({
    configFile: false,
    logLevel: 'error',
    plugins: [
      {
        name: 'layouts',
        enforce: 'pre',
        resolveId: (id) => (id === entry ? id : undefined),
        load: (id) => (id === entry ? `export default { ${loaders.join(', ')} }` : undefined),
      },
    ],
    build: {
      ssr: true,
      write: false,
      minify: false,
      rolldownOptions: { input: entry, output: { format: 'cjs', exports: 'named', codeSplitting: false } },
    },
  });
  const [output] = Array.isArray(result) ? result : [result];
  if (!output || !('output' in output)) throw new Error('The layouts could not be bundled.');
  return output.output[0].code;
}

function run(code: string): Modules {
  const file = resolve('tools/layouts/layouts.cjs');
  const module: { exports: { default?: Modules } } = { exports: {} };
  const wrapped = new Script(`(module, exports, require, __filename) => {${code}\n}`, { filename: file });
  wrapped.runInThisContext()(module, module.exports, createRequire(file), file);
  return module.exports.default ?? {};
}
