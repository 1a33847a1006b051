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
  /** How many pieces of a thing can be chosen, each into a place of its own; 1 when absent. */
  readonly pieces?: (thing: Thing) => number;
}

/** What may go into one or more places, and what the player has chosen of it. */
export class Picker<Thing extends { readonly id: number }> {
  readonly changed = new Signal('changed');
  #ids: readonly (number | undefined)[] = [];

  constructor(private readonly choice: Choice<Thing>) {}

  /** What can be chosen now. */
  get things(): Thing[] {
    const { owned, fits, order } = this.choice;
    return owned().filter(fits).sort(order);
  }

  /** What lies in each place, as far as it is still there; a place that was emptied stays between the others. */
  get places(): (Thing | undefined)[] {
    const left = new Map(this.things.map((thing) => [thing.id, { thing, pieces: this.#pieces(thing) }]));
    return this.#ids.map((id) => {
      const stack = id === undefined ? undefined : left.get(id);
      return stack && stack.pieces-- > 0 ? stack.thing : undefined;
    });
  }

  /** What is chosen and still there, once for each piece. */
  get chosen(): Thing[] {
    return this.places.filter((thing) => thing !== undefined);
  }

  has(id: number): boolean {
    return this.chosen.some((thing) => thing.id === id);
  }

  /** How many pieces of a thing are still to be had. */
  left(thing: Thing): number {
    return this.#pieces(thing) - this.chosen.filter(({ id }) => id === thing.id).length;
  }

  /** Puts a piece into a place, by itself into the first free one; false when there is no room or no piece left. */
  put(id: number, place = this.#freePlace): boolean {
    const thing = this.things.find((thing) => thing.id === id);
    if (!thing || place >= this.choice.room || this.left(thing) <= 0) return false;
    const ids = this.places.map((thing) => thing?.id);
    this.#set(Array.from({ length: Math.max(ids.length, place + 1) }, (_, i) => (i === place ? id : ids[i])));
    return true;
  }

  /** Empties a place. */
  takeOut(place: number): void {
    this.#set(this.places.map((thing, i) => (i === place ? undefined : thing?.id)));
  }

  /** Chooses a thing, or gives it up again; false when there is no room for it. */
  toggle(id: number): boolean {
    const ids = this.chosen.map((thing) => thing.id);
    const others = ids.filter((other) => other !== id);
    if (others.length < ids.length) this.#set(others);
    else if (this.choice.room === 1) this.#set([id]);
    else return this.put(id);
    return true;
  }

  /** Fills the room that is left with the first that can be chosen. */
  fill(): void {
    const ids = this.chosen.map(({ id }) => id);
    const others = this.things.flatMap((thing) => Array.from({ length: this.left(thing) }, () => thing.id));
    this.#set([...ids, ...others].slice(0, this.choice.room));
  }

  clear(): void {
    this.#set([]);
  }

  get #freePlace(): number {
    const { places } = this;
    const free = places.indexOf(undefined);
    return free < 0 ? places.length : free;
  }

  #pieces(thing: Thing): number {
    return this.choice.pieces?.(thing) ?? 1;
  }

  #set(ids: readonly (number | undefined)[]): void {
    this.#ids = ids;
    this.changed.dispatch();
  }
}
