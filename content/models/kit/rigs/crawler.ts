import type { Leg } from '../moves/gait';
import { bothSides, middle } from './bones';
import type { Limb, Rig } from './Rig';

/** What tells one six-legged figure from another. */
export interface CrawlerMeasures {
  /** From the floor to the back. */
  readonly height: number;
  readonly length: number;
  readonly width: number;
}

export interface CrawlerBody extends CrawlerMeasures {
  readonly leg: Leg;
  /** Height of the joints at the body. */
  readonly joints: number;
}

/** Pairs of legs from front to rear, as shares of the length. */
export const pairsOfLegs = [
  { end: 'foot1', front: 0.34 },
  { end: 'foot2', front: 0 },
  { end: 'foot3', front: -0.34 },
] as const;
const knots = 4;

export function crawlerBody(measures: CrawlerMeasures): CrawlerBody {
  const { height, width } = measures;
  return { ...measures, joints: height * 0.72, leg: { length: width * 1.5, ankle: 0.02, ball: 0.02 } };
}

/** Bones of everything on six legs, with two claws in front and a tail that arches over the back. */
export function crawlerRig({ length, width, joints, leg }: CrawlerBody): Rig {
  const tail = Array.from({ length: knots }, (_, i) => {
    const place =
      (
        [
          [-0.5, 0.1],
          [-0.72, 0.42],
          [-0.66, 0.86],
          [-0.3, 1.12],
        ] as const
      )[i] ?? ([0, 0] as const);
    return middle(
      `tail${i + 1}`,
      i === 0 ? 'body' : `tail${i}`,
      joints + place[1] * length * 0.62,
      place[0] * length,
    );
  });
  return {
    bones: [
      middle('root', null, 0),
      middle('body', 'root', joints),
      middle('skull', 'body', joints, length * 0.46),
      middle('back', 'body', joints + 0.12, 0),
      ...tail,
      ...bothSides(['arm', 'claw'], 'body', [
        [width * 0.42, joints, length * 0.44],
        [width * 0.72, joints, length * 0.8],
      ]),
      ...pairsOfLegs.flatMap(({ end, front }, i) =>
        bothSides([`thigh${i + 1}`, `shin${i + 1}`, end], 'body', [
          [width * 0.4, joints, front * length],
          [width * 0.4, joints - leg.length * 0.45, front * length],
          [width * 0.4, joints - leg.length, front * length],
        ]),
      ),
    ],
    limbs: pairsOfLegs.flatMap(({ end, front }, i) =>
      ['L', 'R'].map(
        (side): Limb => ({
          end: `${end}_${side}`,
          upper: `thigh${i + 1}_${side}`,
          lower: `shin${i + 1}_${side}`,
          base: null,
          home: [(side === 'L' ? 1 : -1) * width * 1.15, leg.ankle, front * length * 1.5],
          bends: [side === 'L' ? 0.3 : -0.3, 1, 0],
        }),
      ),
    ),
  };
}
