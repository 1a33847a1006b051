import type { Effect, Part } from './Effect';
import { breathes, emitter, glow, lasting, stays } from './emitters';
import { plane } from './surfaces';
import { type TintName, tints } from './tints';

/** Light around something valuable; it goes on until it is taken away. */
export function halo({
  tint,
  radius,
  motes,
  rays = false,
}: {
  tint: TintName;
  radius: number;
  /** Lights that rise from its edge, each second. */
  motes: number;
  rays?: boolean;
}): Effect {
  const parts: Part[] = [
    { emitter: lasting(2, { tile: 'haze', size: stays(radius * 2.9) }, tint, 0.75) },
    {
      emitter: emitter({
        tile: 'glint',
        rate: motes,
        duration: 1,
        loop: true,
        delay: -1,
        shape: 'ball',
        extent: [radius, radius, 1],
        speed: [4, 16],
        gravity: -14,
        turn: [-60, 60],
        life: [0.7, 1.3],
        size: [
          [0, 0],
          [0.4, radius * 0.5],
          [1, 0],
        ],
        tint: breathes(tint),
      }),
    },
  ];
  if (rays)
    parts.unshift({
      emitter: lasting(8, { tile: 'rays', size: stays(radius * 3.4), turn: [24, 24] }, tint, 0.7),
    });
  return { parts };
}

/** Something that fills a vessel. The clip "fill" lifts it from below the vessel until it covers all of it. */
export function liquid({
  tint,
  width,
  height,
  bubbles,
}: {
  tint: TintName;
  width: number;
  height: number;
  bubbles: number;
}): Effect {
  const { full, deep } = tints[tint];
  /** Height of the picture with the waves, and what one of them is long. */
  const tall = width;
  const wave = tall;
  const surface = (color: string, seconds: number, shift: number, lift: number, front: number): Part => ({
    at: [shift, height / 2 - tall / 2 + lift, front],
    // what rises there goes sideways here
    turn: [0, 0, seconds > 0 ? -90 : 90],
    emitter: emitter({
      tile: 'surf',
      burst: 1,
      loop: true,
      duration: Math.abs(seconds),
      life: [Math.abs(seconds), Math.abs(seconds)],
      shape: 'cone',
      extent: [0, 1, 0],
      speed: [wave / Math.abs(seconds), wave / Math.abs(seconds)],
      size: stays(tall),
      tint: [[0, color, 1]],
    }),
  });
  return {
    animator: { state: 'fill' },
    clips: {
      fill: {
        moves: [
          {
            part: 'level',
            what: 'at',
            keys: [
              [0, [0, -height - 8, 0]],
              [1, [0, 22, 0]],
            ],
          },
        ],
      },
    },
    parts: [
      {
        name: 'level',
        parts: [
          surface(deep, 3.4, -wave / 2, 5, 0),
          surface(full, -2.6, wave / 2, 0, 2),
          // what is deeper than the pictures with the waves
          ...(height > tall
            ? [
                {
                  at: [0, (height - tall) / 2 - height / 2, 1] as const,
                  surface: plane(width, height - tall + 2),
                  emitter: glow(9, { tile: 'plain', face: 'mesh', size: stays(1), tint: [[0, full, 1]] }),
                },
              ]
            : []),
          {
            at: [0, -height * 0.1, 3],
            emitter: emitter({
              tile: 'bubble',
              rate: bubbles,
              duration: 1,
              loop: true,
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
        ],
      },
    ],
  };
}
