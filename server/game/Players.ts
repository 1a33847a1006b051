import { type PlayerRecord, startingPlayer } from './PlayerRecord';
import { type PlayerParts, startingParts } from './part';
import type { Records } from './Records';
import type { Store } from './Store';
import type { Lacking } from './startValues';

/** A player written down as data: what differs from a new one. */
export type PlayerData = Lacking<PlayerRecord & PlayerParts>;

/** Kind of their records. */
const kind = 'players';

/** The players of all game servers. */
export class Players {
  private readonly records: Records<PlayerRecord>;

  constructor(private readonly store: Store) {
    this.records = store.open(kind, { ...startingPlayer, ...startingParts });
  }

  get(role_id: number): PlayerRecord | undefined {
    return this.records.get(role_id);
  }

  /** Tells whether the change under way has written to the record of a player, who is still there. */
  isChanged(role_id: number): boolean {
    return this.store.isChanged(kind, role_id) && this.get(role_id) !== undefined;
  }

  /** Adds a player, or replaces the one with the same `role_id`. */
  add(data: PlayerData & Pick<PlayerRecord, 'account_id' | 'server_id'>): PlayerRecord {
    const { role_id = this.store.newId() } = data;
    return this.records.set(role_id, { ...data, role_id });
  }

  remove(role_id: number): void {
    this.records.delete(role_id);
  }

  /** The account's player on a server. */
  find({ account_id, server_id }: Pick<PlayerRecord, 'account_id' | 'server_id'>): PlayerRecord | undefined {
    return this.ofAccount(account_id).find((record) => record.server_id === server_id);
  }

  ofServer(server_id: number): PlayerRecord[] {
    return [...this.records].filter((record) => record.server_id === server_id);
  }

  /** An account's players on all servers, the last played first. */
  ofAccount(account_id: number): PlayerRecord[] {
    return [...this.records]
      .filter((record) => record.account_id === account_id)
      .sort((a, b) => b.last_login - a.last_login);
  }
}
