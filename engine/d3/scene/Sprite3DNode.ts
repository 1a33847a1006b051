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

  override get showing(): boolean {
    const { scene, instance } = this;
    return scene !== null && instance?.scene === scene && instance.activeInTree;
  }

  override draw(pass: DrawPass, { alpha }: DrawPlace): void {
    if (this.scene && this.instance) pass.addSprite(this.scene, this.instance, alpha);
  }
}
