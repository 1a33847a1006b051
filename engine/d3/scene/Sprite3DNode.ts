import type { DrawPass } from '../draw/DrawPass';
import type { DrawPlace } from '../draw/place';
import type { Sprite3D } from '../tree/Sprite3D';
import { Node3D } from './Node3D';
import type { Scene3D } from './Scene3D';

/** Shows one sprite of a private scene: an effect in the interface. */
export class Sprite3DNode extends Node3D {
  /** Never on the stage; its owner updates it, and its first camera is the one that looks. */
  scene: Scene3D | null = null;
  /** The only thing of the scene that this node draws. */
  instance: Sprite3D | null = null;

  override draw(pass: DrawPass, { alpha }: DrawPlace): void {
    const { scene, instance } = this;
    if (scene && instance?.activeInTree && instance.scene === scene) pass.addSprite(scene, instance, alpha);
  }
}
