import { Signal } from '#src/Torv/TorvCore/utils/Signal';

interface Choice<Thing> {
  /** All that the player has of the kind. */
  readonly owned: () => readonly Thing[];
  /** Whether it may go where it is wanted. */
  readonly fits: (thing: Thing) => boolean;
  /** Puts the likeliest first. */
  readonly order?: (a: Thing, b: Thing) => number;
  /** How many can be chosen; with 1 a new choice takes the place of the old one. */
  readonly room: number;
}

/** What may go into a place, and what the player has chosen of it. */
export class Picker<Thing extends { readonly id: number }> {
  readonly changed = new Signal('changed');
  #chosen: readonly number[] = [];

  constructor(private readonly choice: Choice<Thing>) {}

  /** What can be chosen now. */
  get things(): Thing[] {
    const { owned, fits, order } = this.choice;
    return owned().filter(fits).sort(order);
  }

  /** What is chosen and still there. */
  get chosen(): Thing[] {
    const things = this.things;
    return this.#chosen.flatMap((id) => things.find((thing) => thing.id === id) ?? []);
  }

  has(id: number): boolean {
    return this.chosen.some((thing) => thing.id === id);
  }

  /** Chooses a thing, or gives it up again; false when there is no room for it. */
  toggle(id: number): boolean {
    const ids = this.chosen.map((thing) => thing.id);
    const others = ids.filter((other) => other !== id);
    if (others.length < ids.length) this.#set(others);
    else if (this.choice.room === 1) this.#set([id]);
    else if (ids.length < this.choice.room) this.#set([...ids, id]);
    else return false;
    return true;
  }

  /** Fills the room that is left with the first that can be chosen. */
  fill(): void {
    const ids = this.chosen.map(({ id }) => id);
    const others = this.things.map(({ id }) => id).filter((id) => !ids.includes(id));
    this.#set([...ids, ...others].slice(0, this.choice.room));
  }

  clear(): void {
    this.#set([]);
  }

  #set(ids: readonly number[]): void {
    this.#chosen = ids;
    this.changed.dispatch();
  }
}
