import type { Client } from '../game/Client';
import type { PlayerRecord } from '../game/PlayerRecord';
import { count, times } from './counts';
import { stagesWon, topLevel } from './standing';

/**
 * What goals count. Tasks name a deed in `target1_type`; achievements add 1000 in `condition`, where 1008 stands for
 * one certain thing, so that no deed is number 8.
 */
export enum Deed {
  /** A talk, a story or a place seen to the end. */
  talk = 1,
  /** Monsters slain, of one kind with `of`. */
  kill = 2,
  winStage = 3,
  openIdleBox = 4,
  strengthen = 5,
  melt = 6,
  wear = 7,
  promote = 9,
  raiseHero = 10,
  quickBattle = 11,
  /** Entries to fights, by the kind of instance. */
  enter = 12,
  /** Fights won, by the kind of instance. */
  win = 13,
  injectGene = 14,
  raiseGene = 15,
  fuseGene = 16,
  craft = 17,
  forge = 18,
  raiseTalent = 19,
  raiseTactics = 20,
  useReagent = 21,
  raiseSuit = 22,
  raiseStone = 23,
  raiseBloodline = 24,
  /** The fight of a task won. */
  winTask = 25,
  raiseSoulMachine = 26,
  refineArmour = 27,
  raiseDrone = 28,
  raiseDriving = 29,
  refitMount = 30,
  donate = 31,
  finishBounty = 32,
  helpMember = 33,
  chat = 34,
  befriend = 35,
  signIn = 36,
  buy = 37,
  /** Amounts paid, by currency. */
  pay = 38,
  wish = 39,
  shakeTree = 40,
  claimDailyTask = 41,

  /** Read as they stand: the highest hero level, heroes (with `of`, those of the level), power, stages won. */
  level = 51,
  heroes = 52,
  power = 53,
  stages = 54,
}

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
  [Deed.heroes]: ({ heroes }, level = 1) => heroes.filter(({ grade }) => grade >= level).length,
  [Deed.power]: ({ fighting }) => fighting,
  [Deed.stages]: stagesWon,
};

/** Counts a deed, for all goals at once. */
export function happened(client: Client, deed: Deed, more = 1, of?: number): void {
  for (const key of new Set([keyOf(deed), keyOf(deed, of)])) {
    count(client, key, 'ever', more);
    count(client, key, 'day', more);
  }
}

/** How far the player has come towards a goal. */
export function progress(client: Client, { deed, of, daily, from = 0 }: Goal): number {
  const read = standing[deed];
  return read ? read(client.player, of) : times(client, keyOf(deed, of), daily ? 'day' : 'ever') - from;
}

function keyOf(deed: Deed, of?: number): string {
  return of === undefined ? `deed ${deed}` : `deed ${deed} ${of}`;
}
