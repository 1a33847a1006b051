import type { Point, Solid } from '../kit/solids';
import { addModel } from './kit/Model';
import type { Clip } from './kit/moves/Clip';
import { hovering } from './kit/moves/hover';
import { lunge, spinning, strike } from './kit/moves/volley';
import { heronDrone, shrikeDrone } from './kit/parts/drones';
import type { Colors } from './kit/parts/Wearer';
import { pointsOf } from './kit/points';
import { droneRig } from './kit/rigs/drone';

interface Drone {
  /** Where its rotors are, seen from the body; those that lie aside are pairs. */
  readonly fans: readonly Point[];
  readonly barrel: Point;
  /** Where shots leave it, seen from the barrel. */
  readonly muzzle: Point;
  readonly colors: Pick<Colors, 'main' | 'second' | 'trim' | 'glow'>;
  readonly body: (colors: Colors, fans: readonly Point[]) => Solid[];
  readonly shot: Record<string, Clip>;
}

const height = 1.1;

/** Flies beside the squad; the first of its kind is the one on the drones' page. */
function drone(name: string, { fans, barrel, muzzle, colors, body, shot }: Drone): void {
  const rotors = fans.flatMap(([x], i) => (x ? [`fan${i}_L`, `fan${i}_R`] : [`fan${i}`]));
  addModel({
    name,
    kind: 'companion',
    rig: droneRig(height, fans, barrel),
    solids: body({ skin: 'steel', hair: 'ink', ...colors }, fans),
    points: { ...pointsOf(height + 0.4, height, 0.5), gun: { at: muzzle, bone: 'barrel' } },
    clips: spinning({ ...hovering(), ...shot }, rotors),
    shadow: 0.4,
  });
}

drone('UAV_shrike', {
  fans: [
    [0.5, 0.14, 0.38],
    [0.5, 0.14, -0.4],
  ],
  barrel: [0, -0.3, 0.06],
  muzzle: [0, 0, 1.06],
  colors: { main: 'red', second: 'steelDark', trim: 'bone', glow: 'glowAmber' },
  body: shrikeDrone,
  shot: lunge(),
});

drone('UAV_heron', {
  fans: [[0, 0.02, -0.12]],
  barrel: [0, -0.02, 0.52],
  muzzle: [0, -0.02, 1.08],
  colors: { main: 'steel', second: 'ink', trim: 'white', glow: 'glowRed' },
  body: heronDrone,
  shot: strike(),
});
