import { addEleToArr } from '../utils/lists';
import { Clock, clock } from './Clock';
import type { IEntity } from './ECSCore';
import { ECSWorld } from './ECSWorld';

/** Drives a world by the frames of the browser, with one tick a frame. */
export class DefaultProcesser {
  /** Destroyed before the next tick, the last one first. */
  readonly invalidEntities: IEntity[] = [];
  isInited = false;
  private world?: ECSWorld;
  private _isRunning = false;
  private request = 0;

  /** Only the first call counts. */
  init(world: ECSWorld): void {
    if (this.isInited) return;
    this.isInited = true;
    this.world = world;
    this.createClock().initialize();
  }

  get isRunning(): boolean {
    return this._isRunning;
  }

  start(): void {
    this.resume();
  }

  onStart(): void {
    this.resume();
  }

  resume(): void {
    if (this._isRunning) return;
    this._isRunning = true;
    clock.reset();
    this.startFrames();
  }

  /** The time until `resume` doesn't count. */
  pause(): void {
    this.onStop();
    clock.reset();
  }

  onStop(): void {
    this._isRunning = false;
    this.stopFrames();
  }

  /** Leaves the lists of entities as they are until the next frame. */
  destroyEntity(entity: IEntity): void {
    addEleToArr(this.invalidEntities, entity);
  }

  protected createClock(): Clock {
    return new Clock();
  }

  protected startFrames(): void {
    this.request = requestAnimationFrame((now) => {
      this.runFrame(now);
      if (this._isRunning) this.startFrames();
    });
  }

  protected stopFrames(): void {
    cancelAnimationFrame(this.request);
  }

  protected runTicks(_count: number): void {
    ECSWorld.onTickUpdate.dispatch(clock.lastFrameDelta);
  }

  protected runFrame(now: number): void {
    for (let entity = this.invalidEntities.pop(); entity; entity = this.invalidEntities.pop()) {
      this.world?.destroyEntity(entity);
    }
    this.runTicks(clock.update(now).tickCount);
    ECSWorld.onFrameUpdate.dispatch(clock.lastFrameDelta);
  }
}
