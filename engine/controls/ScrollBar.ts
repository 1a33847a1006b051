import { Emitter } from '../events/Emitter';
import { settle } from '../nodes/settling';
import { stage } from '../stage/Stage';
import { realClock } from '../time/clocks';
import type { Stepper } from '../time/Steps';
import { takeFromTweens } from '../time/tween';

/** The speed of a released content falls to a third in this time (ms). */
const runOut = 325;
/** Below this speed (units a ms) it stands. */
const standstill = 0.02;
/** Above this speed a touch means to stop it, and nothing else. */
const running = 0.15;
/** A finger that rests this long (ms) before it lets go sets nothing in motion. */
const restTime = 60;
/** Share of the newest movement in the measured speed. */
const newShare = 0.6;

/** How far a content is scrolled, by finger, wheel or code. */
export class ScrollBar extends Emitter implements Stepper {
  /** The wheel may scroll. */
  wheel = true;

  private position = 0;
  private range = 0;
  /** Where the finger holds the content. */
  private grip: number | null = null;
  private speed = 0;
  private lastMove = 0;

  /** `changed` moves the content. */
  constructor(private readonly changed: () => void) {
    super();
  }

  /** Held within 0 and `max`. A write ends inertia. */
  get value(): number {
    settle();
    return this.position;
  }
  set value(value: number) {
    this.speed = 0;
    this.moveTo(value);
  }

  /** Written by code it holds until the content or its frame changes size. */
  get max(): number {
    settle();
    return this.range;
  }
  set max(value: number) {
    this.range = Math.max(0, value);
    if (this.position > this.range) this.moveTo(this.range);
    this.changed();
  }

  /** Ends inertia and drag. */
  stop(): void {
    this.grip = null;
    this.speed = 0;
  }

  /** True while it runs on after a swipe. */
  get runs(): boolean {
    return this.grip === null && Math.abs(this.speed) > running;
  }

  /** A finger holds the content at this place. */
  hold(place: number, time: number): void {
    takeFromTweens(this, 'value');
    this.grip = place;
    this.speed = 0;
    this.lastMove = time;
  }

  follow(place: number, time: number): void {
    if (this.grip === null) return;
    const moved = this.grip - place;
    const speed = moved / Math.max(1, time - this.lastMove);
    // the first movement counts in full: a quick swipe may have no other
    this.speed += (speed - this.speed) * (this.speed === 0 ? 1 : newShare);
    this.lastMove = time;
    this.grip = place;
    this.moveTo(this.position + moved);
  }

  /** The finger lets go: the content runs on, unless a listener of "release" has other plans. */
  release(time: number): void {
    if (this.grip === null) return;
    this.grip = null;
    if (time - this.lastMove > restTime) this.speed = 0;
    if (this.speed !== 0) realClock.animations.add(this);
    this.emit('release');
  }

  step(ms: number): boolean {
    if (this.grip !== null) return false;
    const before = this.position;
    const left = Math.exp(-ms / runOut);
    this.moveTo(before + this.speed * runOut * (1 - left));
    this.speed *= left;
    if (this.position === before || Math.abs(this.speed) < standstill) this.speed = 0;
    return this.speed !== 0;
  }

  private moveTo(value: number): void {
    const place = Math.min(this.range, Math.max(0, value)) || 0;
    if (place === this.position) return;
    this.position = place;
    stage.loop.hasten();
    this.changed();
    this.emit('change');
  }
}
