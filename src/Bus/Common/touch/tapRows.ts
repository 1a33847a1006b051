import type { List, Node } from '#engine';

/** Tells which entry of a list was tapped, and which part of its row: the one that lay there when the finger came down. */
export function tapRows<Entry>(
  list: Pick<List, 'pointerHandler'>,
  entries: () => readonly Entry[],
  choose: (entry: Entry, target: Node) => void,
): void {
  let touched: Entry | undefined;
  list.pointerHandler = ({ kind, target }, index) => {
    // another one may move under the finger before it goes up
    if (kind === 'down') touched = entries()[index];
    if (kind === 'click' && touched) choose(touched, target);
  };
}
