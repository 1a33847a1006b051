import type { Solid } from '../kit/solids';
import { addModel } from './kit/Model';
import { rolling } from './kit/moves/rolling';
import { steering } from './kit/moves/steering';
import { falconBike, foxBike } from './kit/parts/bikes';
import { sandBuggy } from './kit/parts/buggy';
import { elephantLorry, rhinoLorry } from './kit/parts/lorries';
import { fogRoadster } from './kit/parts/roadster';
import { steeringWheel } from './kit/parts/steering';
import type { Colors } from './kit/parts/Wearer';
import { pointsOf } from './kit/points';
import { steeringRig } from './kit/rigs/steering';
import { type Chassis, vehicleRig } from './kit/rigs/vehicle';

interface Mount {
  readonly chassis: Chassis;
  readonly colors: Pick<Colors, 'main' | 'second' | 'trim' | 'glow'>;
  readonly body: (chassis: Chassis, colors: Colors) => Solid[];
  /** Units a second at which its wheels turn. */
  readonly speed: number;
  /** How far it sways; 1 is a car. */
  readonly heavy: number;
  readonly shadow: number;
}

/** Something to drive through the city. */
function mount(name: string, { chassis, colors, body, speed, heavy, shadow }: Mount): void {
  const [, height, front] = chassis.seat;
  addModel({
    name,
    kind: 'mount',
    rig: vehicleRig(chassis),
    solids: body(chassis, { skin: 'steel', hair: 'ink', ...colors }),
    points: pointsOf(height + 0.3, height * 0.7, front + 1),
    clips: rolling(chassis, speed, heavy),
    shadow,
  });
}

mount('buggy', {
  chassis: {
    axles: [
      { z: 0.63, wheel: 0.36, track: 0.5 },
      { z: -0.63, wheel: 0.36, track: 0.5 },
    ],
    seat: [0, 0.86, -0.24],
  },
  colors: { main: 'yellow', second: 'steelDark', trim: 'rustDark', glow: 'glowAmber' },
  body: sandBuggy,
  speed: 4,
  heavy: 1,
  shadow: 0.95,
});

mount('fox_bike', {
  chassis: {
    axles: [
      { z: 0.74, wheel: 0.36, track: 0 },
      { z: -0.62, wheel: 0.34, track: 0 },
    ],
    seat: [0, 0.84, -0.2],
    stand: [0.12, 0.4, -0.12],
  },
  colors: { main: 'red', second: 'steelDark', trim: 'white', glow: 'glowAmber' },
  body: foxBike,
  speed: 4,
  heavy: 0.8,
  shadow: 0.8,
});

mount('falcon_bike', {
  chassis: {
    axles: [
      { z: 0.86, wheel: 0.38, track: 0 },
      { z: -0.74, wheel: 0.4, track: 0 },
    ],
    seat: [0, 0.82, -0.22],
    stand: [0.16, 0.4, -0.1],
  },
  colors: { main: 'steelLight', second: 'ink', trim: 'amber', glow: 'glowAmber' },
  body: falconBike,
  speed: 4,
  heavy: 0.8,
  shadow: 0.9,
});

mount('fog_roadster', {
  chassis: {
    axles: [
      { z: 0.96, wheel: 0.31, track: 0.56 },
      { z: -0.86, wheel: 0.42, track: 0.62 },
    ],
    seat: [0, 0.54, -0.22],
    helm: [0, 0.84, 0.24],
  },
  colors: { main: 'teal', second: 'steelDark', trim: 'white', glow: 'glowAmber' },
  body: fogRoadster,
  speed: 4,
  heavy: 1,
  shadow: 1.2,
});

mount('rhino_lorry', {
  chassis: {
    axles: [
      { z: 0.94, wheel: 0.46, track: 0.66 },
      { z: -1.0, wheel: 0.46, track: 0.62 },
    ],
    seat: [0, 1.08, 0],
    helm: [0, 1.36, 0.42],
  },
  colors: { main: 'olive', second: 'steelDark', trim: 'iron', glow: 'glowAmber' },
  body: rhinoLorry,
  speed: 4,
  heavy: 1.4,
  shadow: 1.5,
});

mount('elephant_lorry', {
  chassis: {
    axles: [
      { z: 0.86, wheel: 0.45, track: 0.66 },
      { z: -0.6, wheel: 0.45, track: 0.66 },
      { z: -1.42, wheel: 0.45, track: 0.66 },
    ],
    seat: [0, 1.58, 0.58],
    helm: [0, 1.84, 0.98],
  },
  colors: { main: 'rust', second: 'steelDark', trim: 'khaki', glow: 'glowAmber' },
  body: elephantLorry,
  speed: 4,
  heavy: 1.6,
  shadow: 1.7,
});

/** What the page of driving shows. */
addModel({
  name: 'steering_wheel',
  kind: 'item',
  rig: steeringRig,
  solids: steeringWheel({
    main: 'olive',
    second: 'steelDark',
    trim: 'amber',
    glow: 'glowAmber',
    skin: 'steel',
    hair: 'ink',
  }),
  points: {},
  clips: steering(),
  shadow: 0.6,
});
