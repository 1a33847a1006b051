import type { LayoutNode, LayoutPath } from '#engine';
import { currencyCell } from './cells';
import { node, type Props } from './node';

type Cell = LayoutNode | LayoutPath;

/** Rows one below the other, as wide as the list, that scroll upright. */
export function list(
  ref: string,
  cell: Cell,
  props: Props<'List'> = {},
  children: readonly LayoutNode[] = [],
): LayoutNode {
  return makeList(ref, cell, { scroll: 'vertical', repeatX: 1, gapY: 10, ...props }, children);
}

/** Cells side by side in lines. They don't scroll unless `scroll` says so. */
export function grid(
  ref: string,
  cell: Cell,
  props: Props<'List'> = {},
  children: readonly LayoutNode[] = [],
): LayoutNode {
  return makeList(ref, cell, { gapX: 16, gapY: 16, ...props }, children);
}

/** Amounts of money, right-aligned in a title bar: records of `icon` and `num`. */
export function currencyBar(ref: string, props: Props<'List'> = {}): LayoutNode {
  return makeList(
    ref,
    currencyCell(),
    { repeatX: 3, repeatY: 1, gapX: 6, right: 18, centerY: 0, height: 72, ...props },
    [],
  );
}

function makeList(
  ref: string,
  cell: Cell,
  props: Props<'List'>,
  children: readonly LayoutNode[],
): LayoutNode {
  return { ...node('List', ref, props, children), cell: typeof cell === 'string' ? { kind: cell } : cell };
}
