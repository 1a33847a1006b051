import { type CrawlerBody, pairsOfLegs } from '../rigs/crawler';
import type { Clip, Pose } from './Clip';
import { roundOf, type Step, type Walker, walking } from './gait';
import { once, round, wave } from './keys';
import { plus } from './poses';

const ready: Pose = {
  'body.at': [0, -0.02, 0],
  arm_L: [-6, 14, 0],
  arm_R: [-6, 14, 0],
  claw_L: [0, -26, 0],
  claw_R: [0, -26, 0],
};

/** On six legs, with two claws and a sting. */
export function scuttle(body: CrawlerBody, pace: number): Record<string, Clip> {
  const { height, length } = body;
  const swaying = plus(ready, {
    'body.at': [0, -height * 0.05, 0],
    tail1: [4, 0, 0],
    tail2: [5, 4, 0],
    tail3: [4, 4, 0],
    arm_L: [-8, 6, 0],
    claw_R: [0, 12, 0],
  });
  const snapping = plus(ready, {
    claw_L: [0, 30, 0],
    claw_R: [0, 30, 0],
    arm_L: [-8, 0, 0],
    arm_R: [-8, 0, 0],
  });
  const cocked = plus(ready, {
    'body.at': [0, -height * 0.16, -length * 0.16],
    body: [-8, 0, 0],
    tail1: [-14, 0, 0],
    tail2: [-16, 0, 0],
    tail3: [-18, 0, 0],
    arm_L: [-16, 30, 0],
    arm_R: [-16, 30, 0],
  });
  const stung = plus(ready, {
    'body.at': [0, height * 0.1, length * 0.3],
    body: [10, 0, 0],
    tail1: [38, 0, 0],
    tail2: [8, 0, 0],
    tail3: [-16, 0, 0],
    tail4: [-26, 0, 0],
    arm_L: [10, -20, 0],
    arm_R: [10, -20, 0],
    claw_L: [0, 20, 0],
    claw_R: [0, 20, 0],
  });
  const reared = plus(ready, {
    'body.at': [0, height * 0.24, -length * 0.06],
    body: [-26, 0, 0],
    arm_L: [-40, 34, 0],
    arm_R: [-40, 34, 0],
    claw_L: [-10, -10, 0],
    claw_R: [-10, -10, 0],
    tail1: [10, 0, 0],
  });
  const flat: Pose = {
    'body.at': [0.02, -height * 0.44, 0],
    body: [4, 0, 8],
    arm_L: [0, 34, 0],
    arm_R: [-2, 24, 0],
    tail1: [-74, 8, 0],
    tail2: [-34, 16, 0],
    tail3: [-54, 12, 0],
    tail4: [-40, 0, 0],
    'foot1_L.at': [0.3, 0.02, 0.1],
    'foot1_R.at': [0.36, 0.04, 0.16],
    'foot2_L.at': [0.4, 0.02, 0],
    'foot2_R.at': [0.34, 0.1, -0.1],
    'foot3_L.at': [0.3, 0.02, -0.2],
    'foot3_R.at': [0.36, 0.02, -0.1],
  };
  return {
    idle: round({ 0: ready, 1.1: swaying, 2.2: ready }),
    freeidle: round({
      0: ready,
      1.4: swaying,
      2.8: ready,
      3.3: snapping,
      3.5: ready,
      3.7: snapping,
      4.4: ready,
    }),
    walk: hurrying(body, pace * 0.4),
    run: hurrying(body, pace),
    attack: once({ 0: ready, 0.18: cocked, 0.29: stung, 0.38: stung, 0.8: ready }),
    skill: once({
      0: ready,
      0.2: cocked,
      0.38: reared,
      0.7: plus(reared, { claw_L: [0, 40, 0], claw_R: [0, 40, 0] }),
      1.15: ready,
    }),
    hardHit: once({
      0: ready,
      0.06: plus(ready, {
        'body.at': [0, 0.04, -0.12],
        body: [-16, 12, 8],
        tail1: [-12, 0, 0],
        tail2: [-14, 0, 0],
      }),
      0.2: plus(ready, { 'body.at': [0, -height * 0.2, -0.06], body: [6, 4, 0] }),
      0.46: ready,
    }),
    dead: once({
      0: ready,
      0.1: plus(ready, { 'body.at': [0, 0.08, -0.1], body: [-18, 0, 14] }),
      0.42: flat,
      0.5: plus(flat, { 'body.at': [0, 0.03, 0] }),
      0.6: flat,
      0.9: flat,
    }),
  };
}

/** Three feet are on the ground at any time. */
function hurrying(body: CrawlerBody, speed: number): Clip {
  const { leg, height } = body;
  const step: Step = { speed, length: roundOf(leg, speed, 0.55, 0.5), ground: 0.55, lift: 0.16, roll: 0 };
  const walkers = pairsOfLegs.map(
    ({ end }, i): Walker => ({ end, leg, left: (i % 2) / 2, right: ((i + 1) % 2) / 2 }),
  );
  return walking(walkers, step, (share) =>
    plus(ready, {
      'body.at': [0, wave(share * 2) * height * 0.03, 0],
      body: [2, wave(share) * 3, wave(share) * 2],
      tail1: [-6, wave(share + 0.2) * 4, 0],
      tail2: [-6, wave(share + 0.3) * 5, 0],
      tail3: [-4, wave(share + 0.4) * 6, 0],
      arm_L: [wave(share) * 5, 0, 0],
      arm_R: [wave(share) * -5, 0, 0],
    }),
  );
}
