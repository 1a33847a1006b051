import type { Pairs } from '#src/Its/Goods';
import type { Client } from '../game/Client';
import { keepBusy } from './busy';
import { Deed, happened } from './deeds';

/** Counts that a player goes into a fight, by its kind of instance. */
export function entered(client: Client, kind: number, several = 1): void {
  happened(client, Deed.enter, several, kind);
  keepBusy(client);
}

/** Counts a fight that was won, and the enemies who fell in it. */
export function won(client: Client, kind: number, enemies: Pairs): void {
  const fallen = enemies.reduce((sum, [, count]) => sum + count, 0);
  happened(client, Deed.win, 1, kind);
  happened(client, Deed.kill, fallen);
}
