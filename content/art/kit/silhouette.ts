/** A place in a drawing. */
export type Point = readonly [x: number, y: number];

/** A place of the body, and how thick it is there. */
export type Bone = readonly [x: number, y: number, radius: number];

/** A piece of the body that runs through joints, round at both ends; as data of a path. */
export function limb(...joints: readonly Bone[]): string {
  return joints
    .slice(1)
    .map((to, i) => bone(joints[i] ?? to, to))
    .join('');
}

function bone([x1, y1, r1]: Bone, [x2, y2, r2]: Bone): string {
  const length = Math.hypot(x2 - x1, y2 - y1) || 1;
  const [nx, ny] = [(y1 - y2) / length, (x2 - x1) / length];
  const at = (x: number, y: number) => `${x.toFixed(1)},${y.toFixed(1)}`;
  return (
    `M${at(x1 + nx * r1, y1 + ny * r1)}L${at(x2 + nx * r2, y2 + ny * r2)}` +
    `A${r2},${r2} 0 0 0 ${at(x2 - nx * r2, y2 - ny * r2)}L${at(x1 - nx * r1, y1 - ny * r1)}` +
    `A${r1},${r1} 0 0 0 ${at(x1 + nx * r1, y1 + ny * r1)}Z`
  );
}

/** A hard shape by its corners: "x,y x,y x,y". */
export function polygon(points: string): string {
  return `M${points.replaceAll(' ', 'L')}Z`;
}

/** A soft shape through points: cloth, hair. */
export function flow(...points: readonly Point[]): string {
  const at = (i: number) => points[(i + points.length) % points.length] ?? [0, 0];
  const curves = points.map((_, i) => {
    const [p0, p1, p2, p3] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    const near = (a: Point, from: Point, to: Point, sign: number) =>
      `${(a[0] + (sign * (to[0] - from[0])) / 6).toFixed(1)},${(a[1] + (sign * (to[1] - from[1])) / 6).toFixed(1)}`;
    return `C${near(p1, p0, p2, 1)} ${near(p2, p1, p3, -1)} ${p2.join()}`;
  });
  return `M${at(0).join()}${curves.join('')}Z`;
}

/** A part of a figure that stands against the light: dark, and lit along its edges by the filter "rim". */
export function part(color: string, ...paths: readonly string[]): string {
  return `<path d="${paths.join('')}" fill="${color}" filter="url(#rim)"/>`;
}

/**
 * The light behind the figures: a hard line towards the sun, a soft one behind it, and a rest of the sky on the other
 * side. `strength` is that of the sun, `size` the breadth of the lines.
 */
export function rimLight(
  id: string,
  toSun: 1 | -1,
  sun: string,
  sky: string,
  strength = 1,
  size = 1,
): string {
  const edge = (dx: number, dy: number, blur: number, color: string, opacity: number, name: string) =>
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${blur * size}"/><feOffset dx="${dx * size}" dy="${dy * size}" result="moved"/>` +
    `<feComposite in="SourceAlpha" in2="moved" operator="out" result="edge"/>` +
    `<feFlood flood-color="${color}" flood-opacity="${opacity}"/><feComposite in2="edge" operator="in" result="${name}"/>`;
  return (
    `<filter id="${id}" x="-15%" y="-15%" width="130%" height="130%" color-interpolation-filters="sRGB">` +
    edge(toSun * 3.5, 1, 2.5, sky, 0.3, 'cool') +
    edge(-toSun * 6, 4, 3.5, sun, 0.34 * strength, 'wide') +
    edge(-toSun * 1.9, 1.3, 0.4, sun, strength, 'crisp') +
    '<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="cool"/><feMergeNode in="wide"/><feMergeNode in="crisp"/></feMerge></filter>'
  );
}
