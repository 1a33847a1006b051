import { now } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Game } from '../game/Game';
import { topLevel } from './standing';

/** How others see a player. */
export interface Face {
  readonly role_id: number;
  readonly account_id: number;
  readonly nickname: string;
  /** Class of the leader. */
  readonly hero_id: number;
  /** Level of the best hero. */
  readonly level: number;
  readonly vip_grade: number;
  /** Fight power of the whole squad. */
  readonly fighting: number;
  /** Seconds since he was last seen; 0 while he plays. */
  readonly away: number;
}

/** What messages show of a player, who may be away; refuses one who doesn't exist. */
export function face(game: Game, role_id: number): Face {
  const player = game.players.get(role_id);
  if (!player) throw new Refusal(ErrorCode.BAD_REQUEST);
  const { account_id, nickname, heroes, vip_grade, fighting, last_login, last_seen } = player;
  return {
    role_id,
    account_id,
    nickname,
    hero_id: heroes[0]?.hero_id ?? 0,
    level: topLevel(player),
    vip_grade,
    fighting,
    away: game.clientOf(role_id) ? 0 : Math.max(1, now() - Math.max(last_login, last_seen)),
  };
}
