import { gradient, width } from './atmosphere';
import { lot } from './light';

/** A row of towers, as far away as its colours say. */
export interface Skyline {
  readonly seed: number;
  /** Where the towers stand. */
  readonly base: number;
  /** Height of the highest. */
  readonly rise: number;
  /** Breadth of one, from and to. */
  readonly breadth: readonly [number, number];
  /** Colours of the tops and, lost in haze, of the feet. */
  readonly colors: readonly [top: string, foot: string];
  /** Light on the sides that face the sun. */
  readonly lit: string;
  readonly sunX: number;
  /** Share of the ground that stays free between them. */
  readonly gap: number;
  /** Height of the place at `x` as a share of `rise`. */
  readonly shape?: (x: number) => number;
}

/** Height of a storey for towers as broad as this. */
const storeyOf = (width: number): number => Math.max(5, width * 0.13);

/** Houses of which decades have left the frames: upper storeys broken off unevenly, floors without walls. */
export function skyline(line: Skyline): string {
  const { seed, base, rise, breadth, colors, gap, shape = () => 1 } = line;
  const [top, foot] = colors;
  const random = (i: number) => lot(seed * 53 + i);
  const id = `skyline${seed}`;
  let walls = '';
  let light = '';
  let windows = '';
  for (let x = -40, i = 0; x < width + 20; i += 11) {
    const wide = breadth[0] + (breadth[1] - breadth[0]) * random(i);
    const high = rise * shape((x + wide / 2) / width) * (0.4 + 0.6 * random(i + 1));
    const tower = ruin(x, base, wide, high, (n) => random(i + 100 + n));
    walls += tower.outline;
    windows += tower.windows;
    const isRight = x + wide / 2 < line.sunX;
    light += `M${isRight ? x + wide - 2.2 : x},${base}v${-high * 0.82}h2.2v${high * 0.82}Z`;
    x += wide * (1 + gap * 2 * random(i + 2) * random(i + 3) * 3);
  }
  return (
    gradient(
      id,
      [
        [0, top],
        [1, foot],
      ],
      `gradientUnits="userSpaceOnUse" x1="0" y1="${base - rise}" x2="0" y2="${base}"`,
    ) +
    `<path d="${walls}" fill="url(#${id})"/><path d="${windows}" fill="${foot}" fill-opacity="0.5"/>` +
    `<path d="${light}" fill="${line.lit}" fill-opacity="0.55"/>`
  );
}

function ruin(x: number, base: number, wide: number, high: number, random: (n: number) => number) {
  const storey = storeyOf(wide);
  const count = Math.floor(high / storey);
  const broken = Math.floor(count * (0.08 + 0.3 * random(0)));
  const fromLeft = random(1) < 0.5;
  const sound = base - (count - broken) * storey;
  let outline = `M${x},${base}V${sound.toFixed(1)}H${(x + wide).toFixed(1)}V${base}Z`;
  let rest = 1;
  for (let i = 0; i < broken; i++) {
    rest *= 0.72 + 0.34 * random(i + 5);
    const length = Math.min(1, rest) * wide;
    const y = sound - (i + 1) * storey;
    const start = fromLeft ? x : x + wide - length;
    outline += `M${start.toFixed(1)},${(y + storey * 0.72).toFixed(1)}h${length.toFixed(1)}v${(storey * 0.32).toFixed(1)}h${(-length).toFixed(1)}Z`;
    const pillar = Math.max(1.5, wide * 0.05);
    for (const at of [0, 0.33, 0.66]) {
      if (at * wide > length - pillar) continue;
      const px = fromLeft ? start + at * wide : start + length - at * wide - pillar;
      outline += `M${px.toFixed(1)},${y.toFixed(1)}h${pillar.toFixed(1)}v${storey.toFixed(1)}h${(-pillar).toFixed(1)}Z`;
    }
  }
  let windows = '';
  for (let i = 1; i < count - broken; i++) {
    if (random(i + 60) < 0.3) continue;
    const from = 0.1 + 0.25 * random(i + 90);
    const length = (0.9 - from) * (0.4 + 0.6 * random(i + 130)) * wide;
    windows += `M${(x + from * wide).toFixed(1)},${(base - i * storey - storey * 0.7).toFixed(1)}h${length.toFixed(1)}v${(storey * 0.4).toFixed(1)}h${(-length).toFixed(1)}Z`;
  }
  if (random(2) < 0.4) outline += `M${x + wide * 0.3},${sound}v${-high * 0.16}h2v${high * 0.16}Z`;
  return { outline, windows };
}
