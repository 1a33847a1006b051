import type { Effect, Part } from './Effect';
import { breathes, emitter, lasting, stays } from './emitters';
import type { TintName } from './tints';

/** Light around something valuable; it goes on until it is taken away. */
export function halo({
  tint,
  radius,
  motes,
  light = 0.75,
  rays = false,
}: {
  tint: TintName;
  radius: number;
  /** Lights that rise from its edge, each second. */
  motes: number;
  /** Less of it leaves a picture below to be seen. */
  light?: number;
  rays?: boolean;
}): Effect {
  const parts: Part[] = [
    { emitter: lasting(2, { tile: 'haze', size: stays(radius * 2.9) }, tint, light) },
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
