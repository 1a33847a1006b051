import { Vector3 } from '#d3';
import { gameClock, realClock } from '#engine';
import { CameraShift } from '#src/Bus/D3/CameraShift';

/** Has the camera leap forward and back. */
export class Shake {
  private shift: CameraShift | null = null;
  private level = 0;
  private interval = 0;
  private passed = 0;
  private readonly way = new Vector3();

  play(duration: number, level: number, interval: number): void {
    this.end();
    const camera = m.yd3Mgr.getCurShowScene()?.getCamera();
    if (!camera) return;
    this.shift = new CameraShift(camera);
    this.level = level;
    this.interval = interval;
    this.passed = 0;
    // after all that moves cameras
    gameClock.scenes.add(this);
    realClock.once(duration, this, this.end);
  }

  /** One frame. */
  step(ms: number): boolean {
    const { shift, interval } = this;
    if (!shift || shift.camera.destroyed) return false;
    this.passed += ms;
    // there in one interval, back in the next
    const legs = (this.passed / interval) % 2;
    shift.by(this.way.copy(shift.camera.forward).multiplyScalar(this.level * (legs > 1 ? 2 - legs : legs)));
    return true;
  }

  private end(): void {
    gameClock.scenes.remove(this);
    this.shift?.end();
    this.shift = null;
  }
}
