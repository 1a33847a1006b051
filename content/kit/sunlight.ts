/** How light falls on figures, as pictures of a ball: each point gives the light for surfaces that face that way. */

type Direction = readonly [right: number, up: number, near: number];
type Light = readonly [red: number, green: number, blue: number];

/** What the paint is multiplied by. */
export const lightPath = 'd3Res/tex/light.png';
/** What is added to it. */
export const shinePath = 'd3Res/tex/shine.png';
/** What polished things mirror: a bright sky over a dark ground. */
export const polishPath = 'd3Res/tex/polish.png';
/** Pixels along one side of these pictures. */
export const ballSize = 128;

/** The sun stands low on the left, and a little before what we look at. */
const sun: Direction = [-0.62, 0.5, 0.6];
const sunlight: Light = [0.56, 0.49, 0.38];
const skylight: Light = [0.5, 0.54, 0.63];
const groundlight: Light = [0.36, 0.31, 0.29];
const rim: Light = [0.26, 0.42, 0.56];

const facing = (a: Direction, b: Direction): number => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
const mixed = (low: Light, high: Light, share: number): Light => [
  low[0] + (high[0] - low[0]) * share,
  low[1] + (high[1] - low[1]) * share,
  low[2] + (high[2] - low[2]) * share,
];
const sum = (a: Light, b: Light, share: number): Light => [
  a[0] + b[0] * share,
  a[1] + b[1] * share,
  a[2] + b[2] * share,
];
const smooth = (from: number, to: number, x: number): number => {
  const share = Math.max(0, Math.min(1, (x - from) / (to - from)));
  return share * share * (3 - 2 * share);
};

export function lightOn(normal: Direction): Light {
  const around = mixed(groundlight, skylight, smooth(-0.9, 0.8, normal[1]));
  return sum(around, sunlight, Math.max(0, facing(normal, sun) * 0.85 + 0.15));
}

/** A cool edge on the side away from the sun, and a faint gloss towards it. */
export function shineOn(normal: Direction): Light {
  const edge = smooth(0.55, 1, normal[0] * 0.92 + normal[1] * 0.28) * smooth(0.75, 0.1, normal[2]);
  const gloss = Math.max(0, facing(normal, sun)) ** 14 * 0.22;
  return sum([gloss, gloss * 0.9, gloss * 0.72], rim, edge);
}

/** Sky above, the horizon's glow, ground below; and a lamp to the upper left. */
export function polishOn([right, up, near]: Direction): Light {
  const sky = mixed([0.62, 0.5, 0.36], [0.12, 0.19, 0.28], smooth(0.12, 0.75, up));
  const ground = mixed([0.1, 0.08, 0.07], [0.02, 0.03, 0.04], smooth(0, -0.8, up));
  const lamp = smooth(0.9, 0.96, facing([right, up, near], [-0.45, 0.55, 0.7]));
  return sum(up > 0.1 ? sky : mixed(ground, sky, smooth(0, 0.1, up)), [0.9, 0.86, 0.78], lamp);
}
