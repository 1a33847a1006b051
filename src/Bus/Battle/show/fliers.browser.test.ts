import { beforeEach, expect, test, vi } from 'vitest';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { fighter, surround } from '../../../../test/fights';
import { figure, load3D } from '../../../../test/files3D';
import { open3D } from '../../../../test/open3D';
import { smallStore } from '../../../../test/smallStore';
import { BaseD3Scene } from '../../D3/D3Scenes/BaseD3Scene';
import { AnimComp } from '../ECS/Comps/AnimComp';
import { ModelShowComp } from '../ECS/Comps/ModelShowComp';
import { EAFCompType } from '../ECS/Const/CompType';
import { LECSNode } from '../ECS/LECSNode';
import { wear } from '../ECS/Systems/wearing';
import { releaseSkillEf } from './cast';
import { callFliers, dismissFliers, flierOf, showFliers } from './fliers';

class Ground extends BaseD3Scene {
  static readonly sceneType = 'Ground';
}

const body = 11;
let world: ECSWorld;
let master: IEntity;
let node: LECSNode;

beforeEach(async () => {
  await open3D();
  const skillEf = JSON.stringify([{ animName: 'attack', flier: body, effectTimeLine: [] }]);
  const st = smallStore({
    cfg_skillV2: { 1: { skillEf } },
    cfg_mode: { [body]: { url: 'drone.lh', xyz: [1, 2, 0] } },
  });
  surround({ st });
  Object.assign(m, { st });
  for (const name of ['man', 'drone']) await load3D(m.yd3Mgr.getModelUrl(name), figure(name));
  m.yd3Mgr.createSp3DPool(m.yd3Mgr.getModelUrl('man'), LECSNode);
  await m.yd3Mgr.loadScene(Ground, '');
  const taken = LECSNode.take(m.yd3Mgr.getModelUrl('man'));
  if (!taken) throw new Error('no model');
  node = taken;
  m.yd3Mgr.getCurShowScene()?.addToScene(node.sp);
  world = new ECSWorld();
  master = {
    id: 1,
    type: [],
    node: LECSNode.getLECSNodeComp(node),
    [EAFCompType.Animation]: new AnimComp('idle'),
    [EAFCompType.ModelShowComp]: new ModelShowComp(1, 'man'),
    [EAFCompType.Fighter]: fighter(1, {}, [1]),
  };
});

/** Lets what was asked for come to the model, until it has so many drones. */
const dress = async (drones: number) => {
  wear(master, node, 0);
  await vi.waitFor(() => expect(node.extD3CacheMap.size).toBe(drones));
};

test('a drone flies beside its master and shoots in his place, until it is hidden or the fight is over', async () => {
  Object.assign(m, { ecsCtrl: { world } });
  callFliers(world, [master]);
  await dress(1);
  const [skill] = master[EAFCompType.Fighter]?.skillState.skillStateItems ?? [];
  if (!skill) throw new Error('no skill');
  releaseSkillEf(master, skill, []);
  expect(flierOf(master, body)?.isAnimPlaying('attack')).toBe(true);
  expect(master[EAFCompType.Animation]?.animName).toBe('');
  showFliers(false);
  await dress(0);
  expect(flierOf(master, body)).toBeUndefined();
  showFliers(true);
  await dress(1);
  dismissFliers();
  await dress(0);
});
