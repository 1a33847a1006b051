/*
 * Plays whole exams through the messages that clients send, each test in a game of its own with a
 * faked date. A player first enters with 10220002, then stands in the layer's map and asks
 * 10220003, which starts the clock; before that no target can be attacked. Seconds are then let
 * pass until the layer ends and 10220007 tells its outcome, or until somebody leaves with
 * 10220009.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { contribution, refitBoxes } from '../../../content/tables/kit/goods';
import { comeBack, letPass, type Seat, seat, takePrepared } from '../../../test/startSeveral';
import { startGame } from '../../../test/testGame';
import { guildOf } from '../../common/guilds';
import { lettersOf } from '../../common/letters';
import { owned } from '../../common/purse';
import { readTables } from '../../common/tables';
import { trialOf } from './runs';

// the server's own people would join at hours when they are awake
vi.mock('../../people/comrades', () => ({ gatherCompany() {} }));

const yard = 405101;
const [guards, horde, boss] = [225101, 225102, 225103];

/** Players before the training yard, stronger than its first exam asks for. */
function openYard(count: number) {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 10, 12) });
  onTestFinished(() => void vi.useRealTimers());
  const { game } = startGame({}, { st: readTables() });
  const seats = Array.from({ length: count }, (_, i) => {
    const client = takePrepared(game, 'end', i + 1);
    game.change(() => {
      // A run starts at the first layer not passed, so without this the prepared times would put
      // it past layer 1.
      trialOf(client.player).best = {};
    });
    vi.spyOn(client, 'mayUse').mockReturnValue(true);
    return seat(client);
  });
  const [first, second = first] = seats;
  if (!first || !second) throw new Error('Nobody plays.');
  const pass = (seconds: number) => letPass(first.client, seconds);
  const goIn = (one: Seat, map_id = yard) => {
    one.ask(10130001, { map_id });
    return one.ask(10220003);
  };
  const targets = (one: Seat) => one.ask(10220003)?.msgs ?? [];
  // Not for the last target: its fall ends the layer, and 10220003 then refuses instead of showing
  // state 3.
  const finish = (one: Seat, pass_id: number) => {
    one.ask(10220006, { pass_id });
    while (targets(one).find(({ id }) => id === pass_id)?.state !== 3) pass(1);
    one.ask(10220008);
  };
  return { first, second, game, pass, goIn, targets, finish };
}

const boxesOf = ({ client }: Seat) => owned(client.player, refitBoxes);

test('a party shares one exam: what one beats is beaten for all, and the fastest go on to the next', () => {
  const { first, second, pass, goIn, targets, finish } = openYard(2);
  expect(() => first.ask(10220002, { enter_type: 2 })).toThrow();
  first.ask(10350004, { instance_id: 11 });
  second.ask(10350003, { t_id: first.ask(10350007)?.t_id ?? 0 });
  first.ask(10350017, { ply_id: second.id, is_agree: 1 });
  first.ask(10350012);
  second.ask(10350023, { is_sure: 1 });
  // The first request opens the run; the second finds it by party and ready time, and joins.
  for (const one of [first, second]) expect(one.ask(10220002, { enter_type: 2 })).toEqual({ layer_id: 1 });
  for (const one of [first, second]) goIn(one);

  const before = boxesOf(first);
  second.ask(10220006, { pass_id: boss });
  expect(targets(first)).toMatchObject([{ state: 1 }, { state: 1 }, { state: 2 }]);
  finish(first, guards);
  // The refusal comes before any retreat, so the second player's fight with the boss goes on.
  expect(() => second.ask(10220006, { pass_id: guards })).toThrow();
  first.ask(10220006, { pass_id: horde });
  while (!first.heard(10220007)) pass(1);
  for (const one of [first, second]) {
    expect(one.heard(10220007)).toMatchObject({ drop_item: [{ id: refitBoxes, num: 6 }], next_layer_id: 2 });
    expect(boxesOf(one)).toBe(before + 6);
    expect(one.ask(10220001)).toMatchObject({ challenge_num: 1 });
    // Whoever is still in a run gets its layer back before any entry is counted, even with another
    // enter_type.
    expect(one.ask(10220002, { enter_type: 1 })).toEqual({ layer_id: 2 });
  }
});

test('who leaves gets the lowest mark by letter, once; who comes back to a running exam pays nothing', () => {
  const { first, game, pass, goIn, targets } = openYard(1);
  expect(() => first.ask(10130001, { map_id: yard })).toThrow();
  first.ask(10220002, { enter_type: 1 });
  goIn(first);
  first.ask(10220006, { pass_id: guards });
  pass(4);
  game.leave(first.client);
  // With nobody there the exam's time stands at about 4, and 30 lonely seconds are far below the
  // 600 that would end it.
  pass(30);
  const again = comeBack(first.client);
  expect(again.heard(10220011)).toEqual({ layer_id: 1 });
  expect(goIn(again)?.use_time).toBeLessThan(10);
  // Coming back ended his fight, but those who had fallen stay down, so either free or done is
  // right.
  expect(targets(again)[0]?.state).not.toBe(2);

  const lowest = [{ id: refitBoxes, num: 2 }];
  expect(again.ask(10220009)).toEqual({ drop_item: lowest });
  expect(again.ask(10220009)).toEqual({ drop_item: [] });
  expect(lettersOf(again.client.player)).toMatchObject([
    { content: ['1', 'D'], goods: { items: [[refitBoxes, 2]] } },
  ]);
  expect(again.ask(10220001)).toMatchObject({ challenge_num: 1 });
});

test('a layer ends with its time, and runs by itself only where it was cleared well', () => {
  const { first, pass, goIn, finish } = openYard(1);
  first.ask(10220002, { enter_type: 1 });
  goIn(first);
  expect(() => first.ask(10220013, { layer_id: 1 })).toThrow();
  // He is there each second, so the time goes from 0 to 600 and reaches the layer's limit with
  // targets left.
  pass(600);
  expect(first.heard(10220007)).toMatchObject({ drop_item: [{ num: 2 }], use_time: 600, next_layer_id: 0 });
  expect(() => first.ask(10220003)).toThrow();

  first.ask(10220002, { enter_type: 1 });
  goIn(first);
  for (const target of [guards, horde]) finish(first, target);
  first.ask(10220006, { pass_id: boss });
  // The failed try has already brought a 10220007, so only one that names layer 2 proves the
  // success.
  while (
    !first.told.some(
      ({ id, message }) => id === 10220007 && 'next_layer_id' in message && message.next_layer_id === 2,
    )
  )
    pass(1);
  expect(first.ask(10220013, { layer_id: 1 })).toEqual({});
  expect(() => first.ask(10220013, { layer_id: 2 })).toThrow();
});

test('who goes in without an entry helps for thanks, which count in his guild: leaving earns none', () => {
  const { first, game, goIn, pass } = openYard(1);
  first.ask(10200002, { faction_name: '七号门' });
  const leave = () => first.ask(10220009)?.drop_item?.length;
  // Uses up both entries; as the only member he closes the run by leaving, so the next request
  // opens a new one.
  for (let entry = 0; entry < 2; entry++) {
    first.ask(10220002, { enter_type: 1 });
    expect(leave()).toBe(1);
  }
  first.ask(10350004, { instance_id: 11 });
  first.ask(10130007, { map_type: true });
  expect(first.ask(10350012)).toEqual({});
  first.ask(10220002, { enter_type: 2 });
  expect(leave()).toBe(0);
  expect(lettersOf(first.client.player)).toHaveLength(2);

  // No second has passed since the party was ready, so it may set out again within its 60 seconds.
  first.ask(10220002, { enter_type: 2 });
  goIn(first);
  pass(600);
  // Thanks are 20 whatever the mark, so a layer that ran out of time still pays a helper who
  // stayed.
  expect(first.heard(10220007)).toMatchObject({ drop_item: [{ id: contribution, num: 20 }] });
  expect(guildOf(game, first.id)?.members).toMatchObject([{ given: 20 }]);
});
