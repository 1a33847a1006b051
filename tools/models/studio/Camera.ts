import { Camera3D, type Scene3D, Vector3 } from '#d3';
import { stage } from '#engine';

/** Part of the stage around its middle, in stage units. */
export interface Frame {
  readonly width: number;
  readonly height: number;
}

/** Draws a scene and cuts pictures out of the stage. */
export class StudioCamera {
  private readonly camera = new Camera3D();

  constructor(scene: Scene3D) {
    scene.world.addChild(this.camera);
    this.camera.clear = 'color';
    this.camera.near = 0.5;
    this.camera.far = 200;
  }

  set ground(color: readonly [number, number, number]) {
    this.camera.clearColor = new Vector3(...color);
  }

  /** Looks at a point from an angle, so that `span` units fill a frame from top to bottom. */
  look(at: Vector3, yaw: number, pitch: number, span: number, frame: Frame): void {
    const distance = 22.4;
    const [turn, lift] = [(yaw * Math.PI) / 180, (pitch * Math.PI) / 180];
    const way = new Vector3(Math.sin(turn) * Math.cos(lift), Math.sin(lift), Math.cos(turn) * Math.cos(lift));
    const whole = (span * stage.height) / frame.height;
    this.camera.fieldOfView = (2 * Math.atan(whole / 2 / distance) * 180) / Math.PI;
    this.camera.position = way.multiplyScalar(distance).add(at);
    this.camera.lookAt(at);
  }

  /** Runs the stage on by some seconds and draws the frame's part of it. */
  shoot(
    seconds: number,
    { width, height }: Frame,
    to: OffscreenCanvasRenderingContext2D,
    x: number,
    y: number,
    zoom = 1,
  ): void {
    const canvas = stage.host.querySelector('canvas');
    if (!canvas) return;
    const draw = (): void => {
      const scale = stage.pixelScale;
      to.drawImage(
        canvas,
        ((stage.width - width) / 2) * scale,
        ((stage.height - height) / 2) * scale,
        width * scale,
        height * scale,
        x,
        y,
        width * zoom,
        height * zoom,
      );
    };
    stage.once('afterDraw', draw, draw);
    stage.runFrame(Math.max(0.01, seconds * 1000));
  }
}
