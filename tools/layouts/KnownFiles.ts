import type { Job } from '../build/Job';

/** Files and packed pictures, as layouts name them. */
export class KnownFiles {
  private readonly homes = new Map<string, string[]>();

  constructor(private readonly job: Job) {
    const packed: Readonly<Record<string, readonly string[]>> = JSON.parse(
      job.read('build/atlases.json') ?? '{}',
    );
    const atlases = Object.entries(packed).sort(([, a], [, b]) => a.length - b.length);
    for (const [atlas, pictures] of atlases) {
      for (const picture of pictures) this.homes.set(picture, [...this.atlasesOf(picture), atlas]);
    }
  }

  has(path: string): boolean {
    return this.homes.has(path) || this.job.has(`build/res/${path}`);
  }

  /** The atlases that hold a picture, the smallest first. */
  atlasesOf(picture: string): readonly string[] {
    return this.homes.get(picture) ?? [];
  }
}
