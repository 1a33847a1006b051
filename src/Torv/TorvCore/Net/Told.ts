import { Signal } from '../utils/Signal';
import type { HeardId, ReceivedOn } from './INet';

/** What the game server last told under an id: pages show it, red dots count on it, pushes change it. */
export class Told<Id extends HeardId> {
  readonly changed = new Signal('changed');
  #value: ReceivedOn<Id> | undefined;

  /** Undefined before the server has told anything. */
  get value(): ReceivedOn<Id> | undefined {
    return this.#value;
  }

  /** Takes what a push or a reply tells. Without a value, tells that the present one was edited. */
  set(value?: ReceivedOn<Id>): void {
    this.#value = value ?? this.#value;
    this.changed.dispatch();
  }

  /** Drops the value until the next one. */
  forget(): void {
    this.#value = undefined;
    this.changed.dispatch();
  }
}
