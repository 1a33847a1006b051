import { reverberate } from './reverberate';

/** Samples a second. */
export const rate = 32_000;

/** Something that sounds for a while. */
export interface Voice {
  readonly seconds: number;
  /** The next sample, −1 to 1; `t` is the time since the beginning, in seconds. */
  readonly sample: (t: number) => number;
}

interface Finish {
  /** Share of the room's answer in what is heard. */
  readonly room?: number;
  /** Seconds in which the room falls silent. */
  readonly decay?: number;
  /** Highest sample of the whole. */
  readonly peak: number;
}

/** A recording: voices laid over each other. */
export class Track {
  private readonly mix: Float32Array;

  constructor(seconds: number) {
    this.mix = new Float32Array(Math.ceil(seconds * rate));
  }

  /** Lets a voice sound from a moment on, given in seconds. */
  add(at: number, { seconds, sample }: Voice, volume = 1): this {
    const begin = Math.round(at * rate);
    const end = Math.min(this.mix.length, begin + seconds * rate);
    for (let i = begin; i < end; i++) {
      this.mix[i] = (this.mix[i] ?? 0) + sample((i - begin) / rate) * volume;
    }
    return this;
  }

  /** The recording, which ends in silence. */
  finish({ room = 0, decay = 0.6, peak }: Finish): Float32Array {
    const heard = room > 0 ? reverberate(this.mix, rate, room, decay) : this.mix;
    const loudest = heard.reduce((top, sample) => Math.max(top, Math.abs(sample)), 0);
    const fade = 0.02 * rate;
    return heard.map((sample, i) => (sample * peak * Math.min(1, (heard.length - 1 - i) / fade)) / loudest);
  }
}
