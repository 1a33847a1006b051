import { call } from '../../events/call';
import { findBelow, findByPath } from '../../nodes/search';
import type { Renderer3D } from '../materials/Renderer3D';
import type { Scene3D } from '../scene/Scene3D';
import { LiveScript3D, type Script3D, type ScriptClass } from './Script3D';
import { Transform3D } from './Transform3D';
import { types3D } from './types3D';

let lastId = 0;
const awake = new WeakSet<Script3D>();

/** A node of a 3D tree: empty, mesh, bone, camera. */
export class Sprite3D extends Transform3D {
  readonly id = ++lastId;
  name = '';
  parent: Sprite3D | null = null;
  scene: Scene3D | null = null;
  destroyed = false;
  /** Draws the mesh of this sprite; null for one without. */
  renderer: Renderer3D | null = null;
  /** Came with the file of its scene and ends with it. */
  ofScene = false;
  /** Runs when it is destroyed. */
  onEnd: (() => void) | null = null;

  private readonly nodes: Sprite3D[] = [];
  private readonly scripts: Script3D[] = [];
  private switchedOn = true;
  /** Active in a scene, and whether the scripts know of it. */
  private live = false;
  private told = false;

  get children(): readonly Sprite3D[] {
    return this.nodes;
  }

  /** Neither drawn nor updated while false, nor is anything in it. */
  get active(): boolean {
    return this.switchedOn;
  }
  set active(value: boolean) {
    if (value === this.switchedOn) return;
    this.switchedOn = value;
    this.object.visible = value;
    this.settle(this.scene, this.parent?.live ?? true);
  }

  get activeInTree(): boolean {
    return this.switchedOn && (this.parent?.activeInTree ?? true);
  }

  /** 0 to 31, of this sprite alone; cameras leave out layers. */
  get layer(): number {
    return 31 - Math.clz32(this.object.layers.mask);
  }
  set layer(value: number) {
    this.object.layers.set(value);
  }

  /** Takes a child from wherever it is; it keeps its local transform. */
  addChild<T extends Sprite3D>(child: T, index = this.nodes.length): T {
    if (this.destroyed || child.destroyed || child.contains(this)) return child;
    child.parent?.detach(child);
    if (child.scene !== this.scene) child.settle(null, false);
    this.nodes.splice(Math.min(index, this.nodes.length), 0, child);
    child.parent = this;
    this.object.add(child.object);
    child.object.matrixWorldNeedsUpdate = true;
    child.settle(this.scene, this.live);
    child.moved();
    return child;
  }

  removeChild(child: Sprite3D): void {
    if (child.parent !== this) return;
    this.detach(child);
    child.settle(null, false);
  }

  removeChildren(): void {
    for (const child of [...this.nodes]) child.remove();
  }

  /** Leaves the parent; everything in it stays alive. */
  remove(): void {
    this.parent?.removeChild(this);
  }

  /** Ends this sprite and all in it. */
  destroy(): void {
    if (this.destroyed) return;
    this.remove();
    this.end();
  }

  getChildByName(name: string): Sprite3D | null {
    return this.nodes.find((child) => child.name === name) ?? null;
  }

  /** "root/helpers/camera": children of children. */
  find(path: string): Sprite3D | null {
    return findByPath<Sprite3D>(this, path);
  }

  /** First sprite of that name at any depth, level by level. */
  findDeep(name: string): Sprite3D | null {
    return findBelow<Sprite3D>(this, name);
  }

  /** The renderers of this sprite and all in it, depth first. */
  renderers(found: Renderer3D[] = []): Renderer3D[] {
    if (this.renderer) found.push(this.renderer);
    for (const child of this.nodes) child.renderers(found);
    return found;
  }

  getScript<T extends Script3D>(type: ScriptClass<T>): T | null {
    const latest = types3D.latest(type);
    return (this.scripts.find((script) => script instanceof latest) as T | undefined) ?? null;
  }

  /** Throws when there is one of this class already. The class may have been replaced in `types3D`. */
  addScript<T extends Script3D>(type: ScriptClass<T>, data?: unknown): T {
    if (this.getScript(type)) throw new Error(`${this.name} has a ${type.name} already`);
    const script = new (types3D.latest(type) as ScriptClass<T>)();
    Object.defineProperty(script, 'owner', { value: this });
    this.scripts.push(script);
    if (data !== undefined) script._parse?.(data);
    if (this.told) this.begin(script);
    return script;
  }

  protected override moved(): void {
    if (this.scene) this.scene.moved = true;
  }

  /** It stands in another scene, or in none. */
  protected sceneChanged(last: Scene3D | null): void {
    if (!last) return;
    for (const script of this.scripts) if (script instanceof LiveScript3D) script.leftScene?.();
  }

  private contains(sprite: Sprite3D): boolean {
    for (let above: Sprite3D | null = sprite; above; above = above.parent) if (above === this) return true;
    return false;
  }

  private detach(child: Sprite3D): void {
    this.nodes.splice(this.nodes.indexOf(child), 1);
    this.object.remove(child.object);
    child.parent = null;
  }

  /** Tells the subtree where it stands and whether it is active there: parents before children. */
  settle(scene: Scene3D | null, activeAbove: boolean): void {
    const changed: Sprite3D[] = [];
    this.follow(scene, activeAbove, changed);
    for (const sprite of changed) sprite.tell();
  }

  private follow(scene: Scene3D | null, activeAbove: boolean, changed: Sprite3D[]): void {
    const live = scene !== null && activeAbove && this.switchedOn;
    if (scene === this.scene && live === this.live) return;
    this.live = live;
    changed.push(this);
    const last = this.scene;
    this.scene = scene;
    if (scene !== last) this.sceneChanged(last);
    for (const child of this.nodes) child.follow(scene, live, changed);
  }

  private tell(): void {
    if (this.told === this.live) return;
    this.told = this.live;
    for (const script of [...this.scripts]) {
      if (this.told) this.begin(script);
      else if (script instanceof LiveScript3D) script.end();
    }
  }

  private begin(script: Script3D): void {
    if (!awake.has(script)) {
      awake.add(script);
      call(script, script.onAwake, []);
    }
    if (script instanceof LiveScript3D) script.begin();
  }

  private end(): void {
    this.destroyed = true;
    for (const script of this.scripts) if (script.onDestroy) call(script, script.onDestroy, []);
    this.renderer?.release();
    this.onEnd?.();
    for (const child of this.nodes) child.end();
  }
}
