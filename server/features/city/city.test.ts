/*
 * Walks test clients over maps of one game and checks what one of them is told when another comes,
 * walks, changes or goes. Requests go in through `send`; `told` empties a client's queue as it
 * reads, so a bare call of it marks from where the next check counts. Two players are set up
 * before each test, and neither is on a map until he asks to enter one.
 */
import { beforeEach, expect, it } from 'vitest';
import { BORN_P_ID } from '#src/Bus/MapModule/pointIds';
import type { Character } from '../../../content/people/cast';
import { startGame, TestClient } from '../../../test/testGame';
import { groundOf } from '../../common/maps';
import { readTables } from '../../common/tables';
import { Person } from '../../people/Person';
import { mapsOf } from './Maps';

const yard = 401007;
const crater = 404301;

let first: TestClient;
let second: TestClient;

const heroes = [{ id: 1, hero_id: 2, hero_name: '阿灰', grade: 3 }];

// The second player joins the first one's game, since `Maps` exists once per game and they meet
// only there.
beforeEach(() => {
  first = startGame({ heroes, nickname: '甲' }, { st: readTables() });
  const { game } = first;
  second = new TestClient(game);
  game.clients.add(second);
  game.change(() => second.play(game.players.add({ account_id: 2, server_id: 1, heroes, nickname: '乙' })));
});

const send = (client: TestClient, id: number, request: object) => client.ask(id, request);

/** What a player has been told of the map since the last time. */
const told = ({ told }: TestClient) =>
  told
    .splice(0)
    .filter(({ id }) => Math.floor(id / 10_000) === 1013)
    .map(({ id, message }) => [id, JSON.stringify(message)] as const);

it('shows players to each other while they are near', () => {
  send(first, 10130001, { map_id: yard });
  send(second, 10130001, { map_id: yard });
  const { role_id: uid } = second.player;
  // Whoever comes in gets one list, with himself ahead of those already in sight.
  expect(told(second)).toEqual([[10130002, expect.stringMatching(/乙.*甲/)]]);
  expect(told(first).slice(1)).toEqual([[10130004, expect.stringContaining('乙')]]);

  send(second, 10130004, { x: 8, y: 12 });
  send(second, 10130004, { x: 30, y: 12 });
  send(second, 10130004, { x: 31, y: 12 });
  send(second, 10130004, { x: 9, y: 12 });
  // Four steps give three messages, as the one from 30 to 31 happens out of sight. A step in sight
  // carries the position alone; the return to 9 brings the name again, because 10130006 had
  // removed him.
  expect(told(first)).toEqual([
    [10130004, JSON.stringify({ pos: { uid, x: 8, y: 12 } })],
    [10130006, JSON.stringify({ uid })],
    [10130004, expect.stringContaining('乙')],
  ]);

  send(second, 10130001, { map_id: crater });
  expect(told(first)).toEqual([[10130006, JSON.stringify({ uid })]]);
});

it('shows those who have just come beside the gate and apart, until they walk', () => {
  const { game } = first;
  const maps = mapsOf(game);
  const [gate = { x: 0, y: 0 }] = groundOf(game.st, yard).points[BORN_P_ID] ?? [];
  const { x, y } = gate;
  const comers = [first, second];
  for (let account_id = 3; account_id < 6; account_id++) {
    const client = new TestClient(game);
    game.clients.add(client);
    game.change(() => client.play(game.players.add({ account_id, server_id: 1, heroes })));
    comers.push(client);
  }
  for (const client of comers) send(client, 10130001, { map_id: yard });
  // each of them stands at the gate himself
  for (const client of comers) send(client, 10130004, { x, y });
  // Index 0 is the gate, so `places[2]` below is the second player. Nobody has moved: while a
  // walker keeps his `gate`, `move` ignores a request for that very cell.
  const places = [gate, ...comers.map((client) => maps.placeOf(client)?.walker.at ?? gate)];
  const distances = places.flatMap((a, i) =>
    places.slice(i + 1).map((b) => Math.hypot(a.x - b.x, a.y - b.y)),
  );
  expect(Math.min(...distances)).toBeGreaterThanOrEqual(3);

  // whoever stands there sees as far to each side
  told(first);
  for (const [dx, dy] of [
    [9, 0],
    [0, -9],
    [0, 9],
  ] as const)
    send(comers[4] ?? second, 10130004, { x: x + dx, y: y + dy });
  expect(told(first).map(([id]) => id)).toEqual([10130004, 10130004, 10130004]);

  // away for a fight, and back
  send(second, 10130005, {});
  // The same map gives back the place kept in `left`, with its `gate`, so the next request for the
  // gate's cell is ignored again.
  send(second, 10130001, { map_id: yard });
  send(second, 10130004, { x, y });
  expect(maps.placeOf(second)?.walker.at).toEqual(places[2]);
  // One step elsewhere clears `gate`; after that the gate's cell is a goal like any other.
  send(second, 10130004, { x: x + 1, y });
  send(second, 10130004, { x, y });
  expect(maps.placeOf(second)?.walker.at).toEqual({ x, y });
});

it('shows what becomes of somebody, and forgets who has lost his connection', () => {
  for (const client of [first, second]) send(client, 10130001, { map_id: yard });
  told(first);
  const { game } = second;
  game.change(() => {
    for (const hero of second.player.heroes) hero.grade = 40;
  });
  expect(told(first)).toEqual([[10130004, expect.stringContaining('"hero_lv":40')]]);
  const { role_id: uid } = second.player;
  game.leave(second);
  game.beat();
  expect(told(first)).toEqual([[10130006, JSON.stringify({ uid })]]);
});

it('keeps whoever goes on with another phone, though the first one still hangs on the line', () => {
  for (const client of [first, second]) send(client, 10130001, { map_id: yard });
  const { game, player } = second;
  const other = new TestClient(game);
  game.clients.add(other);
  game.change(() => other.play(player));
  expect([...game.playing()]).toEqual([first, other]);
  send(other, 10130001, { map_id: yard });
  told(first);
  // The beat forgets the first phone's walker, which has the same uid as the new one. The new one
  // must survive that: no 10130006 comes, and his step arrives as a bare position.
  game.beat();
  send(other, 10130004, { x: 9, y: 12 });
  expect(told(first)).toEqual([[10130004, JSON.stringify({ pos: { uid: player.role_id, x: 9, y: 12 } })]]);
});

const passer: Character = {
  name: '过客',
  classes: [2],
  level: 1,
  pace: 100,
  guild: undefined,
  hours: [0, 24],
  voice: '-',
};

it.each([
  [32, 0, 0],
  [33, 1, 0],
  [49, 3, 407],
  [68, 6, 409],
])(
  "one of the server's people of level %i drives mount %i, and wears armour of his tier",
  (grade, ride_id, tier) => {
    const { game } = first;
    const person = new Person(game, passer, []);
    game.change(() =>
      person.play(game.players.add({ account_id: 3, server_id: 1, heroes: [{ ...heroes[0], grade }] })),
    );
    game.change(() => mapsOf(game).enter(person, yard));
    const { looks } = mapsOf(game).placeOf(person)?.walker ?? {};
    // Only the thousands of the armour's id are compared. At level 33 there is a mount but no
    // armour yet, so `wing` is 0.
    expect([looks?.ride_id, Math.floor((looks?.wing ?? 0) / 1000)]).toEqual([ride_id, tier]);
  },
);
