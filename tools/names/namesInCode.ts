import { type ESTree, parseSync } from 'vite';

/** Folders of the client's resources; a text that begins with one is the name of a file. */
const folder = /^(uiRes|res\/atlas|AnimRes|Anims|hero_pics|Scenes|prefab|d3Res)\//;

/**
 * Files that code names. `*` stands for a part that is only known at run time, as in
 * `uiRes/advanced/junjie_*.png`.
 */
export function namesInCode(file: string, source: string): Set<string> {
  const names = new Set<string>();
  visit(parseSync(file, source).program);
  return names;

  function visit(part: unknown): void {
    if (typeof part !== 'object' || part === null) return;
    const name = 'type' in part ? textOf(part as ESTree.Node) : '*';
    if (folder.test(name)) names.add(/\*$|\.\w+$/.test(name) ? name : `${name}*`);
    else for (const inner of Object.values(part)) visit(inner);
  }
}

/** The text that an expression gives, as far as it can be read. */
function textOf(node: ESTree.Node): string {
  if (node.type === 'Literal' && typeof node.value === 'string')
    return node.value.replaceAll(/\{\d+\}/g, '*');
  if (node.type === 'TemplateLiteral') return node.quasis.map(({ value }) => value.cooked ?? '').join('*');
  if (node.type === 'BinaryExpression' && node.operator === '+')
    return textOf(node.left) + textOf(node.right);
  return '*';
}
