import type { Pairs } from '#src/Its/Goods';
import type { Client } from '../game/Client';
import { Deed, happened } from './deeds';

/** Counts a fight that was won, by its kind of instance, and the enemies who fell in it. */
export function won(client: Client, kind: number, enemies: Pairs): void {
  happened(client, Deed.win, 1, kind);
  happened(
    client,
    Deed.kill,
    enemies.reduce((sum, [, count]) => sum + count, 0),
  );
}
