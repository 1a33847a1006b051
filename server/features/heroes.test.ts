import { expect, it } from 'vitest';
import { firstStage } from '#src/Const/firstStage';
import { startGame, type TestClient } from '../../test/testGame';
import { promote } from '../common/levels';
import { give } from '../common/purse';
import { readTables } from '../common/tables';
import { wornOf } from '../common/worn';
import { ErrorCode } from '../game/ErrorCode';

const st = readTables();
const hero = (id: number, grade: number) => ({ id, hero_id: id, hero_name: '阿灰', grade });
const levelUp = (client: TestClient, hid: number) => client.ask(10020004, { hid });

it('raises heroes for experience of the pool; the leader alone has to be promoted', () => {
  const price = st.GetRoleRankExp(9) ?? 0;
  const client = startGame({ exper_pool: price + 1, heroes: [hero(1, 9), hero(2, 10)] }, { st });
  const { player, game, told } = client;
  expect(levelUp(client, 1)).toEqual({ hero_info: { hid: 1, grade: 10 } });
  expect(told[0]).toEqual({ id: 10020003, message: { exper_pool: 1 } });
  for (const hid of [1, 2]) expect(() => levelUp(client, hid)).toThrow(`${ErrorCode.NO_PROMOTION}`);

  game.change(() => promote(client));
  expect(told.findLast(({ id }) => id === 10020005)?.message).toEqual({ hero_info: { hid: 1, grade: 11 } });
  levelUp(client, 2);
  expect([player.heroes.map(({ grade }) => grade), player.exper_pool]).toEqual([[11, 11], 1]);
  expect(() => levelUp(client, 2)).toThrow(`${ErrorCode.NO_EXPERIENCE}`);
});

it('takes in another hero once his stages are won, the last one of a chapter too', () => {
  const client = startGame({ customs_id: firstStage + 1, heroes: [hero(1, 10)] }, { st });
  const { player, game } = client;
  const recruit = (hero_id: number) => client.ask(10020009, { hero_id });
  expect(() => recruit(2)).toThrow(`${ErrorCode.NO_HERO_YET}`);
  game.change(() => {
    player.chapter_won = true;
  });
  expect(() => recruit(1)).toThrow(`${ErrorCode.CLASS_NOT_ALLOWED}`);
  expect(recruit(2)).toMatchObject({ hero_msg: { hero_id: 2, index_id: 2, grade: 7 } });
  expect(wornOf(player).map(({ hid }) => hid)).toEqual(Array(10).fill(player.heroes[1]?.id));
});

it('tells attributes and fight power once after a change that moved them, whatever moved them', () => {
  const client = startGame({ heroes: [hero(1, 1)] }, { st });
  const { game, player, told } = client;
  const before = player.fighting;
  game.change(() => {
    for (const hero of player.heroes) {
      hero.grade += 1;
      hero.grade += 1;
    }
  });
  expect(told.map(({ id }) => id)).toEqual([10020008, 10010006]);
  expect(player.fighting).toBeGreaterThan(before);
  expect(told[1]?.message).toEqual({ fighting: player.fighting });

  game.change(() => give(client, { items: [[2, 5]] }));
  expect(told.map(({ id }) => id)).toEqual([10020008, 10010006, 10010005]);
});
