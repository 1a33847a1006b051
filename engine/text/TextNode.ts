import type { BitmapFont } from '../assets/fonts';
import { Node } from '../nodes/Node';
import type { Size } from '../nodes/Placed';
import { toBgr } from '../render/color';
import { type LatePainter, Picture } from '../render/Picture';
import { stage } from '../stage/Stage';
import { drawFlow, type Raster, rasterOf } from './drawFlow';
import type { Flow, Run } from './flow';
import { glyphMesh } from './glyphMesh';
import type { Place, PlaceOwner } from './Sheet';
import { givePlace, lendPlace, takePlace } from './sheets';
import { type CutBox, TextQuad, uncut } from './TextQuad';

/** A node that shows text: broken into lines when it is measured, drawn when it is seen. */
export abstract class TextNode<R extends Run = Run> extends Node implements LatePainter, PlaceOwner {
  declare readonly display: Picture;
  private flow: Flow<R> | null = null;
  /** Width at which `flow` was broken into lines. */
  private wrappedAt: number | null = null;
  /** The text as it lies on its sheet, for which it was drawn. */
  private inked: Flow | null = null;
  private sheetPlace: Place | null = null;
  private raster: Raster | null = null;
  private pixelScale = 0;
  private readonly quad = new TextQuad();
  /** The text has another place in its box. */
  private moved = true;

  constructor() {
    super(new Picture());
    this.display.painter = this;
    this.display.roundPixels = true;
  }

  /** Draws what is out of date. */
  paint(): void {
    const lines = this.lines;
    if (lines !== this.inked || this.pixelScale !== stage.pixelScale || this.sheetPlace?.lost)
      this.draw(lines);
    else if (!this.moved) return;
    this.moved = false;
    this.show(lines);
  }

  protected override release(): void {
    if (this.sheetPlace) givePlace(this.sheetPlace);
  }

  placeLost(): void {
    this.display.redraw();
  }

  override pixelScaleChanged(): void {
    this.display.redraw();
  }

  /** The text in its lines, as it stands in the present width. */
  protected get lines(): Flow<R> {
    const { wrapWidth } = this;
    if (!this.flow || this.wrappedAt !== wrapWidth) {
      this.flow = this.makeLines(wrapWidth);
      this.wrappedAt = wrapWidth;
    }
    return this.flow;
  }

  /** Width at which lines are broken; null breaks none. */
  protected abstract get wrapWidth(): number | null;
  protected abstract makeLines(wrapWidth: number | null): Flow<R>;

  /** Where the text begins in the node. */
  protected abstract get textX(): number;
  protected abstract get textY(): number;

  /** What cuts the text off. */
  protected get cutBox(): CutBox {
    return uncut;
  }

  /** Text or style are others. */
  protected textChanged(): void {
    this.flow = null;
    this.contentChanged();
    this.display.redraw();
  }

  /** The text stands elsewhere in its box. */
  protected textMoved(): void {
    this.moved = true;
    this.display.redraw();
  }

  protected override measure(): Size {
    return this.lines;
  }

  protected override sizeChanged(): void {
    this.textMoved();
  }

  protected override enteredStage(): void {
    if (this.sheetPlace) this.sheetPlace.owner = this;
  }

  protected override leftStage(): void {
    if (this.sheetPlace) lendPlace(this.sheetPlace);
  }

  /** Draws the letters to their place on a sheet; those of a bitmap font are drawn already. */
  private draw(lines: Flow): void {
    this.inked = lines;
    this.pixelScale = stage.pixelScale;
    const letters = lines.pieces.length > 0 && !bitmapOf(lines);
    const raster = letters ? rasterOf(lines, this.pixelScale) : null;
    this.raster = raster;
    if (this.sheetPlace && !(raster && fits(raster, this.sheetPlace))) {
      givePlace(this.sheetPlace);
      this.sheetPlace = null;
    }
    if (!raster) return;
    this.sheetPlace ??= takePlace(raster.width, raster.height, this);
    if (this.sheetPlace) drawFlow(lines, raster, this.sheetPlace);
  }

  private show(lines: Flow): void {
    const { display, sheetPlace: place, raster, textX, textY } = this;
    const bitmap = bitmapOf(lines);
    display.color = toBgr(bitmap?.color || 'white');
    if (bitmap) {
      display.setMesh(bitmap.font.texture, glyphMesh(lines.pieces, bitmap.font, textX, textY));
    } else if (place && raster) {
      this.quad.set(textX, textY, raster, place, this.cutBox);
      display.setMesh(place.sheet.texture, this.quad);
    } else {
      display.setQuad(null, 0, 0, 0, 0);
    }
  }
}

/** The bitmap font of a text and what tints it; null for the shipped sans. */
function bitmapOf({ pieces }: Flow): { font: BitmapFont; color: string } | null {
  const style = pieces[0]?.run.style;
  return style?.bitmap ? { font: style.bitmap, color: style.color } : null;
}

/** True when the text can take the place of the one before without wasting much of it. */
const fits = ({ width, height }: Raster, place: Place): boolean =>
  !place.lost &&
  width <= place.width &&
  height <= place.height &&
  width * 2 > place.width &&
  height > place.height - 16;
