import { type ESTree, parseSync } from 'vite';

/** Folders of the client's resources; a text that begins with one names a file. */
const folders = /(uiRes|res\/atlas|AnimRes|hero_pics|Scenes|prefab|d3Res)\//;
const startsInFolder = new RegExp(`^${folders.source}`);

/**
 * Files that code names. `*` stands for a part that is only known at run time, as in
 * `uiRes/advanced/junjie_*.png`; a folder alone names nothing yet.
 */
export function namesInCode(file: string, source: string): Set<string> {
  const names = new Set<string>();
  if (folders.test(source)) visit(parseSync(file, source).program);
  return names;

  function visit(part: unknown): void {
    if (typeof part !== 'object' || part === null) return;
    const name = 'type' in part ? textOf(part as ESTree.Node) : '*';
    if (!startsInFolder.test(name)) for (const inner of Object.values(part)) visit(inner);
    else if (!/\/\**$/.test(name)) names.add(/\*$|\.\w+$/.test(name) ? name : `${name}*`);
  }
}

/** The text that an expression gives, as far as it can be read. */
function textOf(node: ESTree.Node): string {
  switch (node.type) {
    case 'Literal':
      return typeof node.value === 'string' ? node.value.replaceAll(/\{\d+\}/g, '*') : '*';
    case 'TemplateLiteral':
      return node.quasis.map(({ value }) => value.cooked ?? '').join('*');
    case 'BinaryExpression':
      return node.operator === '+' ? textOf(node.left) + textOf(node.right) : '*';
    default:
      return '*';
  }
}
