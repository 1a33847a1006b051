import { type Camera3D, Vector3 } from '#d3';
import { gameClock } from '#engine';
import { CameraShift } from '#src/Bus/D3/CameraShift';
import type { NodeID, StoryNode } from '#src/Its/StoryFile';
import { Node_Timed } from './Node_Time';

type VibrateNode = StoryNode<typeof NodeID.VIBRATE>;

/** Share of the way to the next point that the camera goes in a ms. */
const pace = 0.01;
/** Points around the camera, as shares of the strength. */
const around = [
  [-1, 0],
  [0, -1],
  [0, 1],
  [1, 0],
] as const;

/** Shakes the camera. */
export class Node_Vibrate extends Node_Timed<typeof NodeID.VIBRATE> {
  private shake: Shake | undefined;

  override onReset(): void {
    this.shake?.end();
  }

  protected execute(node: VibrateNode): void {
    const { strength, lastTime } = node.props;
    this.shake?.end();
    const camera = m.story_m.getCamera();
    const shake = camera ? new Shake(camera, strength) : undefined;
    this.shake = shake;
    this.createTimer(lastTime, () => {
      shake?.end();
      this.complete(node);
    });
  }
}

class Shake {
  private readonly shift: CameraShift;
  private readonly way = new Vector3();
  private aim = 0;

  constructor(
    camera: Camera3D,
    private readonly strength: number,
  ) {
    this.shift = new CameraShift(camera);
    // after all that moves cameras
    gameClock.scenes.add(this);
  }

  /** From point to point; it turns to the next one when most of the way is done. */
  step(ms: number): boolean {
    const { shift, strength, way } = this;
    if (shift.camera.destroyed) return false;
    const [x, y] = around[this.aim] ?? [0, 0];
    const [dx, dy] = [x * strength - way.x, y * strength - way.y];
    const share = Math.min(1, pace * ms);
    shift.by(way.set(way.x + dx * share, way.y + dy * share, 0));
    if (Math.hypot(dx, dy) * (1 - share) < strength / 2) this.aim = (this.aim + 1) % around.length;
    return true;
  }

  /** The camera is back at its place. */
  end(): void {
    gameClock.scenes.remove(this);
    this.shift.end();
  }
}
