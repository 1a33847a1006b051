/*
 * Runs the loading of models and scenes in a browser, from written test files to pixels on the
 * stage. The tests share the loader, the type registry and resources3D, and some load a path whose
 * content an earlier test wrote, so their order matters.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  Animator,
  boxSprite,
  instantiate,
  Material3D,
  PhysicsCollider,
  resources3D,
  type Scene3D,
  Script3D,
  type Sprite3D,
  shaders3D,
  stats3D,
  type Texture3D,
  types3D,
  Vector3,
} from '#d3';
import { loader, stage } from '#engine';
import { emptyScene, load3D, loaded3D, type TestFile, writePicture } from '../../../test/files3D';
import { frames, openStage, pixelAt } from '../../../test/stage';

/**
 * Two nodes are called "mid" and one name has a blank, which three.js would both rename. The clips
 * move only "Point Ass", so only the "mid" below it may rise.
 */
const hero: TestFile = {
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
    { name: 'idle', lift: { 'Point Ass': [0, 0] }, extras: { loop: true } },
    { name: 'jump', lift: { 'Point Ass': [0, 3] } },
  ],
};

beforeEach(openStage);

/** Frees what no loaded file needs. */
function sweep(): void {
  // Destroying a resource takes it out of the set during the loop, which a Set allows.
  for (const one of resources3D) if (!one.lock && one.refs <= 0 && one.url.includes('/d3Res')) one.destroy();
}

const play = (model: Sprite3D, clip: string): boolean | undefined =>
  model.find('d3Model')?.getScript(Animator)?.play(clip);

test('copies move on their own, keep authored names and share one mesh', async () => {
  const original = await load3D<Sprite3D>('d3Res/hero.lh', hero);
  const scene = stage.addChild(await load3D<Scene3D>('d3Res/map.ls', emptyScene));
  // Hung on the original only. Copies are made from the file's node, so the last check finds 2
  // children in a copy, "d3Model" and "helpers".
  original.addChild(boxSprite(9, 9, 9));
  // Counted before the copies exist; 34 copies must not raise it.
  const geometries = stats3D.geometries;
  const crowd = Array.from({ length: 34 }, () => instantiate(original, scene.world));
  expect(crowd.map((one) => play(one, 'idle')).every(Boolean)).toBe(true);
  const [still, ...others] = crowd;
  const jumping = others.at(-1);
  if (jumping) play(jumping, 'jump');
  frames(1, 1000);
  // The jump lifts "Point Ass" by 3 and "mid" goes up with it, while the copy that plays "idle"
  // stays at 0.
  const heights = [still, jumping].map((one) => one?.find('d3Model/Point Ass/mid')?.position.y);
  expect([heights, jumping?.find('helpers/mid')?.position.y]).toEqual([[0, 3], 2]);
  // on the ground, between both, and up there
  expect([667, 450, 238].map((y) => pixelAt(375, y))).toEqual(['255,255,255', '32,64,96', '255,255,255']);
  expect([stats3D.geometries, jumping?.children.length]).toEqual([geometries, 2]);
});

test('a destroyed scene leaves alive what code put into it, and its file loads again', async () => {
  const scene = stage.addChild(await load3D<Scene3D>('d3Res/old.ls', emptyScene));
  // Made by code, so it lacks the mark that the loader puts on sprites of a scene file. That is
  // why it outlives the scene, without a parent.
  const pooled = boxSprite(1, 1, 1);
  pooled.layer = 8;
  scene.world.find('root/helpers')?.addChild(pooled);
  scene.destroy();
  expect([pooled.destroyed, pooled.parent, loader.get('d3Res/old.ls')]).toEqual([false, null, null]);
  // The loader forgot the file when the scene ended, so this builds a second scene instead of
  // answering with the destroyed one.
  const next = stage.addChild(await loaded3D<Scene3D>('d3Res/old.ls'));
  next.world.addChild(pooled);
  expect([next === scene, pixelAt(375, 667)]).toEqual([false, '255,255,255']);
});

/** Draws with a shader that only files use. */
class Floor extends Material3D {
  constructor() {
    super('Floor');
  }
  /**
   * The loader finds this setter under the value's name in the file and hands it the loaded
   * texture.
   */
  set _MainTex(value: Texture3D | null) {
    this.setTexture('u_MainTex', value);
  }
}
// The file asks for the class by this name, while the class asks for its shader by "Floor".
types3D.set('d3.Floor', Floor);
shaders3D.register({
  name: 'Floor',
  attributes: { a_Position: 'position' },
  uniforms: { u_MvpMatrix: 'object', u_MainTex: 'material' },
  passes: [
    {
      vertex: 'void main() { gl_Position = u_MvpMatrix * a_Position; }',
      fragment: `
uniform sampler2D u_MainTex;
void main() { gl_FragColor = texture2D(u_MainTex, vec2(0.5)) * texture2D(u_LightMap, vec2(0.5)); }`,
    },
  ],
});

test('graphics memory is level from the second round through scenes on', async () => {
  await writePicture('d3Res/tex/floor.png', '#ff0000');
  await writePicture('d3Res/tex/light.png', '#ffffff');
  const material = { type: 'd3.Floor', values: { _MainTex: 'd3Res/tex/floor.png' } };
  // The map starts at -1, -1 and is 2 wide and 2 deep, so it reaches to 1 on both axes.
  const area = [-1, -1, 2, 2] as const;
  const { scene: look } = emptyScene;
  const lit = look && { ...look, lightMap: { picture: 'd3Res/tex/light.png', area } };
  // Loaded once, outside the rounds, so what it holds adds the same to each count.
  const model = await load3D<Sprite3D>('d3Res/visitor.lh', hero);
  const counts: string[] = [];
  const nodes = [...emptyScene.nodes, { name: 'floor', cube: 1 }];
  for (let round = 0; round < 3; round++) {
    const scene = stage.addChild(await load3D<Scene3D>('d3Res/lit.ls', { scene: lit, nodes, material }));
    // The shader multiplies the red floor by the white light map, which leaves red.
    expect(pixelAt(375, 667)).toBe('255,0,0');
    const visitor = instantiate(model, scene.world);
    frames();
    scene.destroy();
    visitor.destroy();
    // Destroying the scene only gives up its claims; the sweep then frees what has no count left.
    sweep();
    counts.push([stats3D.textures, stats3D.geometries, stats3D.programs].join());
  }
  // The first round may leave things behind for later ones, so only the second and third have to
  // agree.
  expect(new Set(counts.slice(1)).size).toBe(1);
});

test('files and code get the class that was registered last under a name', async () => {
  const log: unknown[] = [];
  class ClientCollider extends Script3D {
    /**
     * Receives the component's record just as the file has it.
     */
    override _parse = (data: unknown) => log.push(data);
    override onAwake = () => log.push(this.owner.scene?.url);
  }
  types3D.set('PhysicsCollider', ClientCollider);
  const record = { type: 'PhysicsCollider', shapes: [] };
  const nodes = [{ name: 'floor', extras: { components: [record] } }];
  const scene = await load3D<Scene3D>('d3Res/floor.ls', { nodes });
  // The record comes before waking, and at waking the sprite already knows its scene, although the
  // scene is not on the stage yet.
  expect(log).toEqual([record, 'd3Res/floor.ls']);
  const floor = scene.world.find('floor');
  // Asking for the engine's class finds the class that took over its name.
  expect(floor?.getScript(PhysicsCollider)).toBeInstanceOf(ClientCollider);
  expect(() => floor?.addScript(PhysicsCollider)).toThrow();
  // The registry outlives the test; without this, later files would get ClientCollider.
  types3D.set('PhysicsCollider', PhysicsCollider);
});

test('a broken file fails, an unknown name is left out', async () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const nodes = [{ name: 'odd', cube: 1, extras: { components: [{ type: 'Nothing' }] } }];
  const odd = await load3D<Sprite3D>('d3Res/odd.lh', { nodes, material: { type: 'd3.Nothing', values: {} } });
  // One error is for the material and one for the component. The model still loads, with an unlit
  // material and without the script.
  expect([odd.name, errors.mock.calls.length]).toEqual(['odd', 2]);
  // Points the path at a blob that is no glTF, so reading fails, and the loader lists the path as
  // failed instead of throwing.
  loader.versions = { ...loader.versions, 'd3Res/broken.lh': URL.createObjectURL(new Blob(['?'])) };
  expect(await loader.load(['d3Res/broken.lh'])).toEqual({ failed: ['d3Res/broken.lh'] });
  errors.mockRestore();
});

test('a picture that the line lost fails its model, and the next load brings both', async () => {
  const picture = 'd3Res/tex/skin.png';
  await writePicture(picture, '#ff0000');
  const lost = loader.versions[picture];
  const { fetch, setTimeout } = window;
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const line = vi.spyOn(window, 'fetch').mockImplementation(async (...request) => {
    if (request[0] !== lost) return fetch(...request);
    // Each lost request moves the fake clock on by 3000 ms, so that waits between attempts take no
    // real time. The timer may fire after the real clock is back, hence the check.
    setTimeout(() => vi.isFakeTimers() && vi.advanceTimersByTime(3000));
    throw new TypeError('connection lost');
  });
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const path = 'd3Res/statue.lh';
  const material = { type: 'd3.Unlit', values: { _MainTex: picture } };
  await expect(load3D(path, { nodes: [{ name: 'statue', cube: 1 }], material })).rejects.toThrow();
  // The second load needs the real clock and the real line.
  vi.useRealTimers();
  line.mockRestore();
  errors.mockRestore();
  const scene = stage.addChild(await load3D<Scene3D>('d3Res/map.ls', emptyScene));
  // The failed picture was not kept in the texture cache, so it is asked for again.
  scene.world.addChild(await loaded3D<Sprite3D>(path));
  expect(pixelAt(375, 667)).toBe('255,0,0');
});

test('a copy stands where it is told', async () => {
  const original = await loaded3D<Sprite3D>('d3Res/hero.lh');
  const parent = boxSprite(1, 1, 1);
  parent.position = new Vector3(5, 0, 0);
  const place = (keep: boolean, at?: Vector3): number[] =>
    instantiate(original, parent, keep, at).position.toArray();
  // The file places the model at 0, 0, 0. Below a parent at 5 that gives 5, 0, 0; with the place
  // kept it stays at 0, 0, 0; a given position overrules both.
  expect([place(false), place(true), place(false, new Vector3(1, 2, 3))]).toEqual([
    [5, 0, 0],
    [0, 0, 0],
    [1, 2, 3],
  ]);
});
