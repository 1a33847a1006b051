import type { List } from '#engine';
import type { Thing } from './things';

/** Lets a tap on one of the things that a list shows tell what it is. */
export function tellOnTap(list: Pick<List, 'pointerHandler'>, things: readonly Pick<Thing, 'tip'>[]): void {
  list.pointerHandler = ({ kind }, index) => {
    if (kind === 'click') things[index]?.tip?.();
  };
}
