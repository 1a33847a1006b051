import {
  at,
  block,
  group,
  lying,
  on,
  type Point,
  pair,
  type Solid,
  sized,
  slab,
  tube,
  turned,
} from '../../../kit/solids';
import type { Colors } from './Wearer';

/** A pack with a handle, by which its wearer can be dragged out. */
const pack = ({ main, second, trim, glow }: Colors): Solid =>
  group(
    at([0, -0.02, -0.03], block(second, [0.34, 0.42, 0.14], 0.035)),
    at([0, 0.02, -0.12], block(main, [0.24, 0.28, 0.08], 0.03)),
    at([0, 0.02, -0.165], block(glow, [0.05, 0.16, 0.02], 0)),
    pair(at([0.12, -0.2, -0.06], block(trim, [0.07, 0.16, 0.1], 0.015))),
    tube(
      trim,
      [
        [-0.08, 0.17, -0.06, 0.035],
        [-0.06, 0.25, -0.08, 0.035],
        [0.06, 0.25, -0.08, 0.035],
        [0.08, 0.17, -0.06, 0.035],
      ],
      5,
    ),
  );

/** The second pair of arms of an engineer: they reach over the shoulders and end in claws. */
export function liftingArms(colors: Colors, joints: Readonly<Record<'wing' | 'tip' | 'claw', Point>>): Solid {
  const { main, second, trim, glow } = colors;
  const { wing, tip, claw } = joints;
  const reach = (from: Point, to: Point): Point => [to[0] - from[0], to[1] - from[1], to[2] - from[2]];
  const upper = reach(wing, tip);
  const lower = reach(tip, claw);
  const along = ([x, y, z]: Point, share: number, width: number) =>
    [x * share, y * share, z * share, width] as const;
  const finger = (turn: number): Solid =>
    turned(
      [0, turn, 0],
      tube(
        trim,
        [
          [0, -0.04, 0.03, 0.07],
          [0, -0.14, 0.13, 0.06],
          [0, -0.3, 0.05, 0.015],
        ],
        5,
      ),
    );
  return group(
    on('root', pack(colors)),
    pair(
      on(
        'wing_L',
        block(second, [0.14, 0.14, 0.14], 0.03),
        tube(
          main,
          [
            along(upper, 0.08, 0.1),
            along(upper, 0.24, 0.17),
            along(upper, 0.8, 0.15),
            along(upper, 0.96, 0.1),
          ],
          6,
        ),
        at([-0.05, 0.1, -0.02], tube('chrome', [along(upper, 0.1, 0.04), along(upper, 0.8, 0.035)], 5)),
      ),
      on(
        'tip_L',
        turned([0, 0, 90], block(second, [0.18, 0.15, 0.18], 0.04)),
        at([0.085, 0, 0], block(glow, [0.02, 0.08, 0.08], 0)),
        tube(
          main,
          [along(lower, 0.1, 0.1), along(lower, 0.3, 0.2), along(lower, 0.72, 0.16), along(lower, 0.94, 0.1)],
          6,
        ),
        at([lower[0] * 0.5, lower[1] * 0.5, lower[2] * 0.5], block(trim, [0.22, 0.06, 0.2], 0)),
      ),
      on('claw_L', block(second, [0.14, 0.1, 0.14], 0.025), ...[0, 120, 240].map(finger)),
    ),
  );
}

/** How far the plates of the ring are from its middle, and how many there were. */
const ring = { radius: 0.56, plates: 12 };

/** What is left of a ring that broke: plates on a rail around the wearer's shoulders, and one that is missing. */
export function brokenRing(colors: Colors, [x, y, z]: Point): Solid {
  const { main, second, trim, glow } = colors;
  const step = 360 / ring.plates;
  const plate = (i: number): Solid => {
    const long = i % 3 === 1;
    return turned(
      [0, 0, -(i + 0.5) * step],
      at(
        [0, ring.radius, 0],
        slab(
          main,
          [
            [-0.115, -0.06],
            [0.115, -0.06],
            [0.155, 0.1],
            ...(long
              ? ([
                  [0.06, 0.26],
                  [-0.06, 0.26],
                ] as const)
              : []),
            [-0.155, 0.1],
          ],
          0.08,
          0.02,
        ),
        at(
          [0, long ? 0.08 : 0.02, 0],
          block(long ? glow : trim, [long ? 0.05 : 0.16, long ? 0.16 : 0.03, 0.1], 0),
        ),
      ),
    );
  };
  const half = (from: number, missing?: number): Solid => {
    const rail = Array.from({ length: 7 }, (_, i) => {
      const angle = ((i + from) * step * Math.PI) / 180;
      const radius = ring.radius - 0.07;
      return [Math.sin(angle) * radius, Math.cos(angle) * radius, 0, 0.07] as const;
    });
    const plates = Array.from({ length: ring.plates / 2 }, (_, i) => i + from).filter((i) => i !== missing);
    return at([from ? x : -x, 0, 0], turned([-12, 0, 0], tube(second, rail, 5), ...plates.map(plate)));
  };
  return group(
    on(
      'root',
      pack(colors),
      // struts, and engines below
      pair(
        tube(
          second,
          [
            [0.08, 0.08, -0.08, 0.07],
            [0.18, y + 0.1, z - 0.02, 0.05],
            [0.32, y + 0.12, z - 0.03, 0.05],
          ],
          5,
        ),
        at(
          [0.17, -0.28, -0.12],
          turned(
            [-78, 0, 0],
            lying(
              [glow, second, main],
              [
                [-0.2, 0.09, 0.09],
                [-0.17, 0.15, 0.15],
                [0.06, 0.12, 0.12],
                [0.14, 0.06, 0.06],
              ],
              'six',
            ),
          ),
        ),
      ),
    ),
    on('wing_L', sized(0.7, half(0))),
    on('wing_R', sized(0.7, half(ring.plates / 2, 10))),
  );
}
