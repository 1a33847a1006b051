import type { Node } from '#engine';
import { towerFloors } from '#src/Const/towerFloors';

/** Points the hand of a lift's dial at a floor. */
export function turnHand(hand: Node, floor: number): void {
  hand.rotation = -90 + (180 * (Math.min(Math.max(floor, 1), towerFloors) - 1)) / (towerFloors - 1);
}
