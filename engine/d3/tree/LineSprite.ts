/*
 * Gathers line ends and colours as flat number lists and turns them into a geometry of separate
 * segments. Adding a line only extends the lists and leaves the rebuild to a later call. Every
 * rebuild starts from the full lists, so earlier lines stay.
 */
import { BufferGeometry, Float32BufferAttribute, LineSegments, type Vector3 } from 'three';
import { callLater } from '../../time/later';
import { plainMaterial } from '../materials/UnlitMaterial';
import { Sprite3D } from './Sprite3D';

/** Thin straight lines in its own space. */
export class LineSprite extends Sprite3D {
  declare readonly object: LineSegments;
  private readonly corners: number[] = [];
  private readonly colors: number[] = [];

  constructor() {
    const lines = new LineSegments(new BufferGeometry(), plainMaterial.passes[0]);
    lines.frustumCulled = false;
    super(lines);
    // Reads the geometry when the sprite ends, so it frees the latest one, not the empty one made
    // here.
    this.onEnd = () => lines.geometry.dispose();
  }

  /** Red, green and blue are shares from 0 to 1. */
  addLine(from: Vector3, to: Vector3, color: readonly [red: number, green: number, blue: number]): void {
    this.corners.push(...from.toArray(), ...to.toArray());
    // One colour for each end: a line adds six numbers to both lists, keeping them in step.
    this.colors.push(...color, ...color);
    callLater(this, this.rebuild);
  }

  private rebuild(): void {
    const { object, corners, colors } = this;
    object.geometry.dispose();
    object.geometry = new BufferGeometry()
      .setAttribute('position', new Float32BufferAttribute(corners, 3))
      .setAttribute('color', new Float32BufferAttribute(colors, 3));
  }
}
