import { gameClock } from '#engine';
import type { NodeID, StoryNode } from '#src/Its/StoryFile';
import { Node_Timed } from './Node_Time';

/** Slows the game down or speeds it up, for a time that is not stretched itself. */
export class Node_TimeScale extends Node_Timed<typeof NodeID.TIMESCALE> {
  override onLoop(_ms: number, realMs: number): void {
    super.onLoop(realMs, realMs);
  }

  override onReset(): void {
    gameClock.scale = 1;
  }

  protected execute(node: StoryNode<typeof NodeID.TIMESCALE>): void {
    const { timeScale, lastTime } = node.props;
    gameClock.scale = timeScale;
    this.createTimer(lastTime, () => {
      gameClock.scale = 1;
      this.complete(node);
    });
  }
}
