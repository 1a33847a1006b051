import { rate, type Track, type Voice } from './Track';

const circle = 2 * Math.PI;

/** Rises within `attack` and then falls to a thousandth within `decay` seconds. */
const swell = (t: number, attack: number, decay: number): number =>
  t < attack ? t / attack : 0.001 ** ((t - attack) / decay);

/** Random samples, the same at each build. */
export function noise(seconds: number, seed = 1): Voice {
  let state = seed;
  return {
    seconds,
    sample: () => {
      state = (Math.imul(state, 1_664_525) + 1_013_904_223) | 0;
      return state / 2 ** 31;
    },
  };
}

/** Keeps what lies below a frequency, which may wander. */
export function below({ seconds, sample }: Voice, frequency: (t: number) => number): Voice {
  let first = 0;
  let second = 0;
  return {
    seconds,
    sample: (t) => {
      const share = 1 - Math.exp((-circle * frequency(t)) / rate);
      first += (sample(t) - first) * share;
      second += (first - second) * share;
      return second;
    },
  };
}

/** Air that rushes past: noise around a pitch that goes from one to the other. */
export function air(from: number, to: number, seconds: number, width = 0.4): Voice {
  const { sample } = noise(seconds, from);
  let low = 0;
  let middle = 0;
  return {
    seconds,
    sample: (t) => {
      const step = 2 * Math.sin((Math.PI * from * (to / from) ** (t / seconds)) / rate);
      low += step * middle;
      middle += step * (sample(t) - low - width * middle);
      return middle * width * Math.sin((Math.PI * t) / seconds) * 3;
    },
  };
}

/** Partial tones as multiples of the lowest. */
const partials = {
  string: [1, 2, 3, 4, 5, 6],
  bell: [1, 2.76, 5.4],
  bar: [1, 3.93],
  steel: [1, 1.47, 2.09, 2.56, 3.39, 4.98],
} as const;

/** Something struck or plucked; the higher partials are softer and die first. */
export function struck(thing: keyof typeof partials, pitch: number, decay: number): Voice {
  const tones = partials[thing].map((ratio, i) => ({
    pace: circle * pitch * ratio,
    decay: decay / (1 + i * 0.7),
    volume: 1 / (1 + i * 0.9),
  }));
  return {
    seconds: decay,
    sample: (t) =>
      tones.reduce(
        (sum, tone) => sum + Math.sin(tone.pace * t) * swell(t, 0.003, tone.decay) * tone.volume,
        0,
      ),
  };
}

/** A drum; its skin gives at first, so its pitch falls. */
export function drum(pitch: number, decay: number): Voice {
  return {
    seconds: decay,
    sample: (t) => Math.sin(circle * pitch * (t + 0.05 * (1 - Math.exp(-t * 40)))) * swell(t, 0.002, decay),
  };
}

/** One turn of a tone with eight partials; the upper ones grow with the brightness. */
function turnOf(brightness: number): Float32Array {
  return Float32Array.from({ length: 2048 }, (_, i) => {
    let sum = 0;
    for (let n = 1; n <= 8; n++) {
      sum += (Math.sin((circle * n * i) / 2048 + n) * brightness ** (n / 3)) / n ** 1.25;
    }
    return sum;
  });
}

const dark = turnOf(0.1);
const bright = turnOf(1);

/** Several horns of one pitch that drift against each other; the sound opens within `attack` seconds. */
export function horns(pitch: number, attack: number, seconds: number): Voice {
  const drifts = [0.997, 1, 1.0035];
  return {
    seconds,
    sample: (t) => {
      const loudness = Math.min(1, t / attack, (seconds - t) / (seconds * 0.4));
      let sum = 0;
      for (const drift of drifts) {
        const i = (pitch * drift * t * 2048) & 2047;
        sum += (dark[i] ?? 0) * (1 - loudness) + (bright[i] ?? 0) * loudness;
      }
      return (sum * loudness) / 4;
    },
  };
}

/** Strings from afar: slow to begin and slow to end. */
export const strings = (pitch: number, seconds: number): Voice =>
  below(horns(pitch, seconds * 0.35, seconds), () => 1400);

/** Wind over open ground. */
export function wind(seconds: number): Voice {
  const { sample } = below(
    noise(seconds, 21),
    (t) => 500 + 250 * Math.sin(t * 0.7) + 120 * Math.sin(t * 1.9),
  );
  return { seconds, sample: (t) => sample(t) * Math.sin((Math.PI * t) / seconds) };
}

/** A plucked string, and its answer from the walls. */
export function pluck(track: Track, at: number, pitch: number, volume: number): void {
  track
    .add(at, struck('string', pitch, 2), volume)
    .add(at + 0.44, struck('string', pitch, 1.4), volume * 0.3);
}
