import type { Paint } from '../kit/paint';
import { type Knot, tube } from '../kit/solids';
import { type Effect, effects, type Part } from './kit/Effect';
import { breathes, emitter, lasting, stays } from './kit/emitters';
import { pillar } from './kit/ground';
import { joined } from './kit/join';
import { rising } from './kit/lights';
import type { TintName } from './kit/tints';

/** The threads and the light of each class, by its id. */
const lights: readonly (readonly [Paint, TintName])[] = [
  ['glowCyan', 'blue'],
  ['glowRed', 'red'],
  ['glowGreen', 'green'],
  ['glowCyan', 'violet'],
  ['glowAmber', 'amber'],
];

/** A thread that winds up around the hero, half a turn behind the other one. */
function thread(paint: Paint, top: number, side: 0 | 1) {
  const knots = Array.from({ length: 25 }, (_, i): Knot => {
    const share = i / 24;
    const angle = (share * 1.25 + side / 2) * Math.PI * 2;
    const radius = 0.54 - 0.12 * share;
    // thin at both ends
    const width = 0.005 + 0.017 * Math.sin(share * Math.PI);
    return [Math.sin(angle) * radius, 0.1 + share * top, Math.cos(angle) * radius, width];
  });
  return tube(paint, knots, 4);
}

/** How strongly genes show: a thread around the legs, then around the body, at last two over a ring of light. */
function glow([paint, tint]: (typeof lights)[number], strength: 1 | 2 | 3): Effect {
  const threads = [thread(paint, strength === 1 ? 0.8 : 1.6, 0)];
  if (strength === 3) threads.push(thread(paint, 1.6, 1));
  const parts: Part[] = [
    { name: 'threads', solids: threads },
    {
      emitter: emitter({
        tile: 'glint',
        rate: 3 * strength,
        duration: 1,
        loop: true,
        delay: -1,
        shape: 'cone',
        extent: [0.5, 1, 0.5],
        speed: [0.4, 0.9],
        life: [0.9, 1.5],
        size: [
          [0, 0],
          [0.3, 0.2 + 0.04 * strength],
          [1, 0],
        ],
        tint: breathes(tint),
      }),
    },
  ];
  if (strength === 3) {
    parts.push({
      at: [0, 0.04, 0],
      emitter: lasting(6, { tile: 'wave', face: 'ground', turn: [30, 30], size: stays(1.7) }, tint, 0.5),
    });
  }
  const keys = [0, 90, 180, 270, 360].map((yaw) => [yaw / 120, [0, yaw, 0]] as const);
  return { clips: { turn: { loop: true, moves: [{ part: 'threads', what: 'turn', keys }] } }, parts };
}

/** Glows of the first, fourth and seventh gene: "fx_gene_" with the class and the strength. */
effects(
  Object.fromEntries(
    lights.flatMap((light, i) =>
      ([1, 2, 3] as const).map((strength) => [`fx_gene_${i + 1}_${strength}`, glow(light, strength)]),
    ),
  ),
);

effects({
  /** The hero is shown off: the light that his new strength gives off at that moment. */
  fx_gene_wake: joined(
    pillar({ tint: 'energy', radius: 0.9, height: 3.4, ms: 1600 }),
    rising({ tint: 'energy', tile: 'glint', radius: 0.6, ms: 2200, count: 9, size: 0.4 }),
  ),
  /** Where he stands then. */
  fx_gene_ground: {
    parts: [
      {
        at: [0, 0.02, 0],
        emitter: lasting(
          9,
          { tile: 'dial', face: 'ground', turn: [18, 18], size: stays(4.2) },
          'energy',
          0.8,
        ),
      },
      {
        at: [0, 0.01, 0],
        emitter: lasting(4, { tile: 'haze', face: 'ground', size: stays(6) }, 'energy', 0.7),
      },
      { at: [0, 1.4, -2.2], emitter: lasting(5, { tile: 'haze', size: stays(6.5) }, 'energy', 0.5) },
    ],
  },
});
