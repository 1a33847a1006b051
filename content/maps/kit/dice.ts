import { SeededRandom } from '#src/Torv/TorvCore/utils/MathUtil';

/** Chance that comes out the same in every build. */
export class Dice {
  private readonly random = new SeededRandom();

  constructor(seed: number) {
    this.random.seed = seed;
  }

  between(low: number, high: number): number {
    return low + (this.random.seededRandomInt(0, 0xffff) / 0xffff) * (high - low);
  }

  chance(share: number): boolean {
    return this.between(0, 1) < share;
  }

  pick<T>(list: readonly [T, ...T[]] | readonly T[]): T {
    const drawn = list[Math.min(list.length - 1, Math.floor(this.between(0, list.length)))];
    if (drawn === undefined) throw new Error('nothing to pick from');
    return drawn;
  }
}
