/*
 * Checks by single pixels how emitters follow time, movement and the 2D tree. Each test starts
 * from a new stage and scene, and `show` writes an emitter into an effect file, loads it and puts
 * a copy into that scene. The dot lies at the origin, in the middle of the picture, so `middle`
 * reads the colour that its age gives it.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { type EmitterSpec, instantiate, type Scene3D, type Sprite3D, Sprite3DNode, Vector3 } from '#d3';
import { Box, gameClock, set, stage } from '#engine';
import { serve } from '../../../test/files';
import { emptyScene, load3D, loaded3D, writePicture } from '../../../test/files3D';
import { frames, openStage, pixelAt } from '../../../test/stage';

/** One dot that stands still for a second and turns from red to blue. */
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

let scene: Scene3D;

beforeEach(async () => {
  await openStage();
  // Black parts of a tile take the particle's own colour, so the pixels show the tint unchanged.
  await writePicture('d3Res/tex/fx.png', '#000000');
  serve('d3Res/tex/fx.json', { dot: [0, 0, 4, 4] });
  const { nodes } = emptyScene;
  scene = stage.addChild(await load3D<Scene3D>('d3Res/empty.ls', { nodes }));
});

afterEach(() => scene.destroy());

async function show(name: string, emitter: EmitterSpec): Promise<Sprite3D> {
  const path = `d3Res/${name}.lh`;
  await load3D(path, { nodes: [{ name, extras: { emitter } }] });
  return instantiate(await loaded3D<Sprite3D>(path), scene.world);
}

const middle = (): string => pixelAt(375, 667);

test('a particle changes along its life, and one that was switched off begins anew', async () => {
  const effect = await show('dot', dot);
  expect(middle()).toBe('255,0,0');
  frames(1, 750);
  // At 0.75 of its life a quarter of the red is left, 255 × 0.25 ≈ 64, and blue has reached 255 ×
  // 0.75 ≈ 191.
  expect(middle()).toBe('64,0,191');
  effect.active = false;
  frames(1, 100);
  effect.active = true;
  // No frame runs after switching on, so `begin` itself must have set the time back to 0.
  expect(middle()).toBe('255,0,0');
  frames(1, 1001);
  expect(middle()).toBe('0,0,0');
});

test('the game clock slows and stops particles', async () => {
  await show('slow', dot);
  gameClock.scale = 0.5;
  frames(1, 1000);
  // At half speed 1000 ms count as 0.5 s, hence half red and half blue. The clock is shared, so
  // its scale is put back.
  gameClock.scale = 1;
  expect(middle()).toBe('127,0,128');
  gameClock.pause();
  frames(1, 1000);
  expect(middle()).toBe('127,0,128');
  gameClock.resume();
  frames(1, 1000);
  expect(middle()).toBe('127,0,128');
});

test('a trail lies where its sprite was, and none is left after a new start', async () => {
  const trail = await show('trail', { ...dot, face: 'trail', space: 'world', tint: [[0, '#00ff00', 1]] });
  // Eleven frames take the sprite from x 0 to x 2. It left the middle about 0.33 s ago, less than
  // the life of 1 s, so the band still reaches back there.
  for (let i = 0; i <= 10; i++) {
    trail.position = new Vector3(i / 5, 0, 0);
    frames(1, 33);
  }
  expect(middle()).toBe('0,255,0');
  trail.active = false;
  // `begin` fills the whole path with the present place, x 2, which leaves the band no length.
  trail.active = true;
  expect(middle()).toBe('0,0,0');
});

test('an effect fades with the 2D node around it', async () => {
  const instance = await show('faint', { ...dot, blend: 'alpha' });
  // From here the scene is shown through the 2D node, whose page halves the opacity: 255 × 0.5 ≈
  // 128 over black.
  scene.remove();
  const page = stage.addChild(new Box());
  page.addChild(set(new Sprite3DNode(), { scene, instance }));
  page.alpha = 0.5;
  expect(middle()).toBe('128,0,0');
});
