/** Lists of pictures that frame animations show under one name. */
class FrameSets {
  private readonly sets = new Map<string, readonly string[]>();

  make(name: string, pictures: readonly string[]): void {
    this.sets.set(name, pictures);
  }

  has(name: string): boolean {
    return this.sets.has(name);
  }

  get(name: string): readonly string[] | null {
    return this.sets.get(name) ?? null;
  }

  drop(name: string): void {
    this.sets.delete(name);
  }
}

export type { FrameSets };
export const frameSets = new FrameSets();
