import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';

/** How the training yard lies on its map: its middle, and its turn in degrees. */
export const yard = { middle: [37, 37], turn: 42 } as const;

/** The small map: its size, and pixels a cell across and upwards. */
export const plan = { width: 230, height: 164, middle: [115, 92], scale: [3.2, 2.8] } as const;

/** Where something of the yard, so far to the right and away from its middle, stands on the small map. */
export const onPlan = (x: number, y: number): [number, number] => [
  plan.middle[0] + x * plan.scale[0],
  plan.middle[1] - y * plan.scale[1],
];

/** The same for a place on the ground, whose x counts down from 0. */
export function planOf({ x, y }: Readonly<IPos>): [number, number] {
  const angle = (-yard.turn * Math.PI) / 180;
  const [left, up] = [-x - yard.middle[0], y - yard.middle[1]];
  return onPlan(left * Math.cos(angle) - up * Math.sin(angle), left * Math.sin(angle) + up * Math.cos(angle));
}
