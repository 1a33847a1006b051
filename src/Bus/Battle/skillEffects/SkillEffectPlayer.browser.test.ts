import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Sprite3D } from '#d3';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { fighter, surround } from '../../../../test/fights';
import { figure, load3D } from '../../../../test/files3D';
import { open3D } from '../../../../test/open3D';
import { smallStore } from '../../../../test/smallStore';
import { frames } from '../../../../test/stage';
import { BaseD3Scene } from '../../D3/D3Scenes/BaseD3Scene';
import { Effect3DSprite } from '../../D3/Effect3DSprite';
import { AnimComp } from '../ECS/Comps/AnimComp';
import { ModelShowComp } from '../ECS/Comps/ModelShowComp';
import type { IEffectItem } from '../ECS/Comps/SkillState';
import { EAFCompType } from '../ECS/Const/CompType';
import { LECSNode } from '../ECS/LECSNode';
import { EngineECSProcesser } from '../ECS/Systems/EngineECSProcesser';
import { FightDataUtil } from '../fightData/FightDataUtil';
import { releaseSkillEf } from '../show/cast';
import { SkillEffectPlayer } from './SkillEffectPlayer';

class Ground extends BaseD3Scene {
  static readonly sceneType = 'Ground';
}

const names = ['glow', 'shot', 'burst'];
const urlOf = SkillEffectPlayer.getRealEffectUrl;
let world: ECSWorld;
let scene: BaseD3Scene;
let caster: LECSNode;
let target: LECSNode;

beforeEach(async () => {
  await open3D();
  for (const signal of Object.values(ECSWorld)) signal.removeAll?.();
  const man = m.yd3Mgr.getModelUrl('man');
  await load3D(man, figure('man'));
  m.yd3Mgr.createSp3DPool(man, LECSNode);
  for (const name of names) {
    await load3D(urlOf(name), { nodes: [{ name, children: [{ name: 'light', cube: 1 }] }] });
    m.yd3Mgr.createSp3DPool(urlOf(name), Effect3DSprite);
  }
  await m.yd3Mgr.loadScene(Ground, '');
  const shown = m.yd3Mgr.getCurShowScene();
  if (!shown) throw new Error('no scene');
  scene = shown;
  SkillEffectPlayer.setScene(scene);
  world = new ECSWorld();
  world.initWorld(new EngineECSProcesser());
  world.startUpdate();
  [caster, target] = [enter(0), enter(6)];
});

afterEach(() => {
  SkillEffectPlayer.clearEfs();
  world.stop();
});

function enter(x: number): LECSNode {
  const node = LECSNode.take(m.yd3Mgr.getModelUrl('man'));
  if (!node) throw new Error('no model');
  scene.addToScene(node.sp);
  node.setPos(x, 0, 0);
  return node;
}

/** Where effects of a name show, by x. */
function seen(name: string): number[] {
  const places: number[] = [];
  const look = (sprite: Sprite3D): void => {
    if (sprite.name === name && sprite.active) places.push(Math.round(sprite.position.x * 10) / 10);
    for (const child of sprite.children) look(child);
  };
  const world = scene.getD3Scene()?.world;
  if (world) look(world);
  return places;
}

const glow: IEffectItem = { type: 'mutiins_ef', url: 'glow', originType: 1, dur: 500 };
const shot: IEffectItem = {
  type: 'bullet_ef',
  url: 'shot',
  hitUrl: 'burst',
  hitDur: 300,
  originType: 1,
  isFollow: true,
  speed: 20,
};

test('effects begin one after the other at the speed of the caster, and each lasts its time', () => {
  const item = { ...glow, insNum: 3, delayInte: 150, delay: 300 };
  SkillEffectPlayer.playSkillTimeLine([item], caster, [], 1.5);
  const counts: number[] = [];
  for (let i = 0; i < 9; i++) {
    frames(1, 101);
    counts.push(seen('glow').length);
  }
  expect(counts).toEqual([0, 1, 2, 3, 3, 3, 2, 1, 0]);
});

test('a shot follows its target and bursts on it; a normal attack shoots at everybody', () => {
  SkillEffectPlayer.playSkillTimeLine([shot], caster, [target, enter(3)]);
  frames(2);
  expect(seen('shot')).toHaveLength(1);
  target.setPos(-4, 0, 0);
  frames(20);
  expect([seen('shot'), seen('burst')]).toEqual([[], [-4]]);
  frames(20);
  expect(seen('burst')).toEqual([]);
  SkillEffectPlayer.playSkillTimeLine([shot], caster, [target, enter(3)], 1, true);
  frames(2);
  expect(seen('shot')).toHaveLength(2);
});

test.each([
  ['its caster falls', (ids: readonly number[]) => SkillEffectPlayer.stopSkillTimeLine(ids)],
  ['the fight is over', () => SkillEffectPlayer.clearEfs()],
  ['its target is somebody else', () => m.gPoolMgr.free(target)],
])('a shot vanishes without a burst when %s', (_, happen) => {
  const ids = SkillEffectPlayer.playSkillTimeLine([shot], caster, [target]);
  frames(3);
  happen(ids);
  frames(2);
  enter(6);
  frames(30);
  expect([seen('shot'), seen('burst')]).toEqual([[], []]);
});

test('what is over is not taken from whoever uses it next', () => {
  const old = SkillEffectPlayer.playSkillTimeLine([glow], caster, []);
  frames(1, 600);
  SkillEffectPlayer.playSkillTimeLine([glow], target, []);
  SkillEffectPlayer.stopSkillTimeLine(old);
  expect(seen('glow')).toEqual([6]);
});

test('an effect goes with the model that it is bound to', () => {
  const items = [
    { ...glow, isFollow: true },
    { ...glow, type: 'bindnode_ef', bindNodeName: 'hand' },
  ];
  SkillEffectPlayer.playSkillTimeLine(items, caster, []);
  caster.setPos(2, 0, 0);
  expect(seen('glow')).toEqual([2, 2]);
  m.gPoolMgr.free(caster);
  enter(0);
  expect(seen('glow')).toEqual([]);
});

test('a hundred casts leave nothing behind', () => {
  const error = vi.spyOn(ELog, 'e');
  const waiting = () => names.map((name) => m.gPoolMgr.getPoolBySign(urlOf(name))?.length);
  const cast = () => {
    SkillEffectPlayer.playSkillTimeLine([glow, shot], caster, [target]);
    frames(8, 100);
  };
  cast();
  const before = [waiting(), scene.getD3Scene()?.world.children.length];
  for (let i = 0; i < 100; i++) cast();
  expect([waiting(), scene.getD3Scene()?.world.children.length]).toEqual(before);
  expect(error.mock.calls).toEqual([]);
});

test('casts show in turn, faster with more attack speed, and stunts with their portraits only while the fight has some left', () => {
  const way = (animName: string) => ({ animName, endToIdle: true });
  const skill = [way('attack'), way('run'), way('fly')];
  const row = { skillEf: JSON.stringify(skill), time_slow: [0, 10, 0.5], skill_sp: 'name.png' };
  surround({ st: smallStore({ cfg_skillV2: { 1: row } }) });
  const portrait = vi.fn();
  const field = { covered: false };
  Object.assign(m, {
    common_popUp_m: { startTweenBigSkillTime: portrait },
    ecsCtrl: { world: { processer: { isRunning: true } } },
    gLayerMgr: { getLayerByType: () => field },
  });
  const item = FightDataUtil.getSkillItem(1, 1, 0);
  const anim = new AnimComp('idle');
  const entity: IEntity = {
    id: 1,
    type: [],
    node: LECSNode.getLECSNodeComp(caster),
    [EAFCompType.Animation]: anim,
    [EAFCompType.ModelShowComp]: new ModelShowComp(1, 'man'),
    [EAFCompType.Fighter]: fighter(1, { att_speed: 100 }),
  };
  if (!item) throw new Error('no skill');
  const sound = vi.spyOn(AudioManager.ins, 'playSkillSound').mockReturnValue();
  const error = vi.spyOn(ELog, 'e').mockImplementation(() => {});
  const budget = { canShow: true, max_sef_time: 2, now_sef_time: 2, sef_cd: 500, sef_now_cd: 0 };
  const seenCasts = Array.from({ length: 4 }, () => {
    releaseSkillEf(entity, item, [], budget);
    SkillEffectPlayer.coolDownSpecialEfCd(budget, 300);
    return [anim.animName, anim.animSpeed, budget.now_sef_time, portrait.mock.calls.length];
  });
  expect(seenCasts).toEqual([
    ['attack', 2, 1, 1],
    ['run', 2, 1, 1],
    ['run', 2, 1, 1],
    ['attack', 2, 0, 2],
  ]);
  expect(error).toHaveBeenCalledOnce();

  sound.mockClear();
  field.covered = true;
  releaseSkillEf(entity, item, []);
  expect(sound, 'under a page').not.toHaveBeenCalled();
});
