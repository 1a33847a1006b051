import { sharesOf } from '../../kit/paint';
import { coat } from '../../kit/panes';
import { dome } from '../../kit/surfaces';
import type { Effect } from './Effect';
import { breathes, emitter, lasting, opens, stays } from './emitters';
import type { TileName } from './tiles';
import { type TintName, tints } from './tints';

/** Light at the feet of someone who is stronger than usual. It goes on until it is taken away. */
export const aura = ({ tint, radius }: { tint: TintName; radius: number }): Effect => ({
  parts: [
    {
      at: [0, 0.04, 0],
      emitter: lasting(
        8,
        { tile: 'dial', face: 'ground', turn: [40, 40], size: stays(radius * 2) },
        tint,
        0.9,
      ),
    },
    {
      at: [0, 0.03, 0],
      emitter: lasting(2, { tile: 'haze', face: 'ground', size: stays(radius * 2.4) }, tint, 0.55),
    },
    {
      emitter: emitter({
        tile: 'spark',
        rate: 14,
        duration: 1,
        loop: true,
        delay: -1,
        face: 'motion',
        shape: 'cone',
        extent: [radius, 1, radius],
        speed: [0.9, 1.9],
        life: [0.6, 1.1],
        size: stays(0.26),
        tint: breathes(tint),
      }),
    },
  ],
});

/** Gas or smoke that hangs in the air; it goes on until it is taken away. */
export const cloud = ({ tint, radius }: { tint: TintName; radius: number }): Effect => ({
  parts: [
    {
      at: [0, radius * 0.3, 0],
      emitter: emitter({
        tile: 'smoke',
        rate: 7,
        duration: 1,
        loop: true,
        delay: -1,
        shape: 'disc',
        extent: [radius * 0.7, radius * 0.15, radius * 0.7],
        speed: [0.1, 0.4],
        turn: [-25, 25],
        life: [1.2, 2],
        size: opens(radius, 0.4),
        tint: [
          [0, tints[tint].full, 0],
          [0.25, tints[tint].full, 0.6],
          [1, tints[tint].deep, 0],
        ],
      }),
    },
    {
      at: [0, 0.04, 0],
      emitter: lasting(3, { tile: 'haze', face: 'ground', size: stays(radius * 2.6) }, tint, 0.6),
    },
  ],
});

/** A dome of cells around someone; it goes on until it is taken away. */
export const shield = ({ tint, radius }: { tint: TintName; radius: number }): Effect => ({
  parts: [
    {
      surface: dome(radius * 0.98, radius * 1.57),
      material: coat('AlphaBlend_Fresnel', { _Color: [...sharesOf(tints[tint].full), 0.45], _RimPower: 3 }),
    },
    {
      surface: dome(radius, radius * 1.6, 4),
      emitter: lasting(2.4, { tile: 'cells', face: 'mesh', size: stays(1), blend: 'add' }, tint, 0.2),
    },
    {
      at: [0, 0.04, 0],
      emitter: lasting(3, { tile: 'wave', face: 'ground', size: stays(radius * 2.2) }, tint, 0.7),
    },
  ],
});

/** Many small lights that whirl around; it goes on until it is taken away. */
export const swarm = ({ tint, radius }: { tint: TintName; radius: number }): Effect => ({
  parts: [
    {
      emitter: emitter({
        tile: 'glint',
        rate: 26,
        duration: 1,
        loop: true,
        delay: -1,
        shape: 'ball',
        extent: [radius, radius * 0.8, radius],
        speed: [-0.7, 0.7],
        turn: [-200, 200],
        life: [0.5, 0.9],
        size: [
          [0, 0],
          [0.4, 0.4],
          [1, 0],
        ],
        tint: breathes(tint),
      }),
    },
  ],
});

/** Flames that lick up a body; they go on until they are taken away. */
export const blaze = ({ tint, radius }: { tint: TintName; radius: number }): Effect => ({
  parts: [
    {
      emitter: emitter({
        tile: 'flame',
        rate: 14,
        duration: 1,
        loop: true,
        delay: -1,
        shape: 'ball',
        extent: [radius, radius * 1.2, radius],
        speed: [0, 0.2],
        gravity: -1.4,
        life: [0.45, 0.7],
        size: [
          [0, 0.2],
          [0.3, radius * 1.3],
          [1, radius * 0.6],
        ],
        tint: breathes(tint),
      }),
    },
  ],
});

/** Ice that holds the feet; it stays until it is taken away. */
export const frozen = ({ tint, radius }: { tint: TintName; radius: number }): Effect => ({
  parts: [
    {
      surface: dome(radius, radius * 2.4, 6),
      emitter: lasting(3, { tile: 'cells', face: 'mesh', size: stays(1), blend: 'add' }, tint, 0.5),
    },
    {
      at: [0, 0.04, 0],
      emitter: lasting(3, { tile: 'cracks', face: 'ground', size: stays(radius * 3) }, tint),
    },
  ],
});

/** Signs of health that rise; they go on until they are taken away. */
export const sprouting = ({ tint, radius }: { tint: TintName; radius: number }): Effect => ({
  parts: [
    {
      at: [0, 0.2, 0],
      emitter: emitter({
        tile: 'plus',
        rate: 5,
        duration: 1,
        loop: true,
        delay: -1,
        shape: 'cone',
        extent: [radius, 1, radius],
        speed: [0.9, 1.6],
        life: [0.8, 1.2],
        size: stays(0.26),
        tint: breathes(tint),
      }),
    },
  ],
});

/** Rings on the ground that close around the feet; they go on until they are taken away. */
export const closing = ({ tint, radius }: { tint: TintName; radius: number }): Effect => ({
  parts: [
    {
      at: [0, 0.04, 0],
      emitter: emitter({
        tile: 'wave',
        face: 'ground',
        rate: 2.5,
        duration: 1,
        loop: true,
        delay: -1,
        life: [0.8, 0.8],
        size: [
          [0, radius * 2.6],
          [1, radius * 0.9],
        ],
        tint: breathes(tint),
      }),
    },
  ],
});

/** A sign that hangs over a head until it is taken away. */
export const sign = ({ tint, tile }: { tint: TintName; tile: TileName }): Effect => ({
  parts: [
    {
      at: [0, 0.3, 0],
      emitter: lasting(
        1.6,
        {
          tile,
          size: [
            [0, 0.5],
            [0.5, 0.6],
            [1, 0.5],
          ],
        },
        tint,
      ),
    },
  ],
});
