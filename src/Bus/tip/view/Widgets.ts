import type { Node } from '#engine';

/** Nodes of one kind, which serve in one tip after the other. */
export class Widgets<N extends Node> {
  private readonly made: N[] = [];
  private used = 0;

  constructor(private readonly make: () => N) {}

  /** One that stands nowhere. It still shows what it showed last. */
  take(): N {
    const node = this.made[this.used] ?? this.make();
    this.made[this.used++] = node;
    return node;
  }

  /** Takes them away from wherever they stand. */
  takeBack(): void {
    for (const node of this.made) node.remove();
    this.used = 0;
  }
}
