import { firstStage } from '#src/Const/firstStage';
import { Deed } from '#src/Its/Deed';
import type { Pairs } from '#src/Its/Goods';
import type { Client } from '../game/Client';
import type { PlayerRecord } from '../game/PlayerRecord';
import { keepBusy } from './busy';
import { count, times } from './counts';
import { heroesFrom, stagesWon, topLevel } from './standing';

export { Deed };

/** What counts towards a task, an achievement, an activity. */
export interface Goal {
  readonly deed: Deed;
  /** The one thing to do it to: a monster, a kind of instance, a currency. */
  readonly of?: number;
  /** Only what happened today counts. */
  readonly daily?: boolean;
  /** Its progress when the goal was set, if only what came later counts. */
  readonly from?: number;
}

const standing: { readonly [deed: number]: (player: PlayerRecord, of?: number) => number } = {
  [Deed.level]: topLevel,
  [Deed.heroes]: (player, level = 1) => heroesFrom(player, level),
  [Deed.power]: ({ fighting }) => fighting,
  [Deed.stages]: stagesWon,
};

/** A victory over a certain stage counts whenever it was, also before anybody asked for it. */
const hasWon = (player: PlayerRecord, stage: number): boolean => stagesWon(player) > stage - firstStage;

/** Counts a deed, for all goals at once. */
export function happened(client: Client, deed: Deed, more = 1, of?: number): void {
  for (const key of new Set([keyOf(deed), keyOf(deed, of)])) {
    count(client, key, 'ever', more);
    count(client, key, 'day', more);
  }
}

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

/** How far the player has come towards a goal. */
export function progress(client: Client, { deed, of, daily, from = 0 }: Goal): number {
  if (deed === Deed.winStage && of !== undefined) return Number(hasWon(client.player, of));
  const read = standing[deed];
  return read ? read(client.player, of) : times(client, keyOf(deed, of), daily ? 'day' : 'ever') - from;
}

/** By which deeds are counted. */
export function keyOf(deed: Deed, of?: number): string {
  return of === undefined ? `deed ${deed}` : `deed ${deed} ${of}`;
}
