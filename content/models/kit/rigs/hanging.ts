import type { HumanBody } from './human';
import type { Bone } from './Rig';

/** Bones of what hangs on a figure, or flies beside it. */
export type Extra = (body: HumanBody) => readonly Bone[];

export const hair: Extra = ({ hips, belly, chest, neck, head }) => {
  const root = hips + belly + chest + neck + head * 0.9;
  return [
    {
      name: 'hair1',
      parent: 'skull',
      at: [0, root, -head * 0.46],
      loose: { end: [0, -head * 0.5, -head * 0.5], stiffness: 0.5 },
    },
    {
      name: 'hair2',
      parent: 'hair1',
      at: [0, root - head * 0.5, -head * 0.96],
      loose: { end: [0, -head * 1.4, 0], stiffness: 0.12 },
    },
  ];
};

export const scarf: Extra = ({ hips, belly, chest, build }) => {
  const root = hips + belly + chest * 1.02;
  const end = [0.02, -0.26, -0.1] as const;
  return [
    { name: 'scarf1', parent: 'chest', at: [0.05, root, -0.13 * build], loose: { end, stiffness: 0.12 } },
    {
      name: 'scarf2',
      parent: 'scarf1',
      at: [0.07, root - 0.26, -0.13 * build - 0.1],
      loose: { end: [0, -0.34, -0.04], stiffness: 0.04 },
    },
  ];
};

export const coatTails: Extra = ({ hips, thigh, build }) =>
  ([1, -1] as const).map((side) => ({
    name: side === 1 ? 'tail_L' : 'tail_R',
    parent: 'hips',
    at: [side * 0.08 * build, hips + 0.05, -0.07 * build],
    loose: { end: [side * 0.03, -thigh * 1.2, -0.1], stiffness: 0.3 },
  }));

export const drone: Extra = ({ height }) => [
  { name: 'drone', parent: 'root', at: [0.5, height * 0.98, -0.12] },
];
