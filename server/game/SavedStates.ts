import { join } from 'node:path';
import { readIfThere, writeWhole } from '../files';
import type { PlayerRecord } from './PlayerRecord';

interface SavedState {
  /** Counts the states of one player. */
  readonly only_id: number;
  /** Time of the save, seconds since 1970. */
  readonly opt_time: number;
  readonly player: PlayerRecord;
}

const kept = 10;

/** Earlier states of the players, for game masters to go back to. */
export class SavedStates {
  constructor(private readonly folder: string) {}

  /** Latest first. */
  of(role_id: number): readonly SavedState[] {
    return JSON.parse(readIfThere(this.fileOf(role_id)) ?? '[]');
  }

  keep(player: PlayerRecord, opt_time: number): void {
    const earlier = this.of(player.role_id);
    const only_id = (earlier[0]?.only_id ?? 0) + 1;
    const states = [{ only_id, opt_time, player }, ...earlier].slice(0, kept);
    writeWhole(this.fileOf(player.role_id), JSON.stringify(states));
  }

  private fileOf(role_id: number): string {
    return join(this.folder, `${role_id}.json`);
  }
}
