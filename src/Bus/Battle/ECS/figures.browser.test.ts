import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Box, Label, type Node, registerClass, stage } from '#engine';
import { fighter as newFighter, surround } from '../../../../test/fights';
import { figure, load3D } from '../../../../test/files3D';
import { open3D } from '../../../../test/open3D';
import { smallStore } from '../../../../test/smallStore';
import { frames, tap } from '../../../../test/stage';
import type { IEntity } from '../../../Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '../../../Torv/TorvCore/ECS/ECSWorld';
import { EProgressBarRuntime } from '../../Common/EProgressBarRuntime';
import { BaseD3Scene } from '../../D3/D3Scenes/BaseD3Scene';
import { AnimComp } from './Comps/AnimComp';
import { FighterComp } from './Comps/FighterComp';
import { getRoleHudComp, HUD_TYPE } from './Comps/RoleHUDComp';
import { RoleInfoComp } from './Comps/RoleInfoComp';
import { RoleStateComp } from './Comps/RoleStateComp';
import { ROLE_TYPE, type RoleInfo } from './Comps/ShownInfo';
import { EAFCompType } from './Const/CompType';
import { EntityCreator } from './EntityCreator';
import { RoleHUDUIView } from './Huds/RoleHUDUIView';
import type { TouchBox } from './LECSNode';
import { dress } from './Systems/dress';
import { EngineECSProcesser } from './Systems/EngineECSProcesser';
import { HUDSystem } from './Systems/HUDSystem';
import { RenderSystem } from './Systems/RenderSystem';

const { Animation, RoleHUDComp, RoleInfoComp: Info, Transform } = EAFCompType;

class Ground extends BaseD3Scene {
  static readonly sceneType = 'Ground';
}

let world: ECSWorld;
let huds: HUDSystem;

beforeEach(async () => {
  await open3D();
  for (const level of ['i', 'w'] as const) vi.spyOn(ELog, level).mockImplementation(() => {});
  const st = smallStore({
    cfg_hero: { 1: { model_id: 1 } },
    cfg_mode: {
      1: { url: 'man.lh' },
      2: { url: 'wing.lh', bindNodeType: 1, bindeNodeName: 'hand' },
      3: { url: 'dog.lh', xyz: [1, 0, 0] },
      4: { url: 'lost.lh' },
    },
    cfg_itemequip: { 20: { mode: 2 }, 30: { mode: 3 } },
  });
  Object.assign(m, { st, bossCommon_m: { barEnd: 0 }, main_m: { buttonEdges: { left: 0, right: 750 } } });
  surround({ st });
  registerClass('Bus/Common/EProgressBarRuntime', EProgressBarRuntime);
  for (const name of ['man', 'wing', 'dog']) await load3D(m.yd3Mgr.getModelUrl(name), figure(name));
  for (const signal of Object.values(ECSWorld)) signal.removeAll?.();
  world = new ECSWorld();
  world.initWorld(new EngineECSProcesser());
  const [hudSystem, models] = [world.addSys(HUDSystem), world.addSys(RenderSystem)];
  await m.yd3Mgr.loadScene(Ground, '');
  const scene = m.yd3Mgr.getCurShowScene();
  if (!hudSystem || !models) throw new Error('no systems');
  huds = hudSystem;
  await huds.preloadHuds(RoleHUDUIView);
  huds.setHUDRoot(stage.addChild(new Box()));
  huds.setScene(scene);
  models.setScene(scene, 1);
  world.startUpdate();
});

// all worlds hear the same frames
afterEach(() => world.stop());

function enter(
  info: RoleInfo,
  roleType: ROLE_TYPE = ROLE_TYPE.PLAYER,
  fighter?: FighterComp,
  modelId = 1,
): IEntity {
  const bars = fighter && RoleInfoComp.getFighterUIInfo(fighter);
  const comps = EntityCreator.getBaseRoleCompMap(modelId, { x: 0, y: 0 }, 'idle', roleType, info, bars);
  const entity = world.addEntityToWorld([
    ...comps.values(),
    getRoleHudComp(HUD_TYPE.PLAYER),
    ...(fighter ? [fighter] : []),
  ]);
  if (!entity) throw new Error('nobody');
  RoleStateComp.enableShowEntity(world, [entity]);
  frames(2);
  return entity;
}

const bodyBox: TouchBox = { center: [0, 0, 0], size: [1, 2, 1] };

const newPlayer = (nickName: string) => ({ nickName, heroInfo: { heroId: 1, clasId: 1 } });

/** All that is written over a head. */
const textsOver = (entity: IEntity): string[] => {
  const texts: string[] = [];
  const read = (node: Node): void => {
    for (const child of node.children) {
      if (!child.visible) continue;
      if (child instanceof Label && child.text) texts.push(child.text);
      read(child);
    }
  };
  const view = entity[RoleHUDComp]?.uiCtrl;
  if (view instanceof RoleHUDUIView) read(view.ui);
  return texts;
};

test('who comes next into a model has nothing of the last one', async () => {
  const first = enter({ ...newPlayer('甲'), lvl: 5, orgName: '兵团' });
  const { node } = first;
  if (first[Transform]) first[Transform].rotation = 90;
  dress(first, { wingId: 20, petId: 30, title: 'uiRes/common2/coin.png' });
  await vi.waitFor(() => {
    frames(1);
    expect([node?.extD3CacheMap.size, node?.scene?.world.children.length]).toEqual([1, 3]);
  });
  expect(textsOver(first)).toEqual(['甲', '兵团']);
  node?.makeTouchable(bodyBox);
  await tap(stage.width / 2, stage.height / 2);
  expect(huds.checkClickEntity()).toBe(true);
  const view = first[RoleHUDComp]?.uiCtrl;
  if (node) node.active = false;
  world.destroyEntity(first);
  const second = enter(newPlayer('乙'));
  expect([second.node, second[RoleHUDComp]?.uiCtrl]).toEqual([node, view]);
  expect([node?.extD3CacheMap.size, node?.scene?.world.children.length, node?.LRotationEuler.y]).toEqual([
    0, 2, 0,
  ]);
  expect(textsOver(second)).toEqual(['乙']);
  expect([node?.active, huds.checkClickEntity()]).toEqual([true, false]);
  RoleStateComp.unableShowEntity(world, [second]);
  expect([second.node, second[RoleHUDComp]?.uiCtrl]).toEqual([undefined, null]);
  dress(second, { wingId: 20 });
  RoleStateComp.enableShowEntity(world, [second]);
  frames(2);
  expect(second.node?.extD3CacheMap.size).toBe(1);
});

test('a blow ends in the idle pose and is told once; what a model can not do, it does not do for ever', () => {
  const told: unknown[] = [];
  AnimComp.onAnimComplete.removeAll();
  AnimComp.onAnimComplete.add((clip) => told.push(clip));
  const man = enter(newPlayer('甲'));
  const clips = (): unknown[] => [man[Animation]?.animName, man.node?.animator?.current?.name];
  AnimComp.setEntityAnimType(man, 'attack', false, true);
  frames(1);
  expect(clips()).toEqual(['attack', 'attack']);
  frames(30, 100);
  expect([clips(), told]).toEqual([['idle', 'idle'], [[man.id, 'attack']]]);
  AnimComp.setEntityAnimType(man, 'fly');
  frames(3);
  expect(clips()).toEqual(['idle', 'idle']);
});

test('a box stands in for a model that is lost', async () => {
  vi.spyOn(ELog, 'e').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const entity = enter(newPlayer('甲'), ROLE_TYPE.PLAYER, undefined, 4);
  await vi.waitFor(() => {
    frames(1);
    expect(entity.node?.scene).toBeTruthy();
  });
});

test('a tap on a body tells who it is, and people say one line after the other', async () => {
  const npc = {
    nickName: '老铁',
    lvl: 0,
    dialog: ['一', '二', ''],
    npcId: 44102,
    isNPC: true,
    dialog_interval: 1,
  } as const;
  const man = enter({ ...npc }, ROLE_TYPE.NPC);
  man.node?.makeTouchable(bodyBox);
  const clicked: unknown[] = [];
  HUDSystem.onClickNPC.removeAll();
  HUDSystem.onClickNPC.add(([id, info]) => clicked.push(id, info === man[Info]?.info));
  const hits: boolean[] = [];
  for (const x of [stage.width / 2, 5]) {
    await tap(x, stage.height / 2);
    hits.push(huds.checkClickEntity());
  }
  expect([hits, clicked]).toEqual([
    [true, false],
    [man.id, true],
  ]);
  const said: string[][] = [];
  const done = vi.fn();
  const speak = (): void => {
    const info = man[Info]?.info;
    if (info && 'isNPC' in info) info.showDialog?.(done);
    said.push(textsOver(man).slice(1));
  };
  speak();
  speak();
  for (let i = 0; i < 3; i++) {
    frames(12, 100);
    speak();
  }
  expect(said).toEqual([['一'], ['一'], ['二'], [], ['一']]);
  world.destroyEntity(man);
  // the last line was cut short
  expect(done).toHaveBeenCalledTimes(4);
  expect(textsOver(enter(newPlayer('乙')))).toEqual(['乙']);
});

test('a bar follows the parts of a hit one after the other, and tells when the shown health is gone', () => {
  const deaths: number[] = [];
  FighterComp.onFighterShowDead.removeAll();
  FighterComp.onFighterShowDead.add((id) => deaths.push(id));
  const fighter = newFighter(2, { hp: 300, now_hp: 300, power: 10 });
  const man = enter({ heroId: 1, clasId: 1, nickName: '游尸' }, ROLE_TYPE.MONSTER, fighter);
  fighter.baseData.now_hp = 0;
  RoleInfoComp.setHurtInfos(
    man,
    1,
    [0, 200, 200].map((delayTime) => ({ hurt: -100, delayTime })),
  );
  const shown: unknown[] = [];
  for (let i = 0; i < 5; i++) {
    frames(1, 101);
    shown.push(RoleInfoComp.getNowUIHp(man));
  }
  expect([shown, deaths]).toEqual([[200, 200, 200, 100, 100], []]);
  frames(2, 101);
  expect(deaths).toEqual([man.id]);
  frames(100, 20);
  // the numbers have gone
  const shownAbove = stage.children.at(-1)?.children.filter(({ children }) => children.length > 0);
  expect(man[RoleHUDComp]?.uiCtrl && shownAbove).toHaveLength(1);
});
