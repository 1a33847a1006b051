import { afterEach, expect, it, vi } from 'vitest';
import { LevelAwardType } from '#src/Bus/LevelAward/LevelAwardConst';
import { alloy, diamonds } from '../../content/tables/kit/goods';
import { smallStore } from '../../test/smallStore';
import { startGame } from '../../test/testGame';
import { lettersOf } from '../common/letters';
import { ErrorCode } from '../game/ErrorCode';

afterEach(() => void vi.useRealTimers());

const { HAS_GET, CAN_NOT_GET, CAN_GET } = LevelAwardType;
const day = 86_400_000;
const begin = new Date(2026, 5, 1, 12);

function start(room = 200, ...levels: number[]) {
  vi.useFakeTimers({ toFake: ['Date'], now: begin });
  const st = smallStore({
    cfg_item: { [diamonds]: {}, [alloy]: {} },
    cfg_instanceplot: { 200001: {} },
    cfg_general: { 1: { value: room }, 8: { value: 100 } },
    cfg_levelAward: {
      1: { level: [1, 30], quota: 1, awards: [[alloy, 5]], money: [[diamonds, 40]] },
      2: { level: [2, 30], quota: 1, awards: [[diamonds, 60]] },
    },
  });
  const heroes = levels.map((grade, i) => ({ id: i + 1, hero_id: 1, grade }));
  const client = startGame({ heroes, assets: { [diamonds]: 0 } }, { st });
  const { game, player } = client;
  return {
    client,
    player,
    beat: () => game.beat(),
    claim: (stall_id: number) => client.ask(10530002, { stall_id }),
    states: () => client.ask(10530001, { id: 1 })?.state_info?.map(({ reward_state }) => reward_state),
    raise: (hero: number, grade: number) =>
      game.change(() => void Object.assign(player.heroes[hero] ?? {}, { grade })),
    switches: () =>
      client.told.flatMap(({ id, message }) =>
        id === 10480004 && Reflect.get(message, 'campaign_id') === 11 ? [message] : [],
      ),
  };
}

it('begins with level 20, tells what has been reached, and gives it once', () => {
  const { player, beat, claim, states, raise, switches, client } = start(200, 19, 19);
  beat();
  expect(switches()).toEqual([]);
  expect(() => claim(1)).toThrow(`${ErrorCode.CAMPAIGN_OVER}`);

  raise(0, 20);
  beat();
  expect(switches()).toEqual([{ campaign_id: 11, is_open: 1 }]);
  expect(() => claim(1)).toThrow(`${ErrorCode.NOT_DUE}`);

  raise(0, 30);
  expect(client.told.at(-1)).toMatchObject({
    id: 10530001,
    message: { state_info: [{ reward_state: CAN_GET }, {}] },
  });
  expect(claim(1)).toEqual({ stall_id: 1, reward_state: HAS_GET });
  expect(claim(1)).toEqual({ stall_id: 1, reward_state: HAS_GET });
  expect(states()).toEqual([HAS_GET, CAN_NOT_GET]);
  expect(player.bag).toMatchObject([{ base_id: alloy, num: 5 }]);
  expect(player.assets[diamonds]).toBe(40);
});

it('after fourteen days sends what was left, once; a later run pays only for later levels', () => {
  const { client, player, beat, claim, states, raise, switches } = start(200, 30, 20);
  beat();
  vi.setSystemTime(begin.getTime() + 14 * day);
  beat();
  raise(1, 30);
  beat();
  expect(switches().at(-1)).toEqual({ campaign_id: 11, is_open: 0 });
  expect(() => claim(2)).toThrow(`${ErrorCode.CAMPAIGN_OVER}`);
  expect(lettersOf(player).map(({ goods }) => goods.items)).toEqual([
    [
      [alloy, 5],
      [diamonds, 40],
    ],
  ]);

  Object.assign(client.game.rules, { allowsOrders: true });
  client.ask(10000001, { mg_name: 'set:levelRewards.since', num: 0 });
  beat();
  expect(switches().at(-1)).toEqual({ campaign_id: 11, is_open: 1 });
  expect(states()).toEqual([HAS_GET, CAN_GET]);
});

it('a reward for which there is no room stays where it is', () => {
  const { player, beat, claim, states } = start(0, 30);
  beat();
  expect(() => claim(1)).toThrow(`${ErrorCode.BAG_FULL}`);
  expect(player.assets[diamonds]).toBe(0);
  expect(states()).toEqual([CAN_GET, CAN_NOT_GET]);
});
