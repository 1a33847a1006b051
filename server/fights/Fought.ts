import type { Client } from '../game/Client';

/** What each client's last fight came to: asked for again, because the answer got lost, it is the same. */
export class Fought<Outcome> {
  private readonly last = new WeakMap<Client, { readonly seed: number; readonly outcome: Outcome }>();

  /** `fight` runs once for each seed. */
  of(client: Client, seed: number, fight: () => Outcome): Outcome {
    const known = this.last.get(client);
    if (known?.seed === seed) return known.outcome;
    const outcome = fight();
    this.last.set(client, { seed, outcome });
    return outcome;
  }
}
