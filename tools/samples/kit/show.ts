import { buildLayout, type LayoutPath, List, loader, type Node, set } from '#engine';
import { loadLayout } from '../../controls/loadLayout';

/** What nodes of a layout show, by reference or name: a text, a picture, a list's records, or properties by name. */
export type Content = Readonly<Record<string, unknown>>;

const pictures = /"((?:uiRes|hero_pics)\/[^"]+?\.(?:png|jpg))"/g;

/** A layout with what a player would see in it. */
export async function show(path: LayoutPath, content: Content = {}): Promise<Node> {
  await loadLayout(path);
  await loadPictures(content);
  const root = buildLayout(path);
  if (!root) throw new Error(`There is no layout "${path}".`);
  fill(root, content);
  return root;
}

/** Writes a record into a node and its parts, however deep they lie. */
export function fill(node: Node, content: Content): void {
  for (const [name, value] of Object.entries(content)) {
    const part = node.findDeep(name);
    if (part) write(part, value);
    else if (name in node) set(node, { [name]: value });
    else console.error(`"${node.name}" has no "${name}".`);
  }
}

function write(part: Node, value: unknown): void {
  if (part instanceof List && Array.isArray(value)) {
    part.renderHandler = (cell: Node, index: number) => fillLists(cell, value[index]);
    part.fill(value);
  } else if (typeof value === 'boolean') part.visible = value;
  else if (typeof value === 'object' && value !== null) fill(part, value as Content);
  else
    for (const key of ['markup', 'text', 'label', 'skin', 'value'])
      if (key in part) return void set(part, { [key]: value });
}

/** Lists within a cell: records leave them to the view. */
function fillLists(cell: Node, record: Content): void {
  for (const [name, value] of Object.entries(record)) {
    const part = Array.isArray(value) ? cell.findDeep(name) : null;
    if (part) write(part, value);
    else if (typeof value === 'object' && value !== null) fillLists(cell, value as Content);
  }
}

/** Loads the pictures that records name. */
export async function loadPictures(content: unknown): Promise<void> {
  const named = [...(JSON.stringify(content) ?? '').matchAll(pictures)].map(([, file = '']) => file);
  await loader.load([...new Set(named.map((file) => loader.atlasMap[file] ?? file))]);
}
