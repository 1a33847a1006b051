import type { Node } from '#engine';

/** Floors of a tier, before that of the rewards. */
export const floors = 24;

/** Points the hand of a lift's dial at a floor. */
export function turnHand(hand: Node, floor: number): void {
  hand.rotation = -90 + (180 * (Math.min(Math.max(floor, 1), floors) - 1)) / (floors - 1);
}
