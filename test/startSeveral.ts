import type { Payload, Requests } from '#messages';
import { readTables } from '../server/common/tables';
import type { PushId } from '../server/game/Feature';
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
