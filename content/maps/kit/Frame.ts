import type { Paint } from '../../kit/paint';
import type { Line, MapDraft, Place } from './MapDraft';
import { placesOf } from './MapDraft';
import type { Thing } from './Thing';

/** Part of a map with axes of its own: x to the right and y away from who looks at it. */
export class Frame {
  private readonly cos: number;
  private readonly sin: number;

  /** `turn` is in degrees, against the map's own axes. */
  constructor(
    private readonly m: MapDraft,
    private readonly origin: Place,
    private readonly turn: number,
  ) {
    const angle = (turn * Math.PI) / 180;
    [this.cos, this.sin] = [Math.cos(angle), Math.sin(angle)];
  }

  /** The place on the map. */
  at([x, y]: Place): Place {
    const [left, top] = this.origin;
    return [left + x * this.cos - y * this.sin, top + x * this.sin + y * this.cos];
  }

  /** The cell that the place is in. */
  cell(place: Place): Place {
    const [x, y] = this.at(place);
    return [Math.floor(x), Math.floor(y)];
  }

  line(line: Line): Line {
    return placesOf(line).flatMap((place) => this.at(place));
  }

  put(thing: Thing, place: Place, yaw = 0, more?: { size?: number; lift?: number }): void {
    this.m.put(thing, this.at(place), yaw + this.turn, more);
  }

  putAll(thing: Thing, line: Line, yaw = 0): void {
    this.m.putAll(thing, this.line(line), yaw + this.turn);
  }

  wall(pieces: readonly Thing[], length: number, line: Line): void {
    this.m.wall(pieces, length, this.line(line));
  }

  mark(paint: Paint, line: Line, width?: number): void {
    this.m.mark(paint, this.line(line), width);
  }
}
