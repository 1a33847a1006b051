import type { LayoutNode } from '../../engine/layout/LayoutFile';
import type { ClassTypes } from './ClassTypes';
import { isPlaced, nodesOf } from './LayoutCheck';
import type { RegisteredClass } from './registeredClasses';

/** What the fields of root classes are typed from. */
export interface FieldTypes {
  readonly types: ClassTypes;
  readonly classes: ReadonlyMap<string, RegisteredClass>;
  /** Root of another layout file. */
  layout(path: string): LayoutNode | undefined;
}

/** Source of the typed root class of a layout: one field for each reference. */
export function rootClass(path: string, root: LayoutNode, known: FieldTypes): string {
  const controls = new Set<string>();
  const fields: string[] = [];
  for (const { node } of nodesOf(root)) {
    // Where the root has a member of that name, `ref()` finds the node.
    if (node === root || !node.ref || known.types.member('LayoutRoot', node.ref)) continue;
    const key = /^[A-Za-z_$][\w$]*$/.test(node.ref) ? node.ref : JSON.stringify(node.ref);
    fields.push(`  declare readonly ${key}: ${fieldType(node)};\n`);
  }
  const imports = ['LayoutRoot', ...[...controls].sort().map((name) => `type ${name}`)];
  return `import { ${imports.join(', ')} } from '#engine';

export class ${className(path)} extends LayoutRoot {
${fields.join('')}
  constructor() {
    super(${JSON.stringify(path)});
  }
}
`;

  function fieldType(node: LayoutNode): string {
    const placed = isPlaced(node) ? known.layout(node.kind) : undefined;
    const registered = known.classes.get(node.class ?? placed?.class ?? '');
    if (registered) return `import('${registered.module}').${registered.name}`;
    if (placed) return `import('#layouts/${withoutExtension(node.kind)}').${className(node.kind)}`;
    if (isPlaced(node)) return 'LayoutRoot';
    controls.add(node.kind);
    return node.kind;
  }
}

/** "Scenes/login/Notice.scene" gives "NoticeLayout". */
function className(path: string): string {
  const name = withoutExtension(path).replace(/^.*\//, '').replace(/\W/g, '_');
  return `${name.charAt(0).toUpperCase()}${name.slice(1)}Layout`;
}

function withoutExtension(path: string): string {
  return path.replace(/\.\w+$/, '');
}
