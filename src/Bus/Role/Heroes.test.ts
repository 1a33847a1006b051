import { beforeEach, expect, it } from 'vitest';
import { vorlane_pt } from '#messages';
import { AttributeGains } from './AttributeGains';
import { Heroes } from './Heroes';

const hero = (id: number, index_id: number, grade = 1) =>
  vorlane_pt.Pt_HeroMsg.create({ id, index_id, grade, hero_id: 5 });

let heroes: Heroes;
let told: string[];

beforeEach(() => {
  Object.assign(m, { YMain: { allFuncIsOpenInit: () => told.push('functions') } });
  told = [];
  heroes = new Heroes();
  heroes.onRoleUpGrade.add((hid) => told.push(`level ${hid}`));
  heroes.roleDataChange.add((hid) => told.push(`data ${hid}`));
});

it('lists heroes by their places, and whoever joins later last', () => {
  heroes.rolesMapInit([hero(30, 3), hero(10, 1)]);
  heroes.addRole(hero(20, 2));
  expect(heroes.getAllHeroids()).toEqual([10, 30, 20]);
  expect([heroes.getHidByRoleId(5), heroes.getMinIndexByRoleId(5)]).toEqual([20, 2]);
});

it('takes levels that rise, whatever order the answers come in', () => {
  heroes.rolesMapInit([hero(10, 1, 11)]);
  told = [];
  for (const level of [13, 12]) heroes.setRoleRank(10, level);
  heroes.setRoleRank(99, 50);
  expect(heroes.getRoleGrade(10)).toBe(13);
  expect(told).toEqual(['functions', 'level 10', 'data 10', 'data 10']);
});

it('finds the attributes of the first hero that have grown', () => {
  const gains = new AttributeGains();
  const report = (hp: number, attack: number) => {
    const att_list = [
      { att_id: 11003, att_value: hp },
      { att_id: 11011, att_value: attack },
    ];
    const other = { hid: 20, hero_id: 1, index_id: 2, att_list: [{ att_id: 11003, att_value: 2 * attack }] };
    return [{ hid: 10, hero_id: 1, index_id: 1, att_list }, other];
  };
  expect(gains.take(report(100, 10))).toEqual([]);
  expect(gains.take(report(70, 60))).toEqual([{ att_id: 11011, att_value: 50 }]);
});
