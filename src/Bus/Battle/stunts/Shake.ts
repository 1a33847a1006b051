import { type Camera3D, Vector3 } from '#d3';
import { gameClock, realClock } from '#engine';

/** Has the camera leap forward and back. Whoever moves it meanwhile moves where it leaps from. */
export class Shake {
  private camera: Camera3D | null = null;
  private level = 0;
  private interval = 0;
  private passed = 0;
  /** Where the camera would stand without the shake, and where it was put. */
  private readonly home = new Vector3();
  private readonly put = new Vector3();

  play(duration: number, level: number, interval: number): void {
    this.end();
    this.camera = m.yd3Mgr.getCurShowScene()?.getCamera() ?? null;
    if (!this.camera) return;
    this.level = level;
    this.interval = interval;
    this.passed = 0;
    this.put.copy(this.home.copy(this.camera.position));
    // after all that moves cameras
    gameClock.scenes.add(this);
    realClock.once(duration, this, this.end);
  }

  /** One frame. */
  step(ms: number): boolean {
    const { camera, home, put, interval } = this;
    if (!camera || camera.destroyed) return false;
    this.findHome(camera);
    this.passed += ms;
    // there in one interval, back in the next
    const legs = (this.passed / interval) % 2;
    put
      .copy(camera.forward)
      .multiplyScalar(this.level * (legs > 1 ? 2 - legs : legs))
      .add(home);
    camera.position = put;
    put.copy(camera.position);
    return true;
  }

  private end(): void {
    gameClock.scenes.remove(this);
    const { camera } = this;
    this.camera = null;
    if (!camera || camera.destroyed) return;
    this.findHome(camera);
    camera.position = this.home;
  }

  private findHome({ position }: Camera3D): void {
    if (!position.equals(this.put)) this.home.copy(position);
  }
}
