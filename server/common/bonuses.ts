import { learning } from '../../content/tables/kit/attributes';
import { now } from '../game/clock';
import type { Game } from '../game/Game';
import type { PlayerRecord } from '../game/PlayerRecord';
import { part } from '../game/part';
import { listOf } from '../game/startValues';
import { guildOf, levelOf } from './guilds';
import { attributesOf } from './pieces';
import { topLevel } from './standing';
import { piecesOf } from './worn';

/** What a hero has from an item for a time. */
export interface Buff {
  readonly hid: number;
  /** The item that gave it. */
  readonly item: number;
  /** Seconds since 1970. */
  ends: number;
}

declare module '../game/part' {
  interface PlayerParts {
    buffs: Buff[];
  }
}

export const buffsOf = part('buffs', listOf<Buff>({ hid: 0, item: 0, ends: 0 }));

/** So many players make the world level. */
const leaders = 5;
/** More experience for each level below the world's, and the most, in 1/10000. */
const [catchUp, mostCatchUp] = [50, 2000];

/** Helps those who have fallen behind the best of their server. */
export function worldLevelOf(game: Game, player: PlayerRecord) {
  const levels = game.players.ofServer(player.server_id).map(topLevel);
  const best = levels.sort((a, b) => b - a).slice(0, leaders);
  const world_level = Math.round(best.reduce((sum, level) => sum + level, 0) / best.length);
  const max_level = topLevel(player);
  const ratio = Math.min(mostCatchUp, catchUp * Math.max(0, world_level - max_level));
  return { world_level, max_level, ratio };
}

/** By how much a squad's experience is multiplied between two moments, or now; its heroes share what each has. */
export function experienceRate(game: Game, player: PlayerRecord, from = now(), until = from + 1): number {
  const { st } = game;
  const shares = player.heroes.map(({ id }) => {
    const pets = piecesOf(player, id).map((piece) => {
      const [, more = 0] = attributesOf(st, piece).find(([attribute]) => attribute === learning) ?? [];
      return { ends: piece.valid_time || Infinity, more };
    });
    const cards = buffsOf(player)
      .filter(({ hid }) => hid === id)
      .map(({ item, ends }) => {
        const [, state] = st.GetItemData(item)?.state_id ?? [];
        return { ends, more: st.getStateFight(state)?.num ?? 0 };
      });
    // each counts for the part of the time that it lasted
    return [...pets, ...cards].reduce((sum, { ends, more }) => {
      const lasted = Math.max(0, Math.min(until, ends) - from) / Math.max(1, until - from);
      return sum + Math.min(1, lasted) * more;
    }, 0);
  });
  const guild = guildOf(game, player.role_id);
  const yard = guild ? levelOf(game, guild).hangup_add_exp : 0;
  const mean = shares.reduce((sum, share) => sum + share, 0) / Math.max(1, shares.length);
  return 1 + (mean + yard + worldLevelOf(game, player).ratio) / 10_000;
}
