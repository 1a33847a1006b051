import { expect, it } from 'vitest';
import { firstStage } from '#src/Const/firstStage';
import { gearPlaces } from '../../content/tables/kit/gearParts';
import { diamonds, gold } from '../../content/tables/kit/goods';
import { gearItem } from '../../content/tables/kit/growth';
import { startGame } from '../../test/testGame';
import { meltingOf } from '../common/melting';
import { readTables } from '../common/tables';
import { wornOf } from '../common/worn';
import { ErrorCode } from '../game/ErrorCode';
import { type GoodsRecord, startingGoods } from '../game/PlayerRecord';
import type { PlayerData } from '../game/Players';

const st = readTables();
const hid = 7;

function start(data: PlayerData = {}) {
  const heroes = [{ id: hid, hero_id: 1, hero_name: '阿灰', grade: 20 }];
  const client = startGame(
    { heroes, customs_id: firstStage + 11, assets: { [diamonds]: 100 }, ...data },
    { st },
  );
  const ask = (id: number) => client.ask(id, { id: 0 });
  return { client, player: client.player, fight: () => ask(10320002), info: () => ask(10320001) };
}

it('the first of a day is free, the next ones cost more and last longer, and then the day is over', () => {
  const { player, fight, info } = start({ vip_grade: 2 });
  expect(fight()).toMatchObject({ err_type: 0, war_time: 7200, innum: 1 });
  expect(player.assets[diamonds]).toBe(100);
  expect(fight()).toMatchObject({ war_time: 7260, innum: 2 });
  expect(fight()).toMatchObject({ war_time: 7320, innum: 3 });
  expect(player.assets[diamonds]).toBe(100 - 20 - 40);
  expect(fight).toThrow(`${ErrorCode.NO_PURCHASE_LEFT}`);
  expect(info()).toMatchObject({ innum: 3, total: 3 });
});

it('is refused to those who are too young, and to those who can pay no more', () => {
  const young = start({ heroes: [{ id: hid, hero_id: 1, hero_name: '阿灰', grade: 15 }] });
  expect(young.fight).toThrow(`${ErrorCode.LEVEL_TOO_LOW}`);
  const poor = start({ assets: { [diamonds]: 19 } });
  poor.fight();
  expect(poor.fight).toThrow(`${ErrorCode.NO_DIAMONDS}`);
  expect(poor.info()).toMatchObject({ innum: 1 });
});

it('takes and counts nothing while pool or bag are full', () => {
  const most = st.GetRoleRankLimit(20) ?? 0;
  const full = start({ exper_pool: most - 1000, assets: { [diamonds]: 0 } });
  expect(full.fight()).toMatchObject({ err_type: 1, innum: 0 });
  expect(full.player.exper_pool).toBe(most - 1000);

  const bag = Array.from({ length: 200 }, (_, i) => ({ ...startingGoods, id: i + 1, base_id: 22006 }));
  const { player, fight, info } = start({ bag });
  const before = JSON.stringify(player);
  expect(fight()).toMatchObject({ err_type: 2, innum: 0 });
  expect(JSON.stringify(player)).toBe(before);
  expect(info()).toMatchObject({ innum: 0 });
});

it('melts the gear that would make nobody stronger, and gives all else', () => {
  const best = (pos: number) => ({
    ...startingGoods,
    id: 100 + pos,
    base_id: gearItem(13, 6, pos),
    hid,
    pos,
  });
  const { client, player, fight } = start();
  client.game.change(() => wornOf(player).push(...gearPlaces.map((pos) => ({ ...best(pos), score: 1e6 }))));
  const { rapid_award } = fight() as {
    rapid_award: {
      exp: number;
      gold: number;
      goods: { base_id: number; num: number }[];
      melt_goods: object[];
    };
  };
  const isGear = ({ base_id }: Pick<GoodsRecord, 'base_id'>) => Boolean(st.getEquipItem(base_id));
  expect(rapid_award.melt_goods.length).toBeGreaterThan(0);
  expect(rapid_award.goods.filter(isGear)).toEqual([]);
  const counted = (goods: readonly Pick<GoodsRecord, 'base_id' | 'num'>[]) =>
    new Map(goods.map(({ base_id, num }) => [base_id, num]));
  expect(counted(player.bag)).toEqual(counted(rapid_award.goods));
  expect([player.exper_pool, player.assets[gold]]).toEqual([rapid_award.exp, rapid_award.gold]);
  expect(meltingOf(player)).not.toEqual({ level: 1, experience: 0 });
});
