import { toBgr } from '../render/color';
import type { Picture } from '../render/Picture';
import { drawFlow, type Raster, rasterOf } from './drawFlow';
import type { Flow } from './flow';
import { glyphMesh } from './glyphMesh';
import type { Place, PlaceOwner } from './Sheet';
import { givePlace, lendPlace, takePlace } from './sheets';
import { type CutBox, TextQuad } from './TextQuad';

/** What a text has on the sheets, and how its picture shows it. */
export class TextInk implements PlaceOwner {
  private place: Place | null = null;
  private raster: Raster | null = null;
  private readonly quad = new TextQuad();
  private lines: Flow | null = null;
  private pixelScale = 0;

  constructor(private readonly picture: Picture) {}

  /** Draws the letters, unless they are there already; those of a bitmap font always are. True when it did. */
  draw(lines: Flow, pixelScale: number): boolean {
    if (lines === this.lines && pixelScale === this.pixelScale && !this.place?.lost) return false;
    this.lines = lines;
    this.pixelScale = pixelScale;
    const [first] = lines.pieces;
    this.raster = first && !first.run.style.bitmap ? rasterOf(lines, pixelScale) : null;
    if (!this.raster || !this.place || !fits(this.raster, this.place)) this.release();
    if (!this.raster) return true;
    const { width, height } = this.raster;
    this.place ??= takePlace(width, height, this);
    if (this.place) drawFlow(lines, this.raster, this.place);
    return true;
  }

  /** Shows the text from a place of its node on, as far as `box` leaves it. */
  show(x: number, y: number, box: CutBox): void {
    const { picture, place, raster, lines } = this;
    const style = lines?.pieces[0]?.run.style;
    picture.color = toBgr((style?.bitmap && style.color) || 'white');
    if (lines && style?.bitmap) {
      picture.setMesh(style.bitmap.texture, glyphMesh(lines.pieces, style.bitmap, x, y));
    } else if (place && raster) {
      this.quad.set(x, y, raster, place, box);
      picture.setMesh(place.sheet.texture, this.quad);
    } else {
      picture.setQuad(null, 0, 0, 0, 0);
    }
  }

  /** A list or panel that comes back unchanged draws nothing anew by itself: what no longer holds asks for it here. */
  enteredStage(pixelScale: number): void {
    const { place } = this;
    if (place && !place.lost) place.owner = this;
    if (place?.lost || pixelScale !== this.pixelScale) this.picture.redraw();
  }

  leftStage(): void {
    if (this.place) lendPlace(this.place);
  }

  placeLost(): void {
    this.picture.redraw();
  }

  release(): void {
    if (this.place) givePlace(this.place);
    this.place = null;
  }
}

/** True when a text can take this place without wasting much of it. */
const fits = ({ width, height }: Raster, place: Place): boolean =>
  !place.lost &&
  width <= place.width &&
  height <= place.height &&
  width * 2 > place.width &&
  height > place.height - 16;
