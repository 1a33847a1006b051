import { type List, type Node, set } from '#engine';
import { ComboListRuntime } from './ComboListRunTime';

/** The same for a plain list of a layout. */
export class ComboList<N extends Node = Node, Record = unknown> extends ComboListRuntime<N, Record> {
  /** Takes the place of a list, which ends. */
  static copyAndReplace<N extends Node, Record>(list: List<N, Record>): ComboList<N, Record> {
    const { name, parent, cellTemplate, repeatX, gapX, gapY, x, y, width, height } = list;
    const copy = new ComboList<N, Record>();
    set(copy, { name, cellTemplate, repeatX, gapX, gapY, scroll: 'vertical', x, y, width, height });
    set(copy, list.relative);
    parent?.addChild(copy);
    list.destroy();
    return copy;
  }
}
