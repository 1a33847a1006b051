import type { Node } from '../nodes/Node';
import { type PointerPlace, send } from './PointerInfo';

interface Hover {
  place: PointerPlace;
  path: readonly Node[];
}

/** The nodes under each pointer, from the hit one up. */
const hovers = new Map<number, Hover>();

/** The pointer is over these nodes now; those that it has left hear it. */
export function hoverOver(path: readonly Node[], place: PointerPlace): void {
  const before = hovers.get(place.pointerId)?.path ?? [];
  hovers.set(place.pointerId, { place, path });
  for (const node of before) if (!path.includes(node)) send('out', [node], place);
}

/** The pointer is nowhere any more. */
export function endHover(pointerId: number): void {
  hovers.delete(pointerId);
}

/** A node left the stage under a pointer: it hears at once that the pointer is gone. */
export function leaveHover(node: Node): void {
  for (const hover of hovers.values()) {
    if (!hover.path.includes(node)) continue;
    hover.path = hover.path.filter((one) => one !== node);
    send('out', [node], hover.place);
  }
}
