import type { Bitmap } from './Bitmap';

/** Red, green, blue, alpha. */
type Channels = readonly number[];

/** One colour of a picture as a number, its channels, and how many pixels have it. */
interface Color {
  readonly key: number;
  readonly channels: Channels;
  readonly count: number;
}

/** Colours that will become one. */
interface Group {
  readonly colors: Color[];
  readonly count: number;
  /** The channel in which they differ most. */
  readonly channel: number;
  /** How much there is to gain from splitting them. */
  readonly weight: number;
}

/** A picture in few colours: the palette, and for each pixel its place there. */
export interface Indexed {
  readonly palette: readonly Channels[];
  readonly indices: Uint8Array;
}

/** Which of two palette colours a pixel gets, by its place: together they look like the one between them. */
const pattern = [0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5].map((rank) => (rank + 0.5) / 16);

/** Brings a picture down to 256 colours: groups of like ones are halved until there are enough. */
export function reduceColors({ width, height, data }: Bitmap): Indexed {
  const pixels = new Uint32Array(data.buffer, data.byteOffset, width * height);
  const colors = colorsOf(pixels);
  const groups = [makeGroup([...colors])];
  while (groups.length < 256) {
    const widest = groups.reduce((a, b) => (b.weight > a.weight ? b : a));
    if (widest.weight === 0) break;
    groups.splice(groups.indexOf(widest), 1, ...halve(widest));
  }
  const palette = groups.map(average);
  const mixtures = new Map(colors.map(({ key, channels }) => [key, mix(channels, palette)]));
  const indices = new Uint8Array(pixels.length);
  for (const [i, key] of pixels.entries()) {
    const { near = 0, far = 0, share = 0 } = mixtures.get(key) ?? {};
    const place = (Math.floor(i / width) % 4) * 4 + ((i % width) % 4);
    indices[i] = share > (pattern[place] ?? 0) ? far : near;
  }
  return { palette, indices };
}

/** The nearest palette colour, the nearest one beyond the wanted colour, and how much of that it takes. */
function mix(wanted: readonly number[], palette: readonly Channels[]) {
  const near = nearest(wanted, palette);
  const from = palette[near] ?? wanted;
  const far = nearest(
    wanted.map((value, i) => value * 2 - (from[i] ?? 0)),
    palette,
  );
  const to = palette[far] ?? wanted;
  let along = 0;
  let length = 0;
  for (const [i, start] of from.entries()) {
    const step = (to[i] ?? 0) - start;
    along += step * ((wanted[i] ?? 0) - start);
    length += step * step;
  }
  return { near, far, share: length > 0 ? along / length : 0 };
}

function nearest([r = 0, g = 0, b = 0, a = 0]: Channels, palette: readonly Channels[]): number {
  let best = 0;
  let least = Number.POSITIVE_INFINITY;
  for (let i = 0; i < palette.length; i++) {
    const [red = 0, green = 0, blue = 0, alpha = 0] = palette[i] ?? [];
    const distance = (r - red) ** 2 + (g - green) ** 2 + (b - blue) ** 2 + (a - alpha) ** 2;
    if (distance >= least) continue;
    best = i;
    least = distance;
  }
  return best;
}

function colorsOf(pixels: Uint32Array): Color[] {
  const counts = new Map<number, number>();
  for (const key of pixels) counts.set(key, (counts.get(key) ?? 0) + 1);
  return [...counts].map(([key, count]) => ({
    key,
    channels: [key & 255, (key >>> 8) & 255, (key >>> 16) & 255, key >>> 24],
    count,
  }));
}

function makeGroup(colors: Color[]): Group {
  const count = colors.reduce((sum, color) => sum + color.count, 0);
  const spans = [0, 1, 2, 3].map((channel) => {
    let low = 255;
    let high = 0;
    for (const { channels } of colors) {
      low = Math.min(low, channels[channel] ?? 0);
      high = Math.max(high, channels[channel] ?? 0);
    }
    return high - low;
  });
  const span = Math.max(...spans);
  return { colors, count, channel: spans.indexOf(span), weight: span * count ** 0.25 };
}

/** Two groups of about as many pixels. */
function halve({ colors, count, channel }: Group): [Group, Group] {
  colors.sort((a, b) => (a.channels[channel] ?? 0) - (b.channels[channel] ?? 0));
  let end = 0;
  for (let passed = 0; end < colors.length - 1 && passed < count / 2; end++)
    passed += colors[end]?.count ?? 0;
  return [makeGroup(colors.slice(0, end)), makeGroup(colors.slice(end))];
}

function average({ colors, count }: Group): number[] {
  const sums = [0, 0, 0, 0];
  for (const { channels, count: pixels } of colors) {
    for (const [i, value] of channels.entries()) sums[i] = (sums[i] ?? 0) + value * pixels;
  }
  return sums.map((sum) => sum / count);
}
