import { plane } from '../../kit/surfaces';
import type { Effect, Part } from './Effect';
import { breathes, emitter, glow, stays } from './emitters';
import { type TintName, tints } from './tints';

/** A vessel in stage units, and how many bubbles rise in it each second. */
interface Vessel {
  readonly tint: TintName;
  readonly width: number;
  readonly height: number;
  readonly bubbles: number;
}

/** Something that fills a vessel. The clip "fill" lifts it from below the vessel until it covers all of it. */
export function liquid({ tint, width, height, bubbles }: Vessel): Effect {
  const { full, deep } = tints[tint];
  const parts: Part[] = [
    { at: [0, (height - width) / 2 + 5, 0], parts: [waves(deep, width, 3.4)] },
    { at: [0, (height - width) / 2, 2], parts: [waves(full, width, -2.6)] },
    {
      at: [0, -height * 0.1, 3],
      emitter: emitter({
        tile: 'bubble',
        rate: bubbles,
        duration: 1,
        loop: true,
        delay: -1,
        shape: 'box',
        extent: [width * 0.4, height * 0.3, 1],
        speed: [14, 34],
        life: [0.8, 1.6],
        size: [
          [0, 4],
          [1, 13],
        ],
        tint: breathes(tint),
      }),
    },
  ];
  // the waves are as high as the vessel is wide
  const below = height - width;
  if (below > 0)
    parts.push({
      at: [0, -width / 2, 1],
      surface: plane(width, below + 2),
      emitter: glow(9, { tile: 'plain', face: 'mesh', size: stays(1), tint: [[0, full, 1]] }),
    });
  const lift = [
    [0, [0, -height - 8, 0]],
    [1, [0, 22, 0]],
  ] as const;
  return {
    animator: { state: 'fill' },
    clips: { fill: { moves: [{ part: 'level', what: 'at', keys: lift }] } },
    parts: [{ name: 'level', parts }],
  };
}

/** Moves on by one wave in some seconds, to the right or, when they are negative, to the left. */
function waves(color: string, length: number, seconds: number): Part {
  const time = Math.abs(seconds);
  const way = Math.sign(seconds);
  return {
    at: [(-way * length) / 2, 0, 0],
    // what rises there goes sideways here
    turn: [0, 0, -90 * way],
    emitter: emitter({
      tile: 'surf',
      burst: 1,
      loop: true,
      duration: time,
      life: [time, time],
      shape: 'cone',
      extent: [0, 1, 0],
      speed: [length / time, length / time],
      size: stays(length),
      tint: [[0, color, 1]],
    }),
  };
}
