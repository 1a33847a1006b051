import { stagesWon, topLevel } from '../../common/standing';
import type { Game } from '../../game/Game';
import type { PlayerRecord } from '../../game/PlayerRecord';

/** Hero level from which somebody takes part, once he has won a stage. */
export const firstLevel = 31;

/** How the players of a game server stand. */
export interface Standing {
  /** `role_id` of whoever is ahead; 0 while nobody takes part. */
  readonly leader: number;
  /** Of whoever takes part, by `role_id`: see `rankOf`. */
  readonly ranks: Readonly<Record<string, number>>;
}

export function standingOn(game: Game, server_id: number): Standing {
  const all = game.players.ofServer(server_id);
  const racers = all.filter((player) => topLevel(player) >= firstLevel && stagesWon(player) > 0);
  const [leader] = racers.toSorted(
    (a, b) => stagesWon(b) - stagesWon(a) || b.fighting - a.fighting || a.role_id - b.role_id,
  );
  return {
    leader: leader?.role_id ?? 0,
    ranks: Object.fromEntries(racers.map((player) => [player.role_id, rankOf(player, all)])),
  };
}

/** The cube of the share of the others who have won fewer stages, up to 10000: clients show its root. */
export function rankOf(player: PlayerRecord, all: readonly PlayerRecord[]): number {
  const others = all.filter(({ role_id }) => role_id !== player.role_id);
  const behind = others.filter((other) => stagesWon(other) < stagesWon(player));
  const share = others.length > 0 ? behind.length / others.length : 1;
  return Math.round(10_000 * share ** 3);
}
