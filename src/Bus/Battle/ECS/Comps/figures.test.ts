/*
 * Checks the rules of the figures' comps without models or a running scene: states and their
 * flags, death and return to life, the bar that lags behind the real health, and the requests for
 * worn models. Each test puts one entity into a fresh world and calls the static methods of the
 * comps as the game would. What a model or a later system would report, such as the end of a clip
 * or a pet that has arrived, is written into the comps by hand. Several tests go on with the same
 * entity, so the order of their steps matters.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { fighter as newFighter, surround } from '../../../../../test/fights';
import { smallStore } from '../../../../../test/smallStore';
import type { IEntity } from '../../../../Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '../../../../Torv/TorvCore/ECS/ECSWorld';
import { EAFCompType } from '../Const/CompType';
import { AnimComp } from './AnimComp';
import { FighterUIType } from './FighterComp';
import { ModelShowComp } from './ModelShowComp';
import { RoleInfoComp } from './RoleInfoComp';
import { ROLE_STATE, RoleStateComp } from './RoleStateComp';
import { type IHeroInfoComp, type IPlayerInfo, ROLE_TYPE } from './ShownInfo';

const { Fighter, Animation, ExternalD3ShowComp, MountShowComp, PetShowComp } = EAFCompType;
/**
 * Rows refer to each other by number: equipment 70 leads to mode 7, thus to wing.lh, and ride 3 to
 * mode 9, thus to car.lh. Equipment 81 has no mode on purpose, and no row 99 exists, for the cases
 * without a model.
 */
const st = smallStore({
  cfg_mode: {
    7: { url: 'wing.lh', bindNodeType: 1, bindeNodeName: 'back', xyz: [0, 1, 0] },
    8: { url: 'dog.lh', xyz: [1, 0, 0] },
    9: { url: 'car.lh' },
  },
  cfg_itemequip: { 70: { mode: 7 }, 80: { mode: 8 }, 81: {} },
  cfg_ride: { 3: { ride_mode_id: 9, ride: ['sit', 'drive'] } },
  cfg_geneinjection: {
    10001: { special_ef: [['1', 'hand', 'glow']], unlock_ef: [['0', 'head', 'flash']] },
    10002: { special_ef: [['0', 'mid', 'fire']] },
  },
});

let world: ECSWorld;
let told: string[];

beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(ELog, 'w').mockImplementation(() => {});
  // The clip callback reads this variable when it is called, so it writes into the list of the
  // present test.
  told = [];
  surround({ st, show: { clip: (_figure, name) => told.push(name) } });
  world = new ECSWorld();
});

/**
 * Adds the two comps that every figure here needs. It throws when the world returns nothing, so
 * the tests need no check of their own.
 */
function enter(...comps: Parameters<ECSWorld['addEntityToWorld']>[0] & object): IEntity {
  const entity = world.addEntityToWorld([new AnimComp('idle'), new RoleStateComp(), ...comps]);
  if (!entity) throw new Error('nobody');
  return entity;
}

test('what a state forbids goes with it, whatever others are held', () => {
  const state = new RoleStateComp();
  const flags = () => [state.unableFight, state.unableMove, state.unableSkill, state.mustAtk];
  const course = [
    [ROLE_STATE.FIGHT, [false, false, false, false]],
    [ROLE_STATE.CONK, [true, true, false, false]],
    [ROLE_STATE.SILENCE, [false, false, true, false]],
    [ROLE_STATE.BE_SNEER, [false, false, true, true]],
    [ROLE_STATE.NONE, [true, false, false, false]],
  ] as const;
  // One state object goes through all rows, so each row also tests what the earlier ones left.
  // Silence still forbids skills in the row of the taunt, because the taunt writes `mustAtk`
  // alone.
  for (const [added, expected] of course) {
    RoleStateComp.setStateType(state, added);
    expect(flags()).toEqual(expected);
  }
  expect(state.stateTypes).toEqual([ROLE_STATE.NONE]);
});

test('a fighter falls once, lies, and stands up with full health', () => {
  const fighter = newFighter(1, { hp: 100, now_hp: 0, power: 50, now_power: 20 });
  const { baseData } = fighter;
  const hero: IHeroInfoComp = { heroId: 1, clasId: 1 };
  const bars = RoleInfoComp.getFighterUIInfo(fighter);
  const entity = enter(fighter, new RoleInfoComp(ROLE_TYPE.HERO, hero, bars));
  // By itself this call empties the clip name and leaves the fighter enabled; only the next one
  // disables him.
  RoleStateComp.setFighterShowDead(entity);
  expect([entity[Animation]?.animName, fighter.enabled]).toEqual(['', true]);
  RoleStateComp.setFighterDeadAndShowDead(entity);
  // Called twice on purpose: the list must hold a single 'dead', so the fall does not begin anew.
  RoleStateComp.setFighterDeadAndShowDead(entity);
  expect([told, entity[Animation]?.animName, fighter.enabled]).toEqual([['dead'], 'dead', false]);
  // Stands in for the model's report that the clip has run out, which `checkIsDeadEnd` waits for.
  if (entity[Animation]) entity[Animation].endAnimName = 'dead';
  RoleStateComp.checkIsDeadEnd(entity);
  expect([fighter.isStartShowDead, fighter.isShowDeaded]).toEqual([false, true]);
  // Health comes back in full, from 0 to 100, but energy goes from 20 to 0. The shown health and
  // the clip have to follow.
  RoleStateComp.setFighterLife(entity, ROLE_STATE.FIGHT);
  expect(baseData).toMatchObject({ hp: 100, now_hp: 100, power: 50, now_power: 0 });
  expect([entity[Fighter]?.enabled, RoleStateComp.isInShowDead(fighter)]).toEqual([true, false]);
  expect([bars.now_ui_hp, entity[Animation]?.animName]).toEqual([100, 'idle']);
  baseData.now_hp = 0;
  // Whoever is dead already when this is checked lies there at once: the clip is put to 0.99 of
  // its length without blending, and no second 'dead' is told.
  RoleStateComp.checkHpSetState(entity, ROLE_STATE.FIGHT, FighterUIType.NORMAL);
  expect([entity[Animation]?.nTime, entity[Animation]?.isUnCross, told]).toEqual([0.99, true, ['dead']]);
  // the next floor brings him a new model, which stands
  Object.assign(entity[Animation] ?? {}, { nTime: 0, animName: 'idle' });
  // The same call has to work again although the fighter was dead before, since the new model
  // begins with 'idle' at 0.
  RoleStateComp.checkHpSetState(entity, ROLE_STATE.FIGHT, FighterUIType.NORMAL);
  expect([entity[Animation]?.nTime, entity[Animation]?.animName]).toEqual([0.99, 'dead']);
});

test('the dead stay as they lie; whoever comes back to life with the next fight stands still after a run', () => {
  const fighter = newFighter(1, { hp: 100 });
  const entity = enter(fighter);
  // The clip left after a run and a stop tells whether `setStand` took effect: 'idle' if it did,
  // 'run' if not.
  const clipAfterRun = () => {
    RoleStateComp.setRun(entity);
    RoleStateComp.setStand(entity);
    return entity[Animation]?.animName;
  };
  RoleStateComp.checkHpSetState(entity, ROLE_STATE.FIGHT, FighterUIType.NORMAL);
  expect(clipAfterRun()).toBe('run');
  fighter.baseData.now_hp = 100;
  // Raising the health alone is not the whole return; this check brings the state in line with it,
  // and then `setStand` works again.
  RoleStateComp.checkHpSetState(entity, ROLE_STATE.FIGHT, FighterUIType.NORMAL);
  expect(clipAfterRun()).toBe('idle');
});

test('the bar comes to the real health once all hits in the queue have shown', () => {
  const fighter = newFighter(2, { hp: 2000, now_hp: 1300 });
  const entity = enter(fighter, new RoleInfoComp(ROLE_TYPE.MONSTER, undefined));
  // The role was built without bars here, so they have to be made before hits can be queued.
  RoleInfoComp.initEntityFighterUIInfo(entity);
  RoleInfoComp.setHurtInfos(entity, 1, [
    { hurt: -100, delayTime: 0 },
    { hurt: -100, delayTime: 200 },
  ]);
  RoleInfoComp.setHurtInfos(entity, 'buff_3', [{ hurt: -100, delayTime: 0 }]);
  // An empty list must not wipe the two hits that are queued under the same key.
  RoleInfoComp.setHurtInfos(entity, 1, []);
  RoleInfoComp.setUIHp(entity, 1000, 2000);
  // The real health is 1000 and three hits of 100 have not shown yet, so the bar stays at 1000 +
  // 300 = 1300.
  expect(RoleInfoComp.getNowUIHp(entity)).toBe(1300);
});

test('what a record says becomes requests, and the last word counts', () => {
  const heroInfo: IHeroInfoComp = { heroId: 5, clasId: 1 };
  const player: IPlayerInfo = { heroInfo };
  const entity = enter(new RoleInfoComp(ROLE_TYPE.PLAYER, player));
  // Turns the record into requests. It runs after each group of changes, as the `RoleInfoComp`
  // calls only note what is wanted.
  const update = (): void => {
    ModelShowComp.updateGeneUnlockEfShow(world, entity, heroInfo);
    ModelShowComp.updateWingModelShow(world, entity, heroInfo);
    ModelShowComp.updatePetShowComp(world, entity);
    ModelShowComp.updateMountShowComp(world, entity);
  };
  RoleInfoComp.updateShowInfo(entity, { geneUnlockId: '10001', wingId: 70 });
  RoleInfoComp.updatePet(entity, 80);
  RoleInfoComp.updateRide(entity, 3);
  update();
  // Replaces gene 10001 before its effect was put on, so the waiting 'glow' must vanish and 'fire'
  // alone remain.
  RoleInfoComp.updateShowInfo(entity, { geneUnlockId: '10002' });
  update();
  const { [ExternalD3ShowComp]: ext, [PetShowComp]: pet, [MountShowComp]: mount } = entity;
  expect([...(ext?.needAddBindEfMap.values() ?? [])]).toEqual([
    { isBNode: 0, nodeName: 'mid', efName: 'fire', cacheKey: 'mid,fire,2' },
  ]);
  expect([...(ext?.needAddExtModelMap.values() ?? [])]).toMatchObject([
    { modelUrl: 'd3Res/d3Models/wing.lh', isBNode: 1, nodeName: 'back', xyz: [0, 1, 0] },
  ]);
  expect(pet).toMatchObject({
    petModelRes: 'd3Res/d3Models/dog.lh',
    followOffset: [1, 0, 0],
    needFollow: true,
  });
  expect(mount).toMatchObject({ mountModelRes: 'd3Res/d3Models/car.lh', rideMountRunAnim: 'drive' });
  // the same pet stays away from a fight, and is back after it
  for (const mayShow of [false, true]) {
    // Pretends that the pet's last request was carried out: it is there before the fight and gone
    // after it. Otherwise there would be nothing to undo in either round.
    Object.assign(pet ?? {}, { isFollowed: !mayShow });
    RoleInfoComp.updatePet(entity, 80, mayShow);
    update();
    expect([pet?.needFollow, pet?.needUnFollow]).toEqual([mayShow, !mayShow]);
  }
  // Three ways to have no model: no pet at all, equipment without a mode, and a wing without a
  // row. None may leave a request behind.
  RoleInfoComp.updatePet(entity, 0);
  RoleInfoComp.updatePet(entity, 81);
  RoleInfoComp.updateShowInfo(entity, { wingId: 99 });
  update();
  expect([pet?.needFollow, ext?.needAddExtModelMap.size]).toEqual([false, 0]);
  // With `true` the unlocking effects follow the lasting ones.
  expect(ModelShowComp.getGeneUnlockEfCfgs(10001, true).map(({ efName }) => efName)).toEqual([
    'glow',
    'flash',
  ]);
});
