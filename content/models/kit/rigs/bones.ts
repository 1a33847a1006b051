import type { Point } from '../../../kit/solids';
import type { Bone } from './Rig';

export const middle = (name: string, parent: string | null, y: number, z = 0): Bone => ({
  name,
  parent,
  at: [0, y, z],
});

/** A chain of bones on the left side, and the same on the right. */
export const bothSides = (names: readonly string[], parent: string, places: readonly Point[]): Bone[] =>
  ['L', 'R'].flatMap((side) =>
    names.map((name, i) => {
      const [x, y, z] = places[i] ?? [0, 0, 0];
      const above = i === 0 ? parent : `${names[i - 1]}_${side}`;
      return { name: `${name}_${side}`, parent: above, at: [side === 'L' ? x : -x, y, z] };
    }),
  );
