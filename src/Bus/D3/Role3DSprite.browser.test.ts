/*
 * Drives a pooled hero through clips, effects, linked sprites, mounts and pets in a scene of its
 * own. Each test starts with a hero taken from the pool that the setup makes from a loaded file.
 * Models arrive asynchronously, so tests wait for them with `vi.waitFor`, while `frames` moves
 * animations on by fixed steps. Expected places follow from those steps and from the offsets in
 * the test files.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { emptySprite, PhysicsCollider, Scene3D, Vector3 } from '#d3';
import { loader, stage } from '#engine';
import { figure, load3D, type TestFile } from '../../../test/files3D';
import { open3D } from '../../../test/open3D';
import { frames } from '../../../test/stage';
import type { Base3DSprite } from './Base3DSprite';
import { Role3DSprite } from './Role3DSprite';

const url = (name: string): string => m.yd3Mgr.getModelUrl(name);

/** Rises with its back by two units a second. */
const horse: TestFile = {
  nodes: [
    {
      name: 'horse',
      children: [
        {
          name: 'd3Model',
          extras: { components: [{ type: 'Animator', playOnWake: false }] },
          children: [
            { name: 'body', cube: 1, bone: 'Point Ass' },
            { name: 'Point Ass', at: [0, 1, 0] },
          ],
        },
        { name: 'helpers' },
      ],
    },
  ],
  clips: [{ name: 'run', lift: { 'Point Ass': [1, 3] } }],
};

let scene: Scene3D;
let hero: Role3DSprite;

beforeEach(async () => {
  await open3D();
  vi.spyOn(ELog, 'i').mockImplementation(() => {});
  await load3D(url('hero'), figure('hero'));
  m.yd3Mgr.createSp3DPool(url('hero'), Role3DSprite);
  scene = stage.addChild(new Scene3D());
  hero = newHero();
});

function newHero(): Role3DSprite {
  const role = m.gPoolMgr.get<Role3DSprite>(url('hero'));
  if (!role) throw new Error('no hero');
  scene.world.addChild(role.sp);
  return role;
}

test('a clip reports its end once; one that another takes over from reports that', () => {
  const ends: string[] = [];
  const attack = (): boolean => hero.playAnim('attack', (how) => ends.push(how));
  expect([hero.playAnim('idle', () => ends.push('idle')), attack()]).toEqual([true, true]);
  frames(3, 600);
  // `run` cuts in and `attack` starts anew, which gives the next step a clip to replace. The
  // callback passed with `idle` has not run, though `attack` took over from it.
  expect([ends, hero.playAnim('run'), attack()]).toEqual([['ended'], true, true]);
  frames(1, 600);
  hero.playAnim('run');
  expect([ends, hero.isAnimPlaying('run')]).toEqual([['ended', 'replaced'], true]);
  // The list is filled from left to right, so `ends.length` is read after `playAnim`: a clip that
  // doesn't exist answers false, yet its callback has already run and made the count 3.
  expect([hero.playAnim('fly', (how) => ends.push(how)), ends.length]).toEqual([false, 3]);
});

test('whoever gets a model next sees it, and hears nothing of the clips before', () => {
  const ended = vi.fn();
  hero.playAnim('attack', ended);
  hero.active = false;
  // The model goes back in the middle of its clip. Neither this nor the full run of the same clip
  // by the next user may reach the old callback, and the pool has to undo `active = false`.
  m.gPoolMgr.free(hero);
  const next = newHero();
  next.playAnim('attack');
  frames(3, 600);
  expect([next === hero, next.active, ended.mock.calls.length]).toEqual([true, true, 0]);
});

test('clips are fitted to a time', () => {
  // Both rates fit a clip of 1000 ms: 1000 / 2000 is 0.5, and 1000 / 3000 comes out as 0.334, with
  // the third decimal rounded up.
  expect([hero.getAnimPlayRate(2000, 'attack'), hero.getAnimPlayRate(3000, 'attack')]).toEqual([0.5, 0.334]);
});

test('an effect on a bone goes with it, one at a point stays with the feet; both end with their time', async () => {
  await load3D(m.yd3Mgr.getEffectUrl('glow'), { nodes: [{ name: 'glow', cube: 0.1 }] });
  hero.playModelEf({
    efName: 'glow',
    nodeName: 'hand',
    isBNode: 1,
    xyz: [0, 0.5],
    cacheKey: 'hand',
    dur: 800,
  });
  hero.playModelEf({ efName: 'glow', nodeName: 'head', cacheKey: 'head' });
  // Effects enter the map only once they are there, so moving the hero before this would not test
  // that they go along.
  await vi.waitFor(() => expect(hero.extD3CacheMap.size).toBe(2));
  hero.setPos(4, 0, 0);
  hero.playAnim('attack', null, 1, false);
  frames(1, 500);
  const places = ['hand', 'head'].map((key) => hero.extD3CacheMap.get(key)?.Pos.toArray());
  expect(places).toEqual([
    [4, 2.5, 0],
    [4, 2, 0],
  ]);
  frames(1, 60_000);
  // One long frame outlasts the 800 ms of the first effect. The second was given no `dur` and
  // stays until the hero is freed, when `onFree` clears the map.
  expect([...hero.extD3CacheMap.keys()]).toEqual(['head']);
  m.gPoolMgr.free(hero);
  expect(hero.extD3CacheMap.size).toBe(0);
});

test('a sprite that a bone has let go moves with the model alone', () => {
  const [held, free] = [emptySprite(), emptySprite()];
  // Only one sprite starts away from zero. As `free` is later compared with the start of `held`,
  // this also proves that linking discards the place a sprite had before.
  held.localPosition = new Vector3(9, 9, 9);
  for (const sprite of [held, free]) expect(hero.linkSpToAvatarNode('hand', sprite)).toBe(true);
  const start = held.position.clone();
  hero.unLinkSpFromAvatarNode(free);
  hero.playAnim('attack', null, 1, false);
  frames(1, 500);
  expect([held.position.y > start.y, free.position]).toEqual([true, start]);
  hero.setPos(4, 0, 0);
  expect(free.position.x).toBe(start.x + 4);
});

test('what is taken away while it loads never shows', async () => {
  const [effect = '', mount = '', pet = ''] = ['smoke', 'camel', 'wolf'].map(url);
  for (const path of [effect, mount, pet]) {
    await load3D(path, figure('late'));
    // Dropping the file again makes the requests below really load, so that each can be withdrawn
    // before its model arrives.
    loader.drop(path);
  }
  hero.removeExtD3(hero.addEfToBindNode('hand', effect));
  hero.setMount(mount);
  hero.unRideMount();
  hero.setPetFollow(pet, [1, 0, 0]);
  hero.unSetPetFollow();
  // A filled pool shows that the load has run to its end. Checked sooner, the absence of effect,
  // mount and pet would prove nothing.
  await vi.waitFor(() => {
    for (const path of [effect, mount, pet]) expect(m.gPoolMgr.getPoolBySign(path)).toHaveLength(1);
  });
  expect([hero.extD3CacheMap.size, hero.isRide, scene.world.children.length]).toEqual([0, false, 1]);
});

test('a rider sits on the moving seat and stands on the ground afterwards; the last mount counts', async () => {
  await load3D(url('horse'), horse);
  await load3D(url('mule'), { ...horse, nodes: [{ ...horse.nodes[0], name: 'mule' }] });
  hero.setPos(0, 0, 5);
  hero.setMount(url('mule'));
  // The second request overwrites the wanted path at once, so the mule's callback finds another
  // path there and leaves without mounting.
  hero.setMount(url('horse'));
  expect(hero.isRide).toBe(true);
  await vi.waitFor(() => expect(hero.containerModel?.poolSign).toBe(url('horse')));
  hero.playMountAnim('run');
  frames(2, 500);
  // Two frames of 500 ms lift the seat from 1 to 3, and the mount itself stands 0.05 above the
  // ground.
  expect(hero.d3Model?.position.y).toBeCloseTo(3.05);
  hero.setMount(url('mule'));
  await vi.waitFor(() => expect(hero.containerModel?.poolSign).toBe(url('mule')));
  // The horse went back to its pool when the mule arrived, not when it was asked for.
  expect(m.gPoolMgr.getPoolBySign(url('horse'))).toHaveLength(1);
  hero.unRideMount();
  expect([hero.isRide, hero.d3Model?.parent, hero.d3Model?.position]).toEqual([
    false,
    hero.sp,
    new Vector3(0, 0, 5),
  ]);
});

test('a new pet takes the place of the last one and keeps at its side, on the ground there', async () => {
  await load3D(url('dog'), figure('dog'));
  await load3D(url('cat'), figure('cat'));
  const names = (): string[] => scene.world.children.map(({ name }) => name);
  for (const pet of ['dog', 'cat']) {
    hero.setPetFollow(url(pet), [1, 0, 0]);
    // The dog stays until the cat has loaded; `unSetPetFollow` frees it just before the cat is
    // taken from its pool.
    await vi.waitFor(() => expect(names()).toEqual(['hero', pet]));
  }
  hero.updatePetFollow(0.016);
  // A quarter turn about y takes the offset [1, 0, 0] to [0, 0, −1], so beside a hero at z 3 the
  // pet belongs at z 2.
  hero.LRotationEuler = new Vector3(0, 90, 0);
  hero.setPos(0, 0, 3);
  const cat = scene.world.children[1]?.ctrl as Base3DSprite;
  for (let i = 0; i < 100; i++) hero.updatePetFollow(0.016);
  expect(cat.Pos.distanceTo(new Vector3(0, 0, 2))).toBeLessThan(0.01);
  const step = emptySprite();
  // The shape is passed along here because a collider that wakes without one is not found by rays
  // through the scene. Its top lies at y 0.4, right where the pet stands.
  step.addScript(PhysicsCollider, {
    shapes: [{ type: 'BoxColliderShape', size: [1, 0.4, 1], center: [0, 0, 2] }],
  });
  scene.world.addChild(step);
  for (let i = 0; i < 50; i++) hero.updatePetFollow(0.016);
  expect(cat.Pos.y).toBeCloseTo(0.4);
});
