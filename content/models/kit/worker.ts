import type { Paint } from '../../kit/paint';
import { human } from './human';
import { plus } from './moves/poses';
import type { Moves } from './moves/upright';
import { wield } from './moves/wield';
import { ghoul } from './parts/ghoul';
import { dyed } from './parts/thing';
import type { Part } from './parts/Wearer';
import { beltLantern, boardingPass, longSleeves, rolledSleeves, shirt, trousers } from './parts/workwear';
import type { Extra } from './rigs/hanging';
import type { HumanMeasures } from './rigs/human';

/** Bodies of the dead who are met everywhere, in the clothes that they wore at work. */
const builds = {
  /** As broad as a porter. */
  broad: {
    body: { height: 1.86, shoulders: 0.62, build: 1.3, head: 0.96, arms: 1.14 },
    wear: [shirt(0.9), rolledSleeves, trousers],
  },
  /** As upright as a guard. */
  upright: {
    body: { height: 1.84, shoulders: 0.5, build: 1.1, head: 1.06, arms: 1.1 },
    wear: [shirt(), longSleeves, trousers],
  },
  /** As lean as those who walk the roads. */
  lean: {
    body: { height: 1.78, shoulders: 0.42, build: 0.96, head: 1.12, arms: 1.18 },
    wear: [shirt(), rolledSleeves, trousers],
  },
} satisfies Record<string, { body: HumanMeasures; wear: readonly Part[] }>;

export interface Work {
  readonly build: keyof typeof builds;
  /** Clothes, trousers, what is bright on them, and the light that burns in him. */
  readonly paints: readonly [main: Paint, second: Paint, trim: Paint, glow: Paint];
  /** What he puts on, and the one thing of his job that is seen from afar. */
  readonly wear: readonly Part[];
  /** How much larger than a living one he has become. */
  readonly size?: number;
  readonly gloves?: Paint;
  readonly moves?: Moves;
  readonly extras?: readonly Extra[];
}

/** Long legs bend more on the way. */
const striding =
  (moves: Moves, size: number): Moves =>
  (body, pace) =>
    Object.fromEntries(
      Object.entries(moves(body, pace)).map(([name, clip]) => {
        const pose = (share: number) => plus(clip.pose(share), { 'hips.at': [0, -0.05 * (size - 1), 0] });
        return [name, clip.speed ? { ...clip, pose } : clip];
      }),
    );

/** A boss who still does his old job. */
export function worker(name: string, work: Work): void {
  const { build, paints, wear, size = 1.8, gloves = 'rubber', moves = wield, extras = [] } = work;
  const { body, wear: clothes } = builds[build];
  const [main, second, trim, glow] = paints;
  human('boss', name, {
    body: { ...body, height: body.height * size, shoulders: body.shoulders * size },
    colors: { main, second, trim, glow, skin: 'rot', hair: gloves },
    wear: [dyed(ghoul, { main: 'rot', skin: 'flesh' }), ...clothes, boardingPass, ...wear],
    moves: striding(moves, size),
    extras,
  });
}

/** The same job after dark. */
export const atNight = (work: Work): Work => ({
  ...work,
  paints: ['ink', 'steelDark', work.paints[0], 'glowAmber'],
  wear: [...work.wear, beltLantern],
});
