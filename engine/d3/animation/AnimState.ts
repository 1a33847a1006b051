import type { AnimationAction, AnimationClip } from 'three';
import type { ValueTrack } from '../formats';

/** A clip of a file, shared by all copies. */
export interface Clip {
  readonly clip: AnimationClip;
  readonly loop: boolean;
  /** Names, as three.js has them, of the nodes that it moves. */
  readonly moves: ReadonlySet<string>;
  /** Material values that it drives. */
  readonly values: readonly ValueTrack[];
}

/** One clip as one animator plays it. */
export class AnimState {
  readonly name: string;
  /** Seconds. */
  readonly length: number;
  loop: boolean;
  /** The part that is played, as shares of the clip; when both are equal it stands still there. */
  clipStart = 0;
  clipEnd = 1;
  /**
   * Runs once for each time that the state is played: when a clip that doesn't loop has reached its end, or when
   * another state takes over before.
   */
  onExit: ((how: 'ended' | 'replaced') => void) | null = null;

  /** `action` is for this layer alone: three.js samples the clip where and as strongly as it says. */
  constructor(
    readonly source: Clip,
    readonly action: AnimationAction,
  ) {
    const { clip, loop, values } = source;
    this.name = clip.name;
    this.length = Math.max(clip.duration, ...values.map(({ times }) => times.at(-1) ?? 0));
    this.loop = loop;
  }

  /** Starts at a share of the part that is played. */
  begin(from: number, weight: number): void {
    const { action } = this;
    action.reset();
    action.paused = true;
    action.time = this.at(from);
    action.weight = weight;
    action.play();
  }

  /** Moves on; true when a clip that doesn't loop is at its end. */
  move(seconds: number): boolean {
    const { action } = this;
    const first = this.at(0);
    const last = this.at(1);
    if (this.clipStart >= this.clipEnd) {
      action.time = first;
      return false;
    }
    action.time += seconds;
    if (action.time < last) return false;
    action.time = this.loop && last > first ? first + ((action.time - first) % (last - first)) : last;
    return !this.loop;
  }

  /** Seconds into the clip at a share of the part that is played. */
  private at(share: number): number {
    return this.length * (this.clipStart + (this.clipEnd - this.clipStart) * share);
  }
}
