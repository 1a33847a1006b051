import { white } from '../assets/Texture2D';
import { toBgr } from '../render/color';
import { Picture } from '../render/Picture';
import { Node } from './Node';

/** Radius of the corners of a round shape. */
const cornerRadius = 12;
const stepsPerCorner = 8;

/** One colour over its own size: covers, masks. */
export class Shape extends Node {
  declare readonly display: Picture;
  private outline: 'rect' | 'round' | 'ellipse' = 'rect';
  private paint = '#000000';

  constructor() {
    super(new Picture());
    this.display.color = toBgr(this.paint);
  }

  get form(): 'rect' | 'round' | 'ellipse' {
    return this.outline;
  }
  set form(value: 'rect' | 'round' | 'ellipse') {
    this.outline = value;
    this.sizeChanged(this.width, this.height);
  }

  get color(): string {
    return this.paint;
  }
  set color(value: string) {
    this.paint = value;
    this.display.color = toBgr(value);
    this.display.redraw();
  }

  override valueKey(): string {
    return 'color';
  }

  protected override sizeChanged(width: number, height: number): void {
    const { texture } = white;
    if (!texture) return;
    if (this.outline === 'rect') {
      this.display.setQuad(texture, 0, 0, width, height);
    } else {
      const radiusX = this.outline === 'ellipse' ? width / 2 : Math.min(cornerRadius, width / 2);
      const radiusY = this.outline === 'ellipse' ? height / 2 : Math.min(cornerRadius, height / 2);
      this.display.setMesh(texture, roundMesh(width, height, radiusX, radiusY));
    }
  }
}

/** A fan of triangles around the middle of a rectangle with round corners. */
function roundMesh(width: number, height: number, radiusX: number, radiusY: number) {
  const positions: number[] = [width / 2, height / 2];
  for (let corner = 0; corner < 4; corner++) {
    const middleX = corner === 0 || corner === 3 ? width - radiusX : radiusX;
    const middleY = corner < 2 ? height - radiusY : radiusY;
    for (let step = 0; step <= stepsPerCorner; step++) {
      const angle = ((corner + step / stepsPerCorner) * Math.PI) / 2;
      positions.push(middleX + Math.cos(angle) * radiusX, middleY + Math.sin(angle) * radiusY);
    }
  }
  const corners = positions.length / 2 - 1;
  const indices: number[] = [];
  for (let i = 0; i < corners; i++) indices.push(0, i + 1, ((i + 1) % corners) + 1);
  return {
    positions: new Float32Array(positions),
    uvs: new Float32Array(positions.length).fill(0.5),
    indices: new Uint16Array(indices),
  };
}
