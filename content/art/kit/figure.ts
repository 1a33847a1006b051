import type { Drawing } from './Drawing';
import { drawing } from './shapes';

/** A joint: its place and how thick the body is there. Feet stand on y = 0, up is negative. */
export type Joint = readonly [x: number, y: number, width: number];

/** Lighter (above 0) or darker (below 0) by a share. */
export function shade(color: string, amount: number): string {
  const target = amount > 0 ? [255, 226, 190] : [10, 16, 28];
  const parts = [1, 3, 5].map((at, i) => {
    const value = Number.parseInt(color.slice(at, at + 2), 16);
    return Math.round(value + ((target[i] ?? 0) - value) * Math.abs(amount))
      .toString(16)
      .padStart(2, '0');
  });
  return `#${parts.join('')}`;
}

/** An even face; points as SVG writes them, "x,y x,y x,y". */
export function facet(points: string, color: string): string {
  return `<polygon points="${points}" fill="${color}"/>`;
}

/** A piece of the body from joint to joint, lit from the left: one bright and one dark side along its length. */
export function limb(from: Joint, to: Joint, color: string, ridge = 0.45): string {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
  const across = [(from[1] - to[1]) / length, (to[0] - from[0]) / length] as const;
  const at = ([x, y, width]: Joint, share: number) => {
    const offset = width * (share - 0.5);
    return `${(x + across[0] * offset).toFixed(1)},${(y + across[1] * offset).toFixed(1)}`;
  };
  const [first, second] = across[0] >= 0 ? [0.14, -0.3] : [-0.3, 0.14];
  return (
    facet(`${at(from, 0)} ${at(from, ridge)} ${at(to, ridge)} ${at(to, 0)}`, shade(color, first)) +
    facet(`${at(from, ridge)} ${at(from, 1)} ${at(to, 1)} ${at(to, ridge)}`, shade(color, second))
  );
}

export const skin = '#dcb891';
export const leather = '#40372f';

/** Colours and breadth of a figure. */
export interface Build {
  readonly armor: string;
  readonly cloth: string;
  /** 1 is slim. */
  readonly bulk: number;
  /** Skin where it shows; a human's when not given. */
  readonly flesh?: string;
  /** Clasp of the belt; none on monsters. */
  readonly clasp?: string;
}

/** Legs, belt and chest. */
export function trunk({ armor, cloth, bulk, flesh = skin, clasp }: Build): string {
  const w = (width: number) => width * bulk;
  const leg = (side: 1 | -1) =>
    limb([side * w(24), -262, w(50)], [side * w(38), -136, w(36)], cloth) +
    limb([side * w(38), -140, w(42)], [side * w(44), -34, w(30)], armor) +
    limb([side * w(38), -162, w(36)], [side * w(39), -126, w(44)], shade(armor, 0.16)) +
    limb([side * w(44), -44, w(34)], [side * w(48), 0, w(54)], leather);
  return (
    leg(1) +
    leg(-1) +
    limb([0, -340, w(80)], [0, -262, w(92)], cloth) +
    limb([0, -282, w(94)], [0, -252, w(98)], leather) +
    (clasp ? facet('-11,-282 11,-282 11,-256 -11,-256', clasp) : '') +
    limb([0, -436, w(128)], [0, -322, w(84)], armor) +
    facet(`${-w(46)},-430 ${w(46)},-430 ${w(18)},-372 ${-w(18)},-372`, shade(armor, 0.22)) +
    limb([0, -456, 34], [0, -428, 44], shade(flesh, -0.25))
  );
}

export function arm(
  shoulder: Joint,
  elbow: Joint,
  hand: Joint,
  { armor, cloth }: Pick<Build, 'armor' | 'cloth'>,
): string {
  return (
    limb(shoulder, elbow, cloth) +
    limb(elbow, hand, armor) +
    limb([hand[0], hand[1] - 6, hand[2] + 4], [hand[0], hand[1] + 22, hand[2] - 4], leather)
  );
}

/** Plate on a shoulder. */
export function pad(x: number, size: number, { armor }: Build): string {
  return limb([x, -446, size * 0.7], [x * 1.06, -392, size], shade(armor, 0.1));
}

/** A figure with its shadow; all are drawn to one scale. */
export function figure(svg: string): Drawing {
  const ground = `<ellipse cy="0" rx="140" ry="18" fill="#000" fill-opacity="0.35"/>`;
  return drawing(420, 600, `<g transform="translate(210,572)">${ground}${svg}</g>`);
}
