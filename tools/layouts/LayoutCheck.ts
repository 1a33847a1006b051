import type { LayoutNode, LayoutValue } from '../../engine/layout/LayoutFile';
import type { Report } from '../build/Step';
import type { ClassTypes } from './ClassTypes';
import { sourceOf } from './loadLayouts';

/** What layouts may name. */
export interface Known {
  readonly types: ClassTypes;
  isLayout(path: string): boolean;
  isFile(path: string): boolean;
  /** Name of the class that is registered under a path. */
  classOf(path: string): string | undefined;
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

/** Finds the faults of one layout: double references, names of things that don't exist, wrong values. */
export class LayoutCheck {
  private place = '';

  constructor(
    private readonly known: Known,
    private readonly report: Report,
    private readonly name: string,
  ) {}

  check(root: LayoutNode): void {
    this.checkScope(root);
  }

  /** A layout or the template of a list's cells: references hold within it. */
  private checkScope(root: LayoutNode): void {
    const refs = new Set<string>();
    const nodes = [...nodesOf(root)];
    for (const { node, path } of nodes) {
      this.place = path;
      if (node.ref && refs.has(node.ref)) this.fault(`the reference "${node.ref}" is taken`);
      if (node.ref) refs.add(node.ref);
    }
    for (const { node, path } of nodes) {
      this.place = path;
      this.checkNode(node, refs);
    }
    for (const { node } of nodes) if (node.cell) this.checkScope(node.cell);
  }

  private checkNode(node: LayoutNode, refs: ReadonlySet<string>): void {
    const placed = isPlaced(node);
    if (placed && !this.known.isLayout(node.kind)) this.missing('layout', node.kind);
    const type = placed ? 'LayoutRoot' : node.kind;
    this.checkProps(node.class ? this.classOf(node.class) : type, node.props, refs);
    for (const [key, value] of Object.entries(node.props ?? {})) {
      if (key === 'font' && typeof value === 'string' && !families.includes(value)) {
        if (!this.known.isFile(`uiRes/bmfonts/${value}.fnt`)) this.missing('font', value);
      }
      if (key === 'skin' && typeof value === 'string') {
        for (const part of parts[node.kind] ?? []) {
          this.checkPicture(value.replace(/\.\w+$/, (extension) => part + extension));
        }
      }
    }
    for (const script of node.scripts ?? []) this.checkProps(this.classOf(script.path), script.props, refs);
  }

  private classOf(path: string): string {
    const name = this.known.classOf(path);
    if (!name) this.missing('class', path);
    return name ?? '';
  }

  private checkProps(type: string, props: LayoutNode['props'] = {}, refs: ReadonlySet<string>): void {
    for (const [key, value] of Object.entries(props)) {
      const member = this.known.types.member(type, key);
      if (!member?.writable) this.fault(`a ${type} has no property "${key}"`);
      else if (!this.known.types.accepts(member.type, value)) {
        this.fault(`"${key}" can't be ${JSON.stringify(value)}`);
      }
      this.checkNames(value, refs);
    }
  }

  /** References and files that a value names. */
  private checkNames(value: LayoutValue, refs: ReadonlySet<string>): void {
    if (typeof value === 'string') {
      if (file.test(value)) this.checkPicture(value);
      for (const [, picture] of value.matchAll(markupPicture)) this.checkPicture(picture ?? '');
    } else if (typeof value === 'object' && value !== null) {
      if ('ref' in value && typeof value.ref === 'string') {
        if (!refs.has(value.ref)) this.fault(`nothing has the reference "${value.ref}"`);
      } else for (const part of Object.values(value)) this.checkNames(part, refs);
    }
  }

  private checkPicture(path: string): void {
    if (!this.known.isFile(path)) this.missing('picture', path);
  }

  private missing(kind: string, name: string): void {
    this.report.missing(kind, name, sourceOf(this.name));
  }

  private fault(what: string): void {
    this.report.error(`${sourceOf(this.name)} at ${this.place}`, what);
  }
}

/** Whether a node stands for another layout file. */
export function isPlaced(node: LayoutNode): boolean {
  return node.kind.includes('.');
}

/** A node and all below it, without the insides of cells; `path` tells an author which one it is. */
export function* nodesOf(node: LayoutNode, above = ''): Generator<{ node: LayoutNode; path: string }> {
  const own = node.ref ?? node.name ?? node.kind;
  const path = above ? `${above}/${own}` : own;
  yield { node, path };
  for (const child of node.children ?? []) yield* nodesOf(child, path);
}
