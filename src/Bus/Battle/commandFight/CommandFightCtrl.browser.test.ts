import { beforeEach, expect, test, vi } from 'vitest';
import { gameClock, realClock } from '#engine';
import { vorlane_pt } from '#messages';
import { attrIdOf } from '#src/Const/RoleAttrMap';
import { mapPath } from '#src/Torv/TorvEngine/Map/MapFile';
import { serve } from '../../../../test/files';
import { openFights } from '../../../../test/openFights';
import { frames } from '../../../../test/stage';
import { EAFCompType } from '../ECS/Const/CompType';
import { FightDataUtil } from '../fightData/FightDataUtil';
import { FightTurns } from '../running/FightTurns';
import { FIGHT_STATE } from '../running/fightState';
import { CommandFightCtrl } from './CommandFightCtrl';

const [plain, hill] = [1, 2];
const blow = 1;
const monster = 9;

let turns: FightTurns;
let ctrl: CommandFightCtrl;

beforeEach(async () => {
  const ground = {
    45150: [{ x: 5, y: 2 }],
    49011: [{ x: 5, y: 12 }],
    49001: [{ x: 5, y: 4 }],
    49031: [{ x: 5, y: 8 }],
  };
  const close = await openFights(
    {
      cfg_hero: { 1: { model_id: 1, radius: 0.5, type: 1, skill_initi: [blow] } },
      cfg_monster: { [monster]: { monstername: '游尸', monstertype: 1, profession: 1 } },
      cfg_skillV2: {
        [blow]: { skill_type: 0, gcd: 1, hurt1_aims: 2, hurt1_damage_attack_bonus: 10_000, cd: 1 },
      },
    },
    { [plain]: ground, [hill]: ground },
  );
  turns = new FightTurns(() => {});
  ctrl = new CommandFightCtrl(turns);
  return async () => {
    await ctrl.end();
    close();
  };
});

/** A fighter of a report; the last one of a side leads it. */
function entry(camp_type: number, hero_id: number, hid: number, now_hp: number): vorlane_pt.Pt_WarHeroAtt {
  const attributes = { hp: 100, now_hp, power: 100, attack: 1000, hit: 10_000, move_speed: 6 };
  const att_list = Object.entries(attributes).map(([key, att_value]) => ({
    att_id: attrIdOf(key) ?? 0,
    att_value,
  }));
  const skill_items = [{ cfg_skill_id: blow, lvl: 1 }];
  const fighter = { heroatt: { hid, hero_id, att_list }, camp_type, skill_items };
  return vorlane_pt.Pt_WarHeroAtt.decode(vorlane_pt.Pt_WarHeroAtt.encode(fighter).finish());
}

const warHeros = [entry(1, 1, 3, 40), entry(1, 1, 2, 0), entry(1, 1, 1, 100), entry(2, monster, 0, 100)];
const fightOn = (mapId: number, heroes = warHeros) => ctrl.initPveFight({ mapId, warHeros: heroes });

const healthOf = (hero: number) => m.ecsCtrl.getMember(hero)?.[EAFCompType.Fighter]?.baseData.now_hp;

test('a report plays: its numbers hold, whoever fell before or is unknown here; the beaten fall, and the end is told once', async () => {
  const unknown = entry(2, 99, 0, 100);
  expect(await fightOn(plain, [...warHeros, unknown])).toBe(true);
  expect([1, 2, 3].map(healthOf)).toEqual([100, 0, 40]);
  // 1 and 2 are the heroes who stand, 3 would be the unknown one
  const strike = { s: 2, r: 5, k: blow, t: [4] };
  const still = Array.from({ length: 10 }, () => ({ r: 1 }));
  const report = {
    bs: [{ r: 1, pcs: [strike] }, ...still, { r: 3, pcs: [{ ...strike, h: true }] }, ...still],
  };
  const bytes = vorlane_pt.Pt_war_command.encode(report).finish();
  const onEnd = vi.fn();
  const [enemy] = m.ecsCtrl.getEnemys();
  expect(ctrl.startFight(vorlane_pt.Pt_war_command.decode(bytes), onEnd)).toBe(true);
  frames(10, 100);
  expect(enemy?.[EAFCompType.Fighter]?.isDead).toBe(false);
  frames(2, 100);
  expect([enemy?.[EAFCompType.Fighter]?.isDead, onEnd.mock.calls.length]).toEqual([true, 0]);
  frames(60, 100);
  expect([Boolean(enemy?.node), onEnd.mock.calls.length]).toEqual([false, 1]);
});

test('a report without rounds ends at once; one for which nobody stands ready is refused', async () => {
  const onEnd = vi.fn();
  expect(ctrl.startFight(null, onEnd)).toBe(false);
  await fightOn(plain);
  expect(ctrl.startFight(null, onEnd)).toBe(true);
  frames(20, 100);
  expect(onEnd).toHaveBeenCalledOnce();
});

test('of several fights only the last one shows, also when another kind comes between; all who leave are told', async () => {
  const other = { end: vi.fn(async () => {}) };
  const first = fightOn(plain);
  const [between, last] = [turns.begin(other), fightOn(hill)];
  expect([await first, (await between)(), await last]).toEqual([false, false, true]);
  expect([other.end.mock.calls.length, m.yd3Mgr.getCurShowScene()?.resUrl]).toEqual([1, `${hill}.ls`]);

  const again = fightOn(plain);
  while (ctrl.fightState !== FIGHT_STATE.INIT_FIGHT_START) await Promise.resolve();
  await Promise.all([ctrl.end(), ctrl.end()]);
  expect([await again, ctrl.fightState, m.yd3Mgr.getCurShowScene()]).toEqual([false, 0, null]);
});

test('who leaves while files load is gone when they are there; who has no fight takes nothing from others', async () => {
  Object.assign(m, { common_popUp_m: { preloadBigSkills: async () => ctrl.exitFight() } });
  const isReady = await ctrl.initPveFight({ mapId: plain, warHeros, withFullScreenEffect: true });
  expect([isReady, ctrl.fightState, m.yd3Mgr.getCurShowScene()]).toEqual([false, 0, null]);

  for (const cfg of FightDataUtil.getFighterCfgs([entry(2, 1, 5, 100)])) m.ecsCtrl.createEnemyFighter(cfg);
  await ctrl.end();
  expect(m.ecsCtrl.getEnemys()).toHaveLength(1);
});

test('fight after fight leaves nothing behind', async () => {
  const counts: unknown[] = [];
  for (let i = 0; i < 6; i++) {
    await fightOn(i % 2 ? hill : plain);
    ctrl.startFight(null);
    frames(20, 100);
    await ctrl.end();
    frames(2);
    const timers = [gameClock, realClock].flatMap((clock) => [
      Reflect.get(clock, 'timers').length,
      Reflect.get(clock, 'frameCalls').length,
    ]);
    counts.push([m.ecsCtrl.world?.getEntityCount(), m.ecsCtrl.hudUIRoot.children.length, ...timers]);
  }
  expect(counts.at(-1)).toEqual(counts[1]);
});

test('whoever has set out hears that the map is lost', async () => {
  serve(mapPath(7), new Blob());
  const onLost = vi.fn();
  expect(await ctrl.initPveFight({ mapId: 7, warHeros, onLost })).toBe(false);
  expect(onLost).toHaveBeenCalledOnce();
});
