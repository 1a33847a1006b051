import { beforeEach, expect, test } from 'vitest';
import { attrIdOf } from '#src/Const/RoleAttrMap';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { openFights } from '../../../../test/openFights';
import { frames } from '../../../../test/stage';
import { FighterUtil } from '../ECS/Comps/FighterUtil';
import { RoleInfoComp } from '../ECS/Comps/RoleInfoComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { SkillTargetType } from '../ECS/Const/SkillTargetType';
import { FightTurns } from '../running/FightTurns';
import { SingleBossBattle } from './PersonBossFight';
import type { EnteringPlayer, PushedPlayer } from './players';
import { MutiPlayerBossBattle } from './WorldBossBattle';

const { Fighter, Transform, RoleInfoComp: Info } = EAFCompType;
const [lair, me, blow, boss] = [1, 77, 1, 9];
const setup = { mapId: lair, bossId: boss };

let shared: MutiPlayerBossBattle;
let alone: SingleBossBattle;

/** Two heroes and three places for them. */
beforeEach(async () => {
  const close = await openFights(
    {
      cfg_hero: { 1: { model_id: 1, radius: 0.5, type: 1, attribute: [], skill_initi: [blow] } },
      cfg_monster: {
        [boss]: { monstername: '门卫', monstertype: 1, profession: 1, lv: 1 },
        49001: { monstertype: 9 },
        49002: { monstertype: 9 },
        49003: { monstertype: 9 },
      },
      cfg_skillV2: {
        [blow]: {
          skill_type: 0,
          gcd: 1,
          cd: 1000,
          target_type: SkillTargetType.NearNEnemy,
          skill_distance: 1,
          hurt1_aims: 2,
          hurt1_damage_attack_bonus: 10_000,
        },
      },
      cfg_monsterexp: { 1: { attribute: [] } },
      cfg_general: { 57: { value: 2 } },
    },
    {
      [lair]: {
        45150: [{ x: 5, y: 2 }],
        47001: [{ x: 5, y: 9 }],
        49001: [{ x: 4, y: 6 }],
        49002: [{ x: 5, y: 6 }],
        49003: [{ x: 6, y: 6 }],
        49011: [{ x: 19, y: 9 }],
      },
    },
  );
  const heroOf = (hid: number) => ({
    heroatt: {
      hid,
      hero_id: 1,
      att_list: Object.entries({ hp: 100, attack: 90, hit: 10_000, move_speed: 6 }).map(
        ([key, att_value]) => ({ att_id: attrIdOf(key) ?? 0, att_value }),
      ),
    },
    camp_type: 1,
    skill_items: [{ cfg_skill_id: blow, lvl: 1, extra_hurt: 0 }],
    p_skill_items: [],
  });
  const reply = { res: { result: 1 }, war_heros: [heroOf(2), heroOf(1)] };
  Object.assign(m.netMgr, {
    request: (_id: number, _payload: object, answer?: (got: object) => void) => answer?.({ data: reply }),
  });
  Object.defineProperty(m.YMain, 'plyId', { value: me });
  const turns = new FightTurns(() => {});
  shared = new MutiPlayerBossBattle(turns);
  alone = new SingleBossBattle(turns);
  return async () => {
    await Promise.all([shared.stopFight(), alone.stopFight()]);
    close();
  };
});

const pass = (seconds: number): void => frames(seconds * 10, 100);
const hero = (id: number): IEntity => {
  const found = m.ecsCtrl.getMember(id);
  if (!found) throw new Error(`no hero ${id}`);
  return found;
};
const isDead = (entity?: IEntity) => entity?.[Fighter]?.isDead;
const healthOf = (entity?: IEntity) => entity?.[Fighter]?.baseData.now_hp;
const placeOf = ({ [Transform]: trans }: IEntity) => [trans?.x, trans?.y];
const bossNow = (): IEntity | undefined => m.ecsCtrl.getEnemys()[0];
/** All in the world but the squad and the boss. */
const others = (): unknown[] =>
  [...(m.ecsCtrl.world?.getAllEntities().values() ?? [])].flatMap(({ [Info]: role }) => {
    const info = role?.info;
    return info && 'heroInfo' in info && (info.heroInfo?.heroId ?? 0) > 2 ? info.nickName : [];
  });

const guest = (play_id: number): EnteringPlayer => ({
  play_id,
  nickname: `客${play_id}`,
  title: '',
  hero_id: 1,
  hero_grade: 9,
});

const pushed = (play_id: number, now: number, most = 100): PushedPlayer => ({
  play_id,
  nickname: `客${play_id}`,
  title: '',
  role_init_hp: most,
  role_now_hp: now,
  hero_info_list: [{ id: 1, index: 1, hero_id: 1, hero_grade: 9, hero_init_hp: most, hero_now_hp: now }],
});

/** Sends the boss to the ground, and waits until that was to be seen. */
async function fell(falls: Promise<void>): Promise<void> {
  for (let i = 0; i < 5; i++) await Promise.resolve();
  pass(2);
  await falls;
}

test('the squad comes in and strikes; the boss bears it all, and falls when it is told to', async () => {
  expect(await shared.startFight(setup)).toBe(true);
  const way = placeOf(hero(1));
  pass(6);
  expect(placeOf(hero(1))).not.toEqual(way);
  expect(hero(1)[Fighter]?.skillState.skillStateItems[0]?.now_cd).toBeGreaterThan(0);
  expect([healthOf(bossNow()), isDead(bossNow())]).toEqual([Number.MAX_VALUE, false]);
  await fell(shared.onBossDead());
  expect(isDead(bossNow())).toBe(true);
});

test('without an answer of the server there is no squad, and no fight', async () => {
  Object.assign(m.netMgr, {
    request: (_id: number, _payload: object, _answer: () => void, onTimeOut?: () => void) => onTimeOut?.(),
  });
  expect([await shared.startFight(setup), await alone.startFight(setup)]).toEqual([false, false]);
  expect(m.ecsCtrl.getEnemys()).toEqual([]);
});

test('whoever stops a fight, or has its boss fall, means that one and never the next', async () => {
  await Promise.all([shared.stopFight(), shared.onBossDead(), alone.stopFight(1000)]);
  const called = shared.startFight(setup);
  const ends = [shared.stopFight(), shared.stopFight(), shared.onBossDead()];
  expect(await called).toBe(false);
  await Promise.all(ends);
  expect([m.ecsCtrl.getEnemys(), m.yd3Mgr.getCurShowScene()]).toEqual([[], null]);

  const [first, second] = [shared.startFight(setup), alone.startFight(setup)];
  const slow = alone.stopFight(1000);
  expect([await first, await second]).toEqual([false, false]);
  await slow;
  expect(await shared.startFight(setup)).toBe(true);
  const late = shared.stopFight(1000);
  expect(await shared.startFight(setup)).toBe(true);
  pass(3);
  await late;
  expect([shared.isReady, isDead(bossNow())]).toEqual([true, false]);
});

test('health follows the server: its limit is what it tells, and heroes fall and rise with it', async () => {
  await shared.startFight({ ...setup, svrUpdateHp: true });
  const tell = (now: number, most: number) => {
    shared.onPlayerUpdate(pushed(me, now, most), new Map());
    return [hero(1)[Fighter]?.baseData.hp, RoleInfoComp.getNowUIHp(hero(1)), isDead(hero(1))];
  };
  expect(tell(50, 500)).toEqual([100, 100, false]);
  pass(6);
  expect(tell(400, 500)).toEqual([500, 400, false]);
  expect(tell(300, 600)).toEqual([600, 300, false]);
  expect(tell(0, 600)).toEqual([600, 0, true]);
  pass(1);
  expect(tell(600, 600)).toEqual([600, 600, false]);
});

test('other players show once each, as many as may; who leaves while the fight loads never does', async () => {
  const called = shared.startFight(setup);
  shared.onPlayerEnter([guest(5), guest(6), guest(me)]);
  shared.onPlayerEnter([guest(5), guest(7), guest(8)]);
  shared.onPlayerExit(6);
  await called;
  expect(others()).toEqual(['客5', '客7']);
  shared.onPlayerExit(5);
  shared.onPlayerEnter([guest(8)]);
  expect(others()).toEqual(['客7']);

  const stopped = shared.startFight(setup);
  shared.onPlayerEnter([guest(9)]);
  await shared.stopFight();
  await stopped;
  await shared.startFight(setup);
  expect(others()).toEqual([]);
  const both = [pushed(5, 10), pushed(6, 0)].map((player) => [player.play_id, player] as const);
  shared.onPlayerUpdate(null, new Map(both));
  expect(others()).toEqual(['客5', '客6']);
  shared.onPlayerUpdate(null, new Map(both.slice(1)));
  expect(others()).toEqual(['客6']);
});

test('whoever falls on the way to the boss gets there once he is up again', async () => {
  await shared.startFight(setup);
  const tell = (now: number) => shared.onPlayerUpdate(null, new Map([[5, pushed(5, now)]]));
  const player = () => [...(m.ecsCtrl.world?.getAllEntities().values() ?? [])].at(-1);
  const skill = () => player()?.[Fighter]?.skillState.skillStateItems[0];
  tell(100);
  pass(0.5);
  tell(0);
  pass(2);
  expect([isDead(player()), skill()?.now_cd]).toEqual([true, 0]);
  tell(100);
  pass(3);
  expect(skill()?.now_cd).toBeGreaterThan(0);
});

test('where nobody else has their health, the fallen are told of and up again at once', async () => {
  const shares: Record<string, number>[] = [];
  await shared.startFight({ ...setup, onHpUpdate: (told) => shares.push(told) });
  pass(6);
  for (const id of [1, 2]) FighterUtil.setHurt(-1000, 0, hero(id), []);
  pass(0.1);
  expect(shares.filter((told) => told[1] === 0 && told[2] === 0)).toHaveLength(1);
  expect([1, 2].map((id) => healthOf(hero(id)))).toEqual([100, 100]);
});

test('against a boss of his own a fallen hero rests, comes in again, and goes on where he fell', async () => {
  const shares: object[] = [];
  await alone.startFight({ ...setup, onHpUpdate: (told) => shares.push(told) });
  pass(6);
  const place = placeOf(hero(1));
  expect(shares.at(-1)).toEqual({ 1: 1, 2: 1 });
  FighterUtil.setHurt(-1000, 0, hero(1), []);
  RoleInfoComp.setHurtInfos(hero(1), 0, [{ hurt: -1000, delayTime: 0 }]);
  pass(4);
  expect([isDead(hero(1)), shares.at(-1)]).toEqual([true, { 2: 1 }]);
  pass(8);
  expect([isDead(hero(1)), placeOf(hero(1)), shares.at(-1)]).toEqual([false, place, { 1: 1, 2: 1 }]);
});
