import { Vector3, Vector4 } from 'three';
import { gameClock } from '../../time/clocks';
import { Steps } from '../../time/Steps';
import type { Animator } from '../animation/Animator';
import type { DrawPass } from '../draw/DrawPass';
import { shownScenes } from '../draw/targets';
import type { Texture3D } from '../materials/Texture3D';
import { Sprite3D } from '../tree/Sprite3D';
import type { Camera3D } from './Camera3D';
import { Node3D } from './Node3D';

const seesForStage = (camera: Camera3D): boolean => camera.seesForStage;

/** A 3D world of its own. It shows by being the child of a 2D node. */
export class Scene3D extends Node3D {
  /** Top of the 3D tree, parent of all that is added. */
  readonly world = new Sprite3D();
  /** False: neither updated nor drawn. */
  active = true;
  readonly light = {
    ambient: new Vector3(1, 1, 1),
    color: new Vector3(),
    /** The way that the light travels. */
    direction: new Vector3(0, -1, 0),
  };
  /** Begins at `start` units from the camera and is full after `range` more. */
  readonly fog = { on: false, color: new Vector3(), start: 0, range: 1 };
  readonly lightMaps: Texture3D[] = [];
  /** Turns scene x and z into the light map's coordinates: two factors, then two offsets. */
  readonly lightMapPlace = new Vector4();
  /** Seconds that the scene has run. */
  time = 0;
  /** Something was moved since the world matrices were right. */
  moved = true;
  /** What runs in each update, in this order. */
  readonly animators = new Steps();
  readonly emitters = new Steps();
  /** Animators that have gone on while nobody saw the scene: their models still stand as they did. */
  readonly unposed = new Set<Animator>();
  private readonly list: Camera3D[] = [];

  /** `url` is "" for a scene that code makes. */
  constructor(readonly url = '') {
    super();
    this.world.settle(this, true);
  }

  /** In file order, then in the order of adding. */
  get cameras(): readonly Camera3D[] {
    return this.list;
  }

  addCamera(camera: Camera3D): void {
    this.list.push(camera);
  }
  removeCamera(camera: Camera3D): void {
    this.list.splice(this.list.indexOf(camera), 1);
  }

  /** Runs by itself while the scene is on the stage; the owner of a private scene calls it. */
  update(seconds: number): void {
    if (!this.active) return;
    this.time += seconds;
    this.animators.run(seconds * 1000);
    this.emitters.run(seconds * 1000);
    if (this.seen) this.settleWorld();
  }

  /** Brings poses and world matrices up to date. */
  settleWorld(): void {
    for (const animator of this.unposed) animator.pose();
    this.unposed.clear();
    if (!this.moved) return;
    this.moved = false;
    this.world.object.updateMatrixWorld();
  }

  /** One frame of the game clock. */
  step(ms: number): boolean {
    this.update(ms / 1000);
    return true;
  }

  override get showing(): boolean {
    return this.active && this.list.some(seesForStage);
  }

  override draw(pass: DrawPass): void {
    pass.addScene(this);
  }

  protected override enteredStage(): void {
    super.enteredStage();
    gameClock.scenes.add(this);
    shownScenes.add(this);
  }

  protected override leftStage(): void {
    gameClock.scenes.remove(this);
    shownScenes.delete(this);
  }

  /** What the file brought ends; sprites that code added are taken out alive. */
  protected override release(): void {
    takeOut(this.world);
    this.world.destroy();
  }
}

/** Saves what code has hung on the sprites of a scene's file. */
function takeOut(sprite: Sprite3D): void {
  for (const child of [...sprite.children]) {
    if (child.ofScene) takeOut(child);
    else child.remove();
  }
}
