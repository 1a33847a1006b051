import type { Camera3D } from '#d3';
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
  /** Ends the shake that runs. */
  private stop: (() => void) | undefined;

  override onReset(): void {
    this.stop?.();
  }

  protected execute(node: VibrateNode): void {
    const { strength, lastTime } = node.props;
    this.stop?.();
    const camera = m.story_m.getCamera();
    const shake = camera && new Shake(camera, strength);
    const stop = () => shake?.end();
    this.stop = stop;
    this.createTimer(
      lastTime,
      () => {
        stop();
        this.complete(node);
      },
      (_elapsed, ms) => shake?.move(ms),
    );
  }
}

class Shake {
  private readonly home: readonly [x: number, y: number];
  private aim = 0;
  private isOver = false;

  constructor(
    private readonly camera: Camera3D,
    private readonly strength: number,
  ) {
    const { x, y } = camera.position;
    this.home = [x, y];
  }

  /** From point to point; it turns to the next one when most of the way is done. */
  move(ms: number): void {
    const { camera, home, strength } = this;
    const [x, y] = around[this.aim] ?? [0, 0];
    const { position } = camera;
    if (this.isOver || camera.destroyed) return;
    const way = [home[0] + x * strength - position.x, home[1] + y * strength - position.y] as const;
    const share = Math.min(1, pace * ms);
    camera.position = position.set(position.x + way[0] * share, position.y + way[1] * share, position.z);
    if (Math.hypot(...way) * (1 - share) < strength / 2) this.aim = (this.aim + 1) % around.length;
  }

  end(): void {
    const { camera, home } = this;
    if (this.isOver || camera.destroyed) return;
    this.isOver = true;
    camera.position = camera.position.set(home[0], home[1], camera.position.z);
  }
}
