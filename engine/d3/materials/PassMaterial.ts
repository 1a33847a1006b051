import { type Camera, type Object3D, type Scene, ShaderMaterial, type WebGLRenderer } from 'three';

/** Places in the drawing order; things that are seen through come after all others, from far to near. */
export const solidQueue = 2000;
export const seeThroughQueue = 3000;
const firstFromFar = 2500;

/** One pass of a material: a program with its render state and its place in the drawing order. */
export class PassMaterial extends ShaderMaterial {
  private place = solidQueue;

  get queue(): number {
    return this.place;
  }
  set queue(value: number) {
    this.place = value;
    this.transparent = value >= firstFromFar;
  }

  /** Multiplies once what the shader would multiply for each corner. */
  override onBeforeRender(
    _three: WebGLRenderer,
    _scene: Scene,
    { projectionMatrix }: Camera,
    _geometry: unknown,
    { modelViewMatrix }: Object3D,
  ): void {
    modelViewMatrix.premultiply(projectionMatrix);
  }
}
