import { beforeEach, expect, test } from 'vitest';
import { type Camera3D, Vector3 } from '#d3';
import { gameClock, stage } from '#engine';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { CameraFollowScript } from '#src/Torv/TorvEngine/CompScripts/CameraFollowScript';
import { TorvEventType } from '#src/Torv/TorvEngine/Event/TorvEventType';
import { figure, load3D } from '../../../../test/files3D';
import { open3D } from '../../../../test/open3D';
import { finger, frames, pixelAt } from '../../../../test/stage';
import { BaseD3Scene } from '../../D3/D3Scenes/BaseD3Scene';
import { LECSNode } from '../ECS/LECSNode';
import { MOUSE_STAGE } from '../EcsCtrl/Steering';
import { BattleStunt } from './BattleStunt';

class Ground extends BaseD3Scene {
  static readonly sceneType = 'Ground';
}

let stunt: BattleStunt;
let camera: Camera3D;
let caster: IEntity;

beforeEach(async () => {
  await open3D();
  const man = m.yd3Mgr.getModelUrl('man');
  await load3D(man, figure('man'));
  m.yd3Mgr.createSp3DPool(man, LECSNode);
  await m.yd3Mgr.loadScene(Ground, '');
  const scene = m.yd3Mgr.getCurShowScene();
  const node = LECSNode.take(man);
  const found = scene?.getCamera();
  if (!scene || !node || !found) throw new Error('no scene');
  camera = found;
  scene.addToScene(node.sp);
  caster = { id: 1, type: [], node: LECSNode.getLECSNodeComp(node) };
  stunt = new BattleStunt();
});

test('a shaken camera ends where it belongs, also when a second shake comes, and when somebody moves it', () => {
  const far = () => Math.round((5 - camera.position.z) * 10) / 10;
  stunt.screenVibrate(300, 1, 100);
  frames(1, 50);
  stunt.screenVibrate(300, 1, 100);
  frames(1, 100);
  expect(far()).toBe(1);
  camera.position = new Vector3(2, 0, 5);
  frames(1, 50);
  expect([camera.position.x, far()]).toEqual([2, 0.5]);
  frames(4, 100);
  expect(camera.position.toArray()).toEqual([2, 0, 5]);
});

test('a figure that is lit twice looks as before at the end', () => {
  const [mesh] = caster.node?.sp.renderers() ?? [];
  const queue = mesh?.material.renderQueue;
  stunt.hightLight(500, caster);
  frames(1, 300);
  stunt.hightLight(500, caster);
  frames(1, 300);
  expect(mesh?.material.renderQueue).toBe(3001);
  frames(2, 300);
  expect(mesh?.material.renderQueue).toBe(queue);
});

test('a lit figure that goes back to its pool is like all others there', () => {
  const [mesh] = caster.node?.sp.renderers() ?? [];
  const queue = mesh?.material.renderQueue;
  stunt.hightLight(500, caster);
  if (caster.node) m.gPoolMgr.free(caster.node);
  expect(mesh?.material.renderQueue).toBe(queue);
});

test('a blur shows the same picture and sky, and ends when the stage changes its size', () => {
  Object.assign(camera, { clear: 'color', clearColor: new Vector3(0.2, 0.4, 0.6) });
  const middle = () => [130, 600].map((up) => pixelAt(stage.width / 2, stage.height / 2 - up)).join();
  const seen = middle();
  stunt.motionBlur(10_000, caster, 1);
  expect([camera.target === null, middle()]).toEqual([false, seen]);
  m.gEventMgr.event(TorvEventType.RESIZE_STAGE);
  expect([camera.target, middle()]).toEqual([null, seen]);
  stunt.motionBlur(100, caster, 1);
  expect(middle()).toBe(seen);
  frames(2, 100);
  expect([camera.target, middle()]).toEqual([null, seen]);
});

test('a second slow motion takes the place of the first, and the game gets its speed back', () => {
  stunt.timeScale(300, 0.2, 1000);
  frames(20);
  expect(gameClock.scale).toBe(0.2);
  stunt.timeScale(300, 0.5, 1000);
  frames(13, 100);
  expect(gameClock.scale).toBe(0.5);
  frames(4, 100);
  expect(gameClock.scale).toBe(1);
});

test('a finger swings the camera by 35 degrees at most; it comes back when he lets go, and when that is over', async () => {
  const script = camera.addScript(CameraFollowScript);
  script.setFollowLerp([0, 0, 5]);
  const degrees = () => Math.round((Math.atan2(script.followLerp.x, script.followLerp.z) * 180) / Math.PI);
  for (const kind of ['down', 'up'] as const) {
    stage.on(kind, (event) => m.gEventMgr.event(MOUSE_STAGE, event), stunt);
  }
  stunt.openRotateAround(caster);
  await finger('down', 100, 600);
  await finger('move', 200, 600);
  expect(degrees()).toBe(23);
  await finger('move', 700, 600);
  expect(degrees()).toBe(35);
  await finger('up', 700, 600);
  frames(6, 100);
  expect(script.followLerp.toArray()).toEqual([0, 0, 5]);
  await finger('down', 100, 600);
  await finger('move', 200, 600);
  stunt.closeRotateAround();
  await finger('move', 300, 600);
  expect(script.followLerp.toArray()).toEqual([0, 0, 5]);
  await finger('up', 300, 600);
});
