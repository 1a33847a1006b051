import type { LayoutNode, LayoutPath, LayoutValue } from '../../engine/layout/LayoutFile';

/** Something that a layout names and that has to be loaded with it. */
export interface NamedFile {
  readonly kind: 'layout' | 'picture' | 'font';
  readonly path: string;
}

/** All of them are the shipped sans; other fonts are bitmap fonts. */
const families = ['', 'Microsoft YaHei', 'MicrosoftYaHei', 'SimHei', 'Sim Hei'];
/** Pictures that a control shows beside that of its skin, by what their names add to it. */
const parts: Readonly<Record<string, readonly string[]>> = {
  ProgressBar: ['$bar'],
  Slider: ['_fill', '_thumb'],
};
const file = /\.(png|jpg|atlas|ani|fnt)$/;
const markupPicture = /<img[^>]*?src=['"]?([^'" >]+)/g;

/** What a layout names, in itself and in the cells of its lists, but not in the layouts that it places. */
export function* namedFiles(node: LayoutNode): Generator<NamedFile> {
  if (isPlaced(node)) yield { kind: 'layout', path: node.kind };
  for (const [key, value] of Object.entries(node.props ?? {})) {
    if (key === 'font' && typeof value === 'string' && !families.includes(value)) {
      yield { kind: 'font', path: `uiRes/bmfonts/${value}.fnt` };
    }
    if (key === 'skin' && typeof value === 'string') {
      for (const part of parts[node.kind] ?? []) {
        yield { kind: 'picture', path: value.replace(/\.\w+$/, (extension) => part + extension) };
      }
    }
    yield* picturesIn(value);
  }
  for (const { props } of node.scripts ?? []) {
    for (const value of Object.values(props ?? {})) yield* picturesIn(value);
  }
  for (const child of node.children ?? []) yield* namedFiles(child);
  if (node.cell) yield* namedFiles(node.cell);
}

function* picturesIn(value: LayoutValue): Generator<NamedFile> {
  if (typeof value === 'string') {
    if (file.test(value)) yield { kind: 'picture', path: value };
    for (const [, picture = ''] of value.matchAll(markupPicture)) yield { kind: 'picture', path: picture };
  } else if (typeof value === 'object' && value !== null) {
    for (const part of Object.values(value)) yield* picturesIn(part);
  }
}

/** Whether a node stands for another layout file. */
export function isPlaced(node: LayoutNode): node is LayoutNode & { readonly kind: LayoutPath } {
  return node.kind.includes('.');
}
