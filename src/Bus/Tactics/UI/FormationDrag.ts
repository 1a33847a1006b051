import { type Node, type PointerInfo, set } from '#engine';

/** Lets a finger carry who stands in one place onto another. */
export class FormationDrag {
  private from = 0;

  /**
   * `head` follows the finger; it stands in the same box as the places. `lift` fills it for a place, from 1, and says
   * whether anybody stands there.
   */
  constructor(
    private readonly places: readonly Node[],
    private readonly head: Node,
    private readonly lift: (place: number) => boolean,
    private readonly drop: (from: number, to: number) => void,
  ) {
    head.visible = false;
    for (const [index, place] of places.entries()) {
      place.on('dragStart', (event: PointerInfo) => this.begin(index + 1, event), this);
      place.on('dragMove', this.move, this);
      place.on('dragEnd', this.end, this);
    }
  }

  end(): void {
    this.from = 0;
    this.head.visible = false;
  }

  private begin(place: number, event: PointerInfo): void {
    if (!this.lift(place)) return;
    this.from = place;
    this.head.visible = true;
    this.move(event);
  }

  /** Over another place it is dropped at once. */
  private move({ stageX, stageY }: PointerInfo): void {
    const { from, head, places } = this;
    const finger = head.parent?.fromStage(stageX, stageY);
    if (!from || !finger) return;
    set(head, { x: finger.x - head.width / 2, y: finger.y - head.height / 2 });
    const to = places.findIndex(
      ({ x, y, width, height }, index) =>
        index + 1 !== from && Math.abs(x - head.x) < width / 2 && Math.abs(y - head.y) < height / 2,
    );
    if (to < 0) return;
    this.end();
    this.drop(from, to + 1);
  }
}
