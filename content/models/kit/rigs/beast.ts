import type { Leg } from '../moves/gait';
import { bothSides, middle } from './bones';
import type { Bone, Limb, Rig } from './Rig';

/** What tells one four-legged figure from another. */
export interface BeastMeasures {
  /** From the floor to the shoulders. */
  readonly height: number;
  /** From hips to shoulders. */
  readonly length: number;
  /** Thickness of trunk and legs. */
  readonly build: number;
  /** Size of the head. */
  readonly head: number;
}

/** Lengths of a figure, for its parts and moves. */
export interface BeastBody extends BeastMeasures {
  /** Height of the spine. */
  readonly spine: number;
  readonly fore: Leg;
  readonly hind: Leg;
  /** From the middle to a leg. */
  readonly beside: number;
}

export function beastBody(measures: BeastMeasures): BeastBody {
  const { height, build } = measures;
  return {
    ...measures,
    spine: height * 0.86,
    fore: { length: height * 0.68, ankle: height * 0.12, ball: height * 0.09 },
    hind: { length: height * 0.54, ankle: height * 0.28, ball: height * 0.12 },
    beside: 0.13 * build,
  };
}

/** Bones of everything on four legs. */
export function beastRig({ length, spine, fore, hind, head, beside }: BeastBody): Rig {
  const [front, rear] = [length / 2, -length / 2];
  const tail: Bone[] = [
    {
      ...middle('tail1', 'hips', spine, rear - 0.12),
      loose: { end: [0, 0.02, -head * 0.9], stiffness: 0.6 },
    },
    {
      ...middle('tail2', 'tail1', spine + 0.02, rear - 0.12 - head * 0.9),
      loose: { end: [0, -0.02, -head], stiffness: 0.3 },
    },
  ];
  return {
    bones: [
      middle('root', null, 0),
      middle('spine', 'root', spine),
      middle('hips', 'spine', spine, rear),
      middle('chest', 'spine', spine, front),
      middle('neck', 'chest', spine + head * 0.12, front + head * 0.3),
      middle('skull', 'neck', spine + head * 0.5, front + head * 0.85),
      middle('jaw', 'skull', spine + head * 0.32, front + head * 0.95),
      middle('back', 'spine', spine + head * 0.45, 0),
      ...tail,
      ...bothSides(['upperarm', 'forearm', 'foot1'], 'chest', legPlaces(fore, beside, front)),
      ...bothSides(['thigh', 'shin', 'foot2'], 'hips', legPlaces(hind, beside, rear)),
    ],
    limbs: ['L', 'R'].flatMap((side): Limb[] => [
      {
        end: `foot1_${side}`,
        upper: `upperarm_${side}`,
        lower: `forearm_${side}`,
        base: null,
        bends: [0, 0, -1],
      },
      { end: `foot2_${side}`, upper: `thigh_${side}`, lower: `shin_${side}`, base: null, bends: [0, 0, 1] },
    ]),
  };
}

const legPlaces = ({ length, ankle }: Leg, x: number, z: number) =>
  [
    [x, ankle + length, z],
    [x, ankle + length / 2, z],
    [x, ankle, z],
  ] as const;
