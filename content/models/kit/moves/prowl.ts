import type { BeastBody } from '../rigs/beast';
import type { Clip, Pose } from './Clip';
import { roundOf, type Step, type Walker, walking } from './gait';
import { once, round, wave } from './keys';
import { plus } from './poses';

const ready: Pose = {
  'spine.at': [0, -0.05, 0],
  chest: [6, 0, 0],
  neck: [14, 0, 0],
  skull: [-14, 0, 0],
  jaw: [14, 0, 0],
  'foot1_L.at': [0.12, 0, 0.12],
  'foot1_R.at': [0.12, 0, -0.08],
  'foot2_L.at': [0.08, 0, -0.1],
  'foot2_R.at': [0.08, 0, 0.1],
};

/** On four legs: low, patient, then very fast. */
export function prowl(body: BeastBody, pace: number): Record<string, Clip> {
  const { height, length } = body;
  const breath = plus(ready, {
    'spine.at': [0, -height * 0.02, 0],
    chest: [-2, 0, 0],
    neck: [2, 0, 0],
    skull: [2, 0, 0],
    jaw: [5, 0, 0],
  });
  const sniff = plus(breath, { neck: [6, 14, 0], skull: [-2, 12, 6] });
  const gathered = plus(ready, {
    'spine.at': [0, -height * 0.2, -length * 0.22],
    chest: [10, 0, 0],
    neck: [-10, 0, 0],
    skull: [-12, 0, 0],
    jaw: [14, 0, 0],
  });
  const leapt: Pose = {
    ...plus(ready, {
      'spine.at': [0, height * 0.08, length * 0.42],
      spine: [-10, 0, 0],
      chest: [-6, 0, 0],
      neck: [4, 0, 0],
      skull: [-10, 0, 0],
      jaw: [36, 0, 0],
    }),
    'foot1_L.at': [0.16, 0.42, 0.8],
    'foot1_R.at': [0.16, 0.34, 0.62],
    'foot1_L.turn': [-30, 0, 0],
    'foot1_R.turn': [-20, 0, 0],
  };
  const bitten: Pose = {
    ...leapt,
    'spine.at': [0, -height * 0.06, length * 0.36],
    spine: [4, 0, 0],
    neck: [22, 0, 0],
    skull: [8, 0, 0],
    jaw: [-4, 0, 0],
    'foot1_L.at': [0.14, 0, 0.62],
    'foot1_R.at': [0.14, 0, 0.5],
    'foot1_L.turn': [0, 0, 0],
    'foot1_R.turn': [0, 0, 0],
  };
  const howling = plus(ready, {
    'spine.at': [0, 0, -length * 0.08],
    spine: [-6, 0, 0],
    chest: [-8, 0, 0],
    neck: [-26, 0, 0],
    skull: [-26, 0, 0],
    jaw: [34, 0, 0],
  });
  return {
    idle: round({ 0: ready, 0.8: breath, 1.6: ready }),
    freeidle: round({ 0: ready, 0.8: breath, 1.6: ready, 2.3: sniff, 2.9: sniff, 3.6: ready }),
    walk: stepping(body, pace * 0.35),
    run: galloping(body, pace),
    attack: once({ 0: ready, 0.16: gathered, 0.27: leapt, 0.34: bitten, 0.42: bitten, 0.8: ready }),
    skill: once({
      0: ready,
      0.24: gathered,
      0.4: howling,
      0.85: plus(howling, { skull: [4, 0, 0] }),
      1.2: ready,
    }),
    hardHit: once({
      0: ready,
      0.06: plus(ready, {
        'spine.at': [0, 0, -0.08],
        spine: [0, 10, 8],
        neck: [-16, 26, 0],
        jaw: [20, 0, 0],
      }),
      0.2: plus(ready, { 'spine.at': [0, -0.08, -0.06], neck: [14, 6, 0] }),
      0.46: ready,
    }),
    dead: once({
      0: ready,
      0.08: plus(ready, { 'spine.at': [0, 0.02, -0.1], neck: [-24, 10, 0], jaw: [24, 0, 0] }),
      0.34: {
        ...plus(ready, { 'spine.at': [0.05, -height * 0.34, -0.1], spine: [0, 0, 34], neck: [14, 0, 0] }),
        'foot1_R.at': [-0.4, 0.06, 0.3],
        'foot2_R.at': [-0.5, 0.06, -0.2],
      },
      0.56: fallen(body),
      0.64: plus(fallen(body), { 'spine.at': [0, 0.03, 0], neck: [-6, 0, 0] }),
      0.76: fallen(body),
      1: fallen(body),
    }),
  };
}

/** On its side, legs stretched out. */
const fallen = ({ height, build }: BeastBody): Pose => ({
  'spine.at': [-0.1, 0.17 * build - height * 0.86, -0.06],
  spine: [0, 0, 86],
  neck: [10, 0, 0],
  skull: [14, 0, 0],
  jaw: [22, 0, 0],
  'foot1_L.at': [1, 0.42, 0.3],
  'foot1_R.at': [-1.1, 0.02, 0.1],
  'foot2_L.at': [1.1, 0.1, -0.1],
  'foot2_R.at': [-1.2, -0.3, -0.35],
});

const legs = (
  { fore, hind }: BeastBody,
  [a, b, c, d]: readonly [number, number, number, number],
): Walker[] => [
  { end: 'foot1', leg: fore, left: a, right: b },
  { end: 'foot2', leg: hind, left: c, right: d },
];

function stepping(body: BeastBody, speed: number): Clip {
  const step: Step = {
    speed,
    length: roundOf(body.hind, speed, 0.64, 0.7),
    ground: 0.64,
    lift: 0.16,
    roll: 26,
  };
  return walking(legs(body, [0.75, 0.25, 0, 0.5]), step, (share) => ({
    'spine.at': [0, -0.05 + wave(share * 2) * 0.008, 0],
    spine: [0, wave(share) * 3, wave(share + 0.1) * 2],
    chest: [4, wave(share) * -4, 0],
    hips: [0, wave(share) * 4, 0],
    neck: [4 + wave(share * 2 + 0.2) * 3, 0, 0],
    jaw: [8, 0, 0],
  }));
}

/** The back bends and stretches; both hind legs push almost together. */
function galloping(body: BeastBody, speed: number): Clip {
  const ground = 0.3;
  const step: Step = { speed, length: roundOf(body.hind, speed, ground, 0.92), ground, lift: 0.42, roll: 40 };
  return walking(legs(body, [0.42, 0.54, 0, 0.1]), step, (share) => {
    const fold = wave(share + 0.12);
    return {
      'spine.at': [0, -0.06 - wave(share * 1 - 0.02) * body.height * 0.05, 0],
      spine: [wave(share + 0.3) * 6, 0, 0],
      hips: [fold * -12, 0, 0],
      chest: [fold * 10, 0, 0],
      neck: [-6 - fold * 8, 0, 0],
      skull: [4 + fold * 4, 0, 0],
      jaw: [14, 0, 0],
    };
  });
}
