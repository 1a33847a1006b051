/*
 * Loads an effect and an otherwise empty scene from files, puts a copy of the effect into the
 * scene and reads the pixel in the middle of the stage at three moments of one particle's life.
 * Time moves only by the frames that the test runs, so each colour follows from the milliseconds
 * passed.
 */
import { beforeEach, expect, test } from 'vitest';
import { type EmitterSpec, instantiate, type Scene3D, type Sprite3D, Vector3 } from '#d3';
import { loader, stage } from '#engine';
import { write3D, writePicture } from '../../../test/files3D';
import { frames, openStage, pixelAt } from '../../../test/stage';

beforeEach(openStage);

const dot: EmitterSpec = {
  life: [1, 1],
  burst: 1,
  duration: 1,
  loop: false,
  shape: 'point',
  extent: [0, 0, 0],
  speed: [0, 0],
  size: [[0, 2]],
  tint: [
    [0, '#ff0000', 1],
    [1, '#0000ff', 1],
  ],
  face: 'camera',
  space: 'local',
  tile: 'dot',
  blend: 'add',
};

test('particles', async () => {
  await writePicture('d3Res/tex/fx.png', '#ffffff');
  loader.versions = {
    ...loader.versions,
    'd3Res/tex/fx.json': URL.createObjectURL(new Blob(['{"dot":[0,0,4,4]}'])),
  };
  await write3D('d3Res/dot.lh', { nodes: [{ name: 'dot', extras: { emitter: dot } }] });
  // The camera stands 10 units up the z axis and looks along −z, so a dot at the origin lands in
  // the middle of the 750 by 1334 stage, at 375, 667.
  await write3D('d3Res/empty.ls', { nodes: [{ name: 'camera', at: [0, 0, 10], camera: true }] });
  expect(await loader.load(['d3Res/dot.lh', 'd3Res/empty.ls'])).toEqual({ failed: [] });
  const scene = loader.get<Scene3D>('d3Res/empty.ls');
  const original = loader.get<Sprite3D>('d3Res/dot.lh');
  if (!scene || !original) throw new Error();
  stage.addChild(scene);
  const copy = instantiate(original, scene.world);
  expect(pixelAt(375, 667)).toBe('255,0,0');
  frames(1, 500);
  expect(pixelAt(375, 667)).toBe('127,0,127');
  // The age is now 1.001 s, past the life of 1 s, so the dot is gone although its emitter lasts 2
  // s, duration plus life.
  frames(1, 501);
  expect(pixelAt(375, 667)).toBe('0,0,0');
});
