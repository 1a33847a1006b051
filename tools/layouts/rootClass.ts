import type { LayoutNode, LayoutPath } from '../../engine/layout/LayoutFile';
import type { ClassTypes } from './ClassTypes';
import { nodesOf } from './LayoutCheck';
import { isPlaced } from './namedFiles';
import type { RegisteredClass } from './registeredClasses';

/** What the fields of root classes are typed from. */
export interface FieldTypes {
  readonly types: ClassTypes;
  readonly classes: ReadonlyMap<string, RegisteredClass>;
  /** Root of another layout file. */
  layout(path: string): LayoutNode | undefined;
  /** What has to be loaded before a layout can be built. */
  filesOf(path: string): readonly string[];
}

/** Source of the typed root class of a layout: its files, and one field for each reference. */
export function rootClass(path: LayoutPath, root: LayoutNode, known: FieldTypes): string {
  const controls = new Set<string>();
  const fields: string[] = [];
  /** What lists of their own classes have in their cells. */
  const cells: string[] = [];
  for (const { node } of nodesOf(root)) {
    // Where the root has a member of that name, `ref()` finds the node.
    if (node === root || !node.ref || known.types.member('LayoutRoot', node.ref)) continue;
    fields.push(`  declare readonly ${keyOf(node.ref)}: ${nodeType(node)};\n`);
  }
  const files = known.filesOf(path).map((file) => `    ${JSON.stringify(file)},\n`);
  const part = path.endsWith('.prefab')
    ? `\n/** What cells that code makes from this layout have in them. */\nexport type ${baseName(path)}Part = ${partType({ kind: path })};\n`
    : '';
  const imports = ['LayoutRoot', ...[...controls].sort().map((name) => `type ${name}`)];
  return `import { ${imports.join(', ')} } from '#engine';
${cells.map((cell) => `\n${cell}`).join('')}
export class ${baseName(path)}Layout extends LayoutRoot {
  static override readonly files = [
${files.join('')}  ];
${fields.join('')}
  constructor() {
    super(${JSON.stringify(path)});
  }
}
${part}`;

  /** Type of the node that a part of a layout becomes. */
  function nodeType(node: LayoutNode): string {
    const placed = isPlaced(node) ? known.layout(node.kind) : undefined;
    const registered = known.classes.get(node.class ?? placed?.class ?? '');
    if (registered) return `import('${registered.module}').${registered.name}${held(node, registered.name)}`;
    if (placed) return `import('#layouts/${withoutExtension(node.kind)}').${baseName(node.kind)}Layout`;
    if (isPlaced(node)) return 'LayoutRoot';
    if (node.cell) {
      controls.add('ListOf');
      return `ListOf<${partType(node.cell)}>`;
    }
    controls.add(node.kind);
    return node.kind;
  }

  /** What a list of its own class has in its cells. */
  function held({ cell }: LayoutNode, type: string): string {
    if (!cell || !known.types.isGeneric(type)) return '';
    controls.add('NodeOf').add('RecordOf');
    const name = `Cell${cells.length + 1}`;
    cells.push(`type ${name} = ${partType(cell)};\n`);
    return `<NodeOf<${name}>, RecordOf<${name}>>`;
  }

  /** The same with the nodes that are found in it by name. */
  function partType(node: LayoutNode): string {
    const placed = isPlaced(node) ? known.layout(node.kind) : undefined;
    const inside = new Map<string, string>();
    for (const child of [...(placed?.children ?? []), ...(node.children ?? [])]) {
      if (child.name && !inside.has(child.name)) inside.set(child.name, partType(child));
    }
    if (inside.size === 0) return nodeType(node);
    const parts = [...inside].map(([name, type]) => `${keyOf(name)}: ${type}`);
    return `[${nodeType(node)}, { ${parts.join('; ')} }]`;
  }
}

function keyOf(name: string): string {
  return /^[A-Za-z_$][\w$]*$/.test(name) ? name : JSON.stringify(name);
}

/** "Scenes/login/Notice.scene" gives "Notice". */
function baseName(path: string): string {
  const name = withoutExtension(path).replace(/^.*\//, '').replace(/\W/g, '_');
  return `${name.charAt(0).toUpperCase()}${name.slice(1)}`;
}

function withoutExtension(path: string): string {
  return path.replace(/\.\w+$/, '');
}
