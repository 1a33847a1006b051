import { type Camera3D, Vector3 } from '#d3';

/** Holds a camera beside its place. Whoever moves it meanwhile moves that place. */
export class CameraShift {
  /** Where the camera would stand by itself, and where it was put. */
  private readonly home = new Vector3();
  private readonly put = new Vector3();

  constructor(readonly camera: Camera3D) {
    this.put.copy(this.home.copy(camera.position));
  }

  /** Puts it so far from its place. */
  by(way: Readonly<Vector3>): void {
    const { camera, put } = this;
    this.findHome();
    camera.position = put.copy(this.home).add(way);
    put.copy(camera.position);
  }

  end(): void {
    if (this.camera.destroyed) return;
    this.findHome();
    this.camera.position = this.home;
  }

  private findHome(): void {
    const { position } = this.camera;
    if (!position.equals(this.put)) this.home.copy(position);
  }
}
