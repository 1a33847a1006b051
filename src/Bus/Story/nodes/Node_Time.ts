import type { NodeID, StoryNode } from '#src/Its/StoryFile';
import type { Looping } from '#src/Sys/RuntimeMgr';
import { Node_Base } from './Node_Base';

/** Something that takes its time. */
export interface StoryTimer {
  /** ms */
  elapsed: number;
  /** ms */
  readonly duration: number;
  readonly onEnd: () => void;
  /** Runs with every frame. */
  readonly onFrame?: ((elapsed: number) => void) | undefined;
}

/** Carries out nodes that take their time, on the game clock: they stand still while the player reads. */
export abstract class Node_Timed<T extends NodeID = NodeID> extends Node_Base<T> implements Looping {
  /** Those under way, the oldest first. */
  private timers: StoryTimer[] = [];

  override onAwake(): void {
    m.rtMgr.add(this);
  }

  override onDestroy(): void {
    this.onReset();
    m.rtMgr.remove(this);
    this.timers = [];
  }

  /** Those that a frame starts are first moved on by the next one. */
  onLoop(ms: number, _realMs: number): void {
    for (const timer of [...this.timers].reverse()) {
      if (!this.timers.includes(timer)) continue;
      timer.elapsed += ms;
      timer.onFrame?.(timer.elapsed);
      if (timer.elapsed < timer.duration) continue;
      this.destroyTimer(timer);
      timer.onEnd();
    }
  }

  protected createTimer(seconds: number, onEnd: () => void, onFrame?: StoryTimer['onFrame']): StoryTimer {
    const timer = { elapsed: 0, duration: seconds * 1000, onEnd, onFrame };
    this.timers.push(timer);
    return timer;
  }

  /** Ends one before its time. */
  protected destroyTimer(timer: StoryTimer | undefined): void {
    this.timers = this.timers.filter((other) => other !== timer);
  }
}

/** Waits. */
export class Node_Time extends Node_Timed<typeof NodeID.TIME> {
  protected execute(node: StoryNode<typeof NodeID.TIME>): void {
    this.createTimer(node.props.time, () => this.complete(node));
  }
}
