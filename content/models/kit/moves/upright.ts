import type { HumanBody } from '../rigs/human';
import type { Clip, Pose } from './Clip';
import { type Leg, roundOf, type Step, walking } from './gait';
import { once, plus, round } from './keys';

/** How somebody carries himself. */
export interface Bearing {
  /** Ready to fight; attacks begin and end here. */
  readonly ready: Pose;
  /** Standing about. */
  readonly relaxed: Pose;
  /** Trunk, head and arms on the move; `swing` runs from −1, with the left leg behind, to 1. */
  readonly moving: (swing: number) => Pose;
  /** Trunk, head and arms in a saddle. */
  readonly riding: Pose;
  /** How the hands lie when all is over; weapons flat on the ground at first. */
  readonly fallen?: Pose;
  /** Units a second. */
  readonly pace: number;
}

/** Sets of moves: what everybody can do, and how they fight. */
export type Moves = (body: HumanBody, pace: number) => Readonly<Record<string, Clip>>;

const wave = (share: number): number => Math.sin(share * Math.PI * 2);

/** Everything that people who walk upright do alike, in their own bearing. */
export function upright(body: HumanBody, bearing: Bearing): Record<string, Clip> {
  const { ready, relaxed, pace } = bearing;
  return {
    idle: breathing(ready, 2.4, 1),
    freeidle: lookingAround(relaxed),
    walk: striding(body, bearing, pace * 0.4),
    run: pace < 3 ? striding(body, bearing, pace) : running(body, bearing),
    ...falling(body, bearing),
    ...inSaddle(body, bearing),
    ...inAir(ready),
    hardHit: once({
      0: ready,
      0.06: plus(ready, {
        'hips.at': [0, -0.02, -0.07],
        spine: [-10, 0, 0],
        chest: [-20, 14, 6],
        skull: [-24, -10, 0],
        'hand_L.at': [0.2, 0.2, -0.15],
        'hand_R.at': [0.2, 0.2, -0.15],
      }),
      0.2: plus(ready, {
        'hips.at': [0, -0.09, -0.05],
        spine: [10, 0, 0],
        chest: [16, 0, 0],
        skull: [14, 0, 0],
      }),
      0.46: ready,
    }),
  };
}

/** Arms that swing against the legs. */
export const pumping = (swing: number): Pose => ({
  'hand_L.at': [0.06, -0.6 + swing * -0.14, 0.12 - swing * 0.46],
  'hand_R.at': [0.06, -0.6 + swing * 0.14, 0.12 + swing * 0.46],
});

/** Keeps what the hands hold as it was while the trunk bends forwards by some degrees. */
const level = (pose: Pose, degrees: number): Pose => {
  const turns = Object.keys(pose).filter((name) => /^hand.*turn$/.test(name));
  return plus(pose, Object.fromEntries(turns.map((name) => [name, [-degrees, 0, 0] as const])));
};

/** Stands, and breathes. */
export function breathing(pose: Pose, seconds: number, depth: number): Clip {
  const full = plus(pose, {
    'hips.at': [0, -0.012 * depth, 0],
    chest: [-2.2 * depth, 0, 0],
    skull: [1.6 * depth, 0, 0],
    'hand_L.at': [0.01, 0.012 * depth, 0.01],
    'hand_R.at': [0.01, 0.018 * depth, 0.01],
  });
  return round({ 0: pose, [seconds * 0.45]: full, [seconds]: pose });
}

function lookingAround(pose: Pose): Clip {
  const left = plus(pose, { 'hips.at': [0.025, -0.006, 0], spine: [0, 4, -1], skull: [2, 26, 0] });
  const right = plus(pose, { 'hips.at': [-0.03, -0.01, 0], spine: [0, -5, 1], skull: [0, -24, 0] });
  return round({ 0: pose, 1: left, 1.9: left, 2.7: pose, 3.4: right, 4.3: right, 5: pose });
}

export const legOf = ({ height, build, thigh, shin, ankle }: HumanBody): Leg => ({
  length: thigh + shin,
  ankle,
  ball: 0.11 * build * (height / 1.72),
});

function striding(body: HumanBody, { moving }: Bearing, speed: number): Clip {
  const leg = legOf(body);
  const step: Step = { speed, length: roundOf(leg, speed, 0.6, 0.82), ground: 0.6, lift: 0.12, roll: 42 };
  return walking([{ end: 'foot', leg, left: 0, right: 0.5 }], step, (share) => {
    // the left leg is foremost when its foot comes down
    const swing = Math.cos((share - 0.02) * Math.PI * 2);
    const high = Math.cos((share - step.ground / 2) * Math.PI * 4);
    return plus(moving(swing * 0.45), {
      'hips.at': [wave(share - 0.05) * 0.012, -0.045 + high * 0.014, 0],
      hips: [2, swing * -7, wave(share) * 2.5],
      spine: [0, swing * 4, 0],
      chest: [0, swing * 6, 0],
      skull: [0, swing * -3, 0],
    });
  });
}

function running(body: HumanBody, { moving, pace }: Bearing): Clip {
  const leg = legOf(body);
  const length = roundOf(leg, pace, 0.36, 1);
  const step: Step = { speed: pace, length, ground: 0.36, lift: 0.34, ahead: -0.1, roll: 62 };
  return walking([{ end: 'foot', leg, left: 0, right: 0.5, beside: -0.025 }], step, (share) => {
    const swing = Math.cos((share - 0.02) * Math.PI * 2);
    const high = -Math.cos((share - step.ground / 2) * Math.PI * 4);
    return plus(level(moving(swing), 18), {
      'hips.at': [0, -0.075 + high * 0.032, 0],
      hips: [8, swing * -12, wave(share) * 4],
      spine: [4, swing * 8, 0],
      chest: [6, swing * 12, 0],
      skull: [-12, swing * -8, 0],
    });
  });
}

/** Legs astride, and the figure's foot point in the saddle. */
function inSaddle({ hips, height }: HumanBody, { riding }: Bearing): Record<string, Clip> {
  const seat: Pose = {
    ...riding,
    'root.at': [0, 0.1 - hips, 0],
    'foot_L.at': [0.2, -0.56, 0.38],
    'foot_R.at': [0.2, -0.56, 0.38],
    'foot_L.turn': [-4, 12, 0],
    'foot_R.turn': [-4, 12, 0],
    'foot_L.bends': [0.9, 0, 0],
    'foot_R.bends': [0.9, 0, 0],
  };
  const low = plus(seat, { spine: [2, 0, 0], chest: [2, 0, 0], skull: [-3, 0, 0] });
  const crouched = plus(level(seat, 26), {
    hips: [14, 0, 0],
    spine: [8, 0, 0],
    chest: [8, 0, 0],
    skull: [-26, 0, 0],
  });
  const bump = plus(crouched, { 'hips.at': [0, height * 0.014, 0], spine: [3, 0, 0], skull: [-2, 0, 0] });
  return {
    rideidle: round({ 0: seat, 1.1: low, 2.4: seat }, { offGround: true }),
    riderun: round(
      { 0: crouched, 0.12: bump, 0.3: crouched, 0.4: bump, 0.6: crouched },
      { offGround: true, speed: 6 },
    ),
  };
}

/** A leap is a `jump` up to its highest point, and `down` from there. */
function inAir(ready: Pose): Record<string, Clip> {
  const crouch = plus(level(ready, 30), {
    'hips.at': [0, -0.2, 0.02],
    hips: [16, 0, 0],
    spine: [10, 0, 0],
    chest: [8, 0, 0],
    skull: [-14, 0, 0],
  });
  const tucked: Pose = {
    ...plus(ready, { hips: [14, 0, 0], chest: [8, 0, 0], skull: [-12, 0, 0] }),
    'foot_L.at': [0.02, 0.46, 0.3],
    'foot_R.at': [0.04, 0.2, -0.34],
    'foot_L.turn': [12, 0, 0],
    'foot_R.turn': [58, 0, 0],
  };
  const reaching: Pose = {
    ...plus(ready, {
      hips: [-4, 0, 0],
      skull: [12, 0, 0],
      'hand_L.at': [0.12, 0.2, 0],
      'hand_R.at': [0.12, 0.2, 0],
    }),
    'foot_L.at': [0.06, 0.08, 0.18],
    'foot_R.at': [0.08, 0.14, -0.12],
    'foot_L.turn': [22, 0, 0],
    'foot_R.turn': [30, 0, 0],
  };
  const dash: Pose = {
    ...plus(level(ready, 44), {
      'hips.at': [0, -0.2, 0.08],
      hips: [26, 0, 0],
      spine: [10, 0, 0],
      chest: [10, 0, 0],
      skull: [-34, 0, 0],
    }),
    'foot_L.at': [0.02, 0.1, 0.42],
    'foot_R.at': [0.04, 0.14, -0.74],
    'foot_L.turn': [-4, 0, 0],
    'foot_R.turn': [64, 0, 0],
  };
  return {
    jump: once(
      { 0: crouch, 0.1: plus(ready, { 'hips.at': [0, 0.03, 0], hips: [8, 0, 0] }), 0.34: tucked },
      { offGround: true },
    ),
    down: once({ 0: tucked, 0.3: reaching, 0.48: crouch, 0.62: crouch, 0.95: ready }, { offGround: true }),
    sprint: once({ 0: ready, 0.09: dash, 0.5: plus(dash, { 'hips.at': [0, 0.02, 0] }) }),
  };
}

/** The knees give way, then the body falls on its back. */
function falling({ hips, thigh, shin }: HumanBody, { ready, fallen }: Bearing): Record<string, Clip> {
  const leg = thigh + shin;
  const down = 0.15 - hips;
  const hit = plus(ready, {
    'hips.at': [0, -0.03, -0.08],
    spine: [-12, 0, 0],
    chest: [-20, 10, 0],
    skull: [-26, 0, 0],
    'hand_L.at': [0.25, 0.25, -0.1],
    'hand_R.at': [0.25, 0.2, -0.1],
  });
  const sinking: Pose = {
    ...ready,
    'hips.at': [0.02, down * 0.5, -0.16],
    hips: [-16, 0, 0],
    spine: [14, 0, 0],
    chest: [12, 0, 0],
    skull: [24, 0, 8],
    'hand_L.at': [0.5, -0.6, 0.1],
    'hand_R.at': [0.5, -0.6, 0.1],
    'hand_L.grip': [0, 0, 0],
  };
  const lying: Pose = {
    ...ready,
    'hips.at': [0.03, down, -0.34],
    hips: [-84, 0, 0],
    spine: [-4, 0, 0],
    chest: [-4, 0, 0],
    skull: [-8, 34, 0],
    'foot_L.at': [0.14, 0.02, (leg * 0.7 - 0.34) / leg],
    'foot_R.at': [0.22, 0.01, (leg * 0.95 - 0.34) / leg],
    'foot_L.turn': [-34, 24, 0],
    'foot_R.turn': [-66, 40, 0],
    'hand_L.at': [0.82, -0.3, -0.12],
    'hand_R.at': [0.7, 0.42, -0.12],
    ...(ready['hand_L.turn'] && { 'hand_L.turn': [0, 100, 0] }),
    ...(ready['hand_R.turn'] && { 'hand_R.turn': [0, 70, 0] }),
    'hand_L.grip': [0, 0, 0],
    ...fallen,
  };
  const bounce = plus(lying, { 'hips.at': [0, 0.035, 0], chest: [8, 0, 0], skull: [12, 0, 0] });
  return {
    dead: once({ 0: ready, 0.07: hit, 0.36: sinking, 0.62: lying, 0.72: bounce, 0.84: lying, 1.1: lying }),
  };
}
