import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { writeWhole } from '../files';
import { type PlayerRecord, startingPlayer } from './PlayerRecord';

interface Kept {
  record: PlayerRecord;
  /** The record as its file holds it. */
  text: string;
}

/** All players, each in a file of its own. Changes last from the next `save`; `undo` takes them back. */
export class Players {
  private readonly all = new Map<number, Kept>();
  /** Players whose records have been handed out since the last `save`. */
  private readonly open = new Set<Kept>();

  constructor(private readonly folder: string) {
    if (!existsSync(folder)) return;
    for (const name of readdirSync(folder)) {
      if (!name.endsWith('.json')) continue;
      const text = readFileSync(join(folder, name), 'utf8');
      const record = startingPlayer(JSON.parse(text));
      this.all.set(record.role_id, { record, text });
    }
  }

  add(record: PlayerRecord): PlayerRecord {
    const kept = { record, text: '' };
    this.all.set(record.role_id, kept);
    this.open.add(kept);
    return record;
  }

  /** The record to read and change; to be asked for again after each `save` or `undo`. */
  edit(role_id: number): PlayerRecord | undefined {
    const kept = this.all.get(role_id);
    if (kept) this.open.add(kept);
    return kept?.record;
  }

  /** The account's player on a server, to read and change. */
  find({ account_id, server_id }: Pick<PlayerRecord, 'account_id' | 'server_id'>): PlayerRecord | undefined {
    const found = this.ofAccount(account_id).find((record) => record.server_id === server_id);
    return found && this.edit(found.role_id);
  }

  /** Replaces a player's record by another one of the same player. */
  replace(record: PlayerRecord): void {
    const kept = this.all.get(record.role_id);
    if (!kept) return;
    kept.record = record;
    this.open.add(kept);
  }

  /** The players of one server, to read. */
  ofServer(server_id: number): Readonly<PlayerRecord>[] {
    return this.records().filter((record) => record.server_id === server_id);
  }

  /** An account's players on all servers, the last played first. */
  ofAccount(account_id: number): Readonly<PlayerRecord>[] {
    return this.records()
      .filter((record) => record.account_id === account_id)
      .sort((a, b) => b.last_login - a.last_login);
  }

  save(): void {
    for (const kept of this.open) {
      const text = JSON.stringify(kept.record, null, 1);
      if (text !== kept.text) writeWhole(join(this.folder, `${kept.record.role_id}.json`), text);
      kept.text = text;
    }
    this.open.clear();
  }

  undo(): void {
    for (const kept of this.open) {
      if (kept.text) kept.record = JSON.parse(kept.text);
      else this.all.delete(kept.record.role_id);
    }
    this.open.clear();
  }

  private records(): PlayerRecord[] {
    return [...this.all.values()].map(({ record }) => record);
  }
}
