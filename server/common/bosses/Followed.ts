import type { Client } from '../../game/Client';
import type { Game } from '../../game/Game';
import type { PlayerRecord } from '../../game/PlayerRecord';

/** Bosses of a kind of whose return players want to hear. */
export class Followed {
  constructor(
    /** Those that a player follows, by their ids. */
    private readonly listOf: (player: PlayerRecord) => number[],
    private readonly say: (client: Client, id: number) => void,
  ) {}

  has(player: PlayerRecord, id: number): boolean {
    return this.listOf(player).includes(id);
  }

  /** Begins to follow a boss, or ends it; tells whether the player follows it now. */
  toggle(player: PlayerRecord, id: number): boolean {
    const list = this.listOf(player);
    const place = list.indexOf(id);
    if (place < 0) list.push(id);
    else list.splice(place, 1);
    return place < 0;
  }

  /** Tells those on a game server who follow a boss that it is back. */
  tell(game: Game, server_id: number, id: number): void {
    for (const client of game.playing(server_id)) if (this.has(client.player, id)) this.say(client, id);
  }
}
