import { beforeEach, expect, test } from 'vitest';
import { attrIdOf } from '#src/Const/RoleAttrMap';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { openFights } from '../../../../test/openFights';
import { frames } from '../../../../test/stage';
import { EAFCompType } from '../ECS/Const/CompType';
import { SkillTargetType } from '../ECS/Const/SkillTargetType';
import { FightTurns } from '../running/FightTurns';
import type { FighterShares } from '../running/healthShares';
import { BrushMonsterBattle } from './brush-monster-battle';

const { Fighter, Transform } = EAFCompType;
const [field, blow, weak, strong, unknown] = [1, 1, 8, 9, 7];

let fight: BrushMonsterBattle;
let turns: FightTurns;
/** Whether the server tells who the heroes are. */
let answers: boolean;

const pairs = (attributes: Readonly<Record<string, number>>): [number, number][] =>
  Object.entries(attributes).map(([key, value]) => [attrIdOf(key) ?? 0, value]);
const monster = (hp: number, attack: number) => ({
  monstertype: 1,
  profession: 1,
  lv: 1,
  mon_attribute: pairs({ base_hp: hp, base_attack: attack, hit: 10_000, move_speed: 6 }),
});

/** A hero against weak monsters that stand around him, or strong ones. */
beforeEach(async () => {
  const close = await openFights(
    {
      cfg_hero: { 1: { model_id: 1, radius: 0.5, type: 1, attribute: [], skill_initi: [blow] } },
      cfg_monster: { [weak]: monster(10, 0), [strong]: monster(1e6, 1e6) },
      cfg_skillV2: {
        [blow]: {
          skill_type: 0,
          gcd: 0.2,
          cd: 0.2,
          target_type: SkillTargetType.NearNEnemy,
          skill_distance: 2,
          hurt1_aims: 2,
          hurt1_damage_attack_bonus: 10_000,
        },
      },
      cfg_monsterexp: { 1: { attribute: [] } },
    },
    {
      [field]: {
        40001: [{ x: 8, y: 8 }],
        49001: [{ x: 8, y: 7 }],
        49031: [
          { x: 8, y: 9 },
          { x: 7, y: 9 },
          { x: 9, y: 9 },
        ],
      },
    },
  );
  const hero = {
    heroatt: {
      hid: 1,
      hero_id: 1,
      att_list: pairs({
        base_hp: 1000,
        hp: 1000,
        base_attack: 100,
        attack: 100,
        hit: 10_000,
        move_speed: 6,
      }).map(([att_id, att_value]) => ({ att_id, att_value })),
    },
    camp_type: 1,
    skill_items: [{ cfg_skill_id: blow, lvl: 1, extra_hurt: 0 }],
    p_skill_items: [],
  };
  answers = true;
  Object.assign(m.netMgr, {
    request: (_id: number, _payload: object, answer?: (got: object) => void, onTimeout?: () => void) =>
      answers ? answer?.({ data: { res: { result: 1 }, war_heros: [hero] } }) : onTimeout?.(),
  });
  turns = new FightTurns(() => {});
  fight = new BrushMonsterBattle(turns);
  return () => {
    fight.stopFight();
    fight.exitFight();
    close();
  };
});

const pass = (seconds: number): void => frames(seconds * 10, 100);
const isAlive = (entity?: IEntity) => entity?.[Fighter]?.isDead === false;
const enemies = () => m.ecsCtrl.getEnemys();
const attack = () => m.ecsCtrl.getFightLeader()?.[Fighter]?.baseData.attack;
/** Seconds until something is so; at most 30. */
function passUntil(isSo: () => boolean): void {
  for (let i = 0; i < 300 && !isSo(); i++) pass(0.1);
  expect(isSo()).toBe(true);
}

test('wave follows on wave, the last one again and again, until somebody stops it', async () => {
  let shares: FighterShares = {};
  const told = (now: FighterShares) => {
    shares = now;
  };
  expect(
    await fight.init(
      [
        [weak, 3],
        [weak, 2],
      ],
      field,
      told,
      1,
    ),
  ).toBe(true);
  expect(enemies()).toEqual([]);
  const isOver = fight.start();
  expect(enemies().map(({ [Transform]: at }) => at?.x)).toEqual([-8.5, -7.5, -9.5]);

  passUntil(() => enemies().length > 3);
  // one is left of the first wave, and two have come
  expect([enemies().length, enemies().filter(isAlive).length]).toEqual([5, 3]);
  passUntil(() => enemies().length > 7);
  expect(shares).toEqual({ 1: 1 });

  fight.exitFight();
  expect(m.yd3Mgr.getCurShowScene()).not.toBeNull();
  fight.stopFight();
  expect(await isOver).toBe(true);
  const left = enemies().filter(isAlive).length;
  pass(5);
  expect(enemies().filter(isAlive)).toHaveLength(left);
  fight.exitFight();
  expect([enemies().length, m.yd3Mgr.getCurShowScene()]).toEqual([0, null]);
});

test('a squad that has fallen ends the fight; a start that nothing waits for is told apart from that', async () => {
  expect(await fight.start()).toBe(false);
  const isReady = fight.init([[strong, 1]], field);
  expect(await fight.init([[weak, 1]], field)).toBe(false);
  expect(await fight.start()).toBe(false);
  await isReady;
  const isOver = fight.start();
  expect(await fight.start()).toBe(false);
  passUntil(() => !isAlive(m.ecsCtrl.getFightLeader()));
  pass(0.3);
  expect(await isOver).toBe(true);
});

test('heroes are inspired when the next wave comes, for this fight', async () => {
  const inspire = pairs({ attack_add_rate: 1000 });
  await fight.init([[weak, 2]], field, undefined, 0);
  void fight.start();
  fight.inspire(inspire);
  fight.inspire(inspire);
  expect(attack()).toBe(100);
  passUntil(() => enemies().length > 2);
  expect(attack()).toBe(100);
  fight.stopFight();

  await fight.init(
    [
      [weak, 2],
      [weak, 2],
    ],
    field,
    undefined,
    0,
  );
  void fight.start();
  fight.inspire(inspire);
  fight.inspire(inspire);
  expect(attack()).toBe(100);
  passUntil(() => enemies().length > 2);
  expect(attack()).toBe(120);
});

test('whoever leaves while the map loads, or begins another fight, is rid of this one', async () => {
  const isReady = fight.init([[weak, 3]], field);
  fight.stopFight();
  fight.exitFight();
  expect(await isReady).toBe(false);
  expect(m.yd3Mgr.getCurShowScene()).toBeNull();

  await fight.init([[weak, 3]], field);
  const isOver = fight.start();
  await turns.begin({ end: async () => {} });
  expect(await isOver).toBe(true);
  expect(enemies()).toEqual([]);
  expect(await fight.start()).toBe(false);
});

test('without monsters or without a squad there is no fight', async () => {
  expect(
    await fight.init(
      [
        [unknown, 3],
        [weak, 0],
      ],
      field,
    ),
  ).toBe(false);
  answers = false;
  expect(await fight.init([[weak, 3]], field)).toBe(false);
});

test('nothing is left behind by five fights', async () => {
  const counts: number[][] = [];
  for (let i = 0; i < 6; i++) {
    await fight.init([[weak, 3]], field);
    void fight.start();
    pass(3);
    fight.stopFight();
    fight.exitFight();
    pass(1);
    counts.push([m.ecsCtrl.world?.getAllEntities().size ?? 0, m.ecsCtrl.hudUIRoot.children.length]);
  }
  expect(counts.at(-1)).toEqual(counts[0]);
});
