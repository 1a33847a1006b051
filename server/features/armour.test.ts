import { beforeEach, expect, it } from 'vitest';
import { refinedPercent } from '#src/Bus/mecha/refining';
import { rods } from '../../content/tables/kit/goods';
import { gearItem } from '../../content/tables/kit/growth';
import { startGame, type TestClient } from '../../test/testGame';
import { strengthOf } from '../common/strength';
import { readTables } from '../common/tables';
import { wornOf } from '../common/worn';

const st = readTables();
const armour = gearItem(7, 3, 7);
const row = st.getItemEquipRefineData(armour);
if (!row) throw new Error('No armour');

let client: TestClient;
const refine = (id: number) => client.ask(10060010, { id });
const piece = () => wornOf(client.player).find(({ id }) => id === 8);
const count = () => client.player.bag.find(({ base_id }) => base_id === rods)?.num ?? 0;
const health = (place: number) => {
  const { game, player } = client;
  const hero = player.heroes[place];
  return hero ? (strengthOf(game, player, hero).attributes.get(11001) ?? 0) : 0;
};

beforeEach(() => {
  const heroes = [1, 2].map((id) => ({ id, hero_id: id, hero_name: '', grade: 49 }));
  const bag = [{ id: 1, base_id: rods, num: 200 }];
  const worn = [1, 2].map((hid) => ({ id: 6 + hid, hid, pos: 7, base_id: armour }));
  client = startGame({ heroes, bag, worn }, { st });
});

it('each refining costs a rod and betters the armour of one hero, until that can take no more', () => {
  const before = [health(0), health(1)];
  const score = piece()?.score ?? 0;
  expect(refine(8)).toMatchObject({ skill_list: [] });
  const added = piece()?.refine_attr[0]?.attr_val ?? 0;
  const [[, least, most] = []] = row.refine;
  expect(added).toBeGreaterThanOrEqual(least ?? Number.NaN);
  expect(added).toBeLessThanOrEqual(most ?? 0);
  expect([health(0), health(1)]).toEqual([before[0], (before[1] ?? 0) + added]);
  expect([count(), (piece()?.score ?? 0) > score]).toEqual([199, true]);

  expect(() => {
    for (let i = 0; i < 200; i++) refine(8);
  }).toThrow(/^refused/);
  expect(refinedPercent(row, piece()?.refine_attr ?? [])).toBe(100);
  expect(piece()?.refine_attr).toEqual(
    row.refine_limit.map(([attr_id, attr_val]) => ({ attr_id, attr_val })),
  );
  expect(count()).toBeGreaterThan(0);
  const { equip_list } = client.ask(10020002, { hid: 2 }) as { equip_list: { skill_list: number[] }[] };
  expect(equip_list[0]?.skill_list).toEqual([row.activation[0]?.[1]]);
});

it('nothing but worn armour can be refined, and nothing without rods', () => {
  expect(() => refine(1)).toThrow(/^refused/);
  client.game.change(() => {
    client.player.bag = [];
  });
  expect(() => refine(8)).toThrow(/^refused/);
  expect(piece()?.refine_attr).toEqual([]);
});
