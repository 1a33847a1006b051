import { vi } from 'vitest';
import type { Payload, Requests } from '#messages';
import { takeSeat } from '../server/account/takeSeat';
import { readTables } from '../server/common/tables';
import type { PushId } from '../server/game/Feature';
import type { Game } from '../server/game/Game';
import type { PlayerName } from '../server/game/playerNames';
import { startGame, TestClient } from './testGame';

const st = readTables();

/** A player with a finger of his own. */
export function seat(client: TestClient) {
  const { player, told } = client;
  return {
    client,
    id: player.role_id,
    ask: <Id extends keyof Requests>(id: Id, request: Payload<Requests[Id]> = {}) => client.ask(id, request),
    heard: (id: PushId) => client.heard(id),
    told,
  };
}
export type Seat = ReturnType<typeof seat>;

/** So many players of one server, all of one level. */
export function startSeveral(count: number, grade = 20): Seat[] {
  const first = startGame({ nickname: '甲', heroes: [{ id: 1, hero_id: 1, grade }] }, { st });
  const { game } = first;
  const others = Array.from({ length: count - 1 }, (_, i) => {
    const client = new TestClient(game);
    const data = { account_id: 2 + i, server_id: 1, nickname: `乙${i}` };
    game.clients.add(client);
    game.change(() => client.play(game.players.add({ ...data, heroes: [{ id: 2 + i, hero_id: 2, grade }] })));
    return client;
  });
  return [first, ...others].map(seat);
}

/** One of the players to begin with, written down anew, in a game that runs. */
export function takePrepared(game: Game, name: PlayerName, number = 1): TestClient {
  const client = new TestClient(game);
  const player = game.players.find({ account_id: takeSeat(game, name, number), server_id: 1 });
  game.clients.add(client);
  game.change(() => player && client.play(player));
  return client;
}

/** Lets so many seconds go by, where the clock is a false one. */
export function letPass({ game }: TestClient, seconds: number): void {
  for (let second = 0; second < seconds; second++) {
    vi.advanceTimersByTime(1000);
    game.beat();
  }
}

/** Somebody whose line has broken comes again: all is open to him. */
export function comeBack({ game, player }: TestClient): Seat {
  const client = new TestClient(game);
  game.clients.add(client);
  game.change(() => {
    client.play(player);
    for (const feature of game.features) feature.welcome?.(client);
    for (const feature of game.features) feature.arrived?.(client);
  });
  vi.spyOn(client, 'mayUse').mockReturnValue(true);
  return seat(client);
}
