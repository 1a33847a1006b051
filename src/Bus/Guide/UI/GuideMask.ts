import { Box, Shape, set } from '#engine';

export interface Rectangle {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** Darkens the screen but for a hole, through which touches go. */
export class GuideMask extends Box {
  /** Above, below, left and right of the hole. */
  private readonly sides = Array.from({ length: 4 }, () =>
    this.addChild(set(new Shape(), { alpha: 0.4, touchable: false })),
  );
  private hole: Rectangle | null = null;

  constructor() {
    super();
    this.hitTest = (x, y) => !this.hole || !isInside(this.hole, x, y);
  }

  open(hole: Rectangle): void {
    this.hole = hole;
    const { x, y, width, height } = hole;
    const places = [
      [0, 0, this.width, y],
      [0, y + height, this.width, this.height - y - height],
      [0, y, x, height],
      [x + width, y, this.width - x - width, height],
    ] as const;
    for (const [i, [left, top, wide, high]] of places.entries()) {
      const side = this.sides[i];
      if (side) set(side, { x: left, y: top, width: Math.max(0, wide), height: Math.max(0, high) });
    }
  }

  /** The hole stays to be seen, and takes no more touches. */
  close(): void {
    this.hole = null;
  }
}

const isInside = ({ x, y, width, height }: Rectangle, left: number, top: number): boolean =>
  left >= x && left <= x + width && top >= y && top <= y + height;
