import { gameClock } from '#engine';
import { Clock, clock } from '#src/Torv/TorvCore/ECS/Clock';
import { DefaultProcesser } from '#src/Torv/TorvCore/ECS/DefaultProcesser';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';

/** Drives the world by the frames of the game: ticks of one length, as many as fell due, then what is seen. */
export class EngineECSProcesser extends DefaultProcesser {
  protected override createClock(): Clock {
    return new Clock(() => gameClock.now);
  }

  protected override startFrames(): void {
    gameClock.everyFrame(this, this.onFrame);
  }

  protected override stopFrames(): void {
    gameClock.clear(this, this.onFrame);
  }

  protected override runTicks(count: number): void {
    for (let i = 0; i < count; i++) ECSWorld.onTickUpdate.dispatch(clock.lastTickDelta);
  }

  private onFrame(): void {
    this.runFrame(clock.now);
  }
}
