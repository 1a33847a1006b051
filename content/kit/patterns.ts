import { glyph } from '../art/kit/icons';
import { around } from '../art/kit/light';

/** Pictures that materials of scenery and effects share. */

type Strengths = readonly [red: number, green: number, blue: number, opacity?: number];

/** Red: clouds. Green: thin bright lines, as light draws them on the ground of a pool. */
export const noisePath = 'd3Res/tex/noise.png';
export const noiseSize = 256;

/** How many columns and rows a picture has before it repeats. */
type Cells = readonly [columns: number, rows: number];

const clouds = 4;
const pools = 6;

/** A number from 0 to 1 for a cell; it comes again after so many columns and rows. */
function chance(x: number, y: number, [columns, rows]: Cells, seed: number): number {
  const wrap = (value: number, period: number): number => ((value % period) + period) % period;
  const value = Math.sin(wrap(x, columns) * 127.1 + wrap(y, rows) * 311.7 + seed * 74.7) * 43_758.5453;
  return value - Math.floor(value);
}

const smooth = (share: number): number => share * share * (3 - 2 * share);

/** Hills and hollows, one for each cell. */
function hills(x: number, y: number, cells: Cells): number {
  const [across, down] = [x * cells[0], y * cells[1]];
  const [left, top] = [Math.floor(across), Math.floor(down)];
  const row = (line: number): number => {
    const from = chance(left, line, cells, cells[0]);
    return from + (chance(left + 1, line, cells, cells[0]) - from) * smooth(across - left);
  };
  return row(top) + (row(top + 1) - row(top)) * smooth(down - top);
}

/** 1 where a place is as near to one stone as to another, and soon 0 beside. */
function seams(x: number, y: number, count: number): number {
  const [column, row] = [Math.floor(x * count), Math.floor(y * count)];
  const distances: number[] = [];
  for (let dx = -2; dx <= 2; dx++) {
    for (let dy = -2; dy <= 2; dy++) {
      const stone = [column + dx, row + dy] as const;
      const [right, down] = [1, 2].map((seed) => 0.15 + 0.7 * chance(...stone, [count, count], seed));
      distances.push(Math.hypot(stone[0] + (right ?? 0) - x * count, stone[1] + (down ?? 0) - y * count));
    }
  }
  const [nearest = 0, next = 0] = distances.sort((a, b) => a - b);
  return Math.max(0, 1 - (next - nearest) * 2.2) ** 2;
}

/** The noise at a place whose coordinates run from 0 to 1. */
export function noiseAt(x: number, y: number): Strengths {
  const cloud = [1, 2, 4, 8].reduce(
    (sum, fine) => sum + hills(x, y, [clouds * fine, clouds * fine]) / (fine * 1.875),
    0,
  );
  return [Math.min(1, Math.max(0, (cloud - 0.22) * 1.75)), seams(x, y, pools), 0];
}

/** White streaks that rise, to be coloured: energy, steam, a slow stream. */
export const wispsPath = 'd3Res/tex/wisps.png';
export function wispsAt(x: number, y: number): Strengths {
  const bent = x + (hills(x, y, [3, 3]) - 0.5) * 0.3;
  const streak = hills(bent, y, [7, 2]) * 0.65 + hills(bent, y, [15, 5]) * 0.35;
  return [1, 1, 1, smooth(Math.min(1, Math.max(0, (streak - 0.42) * 3.2)))];
}

/** A mask that lets through the middle of a height and fades to both ends. */
export const fadePath = 'd3Res/tex/fade.png';
export function fadeAt(_x: number, y: number): Strengths {
  const share = smooth(Math.sin(y * Math.PI));
  return [share, share, share];
}

const svg = (width: number, height: number, content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`;

/** The edge of something that burns away, from the hole on. */
export const emberPath = 'd3Res/tex/ember.png';
export function emberSvg(): string {
  const stops = ['#fff3c4', '#ffc46b', '#f0792a', '#a8332b', '#2b1512'];
  const lines = stops.map((color, i) => `<stop offset="${i / 4}" stop-color="${color}"/>`);
  const fill = '<rect width="64" height="4" fill="url(#a)"/>';
  return svg(64, 4, `<linearGradient id="a">${lines.join('')}</linearGradient>${fill}`);
}

/** Wire netting with see-through holes. */
export const nettingPath = 'd3Res/tex/netting.png';
export function nettingSvg(): string {
  const wires = [
    'M-8,8L8,-8M-8,72L72,-8M-8,136L136,-8M56,136L136,56M120,136L136,120',
    'M-8,120L8,136M-8,56L72,136M-8,-8L136,136M56,-8L136,72M120,-8L136,8',
  ];
  const lines = wires.flatMap((path) => [
    `<path d="${path}" stroke="#39434d" stroke-width="13"/>`,
    `<path d="${path}" stroke="#97a6b2" stroke-width="6"/>`,
  ]);
  return svg(128, 128, lines.join(''));
}

/** A board that warns of what grows behind it; the bright parts are red enough to be a mask. */
export const warningPath = 'd3Res/tex/warning.png';
export function warningSvg(): string {
  const bars = Array.from({ length: 11 }, (_, i) => `M${i * 28 - 20},128l14,-18h14l-14,18Z`).join('');
  return svg(
    256,
    128,
    '<rect width="256" height="128" fill="#16202c"/><rect width="256" height="8" fill="#f0922a"/>' +
      `<path d="${bars}" fill="#f0922a"/>${glyph('biohazard', 20, 16, 88, '#ffc46b')}` +
      [30, 52, 74]
        .map((y, i) => `<rect x="126" y="${y}" width="${[108, 84, 96][i]}" height="11" fill="#e8dcc0"/>`)
        .join(''),
  );
}

/** A radar whose beam goes round once in its frames. */
export const radarPath = 'd3Res/tex/radar.png';
export const radarFrames = { columns: 4, rows: 4 } as const;
export function radarSvg(): string {
  const size = 128;
  const count = radarFrames.columns * radarFrames.rows;
  const frames = Array.from({ length: count }, (_, i) => {
    const at = `x="${(i % radarFrames.columns) * size}" y="${Math.floor(i / radarFrames.columns) * size}"`;
    return `<svg ${at} width="${size}" height="${size}" viewBox="0 0 128 128">${radar((i * 360) / count)}</svg>`;
  });
  return svg(size * radarFrames.columns, size * radarFrames.rows, frames.join(''));
}

const blips = [
  [40, 38],
  [130, 24],
  [215, 44],
  [300, 30],
] as const;

function radar(beam: number): string {
  const rings = [18, 36, 54].map(
    (radius) => `<circle cx="64" cy="64" r="${radius}" fill="none" stroke="#2f8a86" stroke-width="2"/>`,
  );
  const trail = Array.from({ length: 10 }, (_, i) => {
    const [from, to] = [beam - i * 9, beam - (i + 1) * 9].map((angle) => around(64, 64, angle, 54));
    return `<path d="M64,64L${from}L${to}Z" fill="#63dcff" opacity="${0.75 * (1 - i / 10) ** 2}"/>`;
  });
  const dots = blips.map(([angle, distance]) => {
    const [x, y] = around(64, 64, angle, distance);
    const age = ((beam - angle + 360) % 360) / 360;
    return `<circle cx="${x}" cy="${y}" r="${4 - age * 2}" fill="#ffc46b" opacity="${1 - age * 0.85}"/>`;
  });
  return (
    `<circle cx="64" cy="64" r="60" fill="#0b1a20" opacity=".9"/>${rings.join('')}` +
    `<path d="M64,8V120M8,64H120" stroke="#2f8a86" stroke-width="1"/>${trail.join('')}${dots.join('')}`
  );
}
