import type { Game } from '../game/Game';
import { once } from '../game/once';
import type { Line } from './chat';

/** Members that a party has at most. */
export const places = 4;

/**
 * Players who go out together. It is replaced, never changed, so a refusal brings back what was there: all but its
 * `lines`, which grow.
 */
export interface Party {
  readonly id: number;
  readonly server_id: number;
  /** Kind of instance that it is for. */
  readonly copy: number;
  /** Seconds since 1970. */
  readonly since: number;
  /** By their `role_id`, whoever has been there longest first. */
  readonly members: readonly number[];
  readonly captain: number;
  readonly applicants: readonly number[];
  /** Whom it has asked to join. */
  readonly invited: readonly number[];
  /** Fight power from which on applicants come in without a question. */
  readonly limit: { readonly isOn: boolean; readonly power: number };
  /** Until when those are asked who aren't ready yet. */
  readonly check?: { readonly until: number; readonly ready: readonly number[] } | undefined;
  /** When all were ready last: for a moment they may go in together. */
  readonly passed: number;
  /** What was said last in its channel, the oldest first. */
  readonly lines: Line[];
}

/** All parties. They live as long as the server runs. */
export class Parties {
  private readonly all = new Map<number, Party>();

  constructor(private readonly game: Game) {}

  [Symbol.iterator](): IterableIterator<Party> {
    return this.all.values();
  }

  get(id: number): Party | undefined {
    return this.all.get(id);
  }

  of(role_id: number | undefined): Party | undefined {
    if (role_id === undefined) return undefined;
    for (const party of this.all.values()) if (party.members.includes(role_id)) return party;
    return undefined;
  }

  /** Puts a party in the place of what it was; one without members is over. */
  set(party: Party): void {
    const { all } = this;
    const { id, members } = party;
    const before = all.get(id);
    this.game.ifUndone(() => {
      if (before) all.set(id, before);
      else all.delete(id);
    });
    if (members.length > 0) all.set(id, party);
    else all.delete(id);
  }
}

export const partiesOf = once((game: Game) => new Parties(game));
