import { Texture } from 'pixi.js';
import { FreeSpans } from './FreeSpans';
import { SheetSource } from './SheetSource';

/** Whoever shows a text from a sheet. */
export interface PlaceOwner {
  /** The browser took the graphics memory, and the place with it. */
  placeLost(): void;
}

/** Where a text lies on a sheet, in pixels. */
export interface Place {
  readonly sheet: Sheet;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  /** Null while the text is off the stage: others may get the place. */
  owner: PlaceOwner | null;
  /** True once it is no longer the text's. */
  lost: boolean;
}

interface Row {
  readonly y: number;
  readonly height: number;
  readonly free: FreeSpans;
}

/** Few heights, so that the room of one text fits another. */
const roundUp = (height: number): number => Math.ceil(height / 8) * 8;

/** A texture that texts share: each is copied to a place of its own, and all are drawn in one call. */
export class Sheet {
  readonly source: SheetSource;
  readonly texture: Texture;
  readonly places = new Set<Place>();
  private readonly rows: Row[] = [];
  private readonly freeRows: FreeSpans;

  constructor(
    private readonly width: number,
    minHeight: number,
  ) {
    const height = roundUp(minHeight);
    this.source = new SheetSource(width, height, () => this.loseAll());
    this.texture = new Texture({ source: this.source });
    this.freeRows = new FreeSpans(height);
  }

  /** True while one of its texts is on the stage. */
  get shown(): boolean {
    for (const place of this.places) if (place.owner) return true;
    return false;
  }

  /** Null when there is no room. */
  take(textWidth: number, textHeight: number, owner: PlaceOwner): Place | null {
    const width = Math.min(this.width, roundUp(textWidth));
    const height = roundUp(textHeight);
    for (const row of this.rows) {
      const x = row.height === height ? row.free.take(width) : null;
      if (x !== null) return this.add(x, row.y, width, height, owner);
    }
    const y = this.freeRows.take(height);
    if (y === null) return null;
    const free = new FreeSpans(this.width);
    this.rows.push({ y, height, free });
    return this.add(free.take(width) ?? 0, y, width, height, owner);
  }

  give(place: Place): void {
    place.lost = true;
    this.places.delete(place);
    const row = this.rows.find(({ y }) => y === place.y);
    if (!row) return;
    row.free.give(place.x, place.width);
    if (!row.free.whole) return;
    this.rows.splice(this.rows.indexOf(row), 1);
    this.freeRows.give(row.y, row.height);
  }

  destroy(): void {
    this.loseAll();
    this.texture.destroy(true);
  }

  private add(x: number, y: number, width: number, height: number, owner: PlaceOwner): Place {
    const place: Place = { sheet: this, x, y, width, height, owner, lost: false };
    this.places.add(place);
    return place;
  }

  private loseAll(): void {
    for (const place of [...this.places]) {
      this.give(place);
      place.owner?.placeLost();
    }
  }
}
