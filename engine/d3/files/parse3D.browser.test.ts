import { beforeEach, expect, test } from 'vitest';
import { Animator, instantiate, resources3D, type Scene3D, type Sprite3D, Vector3 } from '#d3';
import { loader, stage } from '#engine';
import { write3D } from '../../../test/files3D';
import { frames, openStage, pixelAt } from '../../../test/stage';

beforeEach(openStage);

const hero = {
  nodes: [
    {
      name: 'hero',
      children: [
        {
          name: 'd3Model',
          extras: { components: [{ type: 'Animator', playOnWake: false }] },
          children: [
            { name: 'body', cube: 1, bone: 'Point Ass' },
            { name: 'Point Ass', children: [{ name: 'mid' }] },
          ],
        },
        { name: 'helpers', children: [{ name: 'mid', at: [0, 2, 0] }] },
      ],
    },
  ],
  clips: [
    { name: 'idle', lift: { 'Point Ass': [0, 1, 0] }, extras: { loop: true } },
    { name: 'jump', lift: { 'Point Ass': [0, 3] } },
  ],
} as const;

const scene = {
  nodes: [
    {
      name: 'root',
      children: [{ name: 'helpers', children: [{ name: 'camera', at: [0, 0, 10], camera: true }] }],
    },
  ],
  scene: { ambient: '#ffffff', sun: { color: '#000000', direction: [0, -1, 0] }, clear: '#204060' },
} as const;

test('load', async () => {
  await write3D('d3Res/hero.lh', hero);
  await write3D('d3Res/map.ls', scene);
  expect(await loader.load(['d3Res/hero.lh', 'd3Res/map.ls'])).toEqual({ failed: [] });
  const original = loader.get<Sprite3D>('d3Res/hero.lh');
  const map = loader.get<Scene3D>('d3Res/map.ls');
  if (!original || !map) throw new Error();
  stage.addChild(map);
  const copy = instantiate(original, map.world);
  expect(pixelAt(375, 667)).toBe('255,255,255');
  expect(pixelAt(75, 67)).toBe('32,64,96');
  copy.find('d3Model')?.getScript(Animator)?.play('jump');
  frames(1, 1000);
  expect(copy.find('d3Model/Point Ass/mid')?.position).toEqual(new Vector3(0, 3, 0));
  expect(pixelAt(375, 667)).toBe('32,64,96');
});
