import { Button, List, type Node, set } from '#engine';
import { color } from '../../../content/art/palette';

/** Gives the words on buttons their colour, where records have changed the buttons' pictures: dark on amber only. */
export function colorWords(node: Node): void {
  const kind = node instanceof Button && /ty_btn_(\w+)_small/.exec(node.skin)?.[1];
  if (kind) set(node.labelStyle, { color: kind === 'yellow' ? color.onAmber : color.text });
  const cells = node instanceof List ? (node.array ?? []).map((_, i) => node.getCell(i)) : [];
  for (const part of [...node.children, ...cells]) if (part) colorWords(part);
}
