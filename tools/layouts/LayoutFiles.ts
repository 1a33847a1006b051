import type { LayoutNode } from '../../engine/layout/LayoutFile';
import type { KnownFiles } from './KnownFiles';
import { namedFiles } from './namedFiles';

/** Tells which files have to be loaded before a layout can be built. */
export class LayoutFiles {
  constructor(
    private readonly layout: (path: string) => LayoutNode | undefined,
    private readonly files: Pick<KnownFiles, 'has' | 'atlasesOf'>,
  ) {}

  /** The layout first, then all that it and the layouts in it name, as far as it exists. */
  of(path: string): string[] {
    const layouts = new Set<string>();
    const named = new Set<string>();
    this.collect(path, layouts, named);
    const files = new Set<string>();
    const choices: (readonly string[])[] = [];
    for (const file of named) {
      const atlases = this.files.atlasesOf(file);
      if (atlases.length > 1) choices.push(atlases);
      else files.add(atlases[0] ?? file);
    }
    // pictures that several atlases hold come from one that is needed anyway, if there is one
    for (const atlases of choices) {
      const [smallest] = atlases;
      if (smallest && !atlases.some((atlas) => files.has(atlas))) files.add(smallest);
    }
    return [...layouts, ...[...files].sort()];
  }

  private collect(path: string, layouts: Set<string>, named: Set<string>): void {
    const layout = this.layout(path);
    if (!layout || layouts.has(path)) return;
    layouts.add(path);
    for (const { kind, path: file } of namedFiles(layout)) {
      if (kind === 'layout') this.collect(file, layouts, named);
      else if (this.files.has(file)) named.add(file);
    }
  }
}
