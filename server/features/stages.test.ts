import { afterEach, expect, it, vi } from 'vitest';
import { startGame } from '../../test/testGame';
import { readTables } from '../common/tables';
import { now } from '../game/clock';
import { ErrorCode } from '../game/ErrorCode';
import type { PlayerData } from '../game/Players';

const st = readTables();
const squad = (grade: number) => [{ id: 7, hero_id: 1, hero_name: '阿灰', grade }];

afterEach(() => void vi.useRealTimers());

function start(data: PlayerData) {
  const client = startGame({ heroes: squad(60), ...data }, { st });
  const ask = (id: number, request: object) => client.ask(id, request);
  return {
    player: client.player,
    fight: () => ask(10040002, { map_pos_index: 0 }),
    settle: (customs_id: number, war_res = 1) => ask(10040003, { customs_id, war_res }),
    goOn: () => ask(10040010, {}),
    look: () => ask(10040012, {}),
  };
}

it('a stage pays once, and only whoever won its fight', () => {
  const { player, fight, settle } = start({});
  const refused = `${ErrorCode.NO_VICTORY}`;
  expect(() => settle(200001)).toThrow(refused);
  expect(fight()).toMatchObject({ war_command: { war_res: 1 } });
  expect(() => settle(200001, 2)).toThrow(refused);
  expect(() => settle(200002)).toThrow(refused);
  // the second time the answer was lost
  for (let time = 0; time < 2; time++) {
    expect(settle(200001)).toEqual({});
    const { customs_id, assets, bag } = player;
    expect([customs_id, assets[1], bag.length]).toEqual([200002, 20, 1]);
  }
  expect(() => settle(200002)).toThrow(refused);
});

it('whoever lost gets nothing, also after an earlier victory', () => {
  const { player, fight, settle } = start({
    heroes: squad(1),
    customs_id: 200030,
    stageFight: { stage: 200030, isWon: true },
  });
  expect(fight()).toMatchObject({ war_command: { war_res: 2 } });
  expect(() => settle(200030)).toThrow(`${ErrorCode.NO_VICTORY}`);
  expect(player.assets[1]).toBe(0);
});

it('after the last stage of a chapter nothing is fought until the player goes on, once', () => {
  const { player, fight, settle, goOn } = start({ customs_id: 200010 });
  expect(goOn).toThrow(/^refused/);
  fight();
  for (let time = 0; time < 2; time++) settle(200010);
  expect([player.customs_id, player.chapter_won]).toEqual([200010, true]);
  expect(fight).toThrow(/^refused/);
  // the second time the answer was lost
  for (let time = 0; time < 2; time++) {
    expect(goOn()).toEqual({ customs_id: 200011 });
    expect([player.customs_id, player.chapter_won]).toEqual([200011, false]);
  }
});

it('what the field brought in before a victory counts as much as it did then', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const hour = 3600;
  const idle = { taken_at: now() - hour, filled_at: now() - hour };
  const { fight, settle, look } = start({ customs_id: 200005, idle });
  const { drop_gold = 0 } = st.getBattleItem(200005) ?? {};
  fight();
  settle(200005);
  expect(look()).toMatchObject({ arward_list: { award_asset: [{ asset_num: 60 * drop_gold }] } });
});
