import { bothSides, middle } from './bones';
import type { Limb, Rig } from './Rig';

/** What tells one human figure from another. */
export interface HumanMeasures {
  /** From the floor to the top of the head. */
  readonly height: number;
  /** From shoulder joint to shoulder joint. */
  readonly shoulders: number;
  /** Thickness of trunk and limbs; 1 is a trained soldier. */
  readonly build: number;
  /** Size of the head; 1 is a sixth of the height. */
  readonly head?: number;
  /** Length of the arms; 1 reaches half-way down the thighs. */
  readonly arms?: number;
}

/** Lengths of a figure, for the parts that it wears. */
export interface HumanBody {
  readonly height: number;
  readonly build: number;
  readonly head: number;
  readonly hips: number;
  readonly thigh: number;
  readonly shin: number;
  readonly ankle: number;
  readonly belly: number;
  readonly chest: number;
  readonly neck: number;
  readonly shoulders: number;
  readonly upperarm: number;
  readonly forearm: number;
}

export function humanBody({ height, shoulders, build, head = 1, arms = 1 }: HumanMeasures): HumanBody {
  return {
    height,
    build,
    head: (height / 6) * head,
    hips: height * 0.495,
    thigh: height * 0.235,
    shin: height * 0.215,
    ankle: height * 0.045,
    belly: height * 0.075,
    chest: height * 0.17,
    neck: height * 0.065,
    shoulders,
    upperarm: height * 0.165 * arms,
    forearm: height * 0.155 * arms,
  };
}

/** Where the left hand goes when a pose has it take hold, seen from the right one. */
export type Grip = Pick<NonNullable<Limb['hold']>, 'at' | 'turn'>;

/** Bones of everybody who walks upright. */
export function humanRig(body: HumanBody, grip?: Grip): Rig {
  const { hips, thigh, shin, belly, chest, neck, shoulders, upperarm, forearm, build } = body;
  const shoulder = hips + belly + chest * 0.86;
  const leg = 0.085 * build * (body.height / 1.72);
  return {
    bones: [
      { name: 'root', parent: null, at: [0, 0, 0] },
      middle('hips', 'root', hips),
      middle('spine', 'hips', hips + belly * 0.4),
      middle('chest', 'spine', hips + belly),
      middle('neck', 'chest', hips + belly + chest),
      middle('skull', 'neck', hips + belly + chest + neck, 0.01),
      middle('back', 'chest', shoulder - chest * 0.2, -0.13 * build),
      ...bothSides(['upperarm', 'forearm', 'hand'], 'chest', [
        [shoulders / 2, shoulder, 0],
        [shoulders / 2, shoulder - upperarm, 0],
        [shoulders / 2, shoulder - upperarm - forearm, 0],
      ]),
      ...bothSides(['thigh', 'shin', 'foot'], 'hips', [
        [leg, hips, 0],
        [leg, hips - thigh, 0],
        [leg, hips - thigh - shin, 0],
      ]),
    ],
    limbs: ['R', 'L'].flatMap((side): Limb[] => [
      {
        end: `foot_${side}`,
        upper: `thigh_${side}`,
        lower: `shin_${side}`,
        base: null,
        bends: [side === 'L' ? 0.12 : -0.12, 0, 1],
      },
      {
        end: `hand_${side}`,
        upper: `upperarm_${side}`,
        lower: `forearm_${side}`,
        base: 'chest',
        bends: [side === 'L' ? 0.5 : -0.5, -0.5, -0.7],
        ...(side === 'L' && grip && { hold: { bone: 'hand_R', ...grip } }),
      },
    ]),
  };
}
