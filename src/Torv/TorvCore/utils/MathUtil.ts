/** Whole numbers that come out the same on every machine that starts from the same `seed`. */
export class SeededRandom {
  #seed = 0;

  /** An unsigned 32-bit number, the whole state; every draw moves it on. */
  get seed(): number {
    return this.#seed;
  }

  set seed(value: number) {
    this.#seed = value >>> 0;
  }

  /** Both ends can come out. */
  seededRandomInt(min: number, max: number): number {
    this.seed += 0x6d2b79f5;
    let t = Math.imul(this.#seed ^ (this.#seed >>> 15), this.#seed | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    const fraction = ((t ^ (t >>> 14)) >>> 0) / 2 ** 32;
    return min + Math.floor(fraction * (max - min + 1));
  }
}

/** The client's generator: replays set its seed, fight formulas draw from it. */
export const fightRandom = new SeededRandom();

/** Angles and the mathematics of the battle. */
export class MathUtil {
  static angleToRadians(degrees: number): number {
    return (degrees * Math.PI) / 180;
  }

  static radiansToAngle(radians: number): number {
    return (radians * 180) / Math.PI;
  }

  static readonly cosByMap = Math.cos;
  static readonly sinByMap = Math.sin;
  static readonly sqrtByMap = Math.sqrt;
  /** Angle in radians of a vector, y first. */
  static readonly fastAtan2ByMap = Math.atan2;
}
