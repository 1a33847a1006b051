import type { Object3D, WebGLRenderer } from 'three';
import type { Camera3D } from '../scene/Camera3D';
import type { Scene3D } from '../scene/Scene3D';
import type { Sprite3D } from '../tree/Sprite3D';
import { render } from './render';
import { wipe } from './wipe';

/** One stretch of 3D drawing between 2D pictures. */
export class DrawPass {
  private width = 0;
  private height = 0;
  /** Neighbours of one scene and one opacity, which are drawn together. */
  private readonly waiting: Object3D[] = [];
  private scene: Scene3D | null = null;
  private alpha = 1;

  constructor(private readonly three: WebGLRenderer) {}

  begin(width: number, height: number): void {
    this.width = width;
    this.height = height;
  }

  /** Draws a whole scene with those of its cameras that look at the screen. */
  addScene(scene: Scene3D): void {
    this.flush();
    for (const camera of scene.cameras) {
      if (!camera.seesForStage) continue;
      wipe(this.three, camera);
      this.waiting.push(scene.world.object);
      this.draw(scene, camera, 1);
    }
  }

  /** Draws one sprite of a scene, with the scene's first camera. */
  addSprite(scene: Scene3D, sprite: Sprite3D, alpha: number): void {
    if (scene !== this.scene || alpha !== this.alpha) this.flush();
    this.scene = scene;
    this.alpha = alpha;
    this.waiting.push(sprite.object);
  }

  /** Draws what waits. */
  flush(): void {
    const { scene, alpha } = this;
    const camera = scene?.cameras[0];
    this.scene = null;
    if (scene && camera) {
      // covers what was drawn before, however near that was
      this.three.clearDepth();
      this.draw(scene, camera, alpha);
    }
    this.waiting.length = 0;
  }

  private draw(scene: Scene3D, camera: Camera3D, alpha: number): void {
    render(this.three, scene, camera, this.waiting, this.width, this.height, alpha);
    this.waiting.length = 0;
  }
}
