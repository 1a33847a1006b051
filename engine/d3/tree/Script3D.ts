import type { Sprite3D } from './Sprite3D';

/** Behaviour on a sprite. */
export abstract class Script3D {
  /** The sprite that carries this script; set before anything runs. */
  readonly owner!: Sprite3D;

  /** Gets the script's record in the file, before waking. */
  _parse?(data: unknown): void;
  /** Once, when the owner is first active in a scene. */
  onAwake(): void {}
  /** When the owner is destroyed. */
  onDestroy?(): void;
}

/** A script of this layer that does something in each frame while its owner is active in a scene. */
export abstract class LiveScript3D extends Script3D {
  /** The owner became active in a scene. */
  abstract begin(): void;
  /** The owner is no longer active, or left its scene. */
  abstract end(): void;
  /** The owner left its scene, active or not. */
  leftScene?(): void;
}

export type ScriptClass<T extends Script3D = Script3D> = new () => T;
