import type { LayoutNode } from '../../engine/layout/LayoutFile';
import type { Report } from '../build/Step';

/** Authored layouts by name ("Scenes/login/Notice"), in alphabetical order. */
export type Layouts = ReadonlyMap<string, LayoutNode>;

const folder = 'content/layouts';
const modules = import.meta.glob<{ default?: LayoutNode }>([
  '/content/layouts/**/*.ts',
  '!/content/layouts/kit/**',
  '!**/*.test.ts',
]);

/** Runs every layout of `content/layouts/`; one that fails is reported and left out. */
export async function loadLayouts(report: Report): Promise<Layouts> {
  const layouts = new Map<string, LayoutNode>();
  for (const [path, load] of Object.entries(modules)) {
    const name = path.slice(`/${folder}/`.length, -'.ts'.length);
    try {
      const { default: layout } = await load();
      if (layout?.kind) layouts.set(name, layout);
      else report.error(sourceOf(name), 'has no layout as its default export');
    } catch (error) {
      report.error(sourceOf(name), error instanceof Error ? error.message : String(error));
    }
  }
  return layouts;
}

/** File that a layout is written in. */
export function sourceOf(name: string): string {
  return `${folder}/${name}.ts`;
}
