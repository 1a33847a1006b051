import type { Clip, Pose } from './Clip';
import { once, round } from './keys';
import { plus } from './poses';

const still: Pose = {};
const up: Pose = { 'body.at': [0, 0.07, 0], body: [2, 0, 2], pod_L: [6, 0, 0], pod_R: [6, 0, 0] };

/** Hangs in the air, and leans to where it flies. */
export const hovering = (): Record<string, Clip> => {
  const ahead: Pose = { 'body.at': [0, 0.02, 0], body: [18, 0, 0], pod_L: [24, 0, 0], pod_R: [24, 0, 0] };
  return {
    idle: round({ 0: still, 0.9: up, 1.8: still }),
    run: round(
      {
        0: ahead,
        0.4: plus(ahead, { 'body.at': [0, 0.05, 0], body: [3, 0, 4] }),
        0.8: ahead,
        1.2: plus(ahead, { 'body.at': [0, 0.05, 0], body: [3, 0, -4] }),
        1.6: ahead,
      },
      { speed: 4 },
    ),
  };
};

/** The same with weapons, until it falls; `height` is that of its middle. */
export function hunting(height: number): Record<string, Clip> {
  const aiming: Pose = {
    'body.at': [0, 0.06, -0.14],
    body: [-10, 0, 0],
    pod_L: [-8, 0, 0],
    pod_R: [-8, 0, 0],
  };
  const fired = plus(aiming, { 'body.at': [0, 0.02, -0.16], body: [-10, 0, 0] });
  const ahead = hovering();
  const down: Pose = {
    'body.at': [0.06, 0.3 - height, 0.1],
    body: [38, 20, 24],
    pod_L: [50, 0, 0],
    pod_R: [-30, 0, 0],
  };
  return {
    ...ahead,
    ...(ahead.run && { walk: ahead.run }),
    freeidle: round({
      0: still,
      1: up,
      1.7: { ...up, body: [4, 46, 0] },
      2.6: { ...up, body: [4, 46, 0] },
      3.6: { body: [4, -40, 0] },
      4.4: { body: [4, -40, 0] },
      5.2: still,
    }),
    attack: once({ 0: still, 0.2: aiming, 0.27: aiming, 0.3: fired, 0.42: aiming, 0.75: still }),
    skill: once({
      0: still,
      0.34: { 'body.at': [0, 0.3, 0], body: [-14, 180, 0], pod_L: [-40, 0, 0], pod_R: [-40, 0, 0] },
      0.42: { 'body.at': [0, 0.16, 0.1], body: [16, 360, 0] },
      0.8: { 'body.at': [0, 0.14, 0.06], body: [14, 360, 0] },
      1.15: { body: [0, 360, 0] },
    }),
    hardHit: once({
      0: still,
      0.07: { 'body.at': [0, 0.04, -0.24], body: [-28, 24, 16] },
      0.24: { 'body.at': [0, -0.06, -0.1], body: [12, -10, -8] },
      0.5: still,
    }),
    dead: once({
      0: still,
      0.1: { 'body.at': [0, 0.12, -0.12], body: [-26, 40, 20] },
      0.46: down,
      0.54: plus(down, { 'body.at': [0, 0.09, 0.04], body: [-8, 10, 0] }),
      0.64: plus(down, { body: [2, 12, 0] }),
      0.9: plus(down, { body: [2, 12, 0] }),
    }),
  };
}
