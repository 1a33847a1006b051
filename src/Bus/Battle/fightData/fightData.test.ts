import { beforeEach, expect, test, vi } from 'vitest';
import { vorlane_pt } from '#messages';
import { enter, fighter, surround } from '../../../../test/fights';
import { smallStore } from '../../../../test/smallStore';
import { ECSWorld } from '../../../Torv/TorvCore/ECS/ECSWorld';
import { FighterComp } from '../ECS/Comps/FighterComp';
import { plainData } from '../ECS/Comps/FighterData';
import { EAFCompType } from '../ECS/Const/CompType';
import { BuffProcceser } from '../ECS/Systems/AutoFightSys/BuffProcceser';
import { FightDataUtil } from './FightDataUtil';
import { updateFighter } from './updateFighter';

const st = smallStore({
  cfg_attribute: { 11001: {}, 11002: {}, 11018: { zeor_judge: 1 }, 12001: {} },
  cfg_hero: { 1: { type: 1, radius: 0.5, skill_initi: [5], attribute: [[11001, 1001]] } },
  cfg_monsterexp: { 7: { attribute: [[11002, 33]] } },
  cfg_monster: {
    9: { profession: 1, monstertype: 1, lv: 7, mon_attribute: [[12001, 333]] },
    10: { profession: 1, lv: 8 },
  },
  cfg_skillV2: {
    5: { cd: 1.5, skillEf: 'no JSON' },
    6: {
      skillEf: JSON.stringify([{ preloadRess: 'fire,,smoke' }, {}]),
      state1_id: 2,
      state3_id: 3,
      flash_effect: ['gone', '', 'mid'],
    },
  },
  cfg_stateV2: {
    1: { function_type: 2, attribute_id: 11018, num: 100, back_able: 1, duration: 9 },
    2: { effect_id: ['top', 'stars'] },
    3: { effect_id: ['top', 'late'] },
  },
  cfg_general: { 48: { value2: [[5, 6, 7]] } },
});

beforeEach(() => {
  vi.spyOn(ELog, 'log').mockReturnValue();
  surround({ st });
});

test('a monster has what class, level and row give it together', () => {
  expect(FightDataUtil.getMonsterData(9)?.baseData).toMatchObject({
    hp: 1273,
    now_hp: 1273,
    power: 100,
    now_power: 0,
  });
  expect([FightDataUtil.getMonsterData(10), FightDataUtil.getMonsterData(11)]).toEqual([
    undefined,
    undefined,
  ]);
});

test('some attributes stay at 0 after each pair that is added', () => {
  const data = plainData({});
  FightDataUtil.sumFightAtt(data, [
    [11018, -5],
    [11018, 10],
  ]);
  expect(data.dodge).toBe(10);
});

test.each([
  [1000, 400, 500, 1500, 600],
  [1000, 0, 500, 1500, 0],
  [1000, 1, -999.5, 1, 1],
  [Number.MAX_VALUE, Number.MAX_VALUE, -Number.MAX_VALUE / 2, Number.MAX_VALUE / 2, Number.MAX_VALUE / 2],
])('health of %d, now %d, and %d more is %d, now %d', (hp, now_hp, more, most, now) => {
  const data = plainData({ hp, now_hp });
  FightDataUtil.changeAttValue(data, 'hp', more);
  expect([data.hp, data.now_hp]).toEqual([most, now]);
});

test.each([
  ['#A@attack#*1.5+#D@defendse#', 340],
  ['#D@now_hp#<#D@hp#*0.3', 1],
  ['10-#D@dodge#', 15],
  ['#A@nothing#+2', 2],
  ['#C@attack#', 0],
  [250, 250],
  [undefined, 0],
])('the formula %s is %d', (formula, expected) => {
  const caster = plainData({ attack: 200 });
  const target = plainData({ defendse: 40, now_hp: 29, hp: 100, dodge: -5 });
  expect(FightDataUtil.getFormulaValue(caster, target, formula)).toBe(expected);
});

test('a skill names the effects that it may show', () => {
  const names = FightDataUtil.getSkillRessById(6).map((path) => /(\w+)\.lh$/.exec(path)?.[1]);
  expect(names).toEqual(['fire', 'smoke', 'stars', 'gone']);
  expect([FightDataUtil.getSkillRessById(5), FightDataUtil.getSkillItem(5, 1, 0)]).toMatchObject([
    [],
    { cd: 1500, now_cd: 0, actLen: 0 },
  ]);
});

test('a fight has room for its heroes, 8 units where nothing else is said', () => {
  const rooms = [3, 4].map((heroes) => FightDataUtil.getFightRangeCircle({ x: 1, y: 2 }, heroes));
  expect([...rooms, FightDataUtil.getFightRangeCircle({ x: 1, y: 2 }, 1, true)]).toMatchObject([
    { pos: { x: 1, y: 2 }, radius: 7 },
    { radius: 8 },
    { radius: 8 },
  ]);
});

test('the last hero of a message leads', () => {
  const heroes = [3, 4, 5].map((hid) =>
    vorlane_pt.Pt_WarHeroAtt.create({ heroatt: vorlane_pt.Pt_HeroAttList.create({ hid }) }),
  );
  const cfgs = FightDataUtil.warHeroAtt2FighterCfg(heroes);
  expect(cfgs.map(({ heroId, isLeader, heroName }) => [heroId, isLeader, heroName])).toEqual([
    [5, true, '0'],
    [4, false, '1'],
    [3, false, '2'],
  ]);
});

test('a fighter who is updated has what his hero has, without the buffs from before', () => {
  const heroatt = vorlane_pt.Pt_HeroAttList.create({
    hero_id: 1,
    att_list: [
      [11003, 1000],
      [11004, 300],
      [11018, 20],
    ].map(([att_id, att_value]) => vorlane_pt.Pt_AttList.create({ att_id, att_value })),
  });
  const [cfg] = FightDataUtil.warHeroAtt2FighterCfg([vorlane_pt.Pt_WarHeroAtt.create({ heroatt })]);
  if (!cfg) return expect.fail();
  const comp = new FighterComp({
    fighterType: 1,
    campType: 1,
    deadCD: 5000,
    baseData: FightDataUtil.getHeroFighterDataV3(1, 1, cfg.attObj),
    classType: 1,
    skillState: FightDataUtil.getSkillState([], []),
  });
  const entity = enter(new ECSWorld(), comp);
  for (const [resets, health] of [
    [{ isUseSvrNowAtt: true }, 300],
    [{}, 300],
    [{ isResetNowHp: true }, 1000],
  ] as const) {
    BuffProcceser.addBuff(entity, entity, { id: 1, addValue: 0 }, [entity]);
    expect(entity[EAFCompType.Fighter]?.baseData.dodge).toBe(120);
    updateFighter(entity, cfg, resets);
    expect(comp.baseData).toMatchObject({ dodge: 20, now_hp: health });
    expect(comp.buffState.buffMap.size).toBe(0);
  }
});

test('an updated fighter keeps the cool-downs of what he still casts, unless all begins anew', () => {
  const heroatt = vorlane_pt.Pt_HeroAttList.create({ hero_id: 1 });
  const skill_items = [vorlane_pt.Pt_SkillItem.create({ cfg_skill_id: 5, lvl: 1 })];
  const [cfg] = FightDataUtil.warHeroAtt2FighterCfg([
    vorlane_pt.Pt_WarHeroAtt.create({ heroatt, skill_items, p_skill_items: skill_items }),
  ]);
  if (!cfg) return expect.fail();
  const comp = fighter(1, {}, [5], [5]);
  const entity = enter(new ECSWorld(), comp);
  const waits = () => {
    const { now_gcd, skillStateItems, skillStateItems_passive } = comp.skillState;
    return [now_gcd, ...[...skillStateItems, ...skillStateItems_passive].map(({ now_cd }) => now_cd)];
  };
  comp.skillState.now_gcd = 300;
  for (const item of [...comp.skillState.skillStateItems, ...comp.skillState.skillStateItems_passive])
    item.now_cd = 900;
  updateFighter(entity, cfg, {});
  expect(waits()).toEqual([300, 900, 0]);
  updateFighter(entity, cfg, { isResetCd: true });
  expect(waits()).toEqual([0, 0, 0]);
});
