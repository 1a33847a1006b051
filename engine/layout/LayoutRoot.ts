import { Box } from '../nodes/Box';
import type { Node } from '../nodes/Node';
import { buildInto } from './build';

/** Root of a built layout; typed roots have a field for each reference. */
export class LayoutRoot extends Box {
  /** What has to be loaded before the layout can be built, the layout file first. */
  static readonly files: readonly string[] = [];

  private refs: ReadonlyMap<string, Node> = new Map();

  /** Builds a loaded layout file into this node. */
  constructor(path?: string) {
    super();
    if (path) this.refs = buildInto(this, path);
    for (const [name, node] of this.refs) {
      if (!(name in this)) Object.defineProperty(this, name, { value: node, enumerable: true });
    }
  }

  /** The node of a reference; for names that are computed. */
  ref(name: string): Node | null {
    return this.refs.get(name) ?? null;
  }

  override isRoot(): this is LayoutRoot {
    return true;
  }
}
